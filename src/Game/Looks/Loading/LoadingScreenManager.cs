using System.Collections;

namespace ZentrikFootball;

/// <summary>
/// The overlay that carries every change of the main scene. It covers the screen until the arriving scene hides it. One copy
/// lives as long as the game.
/// </summary>
public sealed class LoadingScreenManager : Component
{
    static readonly WorldSlot<LoadingScreenManager> current = new();

    public static LoadingScreenManager self => current.Value!;

    /// <summary>The overlay shows exactly while this is enabled.</summary>
    public Image background = null!;
    public SceneObject logo = null!;
    public Label loadingInfo_Txt = null!;
    public Image loadingBar_Img = null!;

    public void LoadScene(string sceneToLoad, bool showLogo, string loadingText)
    {
        PersistentData.previousScene = SceneManager.activeSceneName;
        logo.SetActive(showLogo);
        background.Enabled = true;
        SceneObject.World.Devices.Pointer.IsVisible = true;
        StopRoutines();
        SceneObject.World.Scheduler.StopAll();
        ResetLoadingBar();
        SetLoadingText(loadingText);
        StartRoutine(InitSceneLoading(sceneToLoad));
    }

    public void HideScreenAfterLoad()
    {
        if (background.Enabled)
            WidgetHost.Current.OnSceneShown();
        background.Enabled = false;
        logo.SetActive(false);
    }

    public void HideScreenAfterDelay(int framesToWait) => StartRoutine(DelayHideScreen(framesToWait));

    public void ShowLogo() => logo.SetActive(true);

    public void ResetLoadingBar() => SetLoadingBarFill(0);

    public void SetLoadingText(string loadingText) => loadingInfo_Txt.Text = loadingText;

    public void SetLoadingBarFill(float fillAmount) => loadingBar_Img.FillAmount = fillAmount;

    protected override void OnCreated()
    {
        if (self)
        {
            SceneObject.Destroy();
            return;
        }
        current.Value = this;
        background.Enabled = true;
        SceneObject.KeepAcrossScenes();
    }

    IEnumerator InitSceneLoading(string sceneToLoad)
    {
        yield return null;
        if (SceneObject.World.Scenes.LoadInSteps(sceneToLoad) is not { } load)
        {
            // No scene would arrive to hide the overlay, so the current one continues.
            HideScreenAfterLoad();
            yield break;
        }
        while (!load.IsDone)
        {
            SetLoadingBarFill(load.Progress);
            yield return null;
        }
    }

    IEnumerator DelayHideScreen(int framesToWait)
    {
        for (var frames = 0; frames < framesToWait; frames++)
            yield return null;
        HideScreenAfterLoad();
    }
}
