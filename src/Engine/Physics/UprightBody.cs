namespace Engine;

/// <summary>
/// A man on his feet, as others meet him: capsules that push and stop rays, and the parts of his body that touch and can be touched.
/// He moves by his animation and by the game's own code; physics only keeps men out of each other.
/// </summary>
public sealed class UprightBody : Component
{
    /// <summary>Seconds over which a speed is measured. Single frames are too uneven: physics moves him in steps.</summary>
    const float VelocitySmoothingTime = .05f;

    readonly PhysicsSystem physics = World.Current.System<PhysicsSystem>();
    Vector3[] from = [], to = [];
    Vector4[] spheres = [];
    Vector3 previousPosition;
    long placedVersion = -1;

    /// <summary>What keeps men apart and what avoidance looks for.</summary>
    public CapsuleCollider? Capsule { get; set; }

    /// <summary>What a blocker's arms have to touch.</summary>
    public CapsuleCollider? BlockCollider { get; set; }

    public Animator? Animator { get; set; }

    /// <summary>Whether a man who falls against him is stopped by him. Whoever has hold of that man goes down with him instead.</summary>
    public bool IsObstacle { get; set; } = true;

    /// <summary>
    /// Field units from his middle that he keeps free of others besides his capsule. He also goes round those who lie on the ground.
    /// </summary>
    public float Clearance { get; set; }

    /// <summary>Whether he has been brought off his feet.</summary>
    internal bool IsDown { get; set; }

    public IReadOnlyList<BoneCollider> Parts { get; set; } = [];

    /// <summary>Field units a second that he really goes, whatever moves him.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Parts of his that have come up against another man, and parts that have come free.</summary>
    public event Action<BodyContact>? ContactBegan, ContactEnded;

    /// <summary>Men who have come within an arm's length or two, and men who have gone.</summary>
    public event Action<UprightBody>? NeighbourEntered, NeighbourExited;

    /// <summary>For each part, the men whose buffer or whose body it touches; a bit for each man.</summary>
    internal uint[] BlockContacts { get; private set; } = [];
    internal uint[] BodyContacts { get; private set; } = [];

    /// <summary>His bit.</summary>
    internal int Index { get; set; }

    internal bool IsListening => ContactBegan is not null;

    internal float Scale => Animator!.Place.Scale;

    protected internal override void OnEnabled()
    {
        (BlockContacts, BodyContacts) = (new uint[Parts.Count], new uint[Parts.Count]);
        (from, to, spheres) = (new Vector3[Parts.Count], new Vector3[Parts.Count], new Vector4[Parts.Count]);
        (previousPosition, Velocity) = (Transform.Position, default);
        physics.Add(this);
    }

    protected internal override void OnDisabled() => physics.Remove(this);

    /// <summary>The ends of a part's middle line, as he stands now.</summary>
    public (Vector3 From, Vector3 To) Segment(int part)
    {
        if (placedVersion != physics.Version)
            PlaceParts();
        return (from[part], to[part]);
    }

    /// <summary>A ball round each part: its middle and its radius. Most parts are too far from each other for a closer look.</summary>
    internal ReadOnlySpan<Vector4> Spheres
    {
        get
        {
            if (placedVersion != physics.Version)
                PlaceParts();
            return spheres;
        }
    }

    internal void MeasureVelocity(float seconds)
    {
        if (seconds <= 0)
            return;
        var displacement = Transform.Position - previousPosition;
        previousPosition = Transform.Position;
        // Whoever is put somewhere else hasn't run there.
        if (displacement.LengthSquared() < 1)
            Velocity = Vector3.Lerp(displacement / seconds, Velocity, MathF.Exp(-seconds / VelocitySmoothingTime));
    }

    internal void RaiseContact(bool touches, in BodyContact touch) => (touches ? ContactBegan : ContactEnded).Tell(touch, this, "touch");

    internal void RaiseNeighbour(bool isNear, UprightBody other) => (isNear ? NeighbourEntered : NeighbourExited).Tell(other, this, "neighbour");

    void PlaceParts()
    {
        placedVersion = physics.Version;
        var (figure, place) = (Animator!.Figure, Animator.Place);
        // The pose is as old as the last frame, but physics may have moved him since.
        var moved = place with { Position = Animator.BodyTransform.Position };
        for (var i = 0; i < from.Length; i++)
        {
            from[i] = moved.ToWorld(figure.TransformPoint(Parts[i].Bone, Parts[i].From));
            to[i] = moved.ToWorld(figure.TransformPoint(Parts[i].Bone, Parts[i].To));
            spheres[i] = new((from[i] + to[i]) / 2, Vector3.Distance(from[i], to[i]) / 2 + Parts[i].Radius * moved.Scale);
        }
    }
}
