using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>The rigid-body world with the static turf. Bodies are parked between uses, and it is not stepped while all are.</summary>
sealed class Simulation : IDisposable
{
    /// <summary>Field units by which a parked body is lifted, so that it loses its contacts.</summary>
    const float ParkingHeight = 50;

    readonly Jitter2.World world = new() { SolveMode = SolveMode.Deterministic, SubstepCount = 2 };
    int moving;
    bool hasUnparked;

    public Simulation()
    {
        world.Gravity = new(0, -PhysicsSystem.Gravity, 0);
        var turf = world.CreateRigidBody();
        turf.AddShape(new BoxShape(300, 4, 300));
        turf.Position = new(0, -2, 0);
        turf.MotionType = MotionType.Static;
        turf.Friction = .8f;
        turf.Restitution = 0;
        world.BroadPhaseFilter = new CapsuleContactFilter(world, turf);
    }

    /// <summary>Creates a parked body.</summary>
    public RigidBody Add(CapsuleGeometry capsule)
    {
        var body = world.CreateRigidBody();
        body.AddShape(new TransformedShape(new CapsuleShape(capsule.Radius, 2 * capsule.Half.Length()), default,
            JMatrix.CreateFromQuaternion(Rotations.FromTo(Vector3.UnitY, capsule.Half).ToJitter())));
        body.Tag = capsule;
        Suspend(body);
        return body;
    }

    public T Join<T>(RigidBody parent, RigidBody child) where T : Constraint, new() => world.CreateConstraint<T>(parent, child);

    /// <summary>Puts a parked body into play. The caller places it.</summary>
    public void Unpark(RigidBody body)
    {
        moving++;
        hasUnparked = true;
        ((CapsuleGeometry)body.Tag!).IsParked = false;
        body.AffectedByGravity = true;
        body.ClearContactCache();
        foreach (var joint in body.Constraints)
            joint.ResetWarmStart();
        body.SetActivationState(true);
    }

    public void Park(RigidBody body)
    {
        moving--;
        Suspend(body);
    }

    /// <summary>Deletes a parked body.</summary>
    public void Remove(RigidBody body) => world.Remove(body);

    static void Suspend(RigidBody body)
    {
        ((CapsuleGeometry)body.Tag!).IsParked = true;
        body.AffectedByGravity = false;
        body.Velocity = default;
        body.AngularVelocity = default;
        body.Position += JVector.UnitY * ParkingHeight;
        body.SetActivationState(false);
    }

    public void Step(float seconds)
    {
        if (moving == 0)
            return;
        // The step begins by putting to sleep what was at rest in the last one. A body that was parked then would hang in the air.
        world.AllowDeactivation = !hasUnparked;
        hasUnparked = false;
        // Single-threaded for determinism; worlds already run in parallel.
        world.Step(seconds, multiThread: false);
    }

    public void Dispose() => world.Dispose();
}
