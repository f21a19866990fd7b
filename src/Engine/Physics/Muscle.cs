using Jitter2.Dynamics;

namespace Engine;

/// <summary>One part of a ragdoll, with the strength that holds it to the animated pose. The weights run from 0 to 1.</summary>
public sealed class Muscle(Ragdoll owner, BoneCollider part, int parent)
{
    internal Ragdoll Owner => owner;

    public BoneCollider Part => part;

    public MuscleGroup Group => part.Group;

    /// <summary>Index of the part that it hangs on; -1 for the hips.</summary>
    public int Parent => parent;

    /// <summary>How strongly it takes the angle that the animation wants.</summary>
    public float MuscleWeight { get; set; } = 1;

    /// <summary>How strongly it is held at the animated place.</summary>
    public float PinWeight { get; set; } = 1;

    /// <summary>Field units a second; nothing while only the animation moves it.</summary>
    public Vector3 Velocity
    {
        get => Body is null ? default : Body.Velocity.ToVector();
        set
        {
            if (Body is not null)
                Body.Velocity = value.ToJitter();
        }
    }

    /// <summary>Its place in the simulation, if it is there.</summary>
    internal RigidBody? Body { get; set; }

    /// <summary>Where it was a physics step ago.</summary>
    internal Vector3 PreviousPosition { get; set; }
    internal Quaternion PreviousRotation { get; set; }

    /// <summary>Where the animation has it.</summary>
    internal Vector3 TargetPosition { get; set; }
    internal Quaternion TargetRotation { get; set; }

    /// <summary>While he stands: how far others press this part out of its place, and where. In the body's own metres.</summary>
    internal Vector3 Push { get; set; }
    internal Vector3 PushPoint { get; set; }

    /// <summary>Whether a joint holds the two together, or only one small part lies between them.</summary>
    internal bool IsNextTo(Muscle other) => owner.Muscles[Math.Max(parent, 0)] == other || owner.Muscles[Math.Max(other.Parent, 0)] == this
        || parent == other.Parent;

    public void SetWeights(float muscle, float pin) => (MuscleWeight, PinWeight) = (muscle, pin);

    /// <summary>Puts the body somewhere; told again a moment later, it takes the speed between the two.</summary>
    internal void Start(Vector3 position, Quaternion facing, float seconds)
    {
        var (from, turned) = (Body!.Position.ToVector(), RagdollDrive.RotationVector(Body.Orientation.ToQuaternion(), facing));
        (Body.Position, Body.Orientation) = (position.ToJitter(), facing.ToJitter());
        (PreviousPosition, PreviousRotation) = (position, facing);
        if (seconds <= 0)
            return;
        Velocity = (position - from) / seconds;
        Body.AngularVelocity = (turned / seconds).ToJitter();
    }
}
