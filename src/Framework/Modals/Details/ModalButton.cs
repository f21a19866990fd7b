/*
 * Joins a button's look with its action.
 */
using System;

namespace Vanta;

public sealed record ModalButton(string title, Sprite? background, Action? action)
{
    /// <summary>
    /// The action starts null; SetUpButtons sets it in an initializer.
    /// </summary>
    public ModalButton(ModalButtonDetails buttonDetails) : this(buttonDetails.title, buttonDetails.background, null) { }
}
