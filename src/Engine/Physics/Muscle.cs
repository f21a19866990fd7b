using Jitter2.Dynamics;

namespace Engine;

/// <summary>One rigid part of a ragdoll and the weights (0 to 1) that drive it towards the animated pose.</summary>
public sealed class Muscle(Ragdoll owner, BoneCollider part, int parent)
{
    internal Ragdoll Owner => owner;

    public BoneCollider Part => part;

    public MuscleGroup Group => part.Group;

    /// <summary>Index of the parent part; -1 for the hips.</summary>
    public int Parent => parent;

    /// <summary>How strongly the joint is driven to the animated rotation.</summary>
    public float MuscleWeight { get; set; } = 1;

    /// <summary>How strongly the part is pulled to its animated position.</summary>
    public float PinWeight { get; set; } = 1;

    /// <summary>Field units a second; zero while not simulated.</summary>
    public Vector3 Velocity
    {
        get => Body is null ? default : Body.Velocity.ToVector();
        set
        {
            if (Body is not null)
                Body.Velocity = value.ToJitter();
        }
    }

    /// <summary>Null while not simulated.</summary>
    internal RigidBody? Body { get; set; }

    /// <summary>State at the previous physics step, for interpolation.</summary>
    internal Vector3 PreviousPosition { get; set; }
    internal Quaternion PreviousRotation { get; set; }

    /// <summary>The animated pose, in world space.</summary>
    internal Vector3 TargetPosition { get; set; }
    internal Quaternion TargetRotation { get; set; }

    /// <summary>While upright: the displacement caused by other bodies and its point of application, in model space.</summary>
    internal Vector3 Push { get; set; }
    internal Vector3 PushPoint { get; set; }

    /// <summary>Whether the two are parent and child, or siblings.</summary>
    internal bool IsNextTo(Muscle other) => ParentOrHips == other || other.ParentOrHips == this || parent == other.Parent;

    Muscle ParentOrHips => owner.Muscles[Math.Max(parent, 0)];

    public void SetWeights(float muscle, float pin)
    {
        MuscleWeight = muscle;
        PinWeight = pin;
    }

    /// <summary>Places the rigid body. With a positive time step, its velocities are derived from the previous placement.</summary>
    internal void Start(Vector3 position, Quaternion facing, float seconds)
    {
        var from = Body!.Position.ToVector();
        var turned = RagdollDrive.RotationVector(Body.Orientation.ToQuaternion(), facing);
        Body.Position = position.ToJitter();
        Body.Orientation = facing.ToJitter();
        PreviousPosition = position;
        PreviousRotation = facing;
        if (seconds <= 0)
            return;
        Velocity = (position - from) / seconds;
        Body.AngularVelocity = (turned / seconds).ToJitter();
    }
}
