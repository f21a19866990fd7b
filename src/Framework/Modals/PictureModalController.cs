/*
 * Fills the texts and buttons through the base class, then sets the picture and opens the panel.
 */
using System;

namespace Vanta;

public sealed class PictureModalController : ModalBaseController
{
    public Image picture = null!;

    public void ShowModal(string title, string question, Action[] actions, string[] buttonText, Sprite? picture)
    {
        SetUpBaseModal(title, question, actions, buttonText);
        // this.picture is the panel's image; the parameter is the sprite to put in it.
        OpenPanel(this.picture, picture);
    }

    public void ShowModal(PictureModalPanelDetails details)
    {
        SetUpBaseModal(details);
        OpenPanel(picture, details.picture);
    }
}
