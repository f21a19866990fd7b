namespace ZentrikFootball;

/// <summary>Turns its object about the vertical axis for ever.</summary>
public sealed class EndlessRotation : CachedComponent
{
    /// <summary>Degrees a second.</summary>
    public float rotationSpeed;

    protected override void OnFrame() =>
        Transform.EulerAngles = new(0, Transform.EulerAngles.Y - rotationSpeed * SceneObject.World.Clock.Delta, 0);
}
