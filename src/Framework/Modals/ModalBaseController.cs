using System;

namespace Vanta;

/// <summary>Fills, opens and closes one panel of the dialog layer.</summary>
public abstract class ModalBaseController : Component
{
    public SceneObject modalPanel = null!;
    public Label title = null!;
    public Label message = null!;
    public List<UIButton> buttons = [];

    /// <summary>Actions beyond the panel's buttons are ignored.</summary>
    public void SetUpBaseModal(string title, string message, Action[] actions, string[] buttonText)
    {
        for (var i = 0; i < buttons.Count; i++)
            SetButtonDetails(i, i < actions.Length ? new(buttonText[i], null, actions[i]) : null);
        SetTexts(title, message);
    }

    /// <summary>A panel with fewer buttons than the details have slots keeps its buttons as they are.</summary>
    public void SetUpBaseModal(ModalPanelDetailsBase details)
    {
        if (buttons.Count >= ModalPanelDetailsBase.ButtonSlots)
            foreach (var (i, button) in details.buttons.Index())
                SetButtonDetails(i, button);
        SetTexts(details.title, details.message);
    }

    /// <param name="button">Null hides it.</param>
    public void SetButtonDetails(int index, ModalButton? button)
    {
        var widget = buttons[index];
        widget.SetActive(button is not null);
        if (button is null)
            return;
        widget.RemoveAllListeners();
        widget.AddListener(button.action);
        widget.SetTitle(button.title);
    }

    public void OpenPanel()
    {
        Transform.SetAsLastSibling();
        modalPanel.SetActive(true);
    }

    public void ClosePanel()
    {
        Transform.SetAsFirstSibling();
        modalPanel.SetActive(false);
    }

    /// <summary>The image is hidden when there is no sprite.</summary>
    protected void OpenPanel(Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.SceneObject.SetActive(sprite is not null);
        OpenPanel();
    }

    void SetTexts(string titleText, string messageText)
    {
        title.Text = titleText;
        message.Text = messageText;
    }
}
