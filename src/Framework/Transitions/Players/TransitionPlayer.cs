/*
 * Holds one out- and one in-transition and runs their plays as coroutines. A transition is added
 * first, and can then be waited, prepared or played; requests that don't fit its state are refused
 * and change nothing. The out-transition is not ended after its own play, so that it can go on
 * covering the screen. The next in-play ends it, then plays and ends the in-transition.
 */
using System.Collections;
using System.Runtime.CompilerServices;

namespace Vanta;

/// <summary>Plays an out-transition, which covers the screen and lingers, and an in-transition, which reveals it.</summary>
public class TransitionPlayer : SerializedCachedComponent
{
    const string Methods = "TransitionObjectKeys Methods";

    public Transition? outTransition { get; private set; }
    public Transition? inTransition { get; private set; }
    public bool playingInTransition { get; private set; }
    public bool playingOutTransition { get; private set; }

    public void AddAsInTransition(Transition transition)
    {
        // Replaces a transition that was added earlier, as long as that one isn't playing; the
        // replaced one is not ended.
        if (Allows(!IsPlaying(inTransition), "Cant add as in transition becuase inTransition is currently playing."))
            inTransition = transition;
    }

    public void AddAsOutTransition(Transition transition)
    {
        if (Allows(!IsPlaying(outTransition), "Cant add as out transition becuase outTransition is currently playing."))
            outTransition = transition;
    }

    public void RemoveInTransition(Transition transition)
    {
        // For a transition that isn't the held one, the first test already fails, so nothing is
        // traced or logged.
        if (inTransition == transition && Allows(!IsPlaying(transition), "Cant remove inTransition while it is playing."))
            inTransition = null;
    }

    public void RemoveOutTransition(Transition transition)
    {
        if (outTransition == transition && Allows(!IsPlaying(transition), "Cant remove outTransition while it is playing."))
            outTransition = null;
    }

    public void WaitInTransition()
    {
        if (Allows(IsIdle(inTransition), "Cant wait inTransition becuase it is null or playing."))
            inTransition!.Wait();
    }

    public void WaitOutTransition()
    {
        if (Allows(IsIdle(outTransition), "Cant wait outTransition becuase it is null or playing."))
            outTransition!.Wait();
    }

    public void PrepareInTransition()
    {
        DebugManager.Trace(Methods, this);
        // With no transition, or one that is playing, this does nothing and logs no refusal.
        if (IsIdle(inTransition))
            inTransition!.Prepare();
    }

    public void PrepareOutTransition()
    {
        DebugManager.Trace(Methods, this);
        if (IsIdle(outTransition))
            outTransition!.Prepare();
    }

    public void PlayInTransition()
    {
        if (Allows(IsIdle(inTransition), "Cant play inTransition becuase it is null or playing."))
            StartRoutine(DoInTransition());
    }

    public void PlayOutTransition()
    {
        if (Allows(IsIdle(outTransition), "Cant play outTransition becuase it is null or playing."))
            StartRoutine(DoOutTransition(outTransition!));
    }

    static bool IsPlaying(Transition? transition) => transition && transition.isPlaying;

    /// <summary>
    /// Not the opposite of IsPlaying: both are false when there is no transition.
    /// </summary>
    static bool IsIdle(Transition? transition) => transition && !transition.isPlaying;

    static IEnumerator PlayToEnd(Transition transition, bool mayLinger)
    {
        transition.Play(mayLinger);
        // A lingering transition has finished its routine and counts as not playing, so this loop
        // ends when lingering begins.
        while (IsPlaying(transition))
            yield return null;
    }

    /// <summary>Traces a request, and logs its refusal when it is not allowed.</summary>
    bool Allows(bool isAllowed, string refusal, [CallerMemberName] string method = "")
    {
        DebugManager.Trace(Methods, this, method: method);
        if (!isAllowed)
            DebugManager.Info("TransitionObjectKeys Warnings", $"{GetType().Name} at {method} {refusal}");
        return isAllowed;
    }

    IEnumerator DoInTransition()
    {
        playingInTransition = true;
        if (outTransition)
            yield return Phase.LateFrame;
        // Tested again after the pause, since RemoveOutTransition may have cleared the reference
        // in the meantime.
        if (outTransition)
            outTransition.End();
        if (inTransition)
            yield return PlayToEnd(inTransition, mayLinger: false);
        if (inTransition)
            inTransition.End();
        // Cleared only after the end: PlayInAndDestroy polls this flag and destroys the player
        // once it is false.
        playingInTransition = false;
    }

    IEnumerator DoOutTransition(Transition transition)
    {
        playingOutTransition = true;
        yield return PlayToEnd(transition, mayLinger: true);
        playingOutTransition = false;
    }
}
