/*
 * Gives dialog content a fixed row of button slots, which subclasses fill through SetUpButtons.
 */
using System;

namespace Vanta;

/// <summary>The content of a dialog with the actions of its buttons.</summary>
public abstract class ModalPanelDetailsBase(ModalType modalType, string title, string message, Sprite? background)
{
    public const int ButtonSlots = 3;

    public ModalType modalType = modalType;
    public string title = title;
    public string message = message;
    public Sprite? background = background;

    public ModalButton?[] buttons { get; } = new ModalButton?[ButtonSlots];

    /// <summary>
    /// Each detail used needs an action at the same index, or the array access throws. Two details
    /// fill slots 0 and 1 and leave slot 2 null; details past the third are ignored.
    /// </summary>
    protected void SetUpButtons(ModalDetailsBase modalDetails, Action[] actions)
    {
        for (var i = 0; i < ButtonSlots; i++)
            buttons[i] = i < modalDetails.buttons.Length ? new(modalDetails.buttons[i]) { action = actions[i] } : null;
    }
}
