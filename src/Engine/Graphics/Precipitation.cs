namespace Engine;

/// <summary>Rain or snow particles around the camera, simulated entirely on the GPU.</summary>
public sealed class Precipitation : Component
{
    public int Count { get; set; } = 3000;

    /// <summary>Units each second.</summary>
    public Vector3 Velocity { get; set; } = new(0, -6, 0);

    /// <summary>Width of a particle, and the length of its streak in seconds of travel.</summary>
    public float Width { get; set; } = .01f;
    public float Streak { get; set; }

    /// <summary>Amplitude of the sideways sway.</summary>
    public float Drift { get; set; }

    public Color Color { get; set; } = Color.White;

    protected internal override void OnEnabled() => SceneObject.World.System<RenderSystem>().Add(this);

    protected internal override void OnDisabled() => SceneObject.World.System<RenderSystem>().Remove(this);
}
