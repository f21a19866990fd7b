namespace Engine;

/// <summary>Pose evaluation: layers, transitions, IK and foot planting.</summary>
public sealed partial class Animator
{
    /// <summary>A displacement of more field units than this in one frame is a teleport.</summary>
    const float TeleportDistance = 1.2f;

    /// <summary>Time constant in seconds with which a body that was drawn elsewhere returns to its colliders.</summary>
    const float ReturnTime = .07f;

    readonly Inertializer fade = new();
    readonly GaitTransition gait = new();
    readonly FootPlanter planter = new();
    readonly ArmSteadier armSteadier = new();
    readonly List<(Transform Node, BoneSocket Spot)> attachments = [];
    readonly SkeletonPose next = new(), after = new(), layerPose = new();

    // The blended animation of this frame and the last; then the final pose, likewise.
    [NotCopied] SkeletonPose blended = new(), previousBlended = new(), pose = new(), previousPose = new();

    // The final pose with planted feet, yielding limbs and reaching hands. That is for the eye only, and left out while nothing is drawn.
    [NotCopied] SkeletonPose shown = new(), previousShown = new();
    readonly RenderSystem rendering = World.Current.System<RenderSystem>();
    readonly ModelPose shownFigure = new();
    bool isShown;
    ModelTransform place, previousPlace;

    /// <summary>World offset of the drawn body from its colliders.</summary>
    Vector3 shownOffset;

    TransformSmoother smoother = null!;
    float lastStep;
    BodyIK? ik, shownIK;

    /// <summary>Joint positions and rotations in model space, in metres.</summary>
    public ModelPose Figure { get; } = new();

    /// <summary>The visible body's transform, which trails the object when game code or physics moves it.</summary>
    public ModelTransform Place => place;

    /// <summary>Where the body is drawn, if not at its colliders.</summary>
    public Vector3? ShownPosition { get; set; }

    /// <summary>Applied after everything else.</summary>
    public IPoseLayer? LastLayer { get; set; }

    /// <summary>How often a planted foot had to be released early; read by the clip tests.</summary>
    internal int HurriedSteps => planter.HurriedSteps;

    public ModelTransform SamplePose(float t, SkeletonPose result) =>
        isShown ? Interpolate(previousShown, shown, t, result) : SampleColliderPose(t, result);

    /// <summary>The pose that colliders follow, which is the same whether or not anything is drawn.</summary>
    internal ModelTransform SampleColliderPose(float t, SkeletonPose result) => Interpolate(previousPose, pose, t, result);

    ModelTransform Interpolate(SkeletonPose from, SkeletonPose to, float t, SkeletonPose result)
    {
        result.CopyFrom(from);
        result.Blend(to, t);
        return ModelTransform.Lerp(previousPlace, place, t);
    }

    /// <summary>Keeps a child of the visible body at a socket, such as the palm of a hand.</summary>
    public void Attach(Transform node, BoneSocket spot) => attachments.Add((node, spot));

    /// <summary>
    /// Call it after moving the object smoothly yourself: the visible body then moves along. Earlier moves, and turns, stay smoothed.
    /// </summary>
    public void SkipSmoothing() => smoother.SettlePosition();

    /// <summary>Where an attached node is in the picture: reaching hands and yielding limbs may have moved it.</summary>
    public (Vector3 Position, Quaternion Rotation) FindShown(Transform node)
    {
        if (isShown)
            foreach (var (attached, socket) in attachments)
                if (attached == node)
                    return socket.GetTransform(shownFigure, place);
        return (node.Position, node.Rotation);
    }

    internal void RecordPhysicsStep() => smoother.RecordPhysicsStep();

    internal void RecordFrameEnd() => smoother.Settle();

    internal void UpdatePose(float seconds, float sincePhysics)
    {
        (previousBlended, blended) = (blended, previousBlended);
        (previousPose, pose) = (pose, previousPose);
        previousPlace = place;
        // Clip events may have turned the object since its root motion.
        smoother.RecordGameMoves(seconds);
        if (BodyTransform.Parent == Transform)
        {
            var (offset, yawOffset) = smoother.Advance(seconds, sincePhysics);
            BodyTransform.LocalPosition = Rotations.Rotate(offset, Quaternion.Conjugate(Transform.Rotation));
            BodyTransform.LocalRotation = Angles.ToRotation(0, yawOffset, 0);
        }
        place = ModelTransform.Of(BodyTransform);
        var displacement = place.Position - previousPlace.Position;
        var teleported = displacement.LengthSquared() > TeleportDistance * TeleportDistance;
        if (teleported)
        {
            planter.Reset();
            previousPlace = place;
        }
        else if (seconds > 0)
        {
            AdvanceStride(displacement, seconds);
        }
        Compose(blended, 0);
        fade.Apply(blended, seconds);
        pose.CopyFrom(blended);
        ApplyConstraints(seconds, teleported);
        if (teleported)
            previousPose.CopyFrom(pose);
        lastStep = seconds;
    }

