/*
 * Joins picture dialog content with button actions; the type is fixed to Picture, whatever
 * modalType the source details hold.
 */
using System;

namespace Vanta;

public sealed class PictureModalPanelDetails(string title, string message, Sprite? picture, Sprite? background = null)
    : ModalPanelDetailsBase(ModalType.Picture, title, message, background)
{
    public Sprite? picture = picture;

    public PictureModalPanelDetails(PictureModalDetails details, Action[] actions)
        : this(details.title, details.message, details.picture, details.background) => SetUpButtons(details, actions);
}
