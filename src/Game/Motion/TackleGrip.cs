using System;

namespace ZentrikFootball;

/// <summary>
/// Attaches a tackler to his target. Their clips are authored separately, so from the hit on the tackler follows the target and reaches
/// around him with IK.
/// </summary>
public sealed class TackleGrip : Component
{
    /// <summary>Field units: grab range, contact range, and the holding distances at the waist and at the legs.</summary>
    const float Reach = .85f, ContactDistance = .48f, WaistHoldDistance = .36f, LegHoldDistance = .58f;

    /// <summary>Per second: how fast the tackler closes in, and how fast the hands' IK weight rises.</summary>
    const float PullRate = 14, GraspRate = 8;

    /// <summary>Game seconds after a hit during which the target can still be grabbed.</summary>
    const float GrabWindow = .3f;

    /// <summary>Field units from the middle of a player to his side.</summary>
    const float WaistRadius = .09f;

    PlayerRig rig = null!;
    PlayerRig? held;
    Vector3 holdOffset, side;

    /// <summary>Like <see cref="holdOffset"/>, but between the drawn bodies: physics moves the target's object in steps.</summary>
    Vector3 shownOffset;

    bool hasTried;

    protected override void OnCreated() => rig = Get<PlayerRig>()!;

    protected override void OnDisabled()
    {
        if (held)
            Release();
    }

    protected override void OnFrame()
    {
        var isTackling = rig.Animator.State() == PlayerState.Tackle;
        if (held && (!isTackling || Escapes(held)))
            Release();
        // One try for each tackle.
        hasTried &= isTackling;
        if (isTackling && !hasTried)
            TryGrab();
        if (held)
            Hold(held, World.Current.Clock.Delta);
    }

    /// <summary>Until he is down, the target can break the tackle or outlast it. A passer goes down when he has thrown.</summary>
    bool Escapes(PlayerRig target) =>
        !IsTackled(target) && (target.Animator.GetInteger(Parameter.RunnerAction) > 0
            || rig.Animator.GetInteger(Parameter.TackleType) == 0 && target.Animator.State() != PlayerState.Throw);

    /// <summary>Grabs the ball carrier on contact, or a player who has just been hit.</summary>
    void TryGrab()
    {
        foreach (var body in World.Current.System<PhysicsSystem>().Bodies)
        {
            var offset = (Transform.Position - body.Transform.Position) with { Y = 0 };
            if (body == rig.Body || offset.Length() > Reach || body.Get<PlayerRig>() is not { } target)
                continue;
            if (IsTackled(target) ? target.Animator.StateTime() > GrabWindow : offset.Length() > ContactDistance || !target.IsHoldingBall)
                continue;
            held = target;
            hasTried = true;
            holdOffset = offset;
            shownOffset = (rig.Animator.Place.Position - target.Animator.Place.Position) with { Y = 0 };
            side = FindFreeSide(target, offset.Length() < .05f ? -Transform.Forward : Vector3.Normalize(offset));
            rig.Animator.AppliesRootMotion = false;
            rig.Body.IsObstacle = false;
            return;
        }
    }

    /// <summary>The free side of the target that is nearest to where he comes from. Two on one side would lie in one another.</summary>
    Vector3 FindFreeSide(PlayerRig target, Vector3 direction)
    {
        ReadOnlySpan<float> turns = [0, 50, -50, 100, -100, 150, -150];
        foreach (var degrees in turns)
        {
            var turned = Vector3.Transform(direction, Angles.ToRotation(0, degrees, 0));
            if (!IsTaken(target, turned))
                return turned;
        }
        return direction;
    }

    bool IsTaken(PlayerRig target, Vector3 direction)
    {
        const float SameSide = .7f;
        foreach (var body in World.Current.System<PhysicsSystem>().Bodies)
            if (body != rig.Body && body.Get<TackleGrip>() is { } other && other.held == target
                && Vector3.Dot(direction, other.side) > SameSide)
                return true;
        return false;
    }

    void Hold(PlayerRig target, float seconds)
    {
        var isDiving = rig.Animator.Clip()?.Name == "tackle-dive";
        // The tackler's own root motion is off; he follows the target.
        var goal = side * (isDiving ? LegHoldDistance : WaistHoldDistance);
        var pull = 1 - MathF.Exp(-PullRate * seconds);
        holdOffset = Vector3.Lerp(holdOffset, goal, pull);
        shownOffset = Vector3.Lerp(shownOffset, goal, pull);
        Transform.Position = target.Transform.Position with { Y = 0 } + holdOffset;
        rig.Animator.SkipSmoothing();
        rig.Animator.ShownPosition = target.Animator.Place.Position with { Y = 0 } + shownOffset;
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.LookRotation(-side, Vector3.UnitY),
            1 - MathF.Exp(-PullRate / 2 * seconds));
        rig.Animator.SetBool(Parameter.HasGrip, IsTackled(target));
        Clasp(target, rig.IK.LeftHand, -Transform.Right, seconds);
        Clasp(target, rig.IK.RightHand, Transform.Right, seconds);
    }

    /// <summary>Puts a hand on one side of the target's back.</summary>
    void Clasp(PlayerRig target, IKTarget hand, Vector3 outwards, float seconds)
    {
        hand.Target = target.Hips;
        hand.Offset = outwards * WaistRadius + Transform.Forward * WaistRadius / 2 + Vector3.UnitY * WaistRadius;
        hand.Weight = MathF.Min(hand.Weight + GraspRate * seconds, .8f);
    }

    void Release()
    {
        held = null;
        rig.Animator.AppliesRootMotion = true;
        rig.Body.IsObstacle = true;
        rig.Animator.SetBool(Parameter.HasGrip, false);
        rig.IK.LeftHand.Clear();
        rig.IK.RightHand.Clear();
        rig.Animator.ShownPosition = null;
    }

    static bool IsTackled(PlayerRig target) => PlayerAnimatorRules.IsTackled(target.Animator);
}
