using System.Collections;

namespace Vanta;

/// <summary>Carries out one scene unload for the <see cref="SceneManager"/> and announces its end. The last scene stays.</summary>
public sealed class SceneUnload : SingletonBehaviour<SceneUnload>
{
    Routine? unloadSceneRoutine;

    public static bool IsUnloadingScene => instance.unloadSceneRoutine is { IsRunning: true };

    public static void UnloadScene(string sceneName) =>
        instance.unloadSceneRoutine = instance.StartRoutine(DoUnloadSceneWithName(sceneName));

    public static void StopUnloadingScene() => instance.unloadSceneRoutine?.Stop();

    protected override void OnInstanceInit() => Transform.Root.SceneObject.KeepAcrossScenes();

    static IEnumerator DoUnloadSceneWithName(string sceneName)
    {
        var scenes = World.Current.Scenes;
        if (!scenes.IsLoaded(sceneName) || scenes.Loaded.Count == 1)
            yield break;
        // Requests come from within broadcasts, whose remaining listeners may live in that scene.
        yield return null;
        if (scenes.Unload(sceneName))
            NotificationCenter<string>.Broadcast(NotificationIDs.sceneUnloaded, sceneName);
    }
}
