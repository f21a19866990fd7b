namespace Engine;

/// <summary>
/// Converts between model space (metres, +x to the body's left) and
/// world space (field units, +x to the right).
/// </summary>
public readonly record struct ModelTransform(Vector3 Position, Quaternion Rotation, float Scale)
{
    static readonly Vector3 mirror = new(-1, 1, 1);

    /// <summary>Only mirrors: from model space to the local space of the body's transform.</summary>
    public static ModelTransform Identity => new(default, Quaternion.Identity, 1);

    /// <summary>Model to world. It mirrors, so the winding of triangles is reversed.</summary>
    public Matrix4x4 Matrix =>
        Matrix4x4.CreateScale(Scale * mirror) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    public static ModelTransform Of(Transform body) => new(body.Position, body.Rotation, body.Scale.Y);

    public static ModelTransform Lerp(in ModelTransform from, in ModelTransform to, float t) => new(
        Vector3.Lerp(from.Position, to.Position, t), Rotations.Nlerp(from.Rotation, to.Rotation, t), float.Lerp(from.Scale, to.Scale, t));

    public Vector3 ToWorld(Vector3 inBody) => Position + Rotations.Rotate(inBody * mirror * Scale, Rotation);

    public Vector3 FromWorld(Vector3 inWorld) => Rotations.Rotate(inWorld - Position, Quaternion.Conjugate(Rotation)) * mirror / Scale;

    /// <summary>Converts a rotation from model to world space.</summary>
    public Quaternion ToWorld(Quaternion inBody) => Rotation * new Quaternion(inBody.X, -inBody.Y, -inBody.Z, inBody.W);

    public Quaternion FromWorld(Quaternion inWorld)
    {
        var turn = Quaternion.Conjugate(Rotation) * inWorld;
        return new(turn.X, -turn.Y, -turn.Z, turn.W);
    }
}
