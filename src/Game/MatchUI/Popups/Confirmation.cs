using System;

namespace ZentrikFootball;

/// <summary>A dialog that asks before something is done that can't be undone.</summary>
public sealed class Confirmation
{
    public SceneObject window = null!;
    public Label text = null!;

    /// <summary>The answer that changes nothing; the focus starts on it.</summary>
    public Button safeAnswer = null!;

    Button dangerousAnswer = null!;
    Action confirm = null!;

    public bool IsShown => window.IsActive;

    public static Confirmation Build(Layout screen, string title, string text, string no, Action cancel, string yes, Action confirm)
    {
        const float Width = 560, ButtonWidth = 248;
        var window = screen.Window(title);
        var dialog = window.Dialog(title, "", Width, isDanger: true);
        return new()
        {
            window = window.SceneObject,
            text = dialog.Paragraph(24, 74, Width - 48, 96, text),
            safeAnswer = dialog.Button(24, dialog.Height - 72, ButtonWidth, no, cancel),
            dangerousAnswer =
                dialog.Button(Width - 24 - ButtonWidth, dialog.Height - 72, ButtonWidth, yes, confirm, ButtonLook.Danger),
            confirm = confirm,
        };
    }

    public void Show() => Show(confirm);

    /// <summary>Asks the same before something else is done.</summary>
    public void Show(Action confirmed)
    {
        dangerousAnswer.Action = confirmed;
        window.SetActive(true);
        WidgetHost.Current.Focus.StartAt(safeAnswer);
    }

    public void Hide() => window.SetActive(false);
}
