namespace Engine;

/// <summary>A world matrix at the end of a logic frame. Rendering interpolates two of them, as the display has its own rate.</summary>
readonly struct TransformSnapshot(Matrix4x4 matrix)
{
    /// <summary>A larger move within one frame is a teleport and is not interpolated.</summary>
    const float TeleportDistance = 1;

    readonly bool isKnown = true;

    public Matrix4x4 Matrix { get; } = matrix;

    public static Matrix4x4? Interpolate(in TransformSnapshot previous, in TransformSnapshot current, float blend)
    {
        if (!current.isKnown)
            return null;
        return blend < 1 && AreContinuous(previous, current) ? Matrix4x4.Lerp(previous.Matrix, current.Matrix, blend) : current.Matrix;
    }

    /// <summary>Whether it moved from one place to the other, and was not put there.</summary>
    public static bool AreContinuous(in TransformSnapshot previous, in TransformSnapshot current) =>
        previous.isKnown && Vector3.Distance(previous.Matrix.Translation, current.Matrix.Translation) <= TeleportDistance;
}
