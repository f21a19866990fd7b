using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>The rigid-body world with the static turf. It is not stepped while empty.</summary>
sealed class Simulation : IDisposable
{
    readonly Jitter2.World world = new() { SolveMode = SolveMode.Deterministic, SubstepCount = 2 };
    int moving;

    public Simulation()
    {
        var turf = world.CreateRigidBody();
        turf.AddShape(new BoxShape(300, 4, 300));
        turf.Position = new(0, -2, 0);
        turf.MotionType = MotionType.Static;
        turf.Friction = .8f;
        turf.Restitution = 0;
        world.BroadPhaseFilter = new CapsuleContactFilter(world, turf);
    }

    public RigidBody Add(CapsuleGeometry capsule)
    {
        moving++;
        var body = world.CreateRigidBody();
        body.AddShape(new TransformedShape(new CapsuleShape(capsule.Radius, 2 * capsule.Half.Length()), default,
            JMatrix.CreateFromQuaternion(Rotations.FromTo(Vector3.UnitY, capsule.Half).ToJitter())));
        body.Tag = capsule;
        return body;
    }

    public T Join<T>(RigidBody parent, RigidBody child) where T : Constraint, new() => world.CreateConstraint<T>(parent, child);

    public void Remove(RigidBody body)
    {
        moving--;
        world.Remove(body);
    }

    public void Step(Vector3 gravity, float seconds)
    {
        if (moving == 0)
            return;
        world.Gravity = gravity;
        // Single-threaded for determinism; worlds already run in parallel.
        world.Step(seconds, multiThread: false);
    }

    public void Dispose() => world.Dispose();
}
