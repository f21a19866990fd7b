using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The physical side of a match, in steps of game time: men who push each other apart, limbs that touch, the ball, and bodies that
/// fall. The same start gives the same course, to the last bounce.
/// </summary>
public sealed class PhysicsSystem : IWorldSystem, IDisposable
{
    readonly List<UprightBody> men = [];
    readonly List<FreeBody> balls = [];
    readonly List<Ragdoll> ragdolls = [];
    readonly Crowd crowd = new();
    readonly Clock clock = World.Current.Clock;
    Simulation? simulation;
    Bystanders? bystanders;

    /// <summary>Field units a second, gained in each second of game time.</summary>
    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <summary>Everybody on his feet or brought off them.</summary>
    public ReadOnlySpan<UprightBody> Men => CollectionsMarshal.AsSpan(men);

    /// <summary>Made when the first thing flies or falls; menus need none.</summary>
    internal Simulation Simulation
    {
        get
        {
            if (simulation is null)
                bystanders = new(simulation = new());
            return simulation;
        }
    }

    /// <summary>Counts physics steps and frames, for those who keep something as long as it holds.</summary>
    internal long Now { get; private set; }

    /// <summary>The first capsule that a ray meets.</summary>
    /// <param name="direction">Of length 1.</param>
    /// <param name="layerMask">A bit for each layer that counts.</param>
    public bool RayCast(Vector3 origin, Vector3 direction, float length, int layerMask, out RayHit hit)
    {
        hit = default;
        foreach (var man in men)
        {
            Try(man.Capsule, ref hit);
            Try(man.Buffer, ref hit);
        }
        return hit.Collider;

        void Try(CapsuleCollider? capsule, ref RayHit hit)
        {
            if (capsule && capsule.IsActiveAndEnabled && capsule.IsIn(layerMask) && capsule.Meet(origin, direction) is { } distance
                && distance <= length && (!hit.Collider || distance < hit.Distance))
                hit = new(capsule, origin + direction * distance, distance);
        }
    }

    public void PhysicsStep(float seconds)
    {
        Now++;
        crowd.Step(men);
        for (var i = 0; i < balls.Count; i++)
            balls[i].BeforeStep(men, seconds);
        for (var i = 0; i < ragdolls.Count; i++)
            ragdolls[i].BeforeStep(seconds);
        bystanders?.Place(men, ragdolls, seconds);
        simulation?.Step(Gravity, seconds);
        for (var i = 0; i < balls.Count; i++)
            balls[i].AfterStep();
    }

    public void Animate(float seconds)
    {
        Now++;
        foreach (var ball in balls)
            ball.Show(clock.PhysicsDebt / clock.PhysicsStep);
    }

    public void EndFrame()
    {
        Now++;
        foreach (var man in men)
            man.Measure(clock.Delta);
    }

    public void Dispose() => simulation?.Dispose();

    internal void Add(UprightBody man)
    {
        man.Number = Enumerable.Range(0, 32).First(number => !men.Exists(other => other.Number == number));
        men.Add(man);
    }

    internal void Remove(UprightBody man)
    {
        men.Remove(man);
        crowd.Forget(man);
    }

    internal void Add(FreeBody ball) => balls.Add(ball);

    internal void Remove(FreeBody ball) => balls.Remove(ball);

    internal void Add(Ragdoll ragdoll) => ragdolls.Add(ragdoll);

    internal void Remove(Ragdoll ragdoll) => ragdolls.Remove(ragdoll);
}
