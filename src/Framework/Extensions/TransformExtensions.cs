/*
 * Measures meshes under a transform and writes single parts of its position or scale. Both bounds
 * methods hand Combine a function that sizes one mesh, and Combine walks the renderers, merges
 * their boxes and moves the result to the transform's own position. The per-axis setters go
 * through SetLocalPosition, which keeps the parts that aren't given.
 */
using System;

namespace Vanta;

public static class TransformExtensions
{
    public static Transform[] GetChildren(this Transform transform) => [.. transform.Children];

    /// <summary>
    /// A box at the transform's place, as large as the meshes here and below take up. Their rotation and scale are ignored.
    /// </summary>
    public static Bounds GetCombinedBounds(this Transform transform) => Combine(transform, static part => part.Mesh!.Size);

    /// <summary>The combined bounds with each mesh's rotation and scale applied.</summary>
    public static Bounds GetCombinedMeshRendererBounds(this Transform transform) => Combine(transform, static part =>
    {
        var (matrix, size) = (part.Transform.Matrix, part.Mesh!.Size);
        // Each matrix row is where one local axis ends up, so the absolute rows weighted by the
        // size add up to the upright box around the turned mesh. A 2×1×1 mesh turned 90 degrees
        // about Z gives (0,1,0)·2 + (1,0,0)·1 + (0,0,1)·1 = (1,2,1).
        return Vector3.Abs(new(matrix.M11, matrix.M12, matrix.M13)) * size.X
            + Vector3.Abs(new(matrix.M21, matrix.M22, matrix.M23)) * size.Y
            + Vector3.Abs(new(matrix.M31, matrix.M32, matrix.M33)) * size.Z;
    });

    public static void Reset(this Transform transform) =>
        (transform.LocalPosition, transform.LocalRotation, transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static void SetLocalScale(this Transform transform, float x, float y, float z) => transform.LocalScale = new(x, y, z);

    /// <summary>
    /// Multiplies the present scale, so repeated calls add up: x: 2 called twice gives four times
    /// the width.
    /// </summary>
    public static void ScaleLocalScale(this Transform transform, float x = 1, float y = 1, float z = 1) =>
        transform.LocalScale *= new Vector3(x, y, z);

    /// <summary>Parts that are not given stay as they are.</summary>
    public static void SetPosition(this Transform transform, float? x = null, float? y = null, float? z = null) =>
        transform.Position = transform.Position.Change3(x, y, z);

    /// <inheritdoc cref="SetPosition"/>
    public static void SetLocalPosition(this Transform transform, float? x = null, float? y = null, float? z = null) =>
        transform.LocalPosition = transform.LocalPosition.Change3(x, y, z);

    public static void SetLocalX(this Transform transform, float x) => transform.SetLocalPosition(x: x);

    public static void SetLocalY(this Transform transform, float y) => transform.SetLocalPosition(y: y);

    public static void SetLocalZ(this Transform transform, float z) => transform.SetLocalPosition(z: z);

    static Bounds Combine(Transform transform, Func<MeshRenderer, Vector3> sizeOf)
    {
        var all = new Bounds();
        foreach (var part in transform.SceneObject.AllInChildren<MeshRenderer>())
        {
            if (part.Mesh is null)
                continue;
            var own = new Bounds(part.Transform.Position, sizeOf(part));
            // The first box replaces the empty start value; enclosing that one would stretch the
            // result to the world origin.
            all = all.Size is { X: 0, Y: 0 } ? own : all.Enclose(own);
        }
        // Keeps just the size of the union. Callers can't read from the center where the meshes
        // lie.
        return all with { Center = transform.Position };
    }
}
