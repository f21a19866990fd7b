namespace Engine;

/// <summary>A clip as parsed from its file, before baking.</summary>
sealed class ClipScript(string name, float length, bool loops)
{
    public string Name => name;
    public float Length => length;
    public bool Loops => loops;
    public string Mirror = "";
    public readonly List<ClipEvent> Events = [];
    public readonly List<BallHold> Balls = [];
    public readonly List<PoseKey> Keys = [];
    public readonly List<RunSection> Runs = [];

    public readonly List<CodePush> Pushes = [];

    /// <summary>Set for auto-stepping clips: the yaw of the hips in degrees.</summary>
    public float? Tread;

    /// <summary>Root motion: right, forward and yaw.</summary>
    public Track Root { get; private set; } = new(3);

    public readonly Dictionary<string, Track> Curves = [];

    /// <summary>A layer drives only the parts that its author keyed; a clip that keys the hips drives the whole body.</summary>
    public bool Drives(Bone bone)
    {
        if (Runs.Count > 0 || Keys.Exists(key => key.Line("hips") != null))
            return true;
        string[] parts = bone switch
        {
            Bone.Pelvis or >= Bone.LeftThigh => [],
            Bone.Spine or Bone.Chest => ["chest"],
            Bone.Neck or Bone.Head => ["look"],
            <= Bone.LeftFingers => ["left hand", "left arm"],
            _ => ["right hand", "right arm"],
        };
        return parts.Any(part => Keys.Exists(key => key.Line(part) != null));
    }

    /// <summary>The clip's accumulated root motion.</summary>
    public RootPose RootAt(float time, bool mirrored = false)
    {
        if (Root.Count == 0)
            return default;
        var value = Root.At(time);
        return mirrored ? new(-value[0], value[1], -value[2]) : new(value[0], value[1], value[2]);
    }

    /// <summary>Root motion plus the displacement that game code adds.</summary>
    public RootPose PlacedAt(float time, bool mirrored = false)
    {
        var place = RootAt(time, mirrored);
        foreach (var push in Pushes)
        {
            var duration = Math.Clamp(time, push.From, push.To) - push.From;
            place = place with
            {
                Right = place.Right + push.Right * duration * (mirrored ? -1 : 1),
                Ahead = place.Ahead + push.Ahead * duration,
            };
        }
        return place;
    }

    /// <summary>Copies the keys and root motion of another clip, but not its events or ball grips.</summary>
    public void CopyMotionFrom(ClipScript other)
    {
        Keys.AddRange(other.Keys.Select(key => key.Copy()));
        Runs.AddRange(other.Runs);
        Pushes.AddRange(other.Pushes);
        Root = other.Root.Copy();
    }
}
