namespace Engine;

/// <summary>Something that a part of the body turns to.</summary>
public sealed class BodyTarget
{
    public Transform? Target { get; set; }

    public float Weight { get; set; }

    internal bool Wants => Weight > 0 && Target;

    internal Vector3 Point => Target!.Position;

    public void Clear() => (Target, Weight) = (null, 0);
}
