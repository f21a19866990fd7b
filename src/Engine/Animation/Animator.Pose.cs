namespace Engine;

/// <summary>From what he does to how his body stands.</summary>
public sealed partial class Animator
{
    /// <summary>A longer way between two frames, in field units, is a jump to another place and no movement.</summary>
    const float TeleportDistance = 1.2f;

    readonly Inertializer fade = new();
    readonly FootPlanter planter = new();
    readonly List<(Transform Node, BoneSocket Spot)> attachments = [];
    readonly SkeletonPose next = new(), after = new(), layerPose = new();

    // What the movements give, now and a frame ago; then the whole body, likewise.
    [NotCopied] SkeletonPose moved = new(), movedBefore = new(), pose = new(), poseBefore = new();
    ModelTransform place, placeBefore;

    TransformSmoother lag = null!;
    float lastStep;
    BodyIK? ik;

    /// <summary>Where all joints are, in the body's own metres.</summary>
    public ModelPose Figure { get; } = new();

    /// <summary>Where the body is, which hangs a little behind the object while others move it.</summary>
    public ModelTransform Place => place;

    /// <summary>Has the last word on every pose.</summary>
    public IPoseLayer? LastLayer { get; set; }

    /// <summary>For the checks of movements.</summary>
    internal int HurriedSteps => planter.HurriedSteps;

    public ModelTransform SamplePose(float share, SkeletonPose into)
    {
        into.CopyFrom(poseBefore);
        into.Blend(pose, share);
        return ModelTransform.Lerp(placeBefore, place, share);
    }

    /// <summary>Keeps an object at a spot of the body, such as the palm of a hand.</summary>
    public void Attach(Transform node, BoneSocket spot) => attachments.Add((node, spot));

    /// <summary>Whoever puts him somewhere can say so: then his body is there at once.</summary>
    public void SkipSmoothing() => lag.Reset();

    internal void RecordPhysicsStep() => lag.RecordPhysicsStep();

    internal void RecordFrameEnd() => lag.RecordFrameEnd();

    internal void UpdatePose(float seconds, float sincePhysics)
    {
        (movedBefore, moved) = (moved, movedBefore);
        (poseBefore, pose) = (pose, poseBefore);
        placeBefore = place;
        if (BodyTransform.Parent == Transform)
        {
            var (off, turned) = lag.Advance(seconds, sincePhysics);
            BodyTransform.LocalPosition = Vector3.Transform(off, Quaternion.Conjugate(Transform.Rotation));
            BodyTransform.LocalRotation = Angles.ToRotation(0, turned, 0);
        }
        place = ModelTransform.Of(BodyTransform);
        var way = place.Position - placeBefore.Position;
        var teleported = way.LengthSquared() > TeleportDistance * TeleportDistance;
        if (teleported)
        {
            planter.Reset();
            placeBefore = place;
        }
        else if (seconds > 0)
        {
            AdvanceStride(way, seconds);
        }
        Compose(moved, 0);
        fade.Apply(moved, seconds);
        pose.CopyFrom(moved);
        ApplyConstraints(seconds);
        if (teleported)
            poseBefore.CopyFrom(pose);
        lastStep = seconds;
    }

    void AdvanceStride(Vector3 way, float seconds)
    {
        var seen = Vector3.Transform(way, Quaternion.Conjugate(place.Rotation)) / (place.Scale * seconds);
        var turned = Angles.Between(YawOf(placeBefore.Rotation), YawOf(place.Rotation));
        stride.Advance(new(seen.X, seen.Z), turned / seconds, layers[0].Player.Clip is null, seconds);
    }

    /// <summary>All layers at a moment, before anything bends to the ground or to a target.</summary>
    void Compose(SkeletonPose into, float later)
    {
        if (layers[0].Player is { Clip: { } clip, Time: var time })
        {
            clip.Sample(time + later, into);
            if (clip.AutoSteps)
                stride.BlendLegs(into, layerPose, later);
        }
        else
        {
            stride.Sample(into, later);
        }
        for (var i = 1; i < layers.Length; i++)
            if (layers[i] is { Weight: > 0, Player: { Clip: { } over, Time: var at } })
            {
                over.Sample(at + later, layerPose);
                into.Overlay(layerPose, over, layers[i].Weight);
            }
    }

    /// <summary>Leans him, lets him look and reach, and sets his feet on the ground.</summary>
    void ApplyConstraints(float seconds)
    {
        Figure.Update(pose);
        Span<FootPose> feet = stackalloc FootPose[2];
        foreach (var side in Sides.Both)
        {
            var foot = (int)side.Of(Bone.LeftFoot);
            feet[(int)side] = new(Figure.Joint[foot], Figure.Rotation[foot], 0);
        }
        if (stride.Lean is { Up.Y: < .9999f } lean)
        {
            lean.Apply(pose, Figure);
            var aside = Vector3.UnitX * lean.FootShift(stride.Speed);
            foreach (ref var foot in feet)
                foot = foot with { Ankle = foot.Ankle - aside };
            Figure.Update(pose);
        }
        if (ik && ik.IsActiveAndEnabled)
            ik.Apply(pose, Figure, place, seconds);
        planter.Apply(pose, Figure, feet, new(place.Position.X / place.Scale, place.Position.Z / place.Scale, YawOf(place.Rotation)), seconds);
        Figure.Update(pose, Bone.LeftThigh);
        LastLayer?.Apply(pose, Figure, place);
        foreach (var (node, spot) in attachments)
        {
            var (position, rotation) = spot.In(Figure, place);
            node.Place(position, rotation);
        }
    }

    void StartFade(float seconds)
    {
        if (layers[0].Player.Clip is null && layers[0].Time == 0)
            stride.Join(moved, next);
        var moment = lastStep > 0 ? lastStep : Clock.FrameLength;
        Compose(next, 0);
        Compose(after, moment);
        fade.Start(movedBefore, moved, next, after, moment, fadeTime);
    }

    void ResetPose()
    {
        ik = Get<BodyIK>();
        stride.Reset();
        fade.Stop();
        planter.Reset();
        (travel, velocityOffset, lag) = (default, default, new(Transform));
        lag.Reset();
        place = ModelTransform.Of(BodyTransform);
        UpdatePose(0, 1);
        movedBefore.CopyFrom(moved);
        poseBefore.CopyFrom(pose);
    }

    static float YawOf(Quaternion turn)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, turn);
        return MathF.Atan2(ahead.X, ahead.Z) * 180 / MathF.PI;
    }
}
