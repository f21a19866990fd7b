namespace Engine;

/// <summary>The root in ground space: metres to the right and ahead, and yaw in degrees.</summary>
public readonly record struct RootPose(float Right, float Ahead, float Yaw)
{
    public Quaternion Facing => Rotations.Euler(0, Yaw);

    public Vector3 Position => new(-Right, 0, Ahead);

    public Vector3 ToGround(Vector3 inRoot) => Position + Rotations.Rotate(inRoot, Facing);

    public Vector3 FromGround(Vector3 onGround) => Rotations.Rotate(onGround - Position, Quaternion.Conjugate(Facing));

    public static RootPose Lerp(RootPose from, RootPose to, float t) =>
        new(float.Lerp(from.Right, to.Right, t), float.Lerp(from.Ahead, to.Ahead, t), float.Lerp(from.Yaw, to.Yaw, t));

    /// <summary>Converts a footprint from root space to ground space.</summary>
    internal Footprint ToGround(Footprint foot)
    {
        var place = Then(new RootPose(foot.Right, foot.Ahead, foot.Yaw));
        return new(place.Right, place.Ahead, place.Yaw);
    }

    /// <summary>Converts a footprint from ground space to root space.</summary>
    internal Footprint FromGround(Footprint foot)
    {
        var spot = FromGround(new Vector3(-foot.Right, 0, foot.Ahead));
        return new(-spot.X, spot.Z, foot.Yaw - Yaw);
    }

    /// <summary>Composes this pose with one given in its space.</summary>
    public RootPose Then(RootPose next)
    {
        var position = ToGround(next.Position);
        return new(-position.X, position.Z, Yaw + next.Yaw);
    }
}
