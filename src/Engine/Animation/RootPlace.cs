namespace Engine;

/// <summary>The player object on the field: metres to the right and ahead, heading in degrees to the right.</summary>
public readonly record struct RootPlace(float Right, float Ahead, float Yaw)
{
    public Quaternion Facing => Turn.Of(0, Yaw);

    public Vector3 Position => new(-Right, 0, Ahead);

    public Vector3 ToField(Vector3 inRoot) => Position + Vector3.Transform(inRoot, Facing);

    public Vector3 FromField(Vector3 onField) => Vector3.Transform(onField - Position, Quaternion.Conjugate(Facing));

    public static RootPlace Mix(RootPlace from, RootPlace to, float share) =>
        new(float.Lerp(from.Right, to.Right, share), float.Lerp(from.Ahead, to.Ahead, share), float.Lerp(from.Yaw, to.Yaw, share));

    /// <summary>A spot under a foot, given in this root's own space, seen from the field.</summary>
    internal FootPlace OnField(FootPlace foot)
    {
        var place = Then(new RootPlace(foot.Right, foot.Ahead, foot.Yaw));
        return new(place.Right, place.Ahead, place.Yaw);
    }

    /// <summary>A spot on the field, seen from here.</summary>
    internal FootPlace Seen(FootPlace foot)
    {
        var spot = FromField(new(-foot.Right, 0, foot.Ahead));
        return new(-spot.X, spot.Z, foot.Yaw - Yaw);
    }

    /// <summary>A place given in this root's own space, seen from the field.</summary>
    public RootPlace Then(RootPlace next)
    {
        var position = ToField(next.Position);
        return new(-position.X, position.Z, Yaw + next.Yaw);
    }
}
