namespace Engine;

/// <summary>The place of a drawn thing at the end of a frame. Drawing blends two of them, since displays have rates of their own.</summary>
readonly struct TransformSnapshot(Matrix4x4 matrix)
{
    /// <summary>Nothing runs that far in a frame: it was put there.</summary>
    const float TeleportDistance = 1;

    readonly bool isKnown = true;

    public Matrix4x4 Matrix { get; } = matrix;

    public static Matrix4x4? Interpolate(in TransformSnapshot previous, in TransformSnapshot current, float blend) =>
        !current.isKnown ? null
        : blend >= 1 || !previous.isKnown || Vector3.DistanceSquared(previous.Matrix.Translation, current.Matrix.Translation) > TeleportDistance * TeleportDistance ? current.Matrix
        : Matrix4x4.Lerp(previous.Matrix, current.Matrix, blend);
}
