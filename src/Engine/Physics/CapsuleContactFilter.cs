using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// Where bodies touch. All are bars with round ends on even turf, for which this is plain arithmetic. The library's own way suits any
/// shape, and takes many times as long as soon as men lie on each other.
/// </summary>
sealed class CapsuleContactFilter(Jitter2.World world, RigidBody turf) : IBroadPhaseFilter
{
    /// <returns>Always false: nothing is left for the library to find out.</returns>
    public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy other)
    {
        var (first, second) = ((RigidBodyShape)one, (RigidBodyShape)other);
        // The same two in the same order each time, so that a contact is known again. The turf was there first.
        if (first.ShapeId > second.ShapeId)
            (first, second) = (second, first);
        if (first.RigidBody == turf)
            CollideWithTurf(second, first);
        else if (CanCollide((CapsuleGeometry)first.RigidBody.Tag!, (CapsuleGeometry)second.RigidBody.Tag!))
            Collide(first, second);
        return false;
    }

    /// <summary>A man's neighbouring limbs overlap at their joint, and the others only count when he says so.</summary>
    static bool CanCollide(CapsuleGeometry first, CapsuleGeometry second) => first.Muscle is not { } one || second.Muscle is not { } other || one.Owner != other.Owner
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
        var (radius, otherRadius) = (((CapsuleGeometry)first.RigidBody.Tag!).Radius, ((CapsuleGeometry)second.RigidBody.Tag!).Radius);
        if (distance >= radius + otherRadius)
            return;
        // Two that run right through each other part upwards: there is room.
        normal = distance < 1e-5f ? Vector3.UnitY : normal / distance;
        world.RegisterContact(first.ShapeId, second.ShapeId, first.RigidBody, second.RigidBody,
            (near + normal * radius).ToJitter(), (far - normal * otherRadius).ToJitter(), normal.ToJitter());
    }

    static (Vector3 From, Vector3 To) Segment(RigidBody body)
    {
        var (middle, half) = (body.Position.ToVector(), Vector3.Transform(((CapsuleGeometry)body.Tag!).Half, body.Orientation.ToQuaternion()));
        return (middle - half, middle + half);
    }
}
