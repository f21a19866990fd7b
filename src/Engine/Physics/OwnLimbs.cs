using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>
/// Keeps a man's own limbs from pushing each other: neighbours overlap at their joint, and the others only count when he says so.
/// </summary>
sealed class OwnLimbs : IBroadPhaseFilter
{
    public bool Filter(IDynamicTreeProxy first, IDynamicTreeProxy second)
    {
        if (first is not RigidBodyShape { RigidBody.Tag: Muscle one } || second is not RigidBodyShape { RigidBody.Tag: Muscle other })
            return true;
        return one.Owner != other.Owner || one.Owner.InternalCollisions && !one.IsNextTo(other);
    }
}
