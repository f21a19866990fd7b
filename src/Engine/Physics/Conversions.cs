using Jitter2.LinearMath;

namespace Engine;

/// <summary>Conversions between the physics library's math types and System.Numerics.</summary>
static class Conversions
{
    public static Vector3 ToVector(this JVector vector) => new(vector.X, vector.Y, vector.Z);

    public static JVector ToJitter(this Vector3 vector) => new(vector.X, vector.Y, vector.Z);

    public static Quaternion ToQuaternion(this JQuaternion rotation) => new(rotation.X, rotation.Y, rotation.Z, rotation.W);

    public static JQuaternion ToJitter(this Quaternion rotation) => new(rotation.X, rotation.Y, rotation.Z, rotation.W);
}
