/*
 * Queues scene loads and unloads, each kind drained by its own worker routine. A request adds its
 * name and starts the worker unless it is running; the worker then starts one routine per scene
 * and holds the next back while that routine's flag is up. A load also waits until no unload is
 * active. Finished loads are noted in scenesLoaded, which the unload actions and the switch to a
 * loaded scene use.
 */
using System.Collections;

namespace Vanta;

/// <summary>The load queue and the unload queue.</summary>
public sealed partial class SceneManager
{
    readonly List<string> scenesToLoad = [];
    readonly Queue<string> scenesToUnload = [];

    /// <summary>The scenes that came through the load queue.</summary>
    readonly List<string> scenesLoaded = [];

    Routine? sceneLoadRoutine;

    // "scene": a single operation runs; "scenes": the worker of its queue runs.
    bool sceneLoadRoutineActive;
    bool scenesLoadRoutineActive;
    bool sceneUnloadRoutineActive;
    bool scenesUnloadRoutineActive;

    public bool canLoadNextScene => !sceneLoadRoutineActive;
    public bool canUnloadNextScene => !sceneUnloadRoutineActive;
    /// <summary>
    /// Looks at the unload flags, and canUnloadScene at the load flags, while the two "Next"
    /// properties look at their own kind.
    /// </summary>
    public bool canLoadScene => !sceneUnloadRoutineActive && !scenesUnloadRoutineActive;
    public bool canUnloadScene => !sceneLoadRoutineActive && !scenesLoadRoutineActive;
    public bool canSwitchScene => canLoadScene && canUnloadScene;

    public static void AddToLoadedScenes(string loadedSceneName)
    {
        // Names are kept once, because UnloadLoadedSceneAction removes a single entry.
        if (!instance.scenesLoaded.Contains(loadedSceneName))
            instance.scenesLoaded.Add(loadedSceneName);
    }

    void LoadSceneAction(string sceneName)
    {
        DebugManager.Trace(Methods, this, sceneName);
        scenesToLoad.Add(sceneName);
        // A running worker also picks up names added later, so a second one would only compete for
        // the same list.
        if (!scenesLoadRoutineActive)
            StartRoutine(DoLoadScenes());
    }

    IEnumerator DoLoadScenes()
    {
        DebugManager.Trace(Actions, this);
        scenesLoadRoutineActive = true;
        // Reads the first name without removing it. With A and B queued, A is taken out and
        // started, while B stays in the list, where it can still be cancelled, until A's flag
        // falls.
        while (scenesToLoad is [var sceneName, ..])
        {
            if (!canLoadNextScene)
            {
                yield return null;
                continue;
            }
            scenesToLoad.RemoveAt(0);
            sceneLoadRoutine = StartRoutine(DoLoadScene(sceneName));
        }
        scenesLoadRoutineActive = false;
    }

    IEnumerator DoLoadScene(string sceneName)
    {
        DebugManager.Trace(Actions, this, method: $"{nameof(DoLoadScene)} {sceneName}");
        // Raised before the wait for unloads, or the worker would start the next load in the
        // meantime.
        sceneLoadRoutineActive = true;
        while (!canLoadScene)
            yield return null;
        SceneLoad.LoadScene(sceneName);
        while (SceneLoad.IsLoadingScene)
            yield return null;
        // Lowered ahead of both exits, so that a failed load doesn't block the queue.
        sceneLoadRoutineActive = false;
        if (!IsSceneLoaded(sceneName))
            yield break; // the engine has logged why
        // Noted before the broadcast, because a listener may ask at once for the switch, which
        // ignores names missing from scenesLoaded.
        AddToLoadedScenes(sceneName);
        NotificationCenter<string>.Broadcast(NotificationIDs.sceneLoaded, sceneName);
    }

    void UnloadSceneAction(string sceneName)
    {
        DebugManager.Trace(Methods, this, sceneName);
        QueueUnloads([sceneName]);
    }

    void UnloadLoadedSceneAction(string sceneName)
    {
        DebugManager.Trace(Methods, this, sceneName);
        scenesLoaded.Remove(sceneName);
        // Drops waiting requests for the same scene, or the worker would load it again.
        scenesToLoad.RemoveAll(queued => queued == sceneName);
        QueueUnloads([sceneName]);
    }

    void UnloadLoadedScenesAction()
    {
        DebugManager.Trace(Methods, this);
        // Copied first, because the next call empties the list.
        var sceneNames = scenesLoaded.ToArray();
        ClearLoadedSceneData();
        QueueUnloads(sceneNames);
    }

    void ClearLoadedSceneData()
    {
        DebugManager.Trace(Methods, this);
        scenesLoaded.Clear();
        scenesToLoad.Clear();
        sceneLoadRoutine?.Stop();
        // A stopped routine no longer lowers its own flag, and the load worker would wait on it
        // for ever.
        sceneLoadRoutineActive = false;
    }

    void QueueUnloads(string[] sceneNames)
    {
        foreach (var sceneName in sceneNames)
            scenesToUnload.Enqueue(sceneName);
        if (!scenesUnloadRoutineActive)
            StartRoutine(DoUnloadLoadedScenes());
    }

    IEnumerator DoUnloadLoadedScenes()
    {
        DebugManager.Trace(Actions, this);
        scenesUnloadRoutineActive = true;
        while (scenesToUnload.Count > 0)
        {
            // Takes a name only when no single unload is marked active; otherwise it looks again a
            // frame later.
            if (canUnloadNextScene)
                StartRoutine(DoUnloadScene(scenesToUnload.Dequeue()));
            else
                yield return null;
        }
        // Up until the queue is empty, so a load waiting on canLoadScene lets the whole run of
        // unloads go first.
        scenesUnloadRoutineActive = false;
    }

    IEnumerator DoUnloadScene(string sceneName)
    {
        DebugManager.Trace(Actions, this, method: $"{nameof(DoUnloadScene)} {sceneName}");
        sceneUnloadRoutineActive = true;
        SceneUnload.UnloadScene(sceneName);
        if (SceneUnload.IsUnloadingScene)
            yield return null;
        sceneUnloadRoutineActive = false;
    }
}
