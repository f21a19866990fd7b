using System.Collections;
using Vanta;

namespace ZentrikFootball;

/// <summary>The title scene's controller: shows one screen at a time and walks back through them.</summary>
public sealed partial class TitleScreenScript : SingletonBehaviour<TitleScreenScript>
{
    /// <summary>Frames that the overlay stays when the title is reached from a larger scene, until all is drawn.</summary>
    const int FramesToSettle = 180;

    /// <summary>Seconds until a screen that was just shown can take the focus.</summary>
    const float FocusDelay = .05f;

    public SceneObject mainMenu = null!;
    public SceneObject mainMenu_playSection = null!;
    public SceneObject mainMenu_customizeSection = null!;
    public SceneObject mainMenu_optionsSection = null!;

    /// <summary>What marks the open one of the three sections.</summary>
    [Length(3)] public SceneObject[] sectionMarkers = [];

    public SceneObject quickMatchSelect = null!;
    public SceneObject credits = null!;
    public SceneObject startScreen = null!;
    public SceneObject bottomBar = null!;
    public SceneObject confirmExitGO = null!;
    public SceneObject quitButton = null!;
    public SceneObject backButton = null!;
    public Label version_Txt = null!;

    /// <summary>One hint bar for each kind of screen.</summary>
    [Length(16)] public SceneObject[] controllerButtonHelp = [];

    public ControllerManagerTitle navigation = null!;

    public void SetControllerButtonHelp(int index)
    {
        for (var i = 0; i < controllerButtonHelp.Length; i++)
            controllerButtonHelp[i].SetActive(i == index);
    }

    /// <summary>Focuses a control a moment after its screen was shown, when the player steers with keys or a controller.</summary>
    public IEnumerator DelayedButtonSelect(Control control)
    {
        yield return Wait.RealSeconds(FocusDelay);
        if (WidgetHost.Current.IsNavigating)
            WidgetHost.Current.Focus.Select(control);
    }

    protected override void OnFirstFrame()
    {
        var world = SceneObject.World;
        world.Devices.Pointer.IsVisible = true;
        version_Txt.Text = PersistentData.gameVersion;
        SetControllerButtonHelp(0);
        if (PersistentData.previousScene is "" or "Splash Screen")
        {
            LoadingScreenManager.self.HideScreenAfterLoad();
            return;
        }
        ShowMainMenu_PlaySection();
        PersistentData.ClearUniform(UniformAssetType.USER);
        PersistentData.ClearUniform(UniformAssetType.COMP);
        UniformWriter.Shared.ClearTextureCache();
        world.Assets.UnloadUnused();
        LoadingScreenManager.self.HideScreenAfterDelay(FramesToSettle);
    }

    protected override void OnFrame()
    {
        var devices = SceneObject.World.Devices;
        if (startScreen.IsActive)
        {
            // The key that ends the start screen does nothing else, Escape included.
            if (devices.AnythingWasPressed)
                ShowMainMenu_PlaySection();
            return;
        }
        if (!devices.Keys.WasPressed(Key.Escape) || WidgetHost.Current.ConsumedBack)
            return;
        if (backButton.IsActive)
            ReturnToPreviousMenu(1);
        else if (mainMenu.IsActive)
            ToggleConfirmExit();
    }
}
