namespace Engine;

/// <summary>The player object on the field: metres to the right and ahead, heading in degrees to the right.</summary>
public readonly record struct RootPose(float Right, float Ahead, float Yaw)
{
    public Quaternion Facing => Rotations.Euler(0, Yaw);

    public Vector3 Position => new(-Right, 0, Ahead);

    public Vector3 ToGround(Vector3 inRoot) => Position + Vector3.Transform(inRoot, Facing);

    public Vector3 FromGround(Vector3 onGround) => Vector3.Transform(onGround - Position, Quaternion.Conjugate(Facing));

    public static RootPose Lerp(RootPose from, RootPose to, float share) =>
        new(float.Lerp(from.Right, to.Right, share), float.Lerp(from.Ahead, to.Ahead, share), float.Lerp(from.Yaw, to.Yaw, share));

    /// <summary>A spot under a foot, given in this root's own space, seen from the field.</summary>
    internal Footprint ToGround(Footprint foot)
    {
        var place = Then(new RootPose(foot.Right, foot.Ahead, foot.Yaw));
        return new(place.Right, place.Ahead, place.Yaw);
    }

    /// <summary>A spot on the field, seen from here.</summary>
    internal Footprint FromGround(Footprint foot)
    {
        var spot = FromGround(new Vector3(-foot.Right, 0, foot.Ahead));
        return new(-spot.X, spot.Z, foot.Yaw - Yaw);
    }

    /// <summary>A place given in this root's own space, seen from the field.</summary>
    public RootPose Then(RootPose next)
    {
        var position = ToGround(next.Position);
        return new(-position.X, position.Z, Yaw + next.Yaw);
    }
}
