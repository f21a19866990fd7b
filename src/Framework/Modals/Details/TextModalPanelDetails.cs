/*
 * Joins text dialog content with button actions, taking everything it shows from the base details.
 */
using System;

namespace Vanta;

public sealed class TextModalPanelDetails(string title, string message, Sprite? background = null)
    : ModalPanelDetailsBase(ModalType.Text, title, message, background)
{
    public TextModalPanelDetails(TextModalDetails details, Action[] actions) : this(details.title, details.message, details.background) =>
        SetUpButtons(details, actions);
}
