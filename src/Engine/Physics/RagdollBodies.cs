using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Puts a man's muscles into the simulation: a body for each, and the joints between them.</summary>
static class RagdollBodies
{
    /// <summary>Who has hardly moved for so long lies still, until something moves him.</summary>
    static readonly TimeSpan restTime = TimeSpan.FromSeconds(.25);

    public static void Add(Simulation simulation, Ragdoll owner, float scale)
    {
        // Joints learn their limits from the pose in which they are made, so all of them start at rest, far above the field.
        var rest = new ModelTransform(new(0, 50, 0), Quaternion.Identity, scale);
        foreach (var muscle in owner.Muscles)
        {
            var part = muscle.Part;
            var (from, to) = (rest.ToWorld(part.From), rest.ToWorld(part.To));
            var body = simulation.Add(new CapsuleGeometry((to - from) / 2, part.Radius * scale, muscle));
            body.SetMassInertia(part.Mass);
            body.Position = ((from + to) / 2).ToJitter();
            (body.Friction, body.Restitution) = (.9f, 0);
            (body.DeactivationTime, body.DeactivationThreshold) = (restTime, (1.5f, .2f));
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
            // Limits are written for his left side, which is the right of the world.
            JVector ToWorldAxis(Vector3 axis) => new(-axis.X * sign, axis.Y, axis.Z);
            simulation.Join<ConeLimit>(parent, child).Initialize(ToWorldAxis(ball.ConeAxis), ToWorldAxis(ball.LimbAxis), AngularLimit.FromDegree(0, ball.Cone));
            simulation.Join<TwistAngle>(parent, child).Initialize(ToWorldAxis(ball.LimbAxis), ToWorldAxis(ball.LimbAxis), AngularLimit.FromDegree(-ball.Twist, ball.Twist));
        }
        if (JointLimits.HingeOf(twin) is { } hinge)
            // The axis of a turn mirrors the other way about than a way does.
            simulation.Join<HingeAngle>(parent, child).Initialize(
                new(hinge.Axis.X, -hinge.Axis.Y * sign, -hinge.Axis.Z * sign), AngularLimit.FromDegree(-2, hinge.MaxAngle));
    }
}
