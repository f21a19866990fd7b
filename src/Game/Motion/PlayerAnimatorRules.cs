using System;

namespace ZentrikFootball;

/// <summary>
/// How a football player gets from one movement to the next. What stands first wins: a man who is brought down stays down, a throw is
/// not broken off for a turn, and only who has nothing else to do runs or stands.
/// </summary>
public sealed partial class PlayerAnimatorRules() : AnimatorRules(Parameter.All), IWorldSystem
{
    /// <summary>When a tackle has been driven home and goes to the ground.</summary>
    const float HitTime = .26f;

    const float HoldTime = 1.5f;

    const int Base = 0, UpperBody = 1, BallCarry = 2;

    readonly MotionLibrary clips = World.Current.System<AnimationSystem>().Library;

    public override IReadOnlyList<AnimatorState> DefaultStates { get; } = [PlayerState.Idle, PlayerState.NoGesture, PlayerState.NoBall];

    public override void Begin(Animator man) => man.Enter(Base, PlayerState.Idle, clips["idle"]);

    public override void Decide(Animator man)
    {
        DecideLayers(man);
        if (IsInTackle(man) || MustMove(man) || Throws(man))
            return;
        if (IsBusy(man) || GoesOn(man))
        {
            Steer(man);
            return;
        }
        if (man.GetBool(Parameter.PlayOver))
            EndPlay(man);
        else if (!man.GetBool(Parameter.PlayActive))
            WaitForSnap(man);
        else if (!StartsPlay(man) && !GivesBall(man))
            MoveFreely(man);
        Steer(man);
    }

    public static bool IsTackled(Animator man) => IsOneOf(man, falls);

    /// <summary>Nothing leaves a fall but getting up, or the next time that the player is switched on.</summary>
    bool IsInTackle(Animator man)
    {
        var isProne = man.ConsumeTrigger(Parameter.GetUpProne);
        if (isProne || man.ConsumeTrigger(Parameter.GetUpSupine))
        {
            man.Enter(Base, PlayerState.GetUp, clips[isProne ? "get-up-front" : "get-up-back"], .3f);
            man.SetInteger(Parameter.LastTackleType, man.GetInteger(Parameter.TackleType));
            return true;
        }
        if (IsTackled(man))
            return true;
        var kind = HasChanged(man, Parameter.TackleType, Parameter.LastTackleType);
        if (kind < 0)
            return Start(man, PlayerState.Tackle, tackles[-kind], .1f);
        return kind > 0 && Start(man, tackled[kind].State, tackled[kind].Clip, .1f);
    }

    /// <summary>Orders that cut short whatever he does.</summary>
    bool MustMove(Animator man)
    {
        if (man.GetBool(Parameter.ForceIdle))
        {
            Keep(man, PlayerState.Idle, Waiting(man), .4f);
            return true;
        }
        if (HasChanged(man, Parameter.RunnerAction, Parameter.LastRunnerAction) is > 0 and var move)
            return Start(man, PlayerState.RunnerMove, runnerMoves[move], .1f);
        if (man.GetBool(Parameter.HasHold) && man.Clip()?.Name is not ("tackle-down" or "tackle-dive") && man.StateTime() > HitTime)
            return Start(man, PlayerState.Tackle, "tackle-down", .25f);
        // On the run he takes the ball without changing his step; that is the matter of another layer.
        if (HasChanged(man, Parameter.CatchType, Parameter.LastCatchType) is > 0 and < 6 and var kind && CatchOf(man, kind) is { Clip: { } clip } taken)
            return Start(man, taken.State, clip, .12f);
        return false;
    }

    bool Throws(Animator man)
    {
        if (!man.GetBool(Parameter.PlayActive))
            man.SetBool(Parameter.HasThrown, false);
        if (man.State() == PlayerState.Throw && man.IsFinished())
            return Start(man, PlayerState.ThrowEnd, "throw-end", .08f);
        if (!man.GetBool(Parameter.IsBallThrown) || man.GetBool(Parameter.HasThrown) || !IsPasser(man) || man.GetInteger(Parameter.PlayType) != 2 || !man.GetBool(Parameter.PlayActive))
            return false;
        man.SetBool(Parameter.HasThrown, true);
        return Start(man, PlayerState.Throw, "throw", .08f);
    }

    /// <summary>Whether he is in the middle of something that has an end.</summary>
    static bool IsBusy(Animator man) => man.Clip() is { Loops: false } && !man.IsFinished();

    /// <summary>What has a second half. A runner who dived, and was not brought down, is still lying there.</summary>
    bool GoesOn(Animator man) => man.Clip()?.Name switch
    {
        "dive" => Start(man, PlayerState.GetUp, "scramble", .12f),
        // The ball stays under his finger until the kick is away.
        "hold" => man.StateTime() < HoldTime,
        "kickoff" => Start(man, PlayerState.KickEnd, "kick-end", .1f),
        _ => false,
    };

    static bool IsPasser(Animator man) => man.GetInteger(Parameter.IndexInFormation) == 5 && man.GetBool(Parameter.OnOffense);

    static bool IsOneOf(Animator man, AnimatorState[] states) => Array.IndexOf(states, man.State()) >= 0;

    /// <summary>The new value of a parameter that has changed since the last frame, else 0.</summary>
    static int HasChanged(Animator man, int parameter, int last)
    {
        var value = man.GetInteger(parameter);
        if (value == man.GetInteger(last))
            return 0;
        man.SetInteger(last, value);
        return value;
    }

    /// <summary>How a man waits for the snap, by the name of the movement.</summary>
    public static string MovementOf(StanceAnimation stance) => stance < 0 ? "idle" : stances[(int)stance];

    /// <summary>Not everybody stands about in the same way.</summary>
    static string Waiting(Animator man) => man.GetInteger(Parameter.RandomNumber) switch { > 75 => "idle-hips", > 50 => "idle-loose", _ => "idle" };

    bool Start(Animator man, AnimatorState state, string clip, float fade = .16f)
    {
        man.Enter(Base, state, clips[clip], fade);
        return true;
    }

    /// <summary>Goes to a state unless he is in it with that very clip.</summary>
    void Keep(Animator man, AnimatorState state, string clip, float fade = .16f)
    {
        if (man.State() != state || man.Clip()?.Name != clip)
            man.Enter(Base, state, clips[clip], fade);
    }
}
