namespace Engine;

/// <summary>Turns as degrees about x, y and z.</summary>
public static class Angles
{
    const float Radian = MathF.PI / 180;

    public static Quaternion ToRotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Radian, degrees.X * Radian, degrees.Z * Radian);

    public static Quaternion ToRotation(float x, float y, float z) => ToRotation(new(x, y, z));

    public static Vector3 Of(Quaternion turn)
    {
        var sinPitch = 2 * (turn.W * turn.X - turn.Y * turn.Z);
        if (MathF.Abs(sinPitch) > .9999f) // straight up or down: yaw and roll are one turn
            return new(Positive(90 * MathF.Sign(sinPitch)),
                Positive(MathF.Atan2(2 * (turn.W * turn.Y - turn.X * turn.Z), 1 - 2 * (turn.Y * turn.Y + turn.Z * turn.Z)) / Radian), 0);
        return new(
            Positive(MathF.Asin(sinPitch) / Radian),
            Positive(MathF.Atan2(2 * (turn.W * turn.Y + turn.X * turn.Z), 1 - 2 * (turn.X * turn.X + turn.Y * turn.Y)) / Radian),
            Positive(MathF.Atan2(2 * (turn.W * turn.Z + turn.X * turn.Y), 1 - 2 * (turn.X * turn.X + turn.Z * turn.Z)) / Radian));
    }

    /// <summary>The turn that looks along a direction with the head up.</summary>
    public static Quaternion Look(Vector3 direction, Vector3 up)
    {
        if (direction.LengthSquared() < 1e-12f)
            return Quaternion.Identity;
        var z = Vector3.Normalize(direction);
        var side = Vector3.Cross(up, z);
        var x = side.LengthSquared() < 1e-10f ? Vector3.UnitX : Vector3.Normalize(side);
        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(
            new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1)));
    }

    /// <summary>The same angle between 0 and 360.</summary>
    public static float Positive(float degrees)
    {
        var turned = degrees % 360;
        return turned < 0 ? turned + 360 : turned;
    }

    /// <summary>The shortest way from one angle to another, -180 to 180.</summary>
    public static float Between(float from, float to)
    {
        var turn = Positive(to - from);
        return turn > 180 ? turn - 360 : turn;
    }
}
