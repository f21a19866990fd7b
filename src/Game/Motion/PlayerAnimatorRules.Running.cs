using System;

namespace ZentrikFootball;

/// <summary>Running, standing, turning and shuffling: what a player does when nothing else is up.</summary>
public sealed partial class PlayerAnimatorRules
{
    /// <summary>
    /// Field units in a game second at full speed and playback 1. Passes lead a receiver by what he runs at this speed with a good
    /// rating, so ball and man meet.
    /// </summary>
    public const float RunSpeed = 4.5f;

    const float StrafeSpeed = 3.2f, PocketSpeed = 1.8f, Standing = .05f;

    /// <summary>Share of his speed that he loses in a second when the play is over.</summary>
    const float Slowing = 3.2f;

    void MoveFreely(Animator man)
    {
        if (man.GetBool(Parameter.IsBlocking))
            Keep(man, PlayerState.Block, man.GetBool(Parameter.LeftSideOfBlocker) ? "block-left" : "block");
        else if (IsInPocket(man))
            Keep(man, PlayerState.Pocket, "pocket", .2f);
        else if (man.GetBool(Parameter.OnOffense) && man.GetInteger(Parameter.BlockType) == 3 && man.GetFloat(Parameter.Speed) < Standing)
            Keep(man, PlayerState.Backpedal, "pass-set");
        else if (man.GetBool(Parameter.IsStrafing))
            Run(man, PlayerState.DefenderStrafe);
        else if (man.GetFloat(Parameter.Speed) < Standing)
            Keep(man, PlayerState.Idle, "idle", .3f);
        else if (!Turns(man))
            Run(man, PlayerState.Locomotion);
    }

    /// <summary>Once he has thrown he never comes back to it, though his stance still says so.</summary>
    static bool IsInPocket(Animator man) => IsPasser(man) && man.GetInteger(Parameter.PlayType) == 2 && man.GetInteger(Parameter.Stance) == 1
        && !man.GetBool(Parameter.HasThrown) && !(man.GetBool(Parameter.IsSprinting) && man.GetFloat(Parameter.Speed) >= .1f);

    static void Run(Animator man, AnimatorState state)
    {
        if (man.State() != state)
            man.Enter(Base, state, null, .18f);
    }

    /// <summary>Sharp turns have movements of their own: on the run a pivot, from standing a start to the side.</summary>
    bool Turns(Animator man)
    {
        var angle = man.GetFloat(Parameter.Angle);
        var off = MathF.Abs(angle);
        if (!man.GetBool(Parameter.AllowPivot))
            return false;
        if (man.State() == PlayerState.Idle && off > 60)
            return off > 135 ? Start(man, PlayerState.StartBack, "start-back")
                : Start(man, angle < 0 ? PlayerState.StartLeft : PlayerState.StartRight, angle < 0 ? "start-left" : "start-right");
        if (man.State() != PlayerState.Locomotion || off <= 45 || man.GetFloat(Parameter.Speed) < .3f)
            return false;
        var turn = Math.Clamp((int)MathF.Round(off / 45), 1, 4);
        return angle < 0 ? Start(man, PlayerState.PivotsLeft[turn - 1], $"pivot-left-{turn * 45}") : Start(man, PlayerState.PivotsRight[turn - 1], $"pivot-right-{turn * 45}");
    }

    /// <summary>From what steering wants to metres a second, as the man himself sees them.</summary>
    static void Steer(Animator man)
    {
        var state = man.State();
        // Steering turns a man towards his goal even while he pivots to it.
        man.MaxRootYaw = IsOneOf(man, turns) ? man.GetFloat(Parameter.Angle) : null;
        var metres = 1 / man.BodyTransform.Scale.Y;
        if (state == PlayerState.Locomotion)
            man.LocomotionVelocity = new(0, MathF.Min(man.GetFloat(Parameter.Speed), 1) * RunSpeed * metres);
        else if (state == PlayerState.DefenderStrafe || state == PlayerState.Pocket)
            man.LocomotionVelocity = Shuffle(man, state == PlayerState.Pocket ? PocketSpeed : StrafeSpeed) * metres;
        else if (state == PlayerState.AfterPlay)
            man.LocomotionVelocity *= MathF.Exp(-Slowing * World.Current.Clock.Delta);
        else
            man.LocomotionVelocity = default;
    }

    /// <summary>The way is given along the field, whichever way he looks; nearer than one unit he slows down.</summary>
    static Vector2 Shuffle(Animator man, float speed)
    {
        var way = new Vector3(man.GetFloat(Parameter.Right), 0, man.GetFloat(Parameter.Forward));
        if (way.LengthSquared() > 1)
            way = Vector3.Normalize(way);
        return new Vector2(Vector3.Dot(way, man.Transform.Right), Vector3.Dot(way, man.Transform.Forward)) * speed;
    }
}
