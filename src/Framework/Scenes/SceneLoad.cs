using System.Collections;

namespace Vanta;

/// <summary>Carries out one scene load for the <see cref="SceneManager"/>, in that manager's mode.</summary>
public sealed class SceneLoad : SerializedSingletonBehaviour<SceneLoad>
{
    Routine? loadSceneRoutine;

    public static bool IsLoadingScene => instance.loadSceneRoutine is { IsRunning: true };

    public static void LoadScene(string sceneName) => instance.loadSceneRoutine = instance.StartRoutine(DoLoadSceneWithName(sceneName));

    /// <summary>Stops watching the load; the engine still finishes it.</summary>
    public static void StopLoadingScene() => instance.loadSceneRoutine?.Stop();

    protected override void OnInstanceInit() => Transform.Root.SceneObject.KeepAcrossScenes();

    static IEnumerator DoLoadSceneWithName(string sceneName)
    {
        if (World.Current.Scenes.LoadInSteps(sceneName, SceneManager.instance.loadSceneMode) is { } load)
            yield return load;
    }
}