    void AdvanceStride(Vector3 displacement, float seconds)
    {
        var local = Rotations.Rotate(displacement, Quaternion.Conjugate(place.Rotation)) / (place.Scale * seconds);
        var yawOffset = Angles.Delta(YawOf(previousPlace.Rotation), YawOf(place.Rotation));
        stride.Advance(new(local.X, local.Z), yawOffset / seconds, layers[0].Player.Clip is null, seconds);
    }

    /// <summary>Blends all layers, before IK.</summary>
    void Compose(SkeletonPose result, float timeAhead)
    {
        if (layers[0].Player is { Clip: { } clip, Time: var time })
        {
            clip.Sample(time + timeAhead, result);
            if (clip.AutoSteps)
                stride.BlendLegs(result, layerPose, timeAhead);
        }
        else
        {
            stride.Sample(result, timeAhead);
        }
        for (var i = 1; i < layers.Length; i++)
            if (layers[i] is { Weight: > 0, Player: { Clip: { } over, Time: var at } })
            {
                over.Sample(at + timeAhead, layerPose);
                result.Overlay(layerPose, over, layers[i].Weight);
            }
    }

    /// <summary>Applies lean, look-at and hand IK, and plants the feet.</summary>
    void ApplyConstraints(float seconds, bool teleported)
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
            var lateralOffset = Vector3.UnitX * lean.FootShift(stride.Speed);
            foreach (ref var foot in feet)
                foot = foot with { Ankle = foot.Ankle - lateralOffset };
            Figure.Update(pose);
        }
        if (ik && ik.IsActiveAndEnabled)
            ik.Apply(pose, Figure, place, seconds);
        var isReplaced = LastLayer?.Apply(pose, Figure, place) == true;
        foreach (var (node, socket) in attachments)
            (node.LocalPosition, node.LocalRotation) = socket.GetTransform(Figure, ModelTransform.Identity);
        if (rendering.IsRendered)
            UpdateShownPose(isReplaced ? [] : feet, seconds, teleported);
    }

    void UpdateShownPose(ReadOnlySpan<FootPose> feet, float seconds, bool teleported)
    {
        var isPlaced = teleported || !isShown;
        shownOffset = isPlaced ? default : ShownPosition - place.Position ?? shownOffset * MathF.Exp(-seconds / ReturnTime);
        var shownPlace = place with { Position = place.Position + shownOffset };
        (previousShown, shown) = (shown, previousShown);
        shown.CopyFrom(pose);
        if (feet.IsEmpty)
        {
            gait.Reset(shown);
            planter.Reset();
        }
        else
        {
            ApplyShownLimits(feet, shownPlace, seconds);
        }
        shownFigure.Update(shown);
        LastLayer?.ApplyCosmetic(shown, shownFigure, shownPlace);
        if (shownIK && !feet.IsEmpty)
        {
            shownIK.Apply(shown, shownFigure, shownPlace, seconds);
            shownIK.ShowHead(shown);
        }
        if (isPlaced)
            armSteadier.Reset(shown);
        armSteadier.Apply(shown);
        // The pose is relative to the colliders' place.
        shown.Pelvis += place.FromWorld(shownPlace.Position);
        shownFigure.Update(shown);
        if (isPlaced)
            previousShown.CopyFrom(shown);
        isShown = true;
    }

    /// <summary>Colliders may turn their head and change their gait at once, and slide on the turf. A body can't.</summary>
    void ApplyShownLimits(ReadOnlySpan<FootPose> feet, in ModelTransform shownPlace, float seconds)
    {
        var clip = layers[0].Player.Clip;
        if (ik)
            ik.ShowHead(shown);
        gait.Apply(shown, isStepping: clip is null or { AutoSteps: true }, seconds);
        shownFigure.Update(shown);
        var (position, scale) = (shownPlace.Position, shownPlace.Scale);
        var root = new RootPose(position.X / scale, position.Z / scale, YawOf(shownPlace.Rotation));
        planter.Apply(shown, shownFigure, feet, root, settles: clip is { AutoSteps: true } or { Loops: true }, seconds);
    }

    void StartFade()
    {
        if (layers[0].Player.Clip is null && layers[0].Time == 0)
            stride.MatchPhase(blended, next);
        var step = lastStep > 0 ? lastStep : Clock.FrameLength;
        Compose(next, 0);
        Compose(after, step);
        fade.Start(previousBlended, blended, next, after, step, fadeTime);
    }

    void ResetPose()
    {
        ik = Get<BodyIK>();
        // One on the visible body moves only what is drawn.
        shownIK = BodyTransform == Transform ? null : BodyTransform.Get<BodyIK>();
        isShown = false;
        stride.Reset();
        fade.Stop();
        gait.Reset(pose);
        planter.Reset();
        travel = default;
        previousTravel = default;
        smoother = new(Transform);
        smoother.Reset();
        place = ModelTransform.Of(BodyTransform);
        UpdatePose(0, 1);
        previousBlended.CopyFrom(blended);
        previousPose.CopyFrom(pose);
    }

    static float YawOf(Quaternion turn)
    {
        var ahead = Rotations.Rotate(Vector3.UnitZ, turn);
        return MathF.Atan2(ahead.X, ahead.Z) * 180 / MathF.PI;
    }
}
