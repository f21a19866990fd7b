using System;

namespace ZentrikFootball;

/// <summary>
/// The state transitions of a player's animator, in order of priority: tackles, interrupts, throws, unfinished clips, then locomotion.
/// </summary>
public sealed partial class PlayerAnimatorRules() : AnimatorRules(Parameter.All), IWorldSystem
{
    /// <summary>Seconds into a tackle at which it goes to the ground.</summary>
    const float HitTime = .26f;

    /// <summary>
    /// Field units a second at which a fall travels its full length, and the fraction of it that a standing player falls.
    /// </summary>
    const float FallSpeed = 7, ShortestFall = .15f;

    const float HoldTime = 1.5f;

    /// <summary>Seconds in which a player who plants his feet, or runs into a block, comes to a stop.</summary>
    const float StopTime = .08f;

    /// <summary>Seconds into a standing catch at which the ball is safe in both hands.</summary>
    const float SecuringTime = .45f;

    /// <summary>Seconds into the snap from which the center is free to block.</summary>
    const float SnapTime = .12f;

    /// <summary>The layers.</summary>
    public const int Base = 0, UpperBody = 1, BallCarry = 2;

    readonly MotionLibrary clips = World.Current.System<AnimationSystem>().Library;

    public override IReadOnlyList<AnimatorState> DefaultStates { get; } = [PlayerState.Idle, PlayerState.NoGesture, PlayerState.NoBall];

    public override void Begin(Animator animator) => animator.Enter(Base, PlayerState.Idle, clips["idle"]);

    /// <summary>Steps of the golden ratio spread any run of neighbouring slots evenly over the loop.</summary>
    public override float LoopPhase(Animator animator) =>
        (animator.GetInteger(Parameter.IndexInFormation) + (animator.GetBool(Parameter.OnOffense) ? .5f : 0)) * .618f % 1;

    public override void Decide(Animator animator)
    {
        DecideLayers(animator);
        if (UpdateTackle(animator) || TryInterrupt(animator) || UpdateThrow(animator))
            return;
        if (IsBusy(animator) || TryContinueClip(animator))
        {
            Steer(animator);
            return;
        }
        if (animator.GetBool(Parameter.PlayOver))
            EndPlay(animator);
        else if (!animator.GetBool(Parameter.PlayActive))
            WaitForSnap(animator);
        else if (!TryStartPlay(animator) && !TryHandOff(animator))
            MoveFreely(animator);
        Steer(animator);
    }

    public static bool IsTackled(Animator animator) => IsOneOf(animator, falls);

    /// <summary>
    /// Whether he is in a clip that the play waits for, since its event, or the end of the hold, sends the ball on its way. Only a tackle
    /// cuts it short: after anything else he would keep the ball for good.
    /// </summary>
    public static bool IsDelivering(Animator animator) =>
        IsOneOf(animator, deliveries) && (animator.State() == PlayerState.Hold ? animator.StateTime() < HoldTime : !animator.IsFinished());

    /// <summary>Starts tackles and get-ups. A fall ends only by getting up or by re-enabling the player.</summary>
    bool UpdateTackle(Animator animator)
    {
        var isProne = animator.ConsumeTrigger(Parameter.GetUpProne);
        if (isProne || animator.ConsumeTrigger(Parameter.GetUpSupine))
        {
            animator.Enter(Base, PlayerState.GetUp, clips[isProne ? "get-up-front" : "get-up-back"], .3f);
            animator.SetInteger(Parameter.LastTackleType, animator.GetInteger(Parameter.TackleType));
            return true;
        }
        if (IsTackled(animator))
            return true;
        var kind = ConsumeChange(animator, Parameter.TackleType, Parameter.LastTackleType);
        if (kind < 0)
        {
            Start(animator, PlayerState.Tackle, tackles[-kind], .1f);
            // A returner in the open field has to be able to make a man miss. Against a user's men, hard levels make him fast enough.
            if (animator.PlayType is PlayType.Kickoff or PlayType.Punt && !animator.GetBool(Parameter.LungesAtReturner))
                animator.RootMotionScale = 0;
            return true;
        }
        if (kind == 0)
            return false;
        var (state, clip) = tackled[(TackleType)kind];
        Start(animator, state, clip, .1f);
        // The falls carry him on by his own speed, which matters since the ball is spotted where he lands.
        var speed = Vector3.Dot(animator.Get<UprightBody>()!.Velocity, animator.Transform.Forward);
        if (state != PlayerState.TackledFromFront)
            animator.RootMotionScale = Math.Clamp(speed / FallSpeed, ShortestFall, 1);
        return true;
    }

