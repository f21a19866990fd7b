using Jitter2.Dynamics;

namespace Engine;

/// <summary>Kinematic capsules that stand in for upright bodies near a ragdoll, so that it collides with them.</summary>
sealed class StandingObstacles(Simulation simulation)
{
    /// <summary>Field units from a ragdoll's hips within which bodies get a proxy.</summary>
    const float Range = 1.1f;

    /// <summary>The proxy reaches from the turf to the waist.</summary>
    const float Radius = .09f, Height = .6f;

    const float WakeDistance = .01f;

    /// <summary>More than fit round one ragdoll.</summary>
    const int InitialProxies = 12;

    readonly Dictionary<UprightBody, RigidBody> proxies = new(InitialProxies);
    readonly List<UprightBody> stale = new(InitialProxies);
    readonly Stack<RigidBody> spare = new(Enumerable.Range(0, InitialProxies).Select(_ => Create(simulation)));

    public void Place(List<UprightBody> bodies, List<Ragdoll> ragdolls, float seconds)
    {
        foreach (var body in bodies)
        {
            if (!IsInTheWay(body, ragdolls))
                continue;
            if (!proxies.TryGetValue(body, out var proxy))
                proxies.Add(body, proxy = Add(body.Transform.Position));
            var displacement = body.Transform.Position with { Y = Height / 2 } - proxy.Position.ToVector();
            // Tiny movements must not wake a sleeping ragdoll.
            proxy.Velocity = displacement.LengthSquared() < WakeDistance * WakeDistance ? default : (displacement / seconds).ToJitter();
        }
        foreach (var body in proxies.Keys)
            if (!body.IsActiveAndEnabled || !IsInTheWay(body, ragdolls))
                stale.Add(body);
        foreach (var body in stale)
        {
            simulation.Park(proxies[body]);
            spare.Push(proxies[body]);
            proxies.Remove(body);
        }
        stale.Clear();
    }

    static bool IsInTheWay(UprightBody body, List<Ragdoll> ragdolls)
    {
        if (!body.IsObstacle || body.Clearance > 0)
            return false;
        var isNear = false;
        foreach (var ragdoll in ragdolls)
        {
            if (!ragdoll.IsSimulated)
                continue;
            if (ragdoll.SceneObject == body.SceneObject)
                return false;
            isNear |= Vector3.DistanceSquared(ragdoll.HipsPosition with { Y = 0 }, body.Transform.Position) < Range * Range;
        }
        return isNear;
    }

    RigidBody Add(Vector3 at)
    {
        var proxy = spare.Count > 0 ? spare.Pop() : Create(simulation);
        simulation.Unpark(proxy);
        proxy.Position = (at with { Y = Height / 2 }).ToJitter();
        return proxy;
    }

    static RigidBody Create(Simulation simulation)
    {
        var proxy = simulation.Add(new(Vector3.UnitY * (Height / 2 - Radius), Radius));
        proxy.MotionType = MotionType.Kinematic;
        proxy.Friction = .4f;
        return proxy;
    }
}
