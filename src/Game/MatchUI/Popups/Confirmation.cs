using System;

namespace ZentrikFootball;

/// <summary>A dialog that asks before something is done that can't be undone.</summary>
public sealed class Confirmation
{
    public SceneObject window = null!;
    public Label text = null!;

    /// <summary>The answer that changes nothing; the focus starts on it.</summary>
    public Button safeAnswer = null!;

    public bool IsShown => window.ActiveSelf;

    public static Confirmation Build(Layout screen, string title, string text, string no, Action cancel, string yes, Action confirm)
    {
        const float Width = 560, ButtonWidth = 248;
        var window = screen.Window(title);
        var dialog = window.Dialog(title, "", Width, isDanger: true);
        var confirmation = new Confirmation
        {
            window = window.SceneObject,
            text = dialog.Paragraph(24, 74, Width - 48, 96, text),
            safeAnswer = dialog.Button(24, dialog.Height - 72, ButtonWidth, no, cancel),
        };
        dialog.Button(Width - 24 - ButtonWidth, dialog.Height - 72, ButtonWidth, yes, confirm, ButtonLook.Danger);
        return confirmation;
    }

    public void Show()
    {
        window.SetActive(true);
        WidgetHost.Current.Focus.SelectIfNavigating(safeAnswer);
    }

    public void Hide() => window.SetActive(false);
}
