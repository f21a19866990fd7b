using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Model-space rotations in degrees, as in the clip files: pitch leans forward, yaw and roll go to the right.</summary>
public static class Rotations
{
    const float Radian = MathF.PI / 180;

    public static Quaternion Euler(float pitch, float yaw, float roll = 0) =>
        Quaternion.CreateFromYawPitchRoll(-yaw * Radian, pitch * Radian, roll * Radian);

    public static Quaternion AxisAngle(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, degrees * Radian);

    /// <summary>Rotates a vector by a unit quaternion. The library's version takes two full products, and is too large to inline.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector3 Rotate(Vector3 vector, Quaternion rotation)
    {
        var q = rotation.AsVector128();
        var v = vector.AsVector128();
        var t = Cross(q + q, v);
        return (v + Vector128.Shuffle(q, Vector128.Create(3)) * t + Cross(q, t)).AsVector3();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<float> Cross(Vector128<float> a, Vector128<float> b) => Cycle(a * Cycle(b) - Cycle(a) * b);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<float> Cycle(Vector128<float> v) => Vector128.Shuffle(v, Vector128.Create(1, 2, 0, 3));

    public static float Sin(float degrees) => MathF.Sin(degrees * Radian);
    public static float Cos(float degrees) => MathF.Cos(degrees * Radian);

    public static float AngleBetween(Vector3 a, Vector3 b) =>
        MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(a), Vector3.Normalize(b)), -1, 1)) / Radian;

    public static float AngleOf(Quaternion turn) => 2 * MathF.Acos(Math.Clamp(MathF.Abs(turn.W), 0, 1)) / Radian;

    /// <summary>
    /// Normalised lerp along the shorter arc. Its uneven speed can't be seen on a
    /// body, and it costs a fifth of a slerp.
    /// </summary>
    public static Quaternion Nlerp(Quaternion from, Quaternion to, float t)
    {
        Vector4 a = from.AsVector4(), b = to.AsVector4();
        var mixed = a * (1 - t) + b * (Vector4.Dot(a, b) < 0 ? -t : t);
        return Vector4.Normalize(mixed).AsQuaternion();
    }

    /// <summary>The shortest-arc rotation from one direction to another.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        var lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        var turn = new Quaternion(Vector3.Cross(from, to), lengths + Vector3.Dot(from, to));
        // Opposite directions have no unique shortest arc; such joints stay as they are.
        return turn.LengthSquared() < 1e-6f * lengths * lengths ? Quaternion.Identity : Quaternion.Normalize(turn);
    }

    /// <summary>The rotation that aligns a bone and its hinge axis with another pair.</summary>
    public static Quaternion Aim(Vector3 fromBone, Vector3 fromAxis, Vector3 toBone, Vector3 toAxis) =>
        Frame(toBone, toAxis) * Quaternion.Conjugate(Frame(fromBone, fromAxis));

    static Quaternion Frame(Vector3 bone, Vector3 axis)
    {
        var y = Vector3.Normalize(bone);
        var x = Vector3.Normalize(axis - y * Vector3.Dot(axis, y));
        var z = Vector3.Cross(x, y);
        return Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }
}
