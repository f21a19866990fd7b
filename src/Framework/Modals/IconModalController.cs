/*
 * Fills the texts and buttons through the base class, then sets the icon and opens the panel.
 */
using System;

namespace Vanta;

public sealed class IconModalController : ModalBaseController
{
    public Image icon = null!;

    public void ShowModal(string title, string question, Action[] actions, string[] buttonText, Sprite? icon)
    {
        SetUpBaseModal(title, question, actions, buttonText);
        // this.icon is the panel's image; the parameter is the sprite to put in it.
        OpenPanel(this.icon, icon);
    }

    public void ShowModal(IconModalPanelDetails details)
    {
        SetUpBaseModal(details);
        OpenPanel(icon, details.icon);
    }
}
