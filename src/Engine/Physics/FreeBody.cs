using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// A ball. Held or frozen it goes where its object is put; let go, it flies, bounces and rolls, and nobody's hands are too thin for it.
/// </summary>
public sealed class FreeBody : Component
{
    const float Bounce = .62f, Grip = .5f, Mass = .41f;

    /// <summary>The ball as the turf feels it, lengthwise along its z: half its thickness, and the straight part between round ends.</summary>
    const float HalfThick = .05f, Straight = .07f;

    readonly PhysicsSystem physics = World.Current.System<PhysicsSystem>();
    readonly BallTouches touches = new();
    [NotCopied] RigidBody? body;
    Vector3 velocity, spin;

    // Where it was a step ago and is now. The object shows something between, or it would fly in jerks.
    Vector3 positionBefore, position, shown;
    Quaternion rotationBefore, rotation, shownRotation;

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
        get => spin;
        set
        {
            spin = value;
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
    public event Action<UprightBody, BodyPart>? Touched;

    bool IsFree => !IsFrozen && !Transform.Parent;

    protected internal override void OnEnabled()
    {
        touches.Forget(Transform.Position);
        physics.Add(this);
    }

    protected internal override void OnDisabled()
    {
        Hold();
        physics.Remove(this);
    }

    internal void BeforeStep(List<UprightBody> men, float seconds)
    {
        if (IsFree)
            LetGo();
        else
            Hold();
        if (!DetectsCollisions || !Collider || !Collider.IsActiveAndEnabled || Transform.Parent)
        {
            touches.Forget(Transform.Position);
            return;
        }
        var next = Transform.Position + (IsFree ? velocity * seconds : default);
        if (touches.Find(men, next, Collider.Radius, seconds) is not { } touch)
            return;
        var before = velocity;
        Touched.Tell(touch.Man, touch.Man.Parts[touch.Part], this, "touch");
        // Whoever was told may have caught it, batted it down or let it lie. If not, it bounces off him.
        if (IsFree && velocity == before)
            Velocity = BallTouches.BounceOff(touch, velocity);
    }

    internal void AfterStep()
    {
        if (body is null)
            return;
        (positionBefore, rotationBefore) = (position, rotation);
        (position, rotation) = (body.Position.ToVector(), body.Orientation.ToQuaternion());
        (velocity, spin) = (body.Velocity.ToVector(), body.AngularVelocity.ToVector());
        // A fast ball is a little way in the turf before that throws it back.
        var lowest = HalfThick + Straight / 2 * MathF.Abs(Vector3.Transform(Vector3.UnitZ, rotation).Y);
        position.Y = MathF.Max(position.Y, lowest);
    }

    /// <param name="share">How much of the last physics step has gone by.</param>
    internal void Show(float share)
    {
        if (body is null || !IsFree)
            return;
        TakeMoves();
        Transform.Place(Vector3.Lerp(positionBefore, position, share), Rotations.Nlerp(rotationBefore, rotation, share));
        (shown, shownRotation) = (Transform.Position, Transform.Rotation);
    }

    /// <summary>The game may push or turn the object at any time; what it did counts for the ball itself.</summary>
    void TakeMoves()
    {
        var moved = Transform.Position - shown;
        if (moved != default)
        {
            (positionBefore, position) = (positionBefore + moved, position + moved);
            body!.Position = position.ToJitter();
        }
        if (shownRotation != Transform.Rotation)
        {
            (rotationBefore, rotation) = (Transform.Rotation, Transform.Rotation);
            body!.Orientation = rotation.ToJitter();
        }
        (shown, shownRotation) = (Transform.Position, Transform.Rotation);
    }

    void LetGo()
    {
        if (body is null)
        {
            body = physics.Simulation.Add(new Bar(Vector3.UnitZ * (Straight / 2), HalfThick));
            body.SetMassInertia(Mass);
            (body.Damping, body.Friction, body.Restitution) = ((0, .004f), Grip, Bounce);
            (body.Velocity, body.AngularVelocity) = (velocity.ToJitter(), spin.ToJitter());
            (positionBefore, position, shown) = (Transform.Position, Transform.Position, Transform.Position);
            (rotationBefore, rotation, shownRotation) = (Transform.Rotation, Transform.Rotation, Transform.Rotation);
            (body.Position, body.Orientation) = (position.ToJitter(), rotation.ToJitter());
        }
        body.AffectedByGravity = UsesGravity;
        TakeMoves();
    }

    void Hold()
    {
        if (body is null)
            return;
        physics.Simulation.Remove(body);
        body = null;
    }
}
