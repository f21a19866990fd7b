using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Deterministic fixed-step physics: separation and contacts of upright bodies, the ball, and ragdolls.</summary>
public sealed class PhysicsSystem : IWorldSystem, IDisposable
{
    const float WidestCapsule = .5f;

    /// <summary>Field units per second squared.</summary>
    public const float Gravity = 9.81f;

    readonly List<UprightBody> bodies = [];
    readonly List<FreeBody> balls = [];
    readonly List<Ragdoll> ragdolls = [];
    readonly UprightContacts contacts = new();
    readonly Clock clock = World.Current.Clock;
    Simulation? simulation;
    StandingObstacles? obstacles;

    /// <summary>All enabled bodies, upright or fallen.</summary>
    public ReadOnlySpan<UprightBody> Bodies => CollectionsMarshal.AsSpan(bodies);

    /// <summary>Created on first use; menus need none.</summary>
    internal Simulation Simulation
    {
        get
        {
            if (simulation is null)
                obstacles = new(simulation = new());
            return simulation;
        }
    }

    /// <summary>One is kept ready, so that a fall creates nothing.</summary>
    internal Stack<RagdollBodies> SpareRagdolls { get; } = [];

    /// <summary>Changes whenever bodies may have moved, which invalidates cached collider positions.</summary>
    internal long Version { get; private set; }

    /// <summary>Finds the nearest capsule along a ray.</summary>
    /// <param name="direction">Normalized.</param>
    /// <param name="layerMask">One bit for each layer to test.</param>
    public bool RayCast(Vector3 origin, Vector3 direction, float length, int layerMask, out RayHit hit)
    {
        hit = default;
        var range = length + WidestCapsule;
        foreach (var body in bodies)
        {
            if (Vector3.DistanceSquared(body.Transform.Position with { Y = origin.Y }, origin) > range * range)
                continue;
            Test(body.Capsule, ref hit);
            Test(body.BlockCollider, ref hit);
        }
        return hit.Collider;

        void Test(CapsuleCollider? capsule, ref RayHit hit)
        {
            if (capsule && capsule.IsActiveAndEnabled && capsule.IsIn(layerMask) && capsule.Intersect(origin, direction) is { } distance
                && distance <= length && (!hit.Collider || distance < hit.Distance))
                hit = new(capsule, distance);
        }
    }

    SystemOrder IWorldSystem.Order => SystemOrder.Physics;
    /// <summary>A cheap test that can save several ray casts.</summary>
    public bool IsAnyBodyWithin(UprightBody except, Vector3 position, float distance)
    {
        foreach (var body in bodies)
            if (!ReferenceEquals(body, except) && Vector3.DistanceSquared(body.Transform.Position, position) < distance * distance)
                return true;
        return false;
    }

    public void PhysicsStep(float seconds)
    {
        Version++;
        contacts.Step(bodies);
        for (var i = 0; i < balls.Count; i++)
            balls[i].BeforeStep(bodies, seconds);
        for (var i = 0; i < ragdolls.Count; i++)
            ragdolls[i].BeforeStep(seconds);
        obstacles?.Place(bodies, ragdolls, seconds);
        simulation?.Step(seconds);
        for (var i = 0; i < balls.Count; i++)
            balls[i].AfterStep(seconds);
    }

    public void Animate(float seconds)
    {
        Version++;
        foreach (var ball in balls)
            ball.Interpolate(clock.PhysicsAccumulator / clock.PhysicsStep);
    }

    public void EndFrame()
    {
        Version++;
        foreach (var body in bodies)
            body.MeasureVelocity(clock.Delta);
    }

    public void Dispose() => simulation?.Dispose();

    internal void Add(UprightBody body)
    {
        body.Index = Enumerable.Range(0, UprightContacts.MaxBodies).First(index => !bodies.Exists(other => other.Index == index));
        bodies.Add(body);
    }

    internal void Remove(UprightBody body)
    {
        bodies.Remove(body);
        contacts.Forget(body);
    }

    internal void Add(FreeBody ball) => balls.Add(ball);

    internal void Remove(FreeBody ball) => balls.Remove(ball);

    internal void Add(Ragdoll ragdoll) => ragdolls.Add(ragdoll);

    internal void Remove(Ragdoll ragdoll) => ragdolls.Remove(ragdoll);
}
