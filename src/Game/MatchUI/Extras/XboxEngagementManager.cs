using System.Collections;

namespace ZentrikFootball;

/// <summary>The window in which a console asks who is playing. Other systems only ever close it.</summary>
public sealed class XboxEngagementManager : Component
{
    public SceneObject mainWindow = null!;
    public Button defaultSelection = null!;

    /// <summary>The game goes on at the speed of the options.</summary>
    public void HideWindow()
    {
        mainWindow.SetActive(false);
        SceneObject.World.Clock.TimeScale = SavedGameManager.self.gameSettings.GlobalTimeScale;
    }

    /// <summary>A window that has just opened can take the focus in the next frame.</summary>
    public IEnumerator SelectDefault()
    {
        yield return null;
        WidgetHost.Current.Focus.Select(defaultSelection);
    }
}
