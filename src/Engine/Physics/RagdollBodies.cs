using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>The rigid bodies and joints of one ragdoll. All characters are built alike, so they borrow them for a fall.</summary>
sealed class RagdollBodies
{
    /// <summary>Time at rest after which a body goes to sleep.</summary>
    static readonly TimeSpan restTime = TimeSpan.FromSeconds(.25);

    readonly Simulation simulation;
    readonly List<RigidBody> bodies = [];

    public RagdollBodies(Simulation simulation, ReadOnlySpan<Muscle> muscles, float scale)
    {
        this.simulation = simulation;
        // Joints take their reference frames from the pose they are created in, so build in the bind pose, clear of the field.
        var rest = new ModelTransform(new(0, 50, 0), Quaternion.Identity, scale);
        foreach (var muscle in muscles)
        {
            var part = muscle.Part;
            var from = rest.ToWorld(part.From);
            var to = rest.ToWorld(part.To);
            var body = simulation.Add(new((to - from) / 2, part.Radius * scale));
            body.SetMassInertia(part.Mass);
            body.Position = ((from + to) / 2).ToJitter();
            body.Friction = .9f;
            body.Restitution = 0;
            body.DeactivationTime = restTime;
            body.DeactivationThreshold = (1.5f, .2f);
            bodies.Add(body);
            if (muscle.Parent >= 0)
                Join(bodies[muscle.Parent], body, part.Bone, rest);
        }
    }

    public void Attach(ReadOnlySpan<Muscle> muscles)
    {
        for (var i = 0; i < muscles.Length; i++)
        {
            muscles[i].Body = bodies[i];
            ((CapsuleGeometry)bodies[i].Tag!).Muscle = muscles[i];
            simulation.Unpark(bodies[i]);
        }
    }

    public void Detach(ReadOnlySpan<Muscle> muscles)
    {
        foreach (var muscle in muscles)
        {
            simulation.Park(muscle.Body!);
            ((CapsuleGeometry)muscle.Body!.Tag!).Muscle = null;
            muscle.Body = null;
        }
    }

    void Join(RigidBody parent, RigidBody child, Bone bone, in ModelTransform rest)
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
