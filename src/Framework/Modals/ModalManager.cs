/*
 * Routes each request to the controller for its kind of content, which fills and opens its own
 * panel. Details without actions are first joined with them into panel details and then take the
 * same path. The static methods work through the singleton instance, whose object must carry all
 * three controllers, as ModalLayout.Build arranges. Open prepares the layer before the controller
 * fills its panel.
 */
using System;

namespace Vanta;

/// <summary>
/// Shows one modal dialog at a time, in the layer that <see cref="ModalLayout"/> builds. Buttons don't close a dialog: an action that
/// should calls <see cref="CloseModal"/>.
/// </summary>
public sealed class ModalManager : SingletonBehaviour<ModalManager>
{
    /// <summary>
    /// Parent of all the panels, so hiding it hides whichever is open.
    /// </summary>
    public SceneObject modalPanelHolder = null!;

    /// <summary>An icon takes precedence over a picture.</summary>
    public static void ShowModal(
        string title, string message, Action[] actions, string[] buttonText, Sprite? icon = null, Sprite? picture = null)
    {
        // Actions and button texts pair by index, so each action that gets a button needs a text.
        // With neither icon nor picture, the text panel is used.
        if (icon is not null)
            Open<IconModalController>().ShowModal(title, message, actions, buttonText, icon);
        else if (picture is not null)
            Open<PictureModalController>().ShowModal(title, message, actions, buttonText, picture);
        else
            Open<TextModalController>().ShowModal(title, message, actions, buttonText);
    }

    public static void ShowModal(TextModalPanelDetails details) => Open<TextModalController>().ShowModal(details);

    public static void ShowModal(IconModalPanelDetails details) => Open<IconModalController>().ShowModal(details);

    public static void ShowModal(PictureModalPanelDetails details) => Open<PictureModalController>().ShowModal(details);

    public static void ShowModal(TextModalDetails details, Action[] actions) => ShowModal(new TextModalPanelDetails(details, actions));

    public static void ShowModal(IconModalDetails details, Action[] actions) => ShowModal(new IconModalPanelDetails(details, actions));

    public static void ShowModal(PictureModalDetails details, Action[] actions) =>
        ShowModal(new PictureModalPanelDetails(details, actions));

    /// <summary>
    /// The single action takes the first button, and SetUpBaseModal hides the other two.
    /// </summary>
    public static void OkModal(string title, string message, Action ok, Sprite? icon = null, Sprite? picture = null) =>
        ShowModal(title, message, [ok], ["Ok"], icon, picture);

    public static void YesNoModal(string title, string message, Action yes, Action no, Sprite? icon = null, Sprite? picture = null) =>
        ShowModal(title, message, [yes, no], ["Yes", "No"], icon, picture);

    /// <summary>
    /// Uses all three slots; Yes comes first and so gets the button with the main look.
    /// </summary>
    public static void YesNoCancelModal(
        string title, string message, Action yes, Action no, Action cancel, Sprite? icon = null, Sprite? picture = null) =>
        ShowModal(title, message, [yes, no, cancel], ["Yes", "No", "Cancel"], icon, picture);

    /// <summary>
    /// Closes the panels as well as the layer, so that none is still active when the layer is next
    /// shown.
    /// </summary>
    public static void CloseModal()
    {
        instance.modalPanelHolder.SetActive(false);
        foreach (var controller in instance.SceneObject.GetAll<ModalBaseController>())
            controller.ClosePanel();
    }

    /// <summary>Shows the layer and closes all other panels.</summary>
    static T Open<T>() where T : ModalBaseController
    {
        // The panel of T is left alone, so a second dialog of the same kind replaces the content
        // in place.
        foreach (var controller in instance.SceneObject.GetAll<ModalBaseController>())
            if (controller is not T)
                controller.ClosePanel();
        instance.modalPanelHolder.SetActive(true);
        // The controller must sit on the manager's own object, or this yields null and the caller
        // fails.
        return instance.Get<T>()!;
    }
}
