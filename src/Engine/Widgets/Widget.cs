using SkiaSharp;

namespace Engine;

/// <summary>Something of the interface that can be seen. It is state that rules may read; drawing only looks at it.</summary>
public abstract class Widget : Component
{
    /// <summary>Grows with every change that shows.</summary>
    internal int Version { get; private set; }

    /// <summary>Real time until which the picture changes by itself.</summary>
    internal double AnimatesUntil { get; private set; }

    public Box Box => (Box)Transform;

    /// <summary>Takes clicks and touches, so that nothing behind gets them.</summary>
    public bool BlocksPointer { get; set; }

    /// <summary>Draws the widget as it is now. Its area begins at 0, 0 in the upper left corner.</summary>
    protected internal abstract void Paint(Painter painter, SKRect area);

    /// <summary>All that the widget may paint, for a ring or text that stands over its edge.</summary>
    protected internal virtual SKRect PaintBounds(SKRect area) => area;

    /// <summary>Changes what the widgets in and below this object stand on, such as a clip or a surface.</summary>
    protected internal virtual void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels) { }

    /// <summary>A last look at what the widget follows, such as the size of a list for its scroll bar.</summary>
    protected internal virtual void BeforeDrawing() { }

    /// <summary>Says that the widget looks different now.</summary>
    protected void Redraw() => Version++;

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }

    /// <summary>The picture changes by itself for so many real seconds.</summary>
    protected void RedrawFor(float seconds)
    {
        AnimatesUntil = Math.Max(AnimatesUntil, SceneObject.World.Clock.RealTime + seconds);
        Redraw();
    }
}
