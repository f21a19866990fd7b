using System.Collections;

namespace ZentrikFootball;

/// <summary>Shows the splash for four seconds of game time.</summary>
public sealed class SplashScript : Component
{
    const float Length = 4;

    protected override void OnFirstFrame()
    {
        LoadingScreenManager.self.HideScreenAfterLoad();
        StartRoutine(ProceedToTitleScreen());
    }

    static IEnumerator ProceedToTitleScreen()
    {
        yield return Wait.Seconds(Length);
        LoadingScreenManager.self.LoadScene(SceneNames.Title, false, "");
    }
}
