namespace Engine;

/// <summary>A baked clip: poses in root space, root motion, events and curves.</summary>
public sealed class MotionClip
{
    public const int FramesPerSecond = 100;

    readonly ClipScript script;
    readonly bool mirrored;
    readonly SkeletonPose[] frames;
    readonly PoseSequence sequence;
    readonly bool[] owned;
    readonly RootPose[] rootPath;
    readonly ClipEvent[] events;
    readonly (int Parameter, float[] Values)[] curves;

    internal MotionClip(ClipScript script, SkeletonPose[] frames, bool[] owned, bool mirrored = false)
    {
        this.script = script;
        this.frames = frames;
        this.owned = owned;
        this.mirrored = mirrored;
        sequence = new(frames);
        events = [.. script.Events];
        rootPath = [.. Enumerable.Range(0, frames.Length).Select(frame => script.RootAt((float)frame / FramesPerSecond, mirrored))];
        curves = [.. script.Curves.Select(curve => (Animator.Hash(curve.Key),
            Enumerable.Range(0, frames.Length).Select(frame => curve.Value.At((float)frame / FramesPerSecond)[0]).ToArray()))];
    }

    public string Name => mirrored ? script.Mirror : script.Name;
    public float Length => script.Length;
    public bool Loops => script.Loops;
    public ReadOnlySpan<ClipEvent> Events => events;

    /// <summary>
    /// Whether procedural steps replace the legs when the object is moved. Such a clip has no root motion.
    /// </summary>
    public bool AutoSteps => script.Tread is not null;

    /// <summary>Yaw of the hips in degrees while auto-stepping.</summary>
    public float Sideways => (mirrored ? -1 : 1) * script.Tread ?? 0;

    /// <summary>A layer clip drives only the parts that its author keyed.</summary>
    public bool Owns(Bone bone) => owned[(int)bone];

    /// <summary>Root motion accumulated up to a time.</summary>
    public RootPose Root(float time)
    {
        var frame = Math.Clamp(time * FramesPerSecond, 0, rootPath.Length - 1);
        var first = Math.Min((int)frame, rootPath.Length - 2);
        return RootPose.Lerp(rootPath[first], rootPath[first + 1], frame - first);
    }

    /// <summary>Root motion plus the displacement that game code adds.</summary>
    public RootPose Placed(float time) => script.PlacedAt(time, mirrored);

    /// <summary>Parameters that the clip writes while it plays.</summary>
    public int CurveCount => curves.Length;

    public (int Parameter, float Value) Curve(int curve, float time)
    {
        var (parameter, values) = curves[curve];
        var frame = Math.Clamp(time * FramesPerSecond, 0, values.Length - 1);
        var first = Math.Min((int)frame, values.Length - 2);
        return (parameter, float.Lerp(values[first], values[first + 1], frame - first));
    }

    /// <summary>The grip on the ball at a time, for pictures and tests.</summary>
    public BallGrip? Ball(float time)
    {
        foreach (var hold in script.Balls)
            if (time >= hold.From - .001f && time <= hold.To + .001f)
                return !mirrored ? hold.Grip
                    : hold.Grip switch { BallGrip.Left => BallGrip.Right, BallGrip.Right => BallGrip.Left, var grip => grip };
        return null;
    }

    /// <param name="time">Since the clip's start, for a loop also after days.</param>
    public void Sample(double time, SkeletonPose result) =>
        sequence.Sample((float)(Loops ? time % Length : time) * FramesPerSecond, result);

    public SkeletonPose At(float time)
    {
        var pose = new SkeletonPose();
        Sample(time, pose);
        return pose;
    }

    internal MotionClip Mirrored()
    {
        var mirroredBones = new bool[Skeleton.BoneCount];
        for (var bone = Bone.Pelvis; bone <= Bone.RightToes; bone++)
            mirroredBones[(int)bone] = Owns(Sides.Opposite(bone));
        return new(script, [.. frames.Select(frame => frame.Mirrored())], mirroredBones, !mirrored);
    }
}
