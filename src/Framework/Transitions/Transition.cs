using System.Collections;
using System.Runtime.CompilerServices;

namespace Vanta;

/// <summary>A full-screen effect over a camera's image. It is prepared, may wait, plays for a time, may linger, and is ended.</summary>
public abstract partial class Transition : CachedComponent
{
    /// <summary>Seconds that the play takes.</summary>
    public float delay = 1;

    /// <summary>The progress of the effect: 0 shows the camera's image, 1 the source picture.</summary>
    public AnimationCurve curve = AnimationCurve.Linear(0, 1);

    /// <summary>The curve spans the play from 0 to 1, whatever its length.</summary>
    public bool curveNormalized;

    Routine? playRoutine;
    bool hasFirstUpdate;

    /// <summary>For information only.</summary>
    public TransitionState transitionState { get; private set; }

    public float currentTime { get; private set; }
    public bool isPreparing { get; private set; }
    public bool isPrepared { get; set; }
    public bool isWaiting { get; set; }
    public bool isLingering { get; private set; }

    public bool isPlaying => playRoutine is { IsRunning: true };
    public float currentTimeNormalized => delay > 0 ? currentTime / delay : 1;
    public float currentCurveValue => Evaluate(curve, curveNormalized);
    public ITransitionHelper? transitionHelper => Get<ITransitionHelper>();

    public void Prepare()
    {
        // An effect that takes a frame to prepare is asked again when it draws its waiting image.
        if (isPrepared || isPreparing)
            return;
        Trace();
        isPreparing = true;
        transitionHelper?.Prepare();
        currentTime = 0;
        SetTranistionState(TransitionState.Prepare);
        OnPrepare();
    }

    public void FinishedPreparing()
    {
        Trace();
        isPrepared = true;
        isPreparing = false;
        if (isPlaying)
            OnUpdate(); // a picture is drawn before the play goes on
    }

    /// <summary>Shows the waiting image until the play starts.</summary>
    public void Wait()
    {
        Trace();
        isWaiting = true;
    }

    /// <summary>A play that is running goes on from its current time.</summary>
    /// <param name="mayLinger">False when it is to be ended right after its play, so that its lingering image doesn't flash.</param>
    public void Play(bool mayLinger = true)
    {
        Trace();
        playRoutine?.Stop();
        isWaiting = false;
        playRoutine = StartRoutine(DoPlay(mayLinger));
    }

    public void End()
    {
        Trace();
        isPrepared = false;
        isLingering = false;
        currentTime = delay;
        ActivateRender(false);
        playRoutine?.Stop();
        OnFinish();
        snapshotTexture = null;
    }

    public bool Linger() => transitionHelper?.Linger() == true;

    public void SetTranistionState(TransitionState newState)
    {
        if (newState == transitionState)
            return;
        Trace($" OLD STATE: {transitionState} NEW STATE: {newState}");
        transitionState = newState;
    }

    /// <summary>Has to end, at once or a frame later, with <see cref="FinishedPreparing"/>.</summary>
    protected abstract void OnPrepare();

    protected abstract void OnUpdate();

    protected virtual void OnFinish() { }

    protected virtual void OnFirstUpdate()
    {
        Prepare();
        hasFirstUpdate = true;
    }

    protected float Evaluate(AnimationCurve overPlay, bool isNormalized) =>
        overPlay.Evaluate(isNormalized ? currentTimeNormalized : currentTime);

    IEnumerator DoPlay(bool mayLinger)
    {
        var prefix = $"{GetType().Name} at {nameof(DoPlay)} CO-ROUTINE";
        DebugManager.Info("Transition Co-Routines", $"{prefix} BEGIN  in {SceneObject.Scene.Name}");
        Prepare();
        if (isPreparing)
            yield return null;
        ActivateRender(true);
        if (!transitionRender)
        {
            End();
            yield break;
        }
        OnUpdate(); // a picture may be drawn before the first step
        while (currentTime < delay)
        {
            yield return Phase.LateFrame;
            currentTime = float.Min(currentTime + SceneObject.World.Clock.Delta, delay);
            OnUpdate();
        }
        isLingering = mayLinger && Linger();
        DebugManager.Info("Transition Messages", $"{prefix} FINISHED  in {SceneObject.Scene.Name}");
    }

    void Trace(string detail = "", string category = "Transition Methods", [CallerMemberName] string method = "") =>
        DebugManager.Trace(category, this, method: $"{method} in {SceneObject.Scene.Name}{detail}");
}
