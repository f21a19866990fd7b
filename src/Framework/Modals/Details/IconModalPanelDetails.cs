/*
 * Joins icon dialog content with button actions; the type is fixed to Icon, whatever modalType the
 * source details hold.
 */
using System;

namespace Vanta;

public sealed class IconModalPanelDetails(string title, string message, Sprite? icon, Sprite? background = null)
    : ModalPanelDetailsBase(ModalType.Icon, title, message, background)
{
    public Sprite? icon = icon;

    public IconModalPanelDetails(IconModalDetails details, Action[] actions)
        : this(details.title, details.message, details.icon, details.background) => SetUpButtons(details, actions);
}
