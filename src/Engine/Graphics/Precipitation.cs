namespace Engine;

/// <summary>Drops or flakes that fall round the camera wherever it goes. They are worked out by the graphics card alone.</summary>
public sealed class Precipitation : Component
{
    public int Count { get; set; } = 3000;

    /// <summary>They fill a box of this size round the camera.</summary>
    public float VolumeSize { get; set; } = 12;

    /// <summary>Units each second.</summary>
    public Vector3 Velocity { get; set; } = new(0, -6, 0);

    /// <summary>Width of a drop, and how much of its way in a second it seems long, as a streak.</summary>
    public float Width { get; set; } = .01f;
    public float Streak { get; set; }

    /// <summary>How far flakes drift to and fro.</summary>
    public float Drift { get; set; }

    public Color Color { get; set; } = Color.White;

    protected internal override void OnEnabled() => SceneObject.World.System<RenderSystem>().Add(this);

    protected internal override void OnDisabled() => SceneObject.World.System<RenderSystem>().Remove(this);
}