    /// <summary>Transitions that interrupt any other clip.</summary>
    bool TryInterrupt(Animator animator)
    {
        if (animator.GetBool(Parameter.ForceIdle))
        {
            animator.LocomotionVelocity = default;
            Keep(animator, PlayerState.Idle, IdleClip(animator), .4f);
            return true;
        }
        var move = ConsumeChange(animator, Parameter.RunnerAction, Parameter.LastRunnerAction);
        var held = (RunnerAction)animator.GetInteger(Parameter.HeldMove);
        animator.SetInteger(Parameter.HeldMove, (int)RunnerAction.None);
        if (IsDelivering(animator))
            return false;
        if (move > 0)
            return Start(animator, PlayerState.RunnerMove, runnerMoves[move], .1f);
        if (held > RunnerAction.None && animator.GetBool(Parameter.IsBlocking))
            return Start(animator, PlayerState.Block, heldSheds[held], .1f);
        if (animator.GetBool(Parameter.HasGrip) && animator.Clip()?.Name is not ("tackle-down" or "tackle-dive")
            && animator.StateTime() > HitTime)
            return Start(animator, PlayerState.Tackle, "tackle-down", .25f);
        // Running catches play on the upper-body layer.
        if (ConsumeChange(animator, Parameter.CatchType, Parameter.LastCatchType) is > 0 and < FirstRunningCatch and var kind
            && CatchOf(animator, (CatchAnimation)kind) is { Clip: { } clip } taken)
            return Start(animator, taken.State, clip, .12f, StopTime);
        return false;
    }

    bool UpdateThrow(Animator animator)
    {
        if (!animator.GetBool(Parameter.PlayActive))
            animator.SetBool(Parameter.HasThrown, false);
        if (animator.State() == PlayerState.Throw && animator.IsFinished())
            return Start(animator, PlayerState.ThrowEnd, "throw-end", .08f);
        if (!animator.GetBool(Parameter.IsBallThrown) || animator.GetBool(Parameter.HasThrown) || !IsPasser(animator)
            || animator.PlayType != PlayType.Pass || !animator.GetBool(Parameter.PlayActive))
            return false;
        animator.SetBool(Parameter.HasThrown, true);
        return Start(animator, PlayerState.Throw, "throw", .08f);
    }

    /// <summary>Whether a non-looping clip is still playing.</summary>
    static bool IsBusy(Animator animator) => animator.State() == PlayerState.CenterSnap
        ? animator.StateTime() < SnapTime
        : animator.Clip() is { Loops: false } && !animator.IsFinished() && !HasShedBlock(animator) && !IsRollingOut(animator)
            && !HasSecuredBall(animator) && !HasShifted(animator);

    /// <summary>A passer who sprints leaves his drop at once. Turned already, he would step back out of the other side.</summary>
    static bool IsRollingOut(Animator animator) => animator.State() == PlayerState.DropBack && !IsInPocket(animator);

    /// <summary>Who has caught the ball sets off as he tucks it away, and doesn't stand there until that is done.</summary>
    static bool HasSecuredBall(Animator animator) => animator.State() == PlayerState.MidCatch && animator.GetBool(Parameter.HasBall)
        && animator.StateTime() > SecuringTime;

    /// <summary>A back runs exactly as long as his shift lasts.</summary>
    static bool HasShifted(Animator animator) => animator.State() == PlayerState.ShiftRun && animator.GetInteger(Parameter.Shift) == 0;

    /// <summary>A defender runs on as soon as his move out of a block is over: to follow through would give his lead away.</summary>
    static bool HasShedBlock(Animator animator) => animator.State() == PlayerState.Block
        ? !animator.GetBool(Parameter.IsBlocking)
        : animator.GetInteger(Parameter.RunnerAction) == (int)RunnerAction.None && Array.IndexOf(blockSheds, animator.Clip()?.Name) >= 0;

    /// <summary>Starts the follow-up of a two-part clip, such as getting up after a dive.</summary>
    bool TryContinueClip(Animator animator) => animator.Clip()?.Name switch
    {
        "dive" => Start(animator, PlayerState.GetUp, "scramble", .12f),
        // The ball stays under his finger until the kick is away.
        "hold" => animator.StateTime() < HoldTime,
        "kickoff" => Start(animator, PlayerState.KickEnd, "kick-end", .1f),
        _ => false,
    };

    static bool IsPasser(Animator animator) =>
        animator.GetInteger(Parameter.IndexInFormation) == Slot.Quarterback && animator.GetBool(Parameter.OnOffense)
            && animator.PlayType != PlayType.Kickoff;

    static bool IsOneOf(Animator animator, AnimatorState[] states) => Array.IndexOf(states, animator.State()) >= 0;

    /// <summary>Returns a parameter's new value once after it changes, otherwise 0.</summary>
    static int ConsumeChange(Animator animator, int parameter, int last)
    {
        var value = animator.GetInteger(parameter);
        if (value == animator.GetInteger(last))
            return 0;
        animator.SetInteger(last, value);
        return value;
    }

    /// <summary>The name of a stance's clip.</summary>
    public static string ClipOf(StanceAnimation stance) => stance < 0 ? "idle" : stances[(int)stance];

    /// <summary>Not everybody stands about in the same way.</summary>
    static string IdleClip(Animator animator) =>
        animator.GetInteger(Parameter.RandomNumber) switch { > 75 => "idle-hips", > 50 => "idle-loose", _ => "idle" };

    bool Start(Animator animator, AnimatorState state, string clip, float fade = .16f, float? momentum = null)
    {
        animator.Enter(Base, state, clips[clip], fade, momentum);
        return true;
    }

    /// <summary>Enters a state unless it is already playing that clip.</summary>
    void Keep(Animator animator, AnimatorState state, string clip, float fade = .16f, float? momentum = null)
    {
        if (animator.State() != state || animator.Clip()?.Name != clip)
            animator.Enter(Base, state, clips[clip], fade, momentum);
    }
}
