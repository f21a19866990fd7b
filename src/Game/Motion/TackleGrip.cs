using System;

namespace ZentrikFootball;

/// <summary>
/// Ties a tackler to the man he brings down. Each has a movement of his own, made without the other; from the hit on the two have to
/// go the same way, with the tackler's arms round his man.
/// </summary>
public sealed class TackleGrip : Component
{
    /// <summary>Field units: how near a man has to be to be caught, and how near he is held, by the waist or by the legs.</summary>
    const float Reach = .85f, Near = .36f, AtArmsLength = .58f;

    /// <summary>Shares of the gap that close in a second, between the men and between hands and man.</summary>
    const float Pull = 14, Clasp = 8;

    /// <summary>Game seconds within which a man who was hit can still be caught.</summary>
    const float Late = .3f;

    PlayerRig rig = null!;
    PlayerRig? held;
    Vector3 side;

    protected override void OnCreated() => rig = Get<PlayerRig>()!;

    protected override void OnDisabled()
    {
        if (held)
            LetGo();
    }

    /// <summary>After both have moved by themselves.</summary>
    protected override void OnLateFrame()
    {
        if (rig.Animator.State() != PlayerState.Tackle)
        {
            if (held)
                LetGo();
            return;
        }
        if (!held)
            Catch();
        if (held)
            Hold(held, World.Current.Clock.Delta);
    }

    void Catch()
    {
        var men = World.Current.System<PhysicsSystem>().Men;
        for (var i = 0; i < men.Count; i++)
        {
            var man = men[i];
            var way = (Transform.Position - man.Transform.Position) with { Y = 0 };
            if (man == rig.Body || way.Length() > Reach || !PlayerAnimatorRules.IsTackled(man.Animator!) || man.Animator!.TimeIn() > Late)
                continue;
            held = man.Get<PlayerRig>();
            side = way.Length() < .05f ? -Transform.Forward : Vector3.Normalize(way);
            (rig.Animator.AppliesRootMotion, rig.Body.IsObstacle) = (false, false);
            rig.Animator.SetBool(Parameter.HasHold, true);
            return;
        }
    }

    void Hold(PlayerRig man, float seconds)
    {
        var isDiving = rig.Animator.Clip()?.Name == "tackle-dive";
        var place = man.Transform.Position + side * (isDiving ? AtArmsLength : Near);
        Transform.Position = Vector3.Lerp(Transform.Position, place with { Y = 0 }, 1 - MathF.Exp(-Pull * seconds));
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Look(-side, Vector3.UnitY), 1 - MathF.Exp(-Pull / 2 * seconds));
        foreach (var hand in (ReadOnlySpan<BodyTarget>)[rig.IK.LeftHand, rig.IK.RightHand])
            (hand.Target, hand.Weight) = (man.Hips, MathF.Min(hand.Weight + Clasp * seconds, .8f));
    }

    void LetGo()
    {
        held = null;
        (rig.Animator.AppliesRootMotion, rig.Body.IsObstacle) = (true, true);
        rig.Animator.SetBool(Parameter.HasHold, false);
        rig.IK.LeftHand.Clear();
        rig.IK.RightHand.Clear();
    }
}
