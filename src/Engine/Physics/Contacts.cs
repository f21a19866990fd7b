using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// Where bodies touch. All are bars with round ends on even turf, for which this is plain arithmetic. The library's own way suits any
/// shape, and takes many times as long as soon as men lie on each other.
/// </summary>
sealed class Contacts(Jitter2.World world, RigidBody turf) : IBroadPhaseFilter
{
    /// <returns>Always false: nothing is left for the library to find out.</returns>
    public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy other)
    {
        var (first, second) = ((RigidBodyShape)one, (RigidBodyShape)other);
        // The same two in the same order each time, so that a contact is known again. The turf was there first.
        if (first.ShapeId > second.ShapeId)
            (first, second) = (second, first);
        if (first.RigidBody == turf)
            LieOnTurf(second, first);
        else if (CanTouch((Bar)first.RigidBody.Tag!, (Bar)second.RigidBody.Tag!))
            Touch(first, second);
        return false;
    }

    /// <summary>A man's neighbouring limbs overlap at their joint, and the others only count when he says so.</summary>
    static bool CanTouch(Bar first, Bar second) => first.Muscle is not { } one || second.Muscle is not { } other || one.Owner != other.Owner
        || one.Owner.InternalCollisions && !one.IsNextTo(other);

    void LieOnTurf(RigidBodyShape shape, RigidBodyShape ground)
    {
        var radius = ((Bar)shape.RigidBody.Tag!).Radius;
        var (from, to) = Line(shape.RigidBody);
        foreach (var end in (ReadOnlySpan<Vector3>)[from, to])
            if (end.Y < radius)
                world.RegisterContact(shape.ShapeId, ground.ShapeId, shape.RigidBody, turf,
                    (end - Vector3.UnitY * radius).ToJitter(), (end with { Y = 0 }).ToJitter(), (-Vector3.UnitY).ToJitter());
    }

    void Touch(RigidBodyShape first, RigidBodyShape second)
    {
        var (from1, to1) = Line(first.RigidBody);
        var (from2, to2) = Line(second.RigidBody);
        var (near, far) = Segments.Closest(from1, to1, from2, to2);
        var way = far - near;
        var distance = way.Length();
        var (radius, reach) = (((Bar)first.RigidBody.Tag!).Radius, ((Bar)second.RigidBody.Tag!).Radius);
        if (distance >= radius + reach)
            return;
        // Two that run right through each other part upwards: there is room.
        way = distance < 1e-5f ? Vector3.UnitY : way / distance;
        world.RegisterContact(first.ShapeId, second.ShapeId, first.RigidBody, second.RigidBody,
            (near + way * radius).ToJitter(), (far - way * reach).ToJitter(), way.ToJitter());
    }

    static (Vector3 From, Vector3 To) Line(RigidBody body)
    {
        var (middle, half) = (body.Position.ToVector(), Vector3.Transform(((Bar)body.Tag!).Half, body.Orientation.ToQuaternion()));
        return (middle - half, middle + half);
    }
}
