using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>Blends a tackled player into his ragdoll, and back when he gets up.</summary>
public sealed class PlayerFall : Component
{
    const float LimpTime = .25f, GetUpTime = .5f;

    /// <summary>Field units a second; keeps a tackled player from sliding on.</summary>
    const float MaxFallSpeed = 2;

    PlayerRig rig = null!;

    public bool IsFallen { get; private set; }

    protected override void OnCreated() => rig = Get<PlayerRig>()!;

    protected override void OnEnabled() => Reset();

    /// <summary>Returns to pure animation.</summary>
    public void Reset()
    {
        IsFallen = false;
        var ragdoll = rig.Ragdoll;
        ragdoll.Mode = RagdollMode.Disabled;
        ragdoll.MappingWeight = 0;
        ragdoll.MuscleWeight = 1;
        ragdoll.PinWeight = 1;
        ragdoll.InternalCollisions = false;
        SetCapsules(true);
    }

    public void Fall()
    {
        if (IsFallen)
            return;
        IsFallen = true;
        rig.Ragdoll.Mode = RagdollMode.Active;
        rig.Ragdoll.InternalCollisions = true;
        rig.Ragdoll.PinWeight = 0;
        foreach (var muscle in rig.Ragdoll.Muscles)
            muscle.SetWeights(1, 1);
        rig.Body.Velocity = default;
        StartRoutine(GoLimp());
        StartRoutine(LimitFallSpeed()).Phase = Phase.PhysicsStep;
    }

    /// <summary>Plays the prone or supine get-up once the ragdoll has come to rest.</summary>
    public void GetUpWhenStill() => StartRoutine(GetUp());

    IEnumerator GoLimp()
    {
        SetCapsules(false);
        for (var time = 0f; IsFallen; time += World.Current.Clock.Delta)
        {
            var t = MathF.Min(time / LimpTime, 1);
            rig.Ragdoll.MappingWeight = t;
            rig.Ragdoll.MuscleWeight = 1 - t / 2;
            // The object follows the simulated hips, since the ball is spotted there.
            if (rig.Ragdoll.IsSimulated)
                Transform.Position = rig.Ragdoll.HipsPosition with { Y = 0 };
            yield return null;
        }
        SetCapsules(true);
    }

    IEnumerator LimitFallSpeed()
    {
        while (IsFallen)
        {
            var hips = rig.Ragdoll.Hips;
            if (hips.Velocity.Length() > MaxFallSpeed)
                hips.Velocity = Vector3.Normalize(hips.Velocity) * MaxFallSpeed;
            yield return null;
        }
    }

    IEnumerator GetUp()
    {
        yield return Wait.Until(() => rig.Ragdoll.Hips.Velocity.Length() < .5f);
        IsFallen = false;
        var ragdoll = rig.Ragdoll;
        var isProne = ragdoll.IsProne;
        var headToHips = rig.Hips.Position - rig.Head.Position;
        var heading = MathF.Atan2(headToHips.X, headToHips.Z) * 180 / MathF.PI;
        // Face down his head lies ahead of him, on his back behind him.
        Transform.EulerAngles = new(0, isProne ? heading + 180 : heading, 0);
        rig.Animator.SetTrigger(isProne ? Parameter.GetUpProne : Parameter.GetUpSupine);
        for (var time = 0f; time < GetUpTime; time += World.Current.Clock.Delta)
        {
            var t = time / GetUpTime;
            ragdoll.MappingWeight = 1 - t;
            ragdoll.MuscleWeight = MathF.Max(t, .5f);
            ragdoll.PinWeight = t;
            yield return null;
        }
        Reset();
    }

    void SetCapsules(bool on)
    {
        var components = SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is CapsuleCollider capsule)
                capsule.Enabled = on;
    }
}
