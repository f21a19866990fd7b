using System;

namespace ZentrikFootball;

/// <summary>
/// A dialog over a hub window, with a cancel button at the left and, where there is something to confirm, a button at the right.
/// </summary>
public sealed class HubDialog
{
    public const float Padding = 24;

    const float ButtonWidth = 240;
    const float ResultHeight = 76;

    readonly SceneObject window;
    readonly ResultText result;
    readonly Button cancelButton;

    internal HubDialog(Layout parent, CommandBars commandBars, string name, float width, float height, bool isDanger)
    {
        var layer = parent.Window(name);
        window = layer.SceneObject;
        Commands = commandBars.For(layer);
        Body = layer.Dialog("", "", width, height, isDanger);
        Title = Body.Text(Padding, 44, InnerWidth, name, TextStyle.Heading);
        result = ResultText.On(Body.Paragraph(Padding, ButtonTop - ResultHeight - 4, InnerWidth, ResultHeight, "", TextStyle.Label));
        cancelButton = Body.Button(Padding, ButtonTop, ButtonWidth, "Cancel", Hide);
    }

    public Layout Body { get; }

    public Label Title { get; }

    public HubCommands Commands { get; }

    public float InnerWidth => Body.Width - 2 * Padding;

    public bool IsShown => window.ActiveSelf;

    /// <summary>Called whenever the dialog closes, however that happens.</summary>
    public Action? Closed { get; set; }

    /// <summary>Has the focus when the dialog opens, and again when another one above it closes.</summary>
    public Control? DefaultControl { get; private set; }

    float ButtonTop => Body.Height - Padding - Measures.ControlHeight;

    /// <summary>A double click presses it only once.</summary>
    public Button AddConfirm(string text, Action press, ButtonLook look = ButtonLook.Main) =>
        Body.Button(Body.Width - Padding - ButtonWidth, ButtonTop, ButtonWidth, text, () => FranchiseManager.self.Debounce(press), look);

    public void RenameCancel(string text) => cancelButton.SetCaption(text);

    /// <param name="focus">Null for the cancel button.</param>
    public void Show(Control? focus = null)
    {
        window.SetActive(true);
        DefaultControl = focus ?? cancelButton;
        FranchiseManager.self.SelectUIItem(DefaultControl);
    }

    public void Hide()
    {
        if (!IsShown)
            return;
        window.SetActive(false);
        Closed?.Invoke();
    }

    public void Refuse(Refusal refusal, float seconds = float.PositiveInfinity) => result.Show(refusal, seconds);

    /// <summary>Closes the dialog after an action that succeeded, or shows why it didn't.</summary>
    /// <returns>Whether it succeeded.</returns>
    public bool Conclude(string? refusal)
    {
        if (refusal is null)
            Hide();
        else
            Refuse(new(refusal));
        return refusal is null;
    }
}
