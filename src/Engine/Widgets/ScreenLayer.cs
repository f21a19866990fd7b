namespace Engine;

/// <summary>
/// Root of screen-space widgets. Its layout has a fixed size, which is scaled uniformly to the window and centered; only
/// backgrounds reach beyond it.
/// </summary>
public sealed class ScreenLayer : Component
{
    public Box Box => (Box)Transform;

    /// <summary>Higher ones lie in front.</summary>
    public int Order { get; set; }

    /// <summary>False for overlays on a running match, where keys and buttons control the players: only the pointer works.</summary>
    public bool TakesFocus { get; set; } = true;

    /// <summary>Layout units that the window shows; more make everything smaller.</summary>
    public Vector2 LayoutSize { get => Box.Size; set => Box.Size = value; }

    public float ScaleIn(Vector2 windowSize) => MathF.Min(windowSize.X / LayoutSize.X, windowSize.Y / LayoutSize.Y);

    /// <summary>
    /// Converts a window pixel, as camera and pointer report it, to layout units from the center, y up: the local position of a widget
    /// that follows something in the scene.
    /// </summary>
    public Vector2 ToLayout(Vector2 pixel)
    {
        var window = SceneObject.World.Display.Size;
        return (pixel - window / 2) / ScaleIn(window);
    }

    /// <summary>From the middle of the layout, y up, to pixels from the upper left, y down.</summary>
    internal Matrix3x2 ToPixels(Vector2 windowSize)
    {
        var scale = ScaleIn(windowSize);
        return new(scale, 0, 0, -scale, windowSize.X / 2, windowSize.Y / 2);
    }

    protected internal override void OnEnabled() => SceneObject.World.System<WidgetHost>().Add(this);

    protected internal override void OnDisabled() => SceneObject.World.System<WidgetHost>().Remove(this);
}
