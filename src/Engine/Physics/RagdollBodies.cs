using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Creates and removes the rigid bodies and joints of a ragdoll.</summary>
static class RagdollBodies
{
    /// <summary>Time at rest after which a body goes to sleep.</summary>
    static readonly TimeSpan restTime = TimeSpan.FromSeconds(.25);

    public static void Add(Simulation simulation, Ragdoll owner, float scale)
    {
        // Joints take their reference frames from the pose they are created in, so build in the bind pose, clear of the field.
        var rest = new ModelTransform(new(0, 50, 0), Quaternion.Identity, scale);
        foreach (var muscle in owner.Muscles)
        {
            var part = muscle.Part;
            var from = rest.ToWorld(part.From);
            var to = rest.ToWorld(part.To);
            var body = simulation.Add(new CapsuleGeometry((to - from) / 2, part.Radius * scale, muscle));
            body.SetMassInertia(part.Mass);
            body.Position = ((from + to) / 2).ToJitter();
            body.Friction = .9f;
            body.Restitution = 0;
            body.DeactivationTime = restTime;
            body.DeactivationThreshold = (1.5f, .2f);
            muscle.Body = body;
            if (muscle.Parent >= 0)
                Join(simulation, owner.Muscles[muscle.Parent].Body!, body, part.Bone, rest);
        }
    }

    public static void Remove(Simulation simulation, Ragdoll owner)
    {
        foreach (var muscle in owner.Muscles)
        {
            simulation.Remove(muscle.Body!);
            muscle.Body = null;
        }
    }

    static void Join(Simulation simulation, RigidBody parent, RigidBody child, Bone bone, in ModelTransform rest)
    {
        var isRight = bone is >= Bone.RightCollar and <= Bone.RightFingers or >= Bone.RightThigh;
        var (twin, sign) = isRight ? (Sides.Opposite(bone), -1f) : (bone, 1f);
        simulation.Join<BallSocket>(parent, child).Initialize(rest.ToWorld(Skeleton.At(bone)).ToJitter());
        if (JointLimits.BallOf(twin) is { } ball)
        {
            // Model space is right-handed and the world left-handed, so x is flipped.
            JVector ToWorldAxis(Vector3 axis) => new(-axis.X * sign, axis.Y, axis.Z);
            simulation.Join<ConeLimit>(parent, child).Initialize(ToWorldAxis(ball.ConeAxis), ToWorldAxis(ball.LimbAxis),
                AngularLimit.FromDegree(0, ball.Cone));
            simulation.Join<TwistAngle>(parent, child).Initialize(ToWorldAxis(ball.LimbAxis), ToWorldAxis(ball.LimbAxis),
                AngularLimit.FromDegree(-ball.Twist, ball.Twist));
        }
        if (JointLimits.HingeOf(twin) is { } hinge)
            // A rotation axis is a pseudovector: mirroring flips its other two components.
            simulation.Join<HingeAngle>(parent, child).Initialize(
                new(hinge.Axis.X, -hinge.Axis.Y * sign, -hinge.Axis.Z * sign), AngularLimit.FromDegree(-2, hinge.MaxAngle));
    }
}
