namespace Engine;

/// <summary>The place of a drawn thing at the end of a frame. Drawing blends two of them, since displays have rates of their own.</summary>
readonly struct Placement(Matrix4x4 matrix)
{
    /// <summary>Nothing runs that far in a frame: it was put there.</summary>
    const float Jump = 1;

    readonly bool isKnown = true;

    public Matrix4x4 Matrix { get; } = matrix;

    public static Matrix4x4? Between(in Placement last, in Placement now, float blend) =>
        !now.isKnown ? null
        : blend >= 1 || !last.isKnown || Vector3.DistanceSquared(last.Matrix.Translation, now.Matrix.Translation) > Jump * Jump ? now.Matrix
        : Matrix4x4.Lerp(last.Matrix, now.Matrix, blend);
}
