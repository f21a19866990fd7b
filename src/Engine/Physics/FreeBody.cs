using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// A ball. Held or frozen it goes where its object is put; let go, it flies, bounces and rolls, and nobody's hands are too thin for it.
/// </summary>
public sealed class FreeBody : Component
{
    const float Restitution = .62f, Friction = .5f, Mass = .41f;

    /// <summary>The ball as the turf feels it, lengthwise along its z: half its thickness, and the straight part between round ends.</summary>
    const float Radius = .05f, CoreLength = .07f;

    readonly PhysicsSystem physics = World.Current.System<PhysicsSystem>();
    readonly BallSweep sweep = new();
    [NotCopied] RigidBody? body;
    Vector3 velocity, angularVelocity;

    // Where it was a step ago and is now. The object shows something between, or it would fly in jerks.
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

    /// <summary>It moves only when its object is moved.</summary>
    public bool IsFrozen { get; set; } = true;

    /// <summary>Whether men can touch it. The turf holds it in any case.</summary>
    public bool DetectsCollisions { get; set; } = true;

    /// <summary>Says how near a hand has to come, and can be switched off; it has nothing to do with the size of the ball on the turf.</summary>
    public CapsuleCollider? Collider { get; set; }

    /// <summary>It has come up against a man and the part of him that it met. Told in the physics step.</summary>
    public event Action<UprightBody, BoneCollider>? Touched;

    bool IsFree => !IsFrozen && !Transform.Parent;

    protected internal override void OnEnabled()
    {
        sweep.Reset(Transform.Position);
        physics.Add(this);
    }

    protected internal override void OnDisabled()
    {
        StopSimulating();
        physics.Remove(this);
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
        Touched.Tell(hit.Body, hit.Body.Parts[hit.Part], this, "touch");
        // Whoever was told may have caught it, batted it down or let it lie. If not, it bounces off him.
        if (IsFree && velocity == before)
            Velocity = BallSweep.BounceOff(hit, velocity);
    }

    internal void AfterStep()
    {
        if (body is null)
            return;
        (previousPosition, previousRotation) = (position, rotation);
        (position, rotation) = (body.Position.ToVector(), body.Orientation.ToQuaternion());
        (velocity, angularVelocity) = (body.Velocity.ToVector(), body.AngularVelocity.ToVector());
        // A fast ball is a little way in the turf before that throws it back.
        var lowest = Radius + CoreLength / 2 * MathF.Abs(Vector3.Transform(Vector3.UnitZ, rotation).Y);
        position.Y = MathF.Max(position.Y, lowest);
    }

    /// <param name="t">How much of the last physics step has gone by.</param>
    internal void Interpolate(float t)
    {
        if (body is null || !IsFree)
            return;
        SyncFromTransform();
        Transform.Place(Vector3.Lerp(previousPosition, position, t), Rotations.Nlerp(previousRotation, rotation, t));
        (shownPosition, shownRotation) = (Transform.Position, Transform.Rotation);
    }

    /// <summary>The game may push or turn the object at any time; what it did counts for the ball itself.</summary>
    void SyncFromTransform()
    {
        var moved = Transform.Position - shownPosition;
        if (moved != default)
        {
            (previousPosition, position) = (previousPosition + moved, position + moved);
            body!.Position = position.ToJitter();
        }
        if (shownRotation != Transform.Rotation)
        {
            (previousRotation, rotation) = (Transform.Rotation, Transform.Rotation);
            body!.Orientation = rotation.ToJitter();
        }
        (shownPosition, shownRotation) = (Transform.Position, Transform.Rotation);
    }

    void StartSimulating()
    {
        if (body is null)
        {
            body = physics.Simulation.Add(new CapsuleGeometry(Vector3.UnitZ * (CoreLength / 2), Radius));
            body.SetMassInertia(Mass);
            (body.Damping, body.Friction, body.Restitution) = ((0, .004f), Friction, Restitution);
            (body.Velocity, body.AngularVelocity) = (velocity.ToJitter(), angularVelocity.ToJitter());
            (previousPosition, position, shownPosition) = (Transform.Position, Transform.Position, Transform.Position);
            (previousRotation, rotation, shownRotation) = (Transform.Rotation, Transform.Rotation, Transform.Rotation);
            (body.Position, body.Orientation) = (position.ToJitter(), rotation.ToJitter());
        }
        body.AffectedByGravity = UsesGravity;
        SyncFromTransform();
    }

    void StopSimulating()
    {
        if (body is null)
            return;
        physics.Simulation.Remove(body);
        body = null;
    }
}
