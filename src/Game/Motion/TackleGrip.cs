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
    const float Reach = .85f, Contact = .48f, Near = .36f, AtArmsLength = .58f;

    /// <summary>Shares of the gap that close in a second, between the men and between hands and man.</summary>
    const float Pull = 14, Grasp = 8;

    /// <summary>Game seconds within which a man who was hit can still be caught.</summary>
    const float Late = .3f;

    /// <summary>Field units from the middle of a man to his side.</summary>
    const float Waist = .09f;

    PlayerRig rig = null!;
    PlayerRig? held;
    Vector3 away, side;
    bool hasTried;

    protected override void OnCreated() => rig = Get<PlayerRig>()!;

    protected override void OnDisabled()
    {
        if (held)
            LetGo();
    }

    protected override void OnFrame()
    {
        var isTackling = rig.Animator.State() == PlayerState.Tackle;
        if (held && (!isTackling || Escapes(held)))
            LetGo();
        // One try for each tackle.
        hasTried &= isTackling;
        if (isTackling && !hasTried)
            RunInto();
        if (held)
            Hold(held, World.Current.Clock.Delta);
    }

    /// <summary>Until he is brought down, a man can shake him off, or outlast him.</summary>
    bool Escapes(PlayerRig man) =>
        !IsTackled(man) && (man.Animator.GetInteger(Parameter.RunnerAction) > 0 || rig.Animator.GetInteger(Parameter.TackleType) == 0);

    /// <summary>He comes up against the man with the ball, or gets hold of one who has just been hit.</summary>
    void RunInto()
    {
        foreach (var body in World.Current.System<PhysicsSystem>().Men)
        {
            var way = (Transform.Position - body.Transform.Position) with { Y = 0 };
            if (body == rig.Body || way.Length() > Reach || body.Get<PlayerRig>() is not { } man)
                continue;
            if (IsTackled(man) ? man.Animator.StateTime() > Late : way.Length() > Contact || !man.HasFullHands)
                continue;
            (held, hasTried, away) = (man, true, way);
            side = way.Length() < .05f ? -Transform.Forward : Vector3.Normalize(way);
            (rig.Animator.AppliesRootMotion, rig.Body.IsObstacle) = (false, false);
            return;
        }
    }

    void Hold(PlayerRig man, float seconds)
    {
        var isDiving = rig.Animator.Clip()?.Name == "tackle-dive";
        // From now on the two move as one, whatever each of them was about to do.
        away = Vector3.Lerp(away, side * (isDiving ? AtArmsLength : Near), 1 - MathF.Exp(-Pull * seconds));
        Transform.Position = man.Transform.Position with { Y = 0 } + away;
        rig.Animator.SkipSmoothing();
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Look(-side, Vector3.UnitY), 1 - MathF.Exp(-Pull / 2 * seconds));
        rig.Animator.SetBool(Parameter.HasHold, IsTackled(man));
        Clasp(man, rig.IK.LeftHand, -Transform.Right, seconds);
        Clasp(man, rig.IK.RightHand, Transform.Right, seconds);
    }

    /// <summary>His arms close round the man, a hand on each side of his back.</summary>
    void Clasp(PlayerRig man, IKTarget hand, Vector3 outwards, float seconds) => (hand.Target, hand.Offset, hand.Weight) =
        (man.Hips, outwards * Waist + Transform.Forward * Waist / 2 + Vector3.UnitY * Waist, MathF.Min(hand.Weight + Grasp * seconds, .8f));

    void LetGo()
    {
        held = null;
        (rig.Animator.AppliesRootMotion, rig.Body.IsObstacle) = (true, true);
        rig.Animator.SetBool(Parameter.HasHold, false);
        rig.IK.LeftHand.Clear();
        rig.IK.RightHand.Clear();
    }

    static bool IsTackled(PlayerRig man) => PlayerAnimatorRules.IsTackled(man.Animator);
}
