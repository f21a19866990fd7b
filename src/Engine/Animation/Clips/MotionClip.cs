namespace Engine;

/// <summary>A movement ready to play: poses in root space, the way of the root, events and curves.</summary>
public sealed class MotionClip
{
    public const int FramesPerSecond = 100;

    readonly ClipScript script;
    readonly bool mirrored;
    readonly SkeletonPose[] frames;
    readonly PoseSequence strip;
    readonly bool[] owned;
    readonly RootPose[] way;
    readonly ClipEvent[] events;
    readonly (int Parameter, float[] Values)[] curves;

    internal MotionClip(ClipScript script, SkeletonPose[] frames, bool[] owned, bool mirrored = false)
    {
        (this.script, this.frames, this.owned, this.mirrored) = (script, frames, owned, mirrored);
        strip = new(frames);
        events = [.. script.Events];
        way = [.. Enumerable.Range(0, frames.Length).Select(frame => script.RootAt((float)frame / FramesPerSecond, mirrored))];
        curves = [.. script.Curves.Select(curve => (Animator.Hash(curve.Key),
            Enumerable.Range(0, frames.Length).Select(frame => curve.Value.At((float)frame / FramesPerSecond)[0]).ToArray()))];
    }

    public string Name => mirrored ? script.Mirror : script.Name;
    public float Length => script.Length;
    public bool Loops => script.Loops;
    public ReadOnlySpan<ClipEvent> Events => events;

    /// <summary>
    /// Whether he takes steps of his own as soon as something moves him. The clip then gives no way itself.
    /// </summary>
    public bool AutoSteps => script.Tread is not null;

    /// <summary>Degrees by which his hips stand turned to his right while he treads.</summary>
    public float Sideways => (mirrored ? -1 : 1) * script.Tread ?? 0;

    /// <summary>A layer clip drives only the parts that its author keyed.</summary>
    public bool Owns(Bone bone) => owned[(int)bone];

    /// <summary>Travel that the clip has given to the player object by a moment.</summary>
    public RootPose Root(float time)
    {
        var place = Math.Clamp(time * FramesPerSecond, 0, way.Length - 1);
        var first = Math.Min((int)place, way.Length - 2);
        return RootPose.Lerp(way[first], way[first + 1], place - first);
    }

    /// <summary>Where the object stands, seen from its place at the start: its travel and the push of the game's own code together.</summary>
    public RootPose Placed(float time) => script.PlacedAt(time, mirrored);

    /// <summary>Parameters that the clip writes while it plays.</summary>
    public int CurveCount => curves.Length;

    public (int Parameter, float Value) Curve(int curve, float time)
    {
        var (parameter, values) = curves[curve];
        var place = Math.Clamp(time * FramesPerSecond, 0, values.Length - 1);
        var first = Math.Min((int)place, values.Length - 2);
        return (parameter, float.Lerp(values[first], values[first + 1], place - first));
    }

    /// <summary>How the ball is held at a moment, for pictures and checks; the rules move the real one.</summary>
    public BallGrip? Ball(float time)
    {
        foreach (var hold in script.Balls)
            if (time >= hold.From - 0.001f && time <= hold.To + 0.001f)
                return !mirrored ? hold.Grip : hold.Grip switch { BallGrip.Left => BallGrip.Right, BallGrip.Right => BallGrip.Left, var grip => grip };
        return null;
    }

    public void Sample(float time, SkeletonPose into) =>
        strip.Sample((Loops ? time % Length : time) * FramesPerSecond, into);

    public SkeletonPose At(float time)
    {
        var pose = new SkeletonPose();
        Sample(time, pose);
        return pose;
    }

    internal MotionClip Mirrored()
    {
        var twins = new bool[Skeleton.BoneCount];
        for (var bone = Bone.Pelvis; bone <= Bone.RightToes; bone++)
            twins[(int)bone] = Owns(Sides.Opposite(bone));
        return new(script, [.. frames.Select(frame => frame.Mirrored())], twins, !mirrored);
    }
}
