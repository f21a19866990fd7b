namespace Engine;

/// <summary>
/// Where a body stands in the world. It is the way between the two spaces: the body's own, in metres with his left at +x, and the
/// world's, in field units with the right at +x.
/// </summary>
public readonly record struct ModelTransform(Vector3 Position, Quaternion Rotation, float Scale)
{
    static readonly Vector3 mirror = new(-1, 1, 1);

    /// <summary>Takes points of the body to the world. It mirrors, so triangles turn the other way round.</summary>
    public Matrix4x4 Matrix => Matrix4x4.CreateScale(Scale * mirror) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    public static ModelTransform Of(Transform body) => new(body.Position, body.Rotation, body.Scale.Y);

    public static ModelTransform Lerp(in ModelTransform from, in ModelTransform to, float share) => new(
        Vector3.Lerp(from.Position, to.Position, share), Rotations.Nlerp(from.Rotation, to.Rotation, share), float.Lerp(from.Scale, to.Scale, share));

    public Vector3 ToWorld(Vector3 inBody) => Position + Vector3.Transform(inBody * mirror * Scale, Rotation);

    public Vector3 FromWorld(Vector3 inWorld) => Vector3.Transform(inWorld - Position, Quaternion.Conjugate(Rotation)) * mirror / Scale;

    /// <summary>A turn of a bone, as the world sees it.</summary>
    public Quaternion ToWorld(Quaternion inBody) => Rotation * new Quaternion(inBody.X, -inBody.Y, -inBody.Z, inBody.W);

    public Quaternion FromWorld(Quaternion inWorld)
    {
        var turn = Quaternion.Conjugate(Rotation) * inWorld;
        return new(turn.X, -turn.Y, -turn.Z, turn.W);
    }
}
