namespace Engine;

/// <summary>
/// The physical side of a man's body. As long as it is pinned to the animation it costs nothing; let loose, it falls from the pose and
/// the speed that he has, while his muscles still try for what the animation shows.
/// </summary>
public sealed class Ragdoll : Component, IPoseLayer
{
    readonly PhysicsSystem physics = World.Current.System<PhysicsSystem>();
    readonly Clock clock = World.Current.Clock;
    UprightBody? upright;
    Muscle[] muscles = [];

    public RagdollMode Mode { get; set; } = RagdollMode.Disabled;

    /// <summary>How far the visible body follows the simulated one.</summary>
    public float MappingWeight { get; set; }

    /// <summary>How strongly all muscles together work towards the animated pose.</summary>
    public float MuscleWeight { get; set; } = 1;

    /// <summary>How strongly the whole body is held at its animated place. Below 1 it can fall.</summary>
    public float PinWeight { get; set; } = 1;

    /// <summary>Whether his own limbs are in each other's way.</summary>
    public bool InternalCollisions { get; set; }

    /// <summary>In the order of the man's parts.</summary>
    public ReadOnlySpan<Muscle> Muscles => muscles;

    public Muscle Hips => muscles[0];

    /// <summary>Whether he lies, or hangs, face down.</summary>
    public bool IsProne { get; private set; }

    public bool IsSimulated => Hips.Body is not null;

    /// <summary>Seconds for which he has hardly moved.</summary>
    internal float RestTime { get; set; }

    /// <summary>Where the hips are, wherever the player object may stand.</summary>
    public Vector3 HipsPosition { get; private set; }

    /// <summary>Sets a part and all that hangs on it.</summary>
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
    }

    protected internal override void OnDisabled()
    {
        StopSimulating();
        physics.Remove(this);
    }

    /// <summary>Between the animation of a frame and its picture.</summary>
    void IPoseLayer.Apply(SkeletonPose pose, ModelPose figure, in ModelTransform place)
    {
        foreach (var muscle in Muscles)
        {
            muscle.TargetPosition = place.ToWorld(figure.TransformPoint(muscle.Part.Bone, (muscle.Part.From + muscle.Part.To) / 2));
            muscle.TargetRotation = place.ToWorld(figure.Rotation[(int)muscle.Part.Bone]);
        }
        if (IsSimulated)
            RagdollMapping.Apply(this, pose, figure, place, clock.PhysicsDebt / clock.PhysicsStep);
        else if (Mode == RagdollMode.Active)
            RagdollYield.Apply(this, upright!, physics.Bodies, pose, figure, place, clock.Delta);
        HipsPosition = place.ToWorld(figure.At(Bone.Pelvis));
        IsProne = Vector3.Transform(Vector3.UnitZ, figure.Rotation[(int)Bone.Pelvis]).Y + Vector3.Transform(Vector3.UnitZ, figure.Rotation[(int)Bone.Chest]).Y < 0;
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

    /// <summary>Limp from this moment on, with the speed that every limb has.</summary>
    void StartSimulating()
    {
        var animator = upright!.Animator!;
        upright.IsDown = true;
        RagdollBodies.Add(physics.Simulation, this, animator.Place.Scale);
        var pose = new SkeletonPose();
        foreach (var t in (ReadOnlySpan<float>)[0, 1])
        {
            var place = animator.SamplePose(t, pose);
            var figure = new ModelPose(pose);
            foreach (var muscle in Muscles)
                muscle.Start(place.ToWorld(figure.TransformPoint(muscle.Part.Bone, (muscle.Part.From + muscle.Part.To) / 2)),
                    place.ToWorld(figure.Rotation[(int)muscle.Part.Bone]), t * clock.Delta);
        }
    }

    void StopSimulating()
    {
        if (muscles.Length == 0 || !IsSimulated)
            return;
        upright!.IsDown = false;
        RagdollBodies.Remove(physics.Simulation, this);
    }

    /// <summary>The nearest part on the way to the pelvis.</summary>
    static int ParentOf(IReadOnlyList<BoneCollider> parts, int part)
    {
        for (var bone = Skeleton.Parent[(int)parts[part].Bone]; bone >= 0; bone = Skeleton.Parent[bone])
            for (var i = 0; i < parts.Count; i++)
                if ((int)parts[i].Bone == bone)
                    return i;
        return -1;
    }
}
