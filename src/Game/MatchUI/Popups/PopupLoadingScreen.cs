using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>
/// Keeps presses away from a menu screen while it prepares its data. That rarely takes longer than the popup needs to fade in.
/// </summary>
public sealed class PopupLoadingScreen : Component
{
    const int LayerOrder = 80;

    static readonly WorldSlot<PopupLoadingScreen> current = new();

    public SceneObject mainWindow = null!;
    public Label loadingText = null!;

    public static PopupLoadingScreen self => current.Value!;

    public bool screenIsLoading => mainWindow.ActiveSelf;

    /// <summary>Builds the popup on a layer of its own, in front of the scene's windows.</summary>
    public static PopupLoadingScreen Build()
    {
        var screen = Layout.Screen("Loading Popup", LayerOrder);
        var window = screen.Window("loading");
        window.Blocker(.8f);
        var plate = window.Area(440, 402, 720, 96, "plate");
        plate.Slant(0, 0, plate.Width, plate.Height, Palette.MediumBlue);
        plate.Slant(0, 0, 32, plate.Height, Palette.BrightBlue);

        var popup = screen.Add<PopupLoadingScreen>();
        popup.mainWindow = window.SceneObject;
        popup.loadingText = plate.Text(48, plate.Height / 2, plate.Width - 96, "", TextStyle.Title, Align.Center);
        return popup;
    }

    public void ShowPopupLoadingScreen(string loadText)
    {
        loadingText.Text = loadText;
        mainWindow.SetActive(true);
    }

    public void HidePopupLoadingScreen() => mainWindow.SetActive(false);

    /// <summary>A routine that shows the popup, waits a frame, hides it and does the work.</summary>
    public IEnumerator ShowWhile(string loadText, Action work)
    {
        ShowPopupLoadingScreen(loadText);
        yield return null;
        HidePopupLoadingScreen(); // before the work, which may throw or show the popup anew
        work();
    }

    protected override void OnCreated() => current.Value = this;
}
