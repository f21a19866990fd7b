namespace ZentrikFootball;

/// <summary>A dialog with one message, which explains why something was refused.</summary>
public sealed class WarningWindowManager : Component
{
    const int LayerOrder = 70;

    public SceneObject mainWindow = null!;
    public Label message_Txt = null!;
    public Button closeButton = null!;

    /// <summary>Builds the dialog on a layer of its own, in front of the scene's windows.</summary>
    public static WarningWindowManager Build()
    {
        var screen = Layout.Screen("Warning Window", LayerOrder);
        var warning = screen.Add<WarningWindowManager>();
        var window = screen.Window("warning");
        var dialog = window.Dialog("Not so fast", "", 640, 264, isDanger: true);
        warning.mainWindow = window.SceneObject;
        warning.message_Txt = dialog.Paragraph(24, 80, dialog.Width - 48, 96, "");
        warning.closeButton = dialog.Button(dialog.Width - 240, dialog.Height - 72, 216, "OK", warning.HideWindow, ButtonLook.Main);
        return warning;
    }

    public void ShowWindow(string message)
    {
        mainWindow.SetActive(true);
        message_Txt.Text = message;
        WidgetHost.Current.Focus.Select(closeButton);
    }

    public void HideWindow() => mainWindow.SetActive(false);

    public bool IsVisible() => mainWindow.IsActive;
}
