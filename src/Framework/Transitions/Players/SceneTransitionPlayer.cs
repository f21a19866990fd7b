using System.Collections;
using System.Runtime.CompilerServices;

namespace Vanta;

/// <summary>
/// The player that scene switches use. It is created on demand, outlives its scene, and is destroyed after each in-transition together
/// with the transitions attached to it.
/// </summary>
public sealed class SceneTransitionPlayer : TransitionPlayer
{
    const string Warnings = "SceneTransitionObject Warnings";

    static readonly FirstCopy<SceneTransitionPlayer> first = new();

    // The transition was started by a poll, and no poll has seen it finished.
    bool startInTransition;
    bool startOutTransition;

    Camera? attachedToCamera;
    Camera? attachedFromCamera;

    public static bool Exists => first.Value;
    public static bool isPlayingInTransition => first.Value?.playingInTransition == true;
    public static bool isPlayingOutTransition => first.Value?.playingOutTransition == true;
    public static Camera? toCamera => first.Value?.attachedToCamera;
    public static Camera? fromCamera => first.Value?.attachedFromCamera;

    public static void Create()
    {
        LogCall();
        if (Exists)
            DebugManager.Warn(Warnings, $"{nameof(SceneTransitionPlayer)} at {nameof(Create)}: Instance already created");
        else
            new SceneObject(nameof(SceneTransitionPlayer)).Add<SceneTransitionPlayer>();
    }

    public static void CreateIfNecessary()
    {
        if (!Exists)
            Create();
    }

    public static void Destroy()
    {
        LogCall();
        if (first.Value is { } player)
            player.SceneObject.DestroyNow();
        else
            DebugManager.Warn(Warnings,
                $"{nameof(SceneTransitionPlayer)} at {nameof(Destroy)}: Cant destroy becasue instance isnt created");
    }

    public static void AddAsInSceneTransition(Transition transition) => GetOrCreate().AddAsInTransition(transition);

    public static void AddAsOutSceneTransition(Transition transition) => GetOrCreate().AddAsOutTransition(transition);

    public static void RemoveInSceneTransition(Transition transition) => GetOrCreate().RemoveInTransition(transition);

    public static void RemoveOutSceneTransition(Transition transition) => GetOrCreate().RemoveOutTransition(transition);

    public static void WaitInSceneTransition() => first.Value?.WaitInTransition();

    public static void WaitOutSceneTransition() => first.Value?.WaitOutTransition();

    public static void PrepareInSceneTransition() => first.Value?.PrepareInTransition();

    public static void PrepareOutSceneTransition() => first.Value?.PrepareOutTransition();

    /// <summary>Moves an object under the player, so that it outlives its scene.</summary>
    public static void Attach(Transform attached) => attached.SetParent(GetOrCreate().Transform);

    public static void AttachFromCamera(Camera camera) => GetOrCreate().attachedFromCamera = camera;

    public static void AttachToCamera(Camera camera) => GetOrCreate().attachedToCamera = camera;

    /// <summary>Poll once a frame: the first call starts the in-transition, and the answer is true while it plays.</summary>
    public static bool PlayInSceneTransition()
    {
        if (first.Value is not { } player)
            return false;
        if (!player.startInTransition)
            player.PlayInTransition();
        player.startInTransition = player.playingInTransition;
        return player.playingInTransition;
    }

    /// <summary>The same for the out-transition of the active scene.</summary>
    public static bool PlayOutSceneTransition() => PollOutTransition(NotificationIDs.addOutSceneTransitions);

    /// <summary>The same for the out-transition of the loading scene.</summary>
    public static bool PlayOutLoadingTransition() => PollOutTransition(NotificationIDs.addOutLoadingTransitions);

    /// <summary>The routine that ends a switch.</summary>
    internal static IEnumerator PlayInAndDestroy()
    {
        while (PlayInSceneTransition())
            yield return null;
        if (Exists)
            Destroy();
    }

    protected override void OnCreated() => first.Claim(this);

    static bool PollOutTransition(string offerID)
    {
        if (first.Value?.startOutTransition != true)
        {
            NotificationCenter.Broadcast(offerID);
            first.Value?.PlayOutTransition();
        }
        if (first.Value is { } player)
            player.startOutTransition = player.playingOutTransition;
        return isPlayingOutTransition;
    }

    static SceneTransitionPlayer GetOrCreate([CallerMemberName] string method = "")
    {
        LogCall(method);
        CreateIfNecessary();
        return first.Value!;
    }

    static void LogCall([CallerMemberName] string method = "")
    {
        var line = $"{nameof(SceneTransitionPlayer)} at {method}";
        Log.Info(line);
        if (method is nameof(Attach) or nameof(Create) or nameof(AttachFromCamera) or nameof(AttachToCamera))
            DebugManager.Info("SceneTransitionObject Methods", line);
    }
}
