/*
 * Fills the texts and buttons through the base class before opening the panel, so it appears with
 * its new content.
 */
using System;

namespace Vanta;

public sealed class TextModalController : ModalBaseController
{
    public void ShowModal(string title, string question, Action[] actions, string[] buttonText)
    {
        SetUpBaseModal(title, question, actions, buttonText);
        OpenPanel();
    }

    public void ShowModal(TextModalPanelDetails details)
    {
        SetUpBaseModal(details);
        OpenPanel();
    }
}
