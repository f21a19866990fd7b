using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// The ball's rigid body. Kinematic while parented or frozen; otherwise simulated, with continuous collision against players.
/// </summary>
public sealed class FreeBody : Component
{
    const float Restitution = .42f, Friction = .5f, Mass = .41f;

    /// <summary>The capsule that collides with the turf, along the local z axis.</summary>
    const float Radius = .05f, CoreLength = .07f;

    /// <summary>From above this height the ball doesn't reach the turf within a step, nor when it rises this fast.</summary>
    const float FreeFlightHeight = .4f, LaunchSpeed = 1;

    readonly PhysicsSystem physics = World.Current.System<PhysicsSystem>();
    readonly BallSweep sweep = new();
    [NotCopied] RigidBody? rigidBody;

    /// <summary>The rigid body while it is simulated, otherwise null.</summary>
    [NotCopied] RigidBody? body;

    Vector3 velocity, angularVelocity;

    // The last two physics states; the transform is interpolated between them.
    Vector3 previousPosition, position, shownPosition;
    Quaternion previousRotation, rotation, shownRotation;

    /// <summary>Field units a second.</summary>
    public Vector3 Velocity
    {
        get => velocity;
        set
        {
            velocity = value;
            if (body is not null)
                body.Velocity = value.ToJitter();
        }
    }

    /// <summary>Radians a second about the world's axes.</summary>
    public Vector3 AngularVelocity
    {
        get => angularVelocity;
        set
        {
            angularVelocity = value;
            if (body is not null)
                body.AngularVelocity = value.ToJitter();
        }
    }

    public bool UsesGravity { get; set; } = true;

    /// <summary>While set, only its transform moves it.</summary>
    public bool IsFrozen { get; set; } = true;

    /// <summary>Whether it collides with players. It always collides with the turf.</summary>
    public bool DetectsCollisions { get; set; } = true;

    /// <summary>Gives the radius used against players. Has no effect on collisions with the turf.</summary>
    public CapsuleCollider? Collider { get; set; }

    /// <summary>Raised in the physics step when the ball hits a bone collider.</summary>
    public event Action<UprightBody, BoneCollider>? Touched;

    bool IsFree => !IsFrozen && !Transform.Parent;

    protected internal override void OnEnabled()
    {
        rigidBody ??= CreateRigidBody();
        sweep.Reset(Transform.Position);
        physics.Add(this);
    }

    protected internal override void OnDisabled()
    {
        StopSimulating();
        physics.Remove(this);
    }

    protected internal override void OnDestroyed()
    {
        if (rigidBody is not null)
            physics.Simulation.Remove(rigidBody);
    }

    internal void BeforeStep(List<UprightBody> bodies, float seconds)
    {
        if (IsFree)
            StartSimulating();
        else
            StopSimulating();
        if (!DetectsCollisions || !Collider || !Collider.IsActiveAndEnabled || Transform.Parent)
        {
            sweep.Reset(Transform.Position);
            return;
        }
        var next = Transform.Position + (IsFree ? velocity * seconds : default);
        if (sweep.Find(bodies, next, Collider.Radius, seconds) is not { } hit)
            return;
        var before = velocity;
        Touched.Raise(hit.Body, hit.Body.Parts[hit.Part], this, "touch");
        // A handler may have caught or deflected the ball. If not, it bounces off.
        if (IsFree && velocity == before)
            Velocity = BallSweep.BounceOff(hit, velocity);
    }

    internal void AfterStep(float seconds)
    {
        if (body is null)
            return;
        previousPosition = position;
        previousRotation = rotation;
        if (UsesGravity && (position.Y > FreeFlightHeight || velocity.Y > LaunchSpeed))
            FlyFreely(body, seconds);
        position = body.Position.ToVector();
        rotation = body.Orientation.ToQuaternion();
        velocity = body.Velocity.ToVector();
        angularVelocity = body.AngularVelocity.ToVector();
        // Hide the penetration of a fast ball into the turf.
        var lowest = Radius + CoreLength / 2 * MathF.Abs(Rotations.Rotate(Vector3.UnitZ, rotation).Y);
        position.Y = MathF.Max(position.Y, lowest);
    }

    /// <summary>The exact ballistic step. The solver applies gravity a step late, which carries a kick a yard too far.</summary>
    void FlyFreely(RigidBody flying, float seconds)
    {
        var gained = new Vector3(0, -PhysicsSystem.Gravity * seconds, 0);
        flying.Position = (position + (velocity + gained / 2) * seconds).ToJitter();
        flying.Velocity = (velocity + gained).ToJitter();
    }

    /// <param name="t">Lerp factor between the last two physics states.</param>
    internal void Interpolate(float t)
    {
        if (body is null || !IsFree)
            return;
        SyncFromTransform();
        Transform.Place(Vector3.Lerp(previousPosition, position, t), Rotations.Nlerp(previousRotation, rotation, t));
        shownPosition = Transform.Position;
        shownRotation = Transform.Rotation;
    }

    /// <summary>Applies to the rigid body whatever game code did to the transform.</summary>
    void SyncFromTransform()
    {
        var moved = Transform.Position - shownPosition;
        if (moved != default)
        {
            previousPosition += moved;
            position += moved;
            body!.Position = position.ToJitter();
        }
        if (shownRotation != Transform.Rotation)
        {
            previousRotation = Transform.Rotation;
            rotation = Transform.Rotation;
            body!.Orientation = rotation.ToJitter();
        }
        shownPosition = Transform.Position;
        shownRotation = Transform.Rotation;
    }

    RigidBody CreateRigidBody()
    {
        var created = physics.Simulation.Add(new(Vector3.UnitZ * (CoreLength / 2), Radius));
        created.SetMassInertia(Mass);
        created.Damping = (0, .004f);
        created.Friction = Friction;
        created.Restitution = Restitution;
        return created;
    }

    void StartSimulating()
    {
        if (body is null)
        {
            body = rigidBody!;
            physics.Simulation.Unpark(body);
            body.Velocity = velocity.ToJitter();
            body.AngularVelocity = angularVelocity.ToJitter();
            previousPosition = Transform.Position;
            position = Transform.Position;
            shownPosition = Transform.Position;
            previousRotation = Transform.Rotation;
            rotation = Transform.Rotation;
            shownRotation = Transform.Rotation;
            body.Position = position.ToJitter();
            body.Orientation = rotation.ToJitter();
        }
        body.AffectedByGravity = UsesGravity;
        SyncFromTransform();
    }

    void StopSimulating()
    {
        if (body is null)
            return;
        physics.Simulation.Park(body);
        body = null;
    }
}
