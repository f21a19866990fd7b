using System;

namespace ZentrikFootball;

/// <summary>Unpins the limbs that other players press against, and pins them again once they are free.</summary>
public sealed class PlayerCollisions : Component
{
    /// <summary>Pin weight regained per second after a contact ends.</summary>
    const float RecoveryRate = 3;

    /// <summary>Mapping weight of an upright player who is in contact.</summary>
    const float YieldWeight = .5f;

    /// <summary>Field units from a player's axis to his elbow.</summary>
    const float AfterPlayClearance = .17f;

    readonly List<MuscleCollider> muscleColliders = [];
    PlayerRig rig = null!;

    /// <summary>Raised when a limb comes into contact with another player's block collider.</summary>
    public event Action<UprightBody>? BlockContact;

    /// <summary>Limbs that somebody presses on now.</summary>
    public int numOfCollisions { get; private set; }

    /// <summary>During a tackle the fall and the tackle clip own the weights.</summary>
    bool IsInTackle => rig.Fall.IsFallen || rig.Animator.State() == PlayerState.Tackle || PlayerAnimatorRules.IsTackled(rig.Animator);

    protected override void OnCreated()
    {
        rig = Get<PlayerRig>()!;
        rig.Body.ContactBegan += EnterCollision;
        rig.Body.ContactEnded += OutCollision;
    }

    protected override void OnEnabled()
    {
        numOfCollisions = 0;
        muscleColliders.Clear();
        foreach (var muscle in rig.Ragdoll.Muscles)
            muscleColliders.Add(new(muscle));
    }

    /// <summary>Restores the pin weights of free limbs, and keeps players apart after the whistle.</summary>
    protected override void OnPhysicsStep()
    {
        rig.Ragdoll.Yields = !rig.IsHoldingBall;
        rig.Body.Clearance = rig.Animator.GetBool(Parameter.PlayOver) ? AfterPlayClearance : 0;
        foreach (var limb in muscleColliders)
        {
            if (!limb.Recovers)
                continue;
            var weight = limb.Muscle.PinWeight + World.Current.Clock.PhysicsStep * RecoveryRate;
            limb.Recovers = weight < 1 && !IsInTackle;
            SetPin(limb.Muscle, MathF.Min(weight, 1));
            if (numOfCollisions == 0)
                rig.Ragdoll.MappingWeight = MathF.Max(1 - weight, 0);
        }
    }

    void EnterCollision(BodyContact contact)
    {
        if (IsInTackle)
            return;
        if (contact.Layer == PhysicsLayer.Blocking)
        {
            BlockContact?.Invoke(contact.Other);
            return;
        }
        var limb = muscleColliders[contact.Part];
        if (limb.InCollision || !limb.Yields)
            return;
        numOfCollisions++;
        limb.InCollision = true;
        limb.Recovers = false;
        SetPin(limb.Muscle, limb.Muscle.Group == MuscleGroup.Spine ? .5f : 0);
        rig.Ragdoll.MappingWeight = YieldWeight;
    }

    void OutCollision(BodyContact contact)
    {
        var limb = muscleColliders[contact.Part];
        if (contact.Layer == PhysicsLayer.Blocking || !limb.InCollision)
            return;
        numOfCollisions--;
        limb.InCollision = false;
        limb.Recovers = true;
    }

    /// <summary>The chest includes its descendants, and both arms are set together.</summary>
    void SetPin(Muscle loosened, float weight)
    {
        if (loosened.Group is MuscleGroup.Head or MuscleGroup.Hand)
            loosened.PinWeight = weight;
        else
            for (var part = 0; part < muscleColliders.Count; part++)
                if (muscleColliders[part].Muscle.Group == loosened.Group)
                    rig.Ragdoll.SetWeightsFrom(part, 1, weight);
    }

    sealed class MuscleCollider(Muscle muscle)
    {
        public bool InCollision, Recovers;

        public Muscle Muscle => muscle;

        /// <summary>Hips and legs never yield.</summary>
        public bool Yields => muscle.Group is not (MuscleGroup.Hips or MuscleGroup.Leg or MuscleGroup.Foot);
    }
}
