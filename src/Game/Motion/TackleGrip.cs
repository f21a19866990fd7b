using System;

namespace ZentrikFootball;

/// <summary>
/// Ties a tackler to the man he brings down. Each has a movement of his own, made without the other; from the hit on the two have to
/// go the same way, with the tackler's arms round his man.
/// </summary>
public sealed class TackleGrip : Component
{
    /// <summary>
    /// Field units: how near a man has to be to be caught, where two run into each other, and how near he is held, by the waist or by
    /// the legs.
    /// </summary>
    const float Reach = .85f, ContactDistance = .48f, WaistHoldDistance = .36f, LegHoldDistance = .58f;

    /// <summary>Shares of the gap that close in a second, between the men and between hands and man.</summary>
    const float PullRate = 14, GraspRate = 8;

    /// <summary>Game seconds within which a man who was hit can still be caught.</summary>
    const float GrabWindow = .3f;

    /// <summary>Field units from the middle of a man to his side.</summary>
    const float WaistRadius = .09f;

    PlayerRig rig = null!;
    PlayerRig? held;
    Vector3 holdOffset, side;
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

    /// <summary>Until he is brought down, a man can shake him off, or outlast him.</summary>
    bool Escapes(PlayerRig target) =>
        !IsTackled(target) && (target.Animator.GetInteger(Parameter.RunnerAction) > 0 || rig.Animator.GetInteger(Parameter.TackleType) == 0);

    /// <summary>He comes up against the man with the ball, or gets hold of one who has just been hit.</summary>
    void TryGrab()
    {
        foreach (var body in World.Current.System<PhysicsSystem>().Bodies)
        {
            var offset = (Transform.Position - body.Transform.Position) with { Y = 0 };
            if (body == rig.Body || offset.Length() > Reach || body.Get<PlayerRig>() is not { } target)
                continue;
            if (IsTackled(target) ? target.Animator.StateTime() > GrabWindow : offset.Length() > ContactDistance || !target.IsHoldingBall)
                continue;
            (held, hasTried, holdOffset) = (target, true, offset);
            side = offset.Length() < .05f ? -Transform.Forward : Vector3.Normalize(offset);
            (rig.Animator.AppliesRootMotion, rig.Body.IsObstacle) = (false, false);
            return;
        }
    }

    void Hold(PlayerRig target, float seconds)
    {
        var isDiving = rig.Animator.Clip()?.Name == "tackle-dive";
        // From now on the two move as one, whatever each of them was about to do.
        holdOffset = Vector3.Lerp(holdOffset, side * (isDiving ? LegHoldDistance : WaistHoldDistance), 1 - MathF.Exp(-PullRate * seconds));
        Transform.Position = target.Transform.Position with { Y = 0 } + holdOffset;
        rig.Animator.SkipSmoothing();
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Look(-side, Vector3.UnitY), 1 - MathF.Exp(-PullRate / 2 * seconds));
        rig.Animator.SetBool(Parameter.HasGrip, IsTackled(target));
        Clasp(target, rig.IK.LeftHand, -Transform.Right, seconds);
        Clasp(target, rig.IK.RightHand, Transform.Right, seconds);
    }

    /// <summary>His arms close round the man, a hand on each side of his back.</summary>
    void Clasp(PlayerRig target, IKTarget hand, Vector3 outwards, float seconds) => (hand.Target, hand.Offset, hand.Weight) =
        (target.Hips, outwards * WaistRadius + Transform.Forward * WaistRadius / 2 + Vector3.UnitY * WaistRadius, MathF.Min(hand.Weight + GraspRate * seconds, .8f));

    void Release()
    {
        held = null;
        (rig.Animator.AppliesRootMotion, rig.Body.IsObstacle) = (true, true);
        rig.Animator.SetBool(Parameter.HasGrip, false);
        rig.IK.LeftHand.Clear();
        rig.IK.RightHand.Clear();
    }

    static bool IsTackled(PlayerRig target) => PlayerAnimatorRules.IsTackled(target.Animator);
}
