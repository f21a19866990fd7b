using Jitter2.Dynamics;

namespace Engine;

/// <summary>Men on their feet, as somebody who falls against them meets them: a post that goes where they go and gives no way.</summary>
sealed class Bystanders(Simulation simulation)
{
    /// <summary>Field units from the hips of a falling man, beyond which he hits nobody.</summary>
    const float Near = 1.1f;

    /// <summary>From the turf to the waist.</summary>
    const float Radius = .09f, Height = .6f;

    const float Tread = .01f;

    readonly Dictionary<UprightBody, RigidBody> posts = [];
    readonly List<UprightBody> gone = [];

    public void Place(List<UprightBody> men, List<Ragdoll> ragdolls, float seconds)
    {
        foreach (var man in men)
        {
            if (!man.IsObstacle || !IsInTheWay(man, ragdolls))
                continue;
            if (!posts.TryGetValue(man, out var post))
                posts.Add(man, post = Add(man.Transform.Position));
            var way = man.Transform.Position with { Y = Height / 2 } - post.Position.ToVector();
            // Whoever only treads on the spot wakes nobody who lies there.
            post.Velocity = way.LengthSquared() < Tread * Tread ? default : (way / seconds).ToJitter();
        }
        foreach (var man in posts.Keys)
            if (!man.IsActiveAndEnabled || !man.IsObstacle || !IsInTheWay(man, ragdolls))
                gone.Add(man);
        foreach (var man in gone)
        {
            simulation.Remove(posts[man]);
            posts.Remove(man);
        }
        gone.Clear();
    }

    static bool IsInTheWay(UprightBody man, List<Ragdoll> ragdolls)
    {
        var isNear = false;
        foreach (var ragdoll in ragdolls)
        {
            if (!ragdoll.IsSimulated)
                continue;
            if (ragdoll.SceneObject == man.SceneObject)
                return false;
            isNear |= Vector3.DistanceSquared(ragdoll.HipsPosition with { Y = 0 }, man.Transform.Position) < Near * Near;
        }
        return isNear;
    }

    RigidBody Add(Vector3 at)
    {
        var post = simulation.Add(new Bar(Vector3.UnitY * (Height / 2 - Radius), Radius));
        (post.MotionType, post.Friction, post.Position) = (MotionType.Kinematic, .4f, (at with { Y = Height / 2 }).ToJitter());
        return post;
    }
}
