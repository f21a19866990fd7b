namespace Vanta;

public static class TransformExtensions
{
    public static Transform[] GetChildren(this Transform transform) => [.. transform.Children];

    public static void Reset(this Transform transform) =>
        (transform.LocalPosition, transform.LocalRotation, transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static void SetLocalScale(this Transform transform, float x, float y, float z) => transform.LocalScale = new(x, y, z);

    public static void ScaleLocalScale(this Transform transform, float x = 1, float y = 1, float z = 1) => transform.LocalScale *= new Vector3(x, y, z);

    /// <summary>Parts that are not given stay as they are.</summary>
    public static void SetPosition(this Transform transform, float? x = null, float? y = null, float? z = null) =>
        transform.Position = transform.Position.Change3(x, y, z);

    /// <inheritdoc cref="SetPosition"/>
    public static void SetLocalPosition(this Transform transform, float? x = null, float? y = null, float? z = null) =>
        transform.LocalPosition = transform.LocalPosition.Change3(x, y, z);

    public static void SetLocalX(this Transform transform, float x) => transform.SetLocalPosition(x: x);

    public static void SetLocalY(this Transform transform, float y) => transform.SetLocalPosition(y: y);

    public static void SetLocalZ(this Transform transform, float z) => transform.SetLocalPosition(z: z);
}
