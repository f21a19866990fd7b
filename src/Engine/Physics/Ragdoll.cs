namespace Engine;

/// <summary>
/// An active ragdoll. It is not simulated while fully pinned; once unpinned it falls with its current pose and velocity, while its
/// muscles keep driving towards the animation.
/// </summary>
public sealed class Ragdoll : Component, IPoseLayer
{
    readonly PhysicsSystem physics = World.Current.System<PhysicsSystem>();
    readonly Clock clock = World.Current.Clock;
    UprightBody? upright;
    readonly SkeletonPose startPose = new();
    readonly ModelPose startFigure = new();
    Muscle[] muscles = [];
    [NotCopied] RagdollBodies? bodies;

    public RagdollMode Mode { get; set; } = RagdollMode.Disabled;

    /// <summary>Blend weight of the simulated pose over the animated one.</summary>
    public float MappingWeight { get; set; }

    /// <summary>Multiplier on all muscle weights.</summary>
    public float MuscleWeight { get; set; } = 1;

    /// <summary>Multiplier on all pin weights. Below 1 the body is simulated.</summary>
    public float PinWeight { get; set; } = 1;

    /// <summary>Whether its parts collide with each other.</summary>
    public bool InternalCollisions { get; set; }

    /// <summary>Whether loosened limbs visibly give way while the body is upright. Sockets don't follow that.</summary>
    public bool Yields { get; set; } = true;

    /// <summary>In the order of <see cref="UprightBody.Parts"/>.</summary>
    public ReadOnlySpan<Muscle> Muscles => muscles;

    public Muscle Hips => muscles[0];

    /// <summary>Whether the body faces down.</summary>
    public bool IsProne { get; private set; }

    public bool IsSimulated => Hips.Body is not null;

    /// <summary>Seconds for which the body has hardly moved.</summary>
    internal float RestTime { get; set; }

    /// <summary>World position of the hips, which may be away from the object's own position.</summary>
    public Vector3 HipsPosition { get; private set; }

    /// <summary>Sets the weights of a part and its descendants.</summary>
    public void SetWeightsFrom(int part, float muscle, float pin)
    {
        Muscles[part].SetWeights(muscle, pin);
        for (var next = part + 1; next < muscles.Length; next++)
            if (Muscles[next].Parent == part)
                SetWeightsFrom(next, muscle, pin);
    }

    protected internal override void OnEnabled()
    {
        upright = Get<UprightBody>() ?? throw new InvalidOperationException($"{this} has no body to fall with.");
        upright.Animator!.LastLayer = this;
        muscles = [.. upright.Parts.Select((part, i) => new Muscle(this, part, ParentOf(upright.Parts, i)))];
        physics.Add(this);
        if (physics.SpareRagdolls.Count == 0)
            physics.SpareRagdolls.Push(CreateBodies());
    }

    protected internal override void OnDisabled()
    {
        StopSimulating();
        physics.Remove(this);
    }

    /// <summary>Runs after the frame's animation, before drawing.</summary>
    bool IPoseLayer.Apply(SkeletonPose pose, ModelPose figure, in ModelTransform place)
    {
        if (PinWeight < 1)
            SetTargets(figure, place);
        if (IsSimulated)
            RagdollMapping.Apply(this, pose, figure, place, clock.PhysicsAccumulator / clock.PhysicsStep);
        HipsPosition = place.ToWorld(figure.At(Bone.Pelvis));
        if (IsSimulated)
            IsProne = Rotations.Rotate(Vector3.UnitZ, figure.Rotation[(int)Bone.Pelvis]).Y
                + Rotations.Rotate(Vector3.UnitZ, figure.Rotation[(int)Bone.Chest]).Y < 0;
        return IsSimulated;
    }

    void IPoseLayer.ApplyCosmetic(SkeletonPose pose, ModelPose figure, in ModelTransform place)
    {
        if (Mode == RagdollMode.Active && !IsSimulated && Yields)
            RagdollYield.Apply(this, upright!, physics.Bodies, pose, figure, place, clock.Delta);
    }

    void SetTargets(ModelPose figure, in ModelTransform place)
    {
        foreach (var muscle in Muscles)
        {
            muscle.TargetPosition = place.ToWorld(figure.TransformPoint(muscle.Part.Bone, muscle.Part.Center));
            muscle.TargetRotation = place.ToWorld(figure.Rotation[(int)muscle.Part.Bone]);
        }
    }

    internal void BeforeStep(float seconds)
    {
        if (Mode != RagdollMode.Active || PinWeight >= 1)
            StopSimulating();
        else if (!IsSimulated)
            StartSimulating();
        if (IsSimulated)
            RagdollDrive.Apply(this, seconds);
    }

    /// <summary>Starts the simulation with each part's current animated velocity.</summary>
    void StartSimulating()
    {
        var animator = upright!.Animator!;
        upright.IsDown = true;
        SetTargets(animator.Figure, animator.Place);
        bodies = physics.SpareRagdolls.TryPop(out var spare) ? spare : CreateBodies();
        bodies.Attach(muscles);
        foreach (var t in (ReadOnlySpan<float>)[0, 1])
        {
            var place = animator.SampleColliderPose(t, startPose);
            startFigure.Update(startPose);
            foreach (var muscle in Muscles)
                muscle.Start(place.ToWorld(startFigure.TransformPoint(muscle.Part.Bone, muscle.Part.Center)),
                    place.ToWorld(startFigure.Rotation[(int)muscle.Part.Bone]), t * clock.Delta);
        }
    }

    void StopSimulating()
    {
        if (bodies is null)
            return;
        upright!.IsDown = false;
        bodies.Detach(muscles);
        physics.SpareRagdolls.Push(bodies);
        bodies = null;
    }

    RagdollBodies CreateBodies() => new(physics.Simulation, muscles, upright!.Animator!.BodyTransform.Scale.Y);

    /// <summary>The nearest ancestor bone that has a collider.</summary>
    static int ParentOf(BoneCollider[] parts, int part)
    {
        for (var bone = Skeleton.Parent[(int)parts[part].Bone]; bone >= 0; bone = Skeleton.Parent[bone])
            for (var i = 0; i < parts.Length; i++)
                if ((int)parts[i].Bone == bone)
                    return i;
        return -1;
    }
}
