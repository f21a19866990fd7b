namespace Engine;

/// <summary>
/// The physical side of a man's body. As long as it is pinned to the animation it costs nothing; let loose, it falls from the pose and
/// the speed that he has, while his muscles still try for what the animation shows.
/// </summary>
public sealed class Ragdoll : Component, IPoseLayer
{
    readonly PhysicsSystem physics = World.Current.System<PhysicsSystem>();
    readonly Clock clock = World.Current.Clock;
    UprightBody? man;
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
    internal float Stillness { get; set; }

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
        man = Get<UprightBody>() ?? throw new InvalidOperationException($"{this} has no body to fall with.");
        man.Animator!.LastLayer = this;
        muscles = [.. man.Parts.Select((part, i) => new Muscle(this, part, ParentOf(man.Parts, i)))];
        physics.Add(this);
    }

    protected internal override void OnDisabled()
    {
        Hold();
        physics.Remove(this);
    }

    /// <summary>Between the animation of a frame and its picture.</summary>
    void IPoseLayer.Apply(SkeletonPose pose, ModelPose figure, in ModelTransform place)
    {
        foreach (var muscle in Muscles)
        {
            muscle.Wanted = place.ToWorld(figure.TransformPoint(muscle.Part.Bone, (muscle.Part.From + muscle.Part.To) / 2));
            muscle.WantedFacing = place.ToWorld(figure.Rotation[(int)muscle.Part.Bone]);
        }
        if (IsSimulated)
            RagdollMapping.Apply(this, pose, figure, place, clock.PhysicsDebt / clock.PhysicsStep);
        else if (Mode == RagdollMode.Active)
            RagdollYield.Apply(this, man!, physics.Men, pose, figure, place, clock.Delta);
        HipsPosition = place.ToWorld(figure.At(Bone.Pelvis));
        IsProne = Vector3.Transform(Vector3.UnitZ, figure.Rotation[(int)Bone.Pelvis]).Y + Vector3.Transform(Vector3.UnitZ, figure.Rotation[(int)Bone.Chest]).Y < 0;
    }

    internal void BeforeStep(float seconds)
    {
        if (Mode != RagdollMode.Active || PinWeight >= 1)
            Hold();
        else if (!IsSimulated)
            LetGo();
        if (IsSimulated)
            RagdollDrive.Apply(this, seconds);
    }

    /// <summary>Limp from this moment on, with the speed that every limb has.</summary>
    void LetGo()
    {
        var animator = man!.Animator!;
        man.IsDown = true;
        RagdollBodies.Add(physics.Simulation, this, animator.Place.Scale);
        var pose = new SkeletonPose();
        foreach (var share in (ReadOnlySpan<float>)[0, 1])
        {
            var place = animator.SamplePose(share, pose);
            var figure = new ModelPose(pose);
            foreach (var muscle in Muscles)
                muscle.Start(place.ToWorld(figure.TransformPoint(muscle.Part.Bone, (muscle.Part.From + muscle.Part.To) / 2)),
                    place.ToWorld(figure.Rotation[(int)muscle.Part.Bone]), share * clock.Delta);
        }
    }

    void Hold()
    {
        if (muscles.Length == 0 || !IsSimulated)
            return;
        man!.IsDown = false;
        RagdollBodies.Remove(physics.Simulation, this);
    }

    /// <summary>The nearest part on the way to the pelvis.</summary>
    static int ParentOf(IReadOnlyList<BodyPart> parts, int part)
    {
        for (var bone = Skeleton.Parent[(int)parts[part].Bone]; bone >= 0; bone = Skeleton.Parent[bone])
            for (var i = 0; i < parts.Count; i++)
                if ((int)parts[i].Bone == bone)
                    return i;
        return -1;
    }
}
