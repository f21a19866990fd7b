using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// Analytic narrow phase for capsules and the flat turf. The library's general convex test is many times slower on piles of ragdolls.
/// </summary>
sealed class CapsuleContactFilter(Jitter2.World world, RigidBody turf) : IBroadPhaseFilter
{
    /// <returns>Always false, which skips the library's own narrow phase.</returns>
    public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy other)
    {
        var first = (RigidBodyShape)one;
        var second = (RigidBodyShape)other;
        // A stable order keeps contacts persistent. The turf has the lowest id.
        if (first.ShapeId > second.ShapeId)
            (first, second) = (second, first);
        if (first.RigidBody.Tag is CapsuleGeometry { IsParked: true } || second.RigidBody.Tag is CapsuleGeometry { IsParked: true })
            return false;
        if (first.RigidBody == turf)
            CollideWithTurf(second, first);
        else if (CanCollide((CapsuleGeometry)first.RigidBody.Tag!, (CapsuleGeometry)second.RigidBody.Tag!))
            Collide(first, second);
        return false;
    }

    /// <summary>Adjacent parts of a ragdoll overlap at their joint; its other parts collide only with internal collisions on.</summary>
    static bool CanCollide(CapsuleGeometry first, CapsuleGeometry second) =>
        first.Muscle is not { } one || second.Muscle is not { } other || one.Owner != other.Owner
        || one.Owner.InternalCollisions && !one.IsNextTo(other);

    void CollideWithTurf(RigidBodyShape shape, RigidBodyShape ground)
    {
        var radius = ((CapsuleGeometry)shape.RigidBody.Tag!).Radius;
        var (from, to) = Segment(shape.RigidBody);
        foreach (var end in (ReadOnlySpan<Vector3>)[from, to])
            if (end.Y < radius)
                world.RegisterContact(shape.ShapeId, ground.ShapeId, shape.RigidBody, turf,
                    (end - Vector3.UnitY * radius).ToJitter(), (end with { Y = 0 }).ToJitter(), (-Vector3.UnitY).ToJitter());
    }

    void Collide(RigidBodyShape first, RigidBodyShape second)
    {
        var (from1, to1) = Segment(first.RigidBody);
        var (from2, to2) = Segment(second.RigidBody);
        var (near, far) = Segments.Closest(from1, to1, from2, to2);
        var normal = far - near;
        var distance = normal.Length();
        var radius = ((CapsuleGeometry)first.RigidBody.Tag!).Radius;
        var otherRadius = ((CapsuleGeometry)second.RigidBody.Tag!).Radius;
        if (distance >= radius + otherRadius)
            return;
        // Crossing core segments have no normal: separate them upwards.
        normal = distance < 1e-5f ? Vector3.UnitY : normal / distance;
        world.RegisterContact(first.ShapeId, second.ShapeId, first.RigidBody, second.RigidBody,
            (near + normal * radius).ToJitter(), (far - normal * otherRadius).ToJitter(), normal.ToJitter());
    }

    static (Vector3 From, Vector3 To) Segment(RigidBody body)
    {
        var middle = body.Position.ToVector();
        var half = Rotations.Rotate(((CapsuleGeometry)body.Tag!).Half, body.Orientation.ToQuaternion());
        return (middle - half, middle + half);
    }
}
