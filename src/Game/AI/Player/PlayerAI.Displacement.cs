using System;

namespace ZentrikFootball;

// What the physics step adds to the clips' root motion.
public sealed partial class PlayerAI
{
    protected override void OnPhysicsStep()
    {
        if (!isSubscribed)
            return;
        if (isHeardRunning && (isTackled || isDiving))
            StopSteps();
        if (!play.playActive)
        {
            SlideInShift();
            return;
        }
        if (Carrier == this && !isTackled && !isDiving && !aud.IsPlaying && anim.GetFloat(Parameter.Speed) > 0
            && !(IsQB && Location.Z <= match.ballOn))
            PlaySound(PlayerSound.RunningWithBall);
        var tackle = (TackleType)anim.GetInteger(Parameter.TackleType);
        if (tackle < 0)
            Lunge(tackle);
        else if (isEngagedInBlock)
            block!.Push(this);
        else if (Move == RunnerAction.Jump)
            capCollider.Height = MathF.Max(CapsuleHeight, anim.GetFloat(Parameter.ColliderHeight));
        else if (Drift() is var drift && drift != Vector2.Zero)
            trans.Position += (trans.Right * drift.X + trans.Forward * drift.Y) * clock.PhysicsStep;
    }

    void Lunge(TackleType tackle)
    {
        trans.Position += trans.Forward * ((tackle == TackleType.TacklingFromLeft ? 4 : 3) * clock.PhysicsStep);
        // From behind he needs some of the carrier's own speed to get there.
        if (savedDot < 0 && Carrier is { } carrier)
            trans.Position += carrier.trans.Forward * (savedDot * -.04f);
    }

    /// <summary>Field units a second to his right and ahead.</summary>
    Vector2 Drift()
    {
        var side = anim.GetBool(Parameter.LeftSideOfBlocker) ? -1 : 1;
        // In the middle of a handoff or a throw he only shrugs a tackler off.
        return (PlayerAnimatorRules.IsDelivering(anim) ? RunnerAction.None : Move) switch
        {
            RunnerAction.CutLeft => new(-2.4f, 0),
            RunnerAction.CutRight => new(2.4f, 0),
            RunnerAction.Spin => new(0, 3),
            >= RunnerAction.SwimLeft and <= RunnerAction.SwimRight => new(.5f * side, .5f),
            RunnerAction.TurnOut => new(0, -1.3f),
            _ when affectedByMove => new(side, 0),
            _ when qbDropback => new(0, qbDropbackSpeed),
            _ when tackleType is TackleType.TackledFromFront1 or TackleType.TackledFromFront2 => new(0, -.65f),
            _ when tackleType is TackleType.TackledFromLeft or TackleType.TackledFromRight => new(0, 1),
            _ => Vector2.Zero,
        };
    }

    void SlideInShift()
    {
        const float SlideSpeed = 1.1f;
        var side = (DefensiveShift)anim.GetInteger(Parameter.Shift) switch
        {
            DefensiveShift.DLShiftLeft or DefensiveShift.LBShiftLeft => -1,
            DefensiveShift.DLShiftRight or DefensiveShift.LBShiftRight => 1,
            _ => 0,
        };
        if (side != 0)
            trans.Position += Vector3.UnitX * (side * SlideSpeed * anim.PlaybackSpeed * clock.PhysicsStep);
    }
}
