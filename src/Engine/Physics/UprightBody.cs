namespace Engine;

/// <summary>
/// A character's colliders: capsules for separation and ray casts, and bone colliders for contacts. Animation and game code move it;
/// physics only resolves overlaps.
/// </summary>
public sealed class UprightBody : Component
{
    /// <summary>Seconds. Single frames are too noisy, since physics moves the body in fixed steps.</summary>
    const float VelocitySmoothingTime = .05f;

    /// <summary>Field units a second. Anything faster is a placement and doesn't count towards the velocity.</summary>
    const float MaxSpeed = 10;

    /// <summary>Field units. A body that reaches no higher lies on the ground; a kneeling one is about half as high again.</summary>
    const float LyingHeight = .45f;

    readonly PhysicsSystem physics = World.Current.System<PhysicsSystem>();
    Vector3[] from = [], to = [];
    Vector4[] spheres = [];
    Vector3 previousPosition;
    long placedVersion = -1;

    /// <summary>Used for separation and for avoidance ray casts.</summary>
    public CapsuleCollider? Capsule { get; set; }

    /// <summary>The wider capsule that a blocker's arms have to touch.</summary>
    public CapsuleCollider? BlockCollider { get; set; }

    public Animator? Animator { get; set; }

    /// <summary>Whether ragdolls collide with this body. Off for a tackler, who goes down with his player.</summary>
    public bool IsObstacle { get; set; } = true;

    /// <summary>
    /// Extra separation radius in field units. Above zero the body also keeps clear of those who lie on the ground, and never pushes them.
    /// </summary>
    public float Clearance { get; set; }

    /// <summary>Half the shoulders' width in field units. Bodies keep this much room even when their capsules are thinner.</summary>
    public float HalfWidth { get; set; }

    /// <summary>With his capsule off a character slips by others with his shoulders turned, but not through them.</summary>
    internal float SeparationRadius => Capsule is { IsActiveAndEnabled: true }
        ? MathF.Max(Capsule.Radius, MathF.Max(HalfWidth, Clearance))
        : IsDown ? 0 : HalfWidth / 2;

    /// <summary>Whether its ragdoll is simulated.</summary>
    internal bool IsDown { get; set; }

    /// <summary>Whether it lies on the ground, simulated or by its clip.</summary>
    internal bool IsLying => IsDown || Height < LyingHeight;

    public BoneCollider[] Parts { get; set; } = [];

    /// <summary>Measured velocity in field units a second, whatever moves the body.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Raised when a bone collider starts or stops touching another body.</summary>
    public event Action<BodyContact>? ContactBegan, ContactEnded;

    /// <summary>Raised when another body comes into or leaves contact range.</summary>
    public event Action<UprightBody>? NeighbourEntered, NeighbourExited;

    /// <summary>For each part, a mask of the bodies whose block collider or bone colliders it touches.</summary>
    internal uint[] BlockContacts { get; private set; } = [];
    internal uint[] BodyContacts { get; private set; } = [];

    /// <summary>This body's bit in contact masks.</summary>
    internal int Index { get; set; }

    internal bool IsListening => ContactBegan is not null;

    internal float Scale => Animator!.Place.Scale;

    protected internal override void OnEnabled()
    {
        BlockContacts = new uint[Parts.Length];
        BodyContacts = new uint[Parts.Length];
        from = new Vector3[Parts.Length];
        to = new Vector3[Parts.Length];
        spheres = new Vector4[Parts.Length];
        previousPosition = Transform.Position;
        Velocity = default;
        physics.Add(this);
    }

    protected internal override void OnDisabled() => physics.Remove(this);

    /// <summary>The core segment of a bone collider, in world space.</summary>
    public (Vector3 From, Vector3 To) Segment(int part)
    {
        if (placedVersion != physics.Version)
            PlaceParts();
        return (from[part], to[part]);
    }

    /// <summary>The bounding sphere of each part (center, radius), for early rejection.</summary>
    internal ReadOnlySpan<Vector4> Spheres
    {
        get
        {
            if (placedVersion != physics.Version)
                PlaceParts();
            return spheres;
        }
    }

    /// <summary>How far any part reaches from the body's axis, in field units.</summary>
    internal float Extent
    {
        get
        {
            if (placedVersion != physics.Version)
                PlaceParts();
            return field;
        }
        private set;
    }

    /// <summary>Of the middle of its highest part, in field units.</summary>
    float Height
    {
        get
        {
            if (placedVersion != physics.Version)
                PlaceParts();
            return field;
        }
        set;
    }

    internal void MeasureVelocity(float seconds)
    {
        if (seconds <= 0)
            return;
        var displacement = Transform.Position - previousPosition;
        previousPosition = Transform.Position;
        // A frame shorter than a physics step may still hold a whole step's movement.
        var limit = MaxSpeed * MathF.Max(seconds, World.Current.Clock.PhysicsStep);
        if (displacement.Length() <= limit)
            Velocity = Vector3.Lerp(displacement / seconds, Velocity, MathF.Exp(-seconds / VelocitySmoothingTime)).Flushed();
    }

    internal void RaiseContact(bool touches, in BodyContact touch) => (touches ? ContactBegan : ContactEnded).Raise(touch, this, "touch");

    internal void RaiseNeighbour(bool isNear, UprightBody other) =>
        (isNear ? NeighbourEntered : NeighbourExited).Raise(other, this, "neighbour");

    void PlaceParts()
    {
        placedVersion = physics.Version;
        var figure = Animator!.Figure;
        var place = Animator.Place;
        // The pose is from the last frame, but physics may have moved the body since.
        var moved = place with { Position = Animator.BodyTransform.Position };
        var axis = Transform.Position;
        var extent = 0f;
        var height = 0f;
        for (var i = 0; i < from.Length; i++)
        {
            from[i] = moved.ToWorld(figure.TransformPoint(Parts[i].Bone, Parts[i].From));
            to[i] = moved.ToWorld(figure.TransformPoint(Parts[i].Bone, Parts[i].To));
            spheres[i] = new((from[i] + to[i]) / 2, Vector3.Distance(from[i], to[i]) / 2 + Parts[i].Radius * moved.Scale);
            extent = MathF.Max(extent, new Vector2(spheres[i].X - axis.X, spheres[i].Z - axis.Z).Length() + spheres[i].W);
            height = MathF.Max(height, spheres[i].Y);
        }
        Extent = extent;
        Height = height;
    }
}
