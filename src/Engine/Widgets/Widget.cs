using SkiaSharp;

namespace Engine;

/// <summary>A visible element of the interface. It is state that game rules may read; drawing never changes it.</summary>
public abstract class Widget : Component
{
    /// <summary>Incremented on every visible change.</summary>
    internal int Version { get; private set; }

    /// <summary>Real time until which the widget is animating.</summary>
    internal double AnimatesUntil { get; private set; }

    public Box Box => (Box)Transform;

    /// <summary>Receives clicks and touches, so that nothing behind gets them.</summary>
    public bool BlocksPointer { get; set; }

    /// <summary>The text that it paints, for <see cref="ScreenReader"/>.</summary>
    public virtual string ReadableText => "";

    /// <summary>Draws the widget as it is now. Its area begins at 0, 0 in the upper left corner.</summary>
    protected internal abstract void Paint(Painter painter, SKRect area);

    /// <summary>Whether the pointer is on it, at a place in the units of its area.</summary>
    protected internal virtual bool Covers(SKRect area, Vector2 position) => area.Contains(position.X, position.Y);

    /// <summary>The bounds of what is painted, which may exceed the widget's area.</summary>
    protected internal virtual SKRect PaintBounds(SKRect area) => area;

    /// <summary>Changes the context of the following widgets in and below this object, such as clip or background.</summary>
    protected internal virtual void ModifyContext(ref DrawContext context, SKRect area, in Matrix3x2 toPixels) { }

    /// <summary>Synchronises derived state, such as a scroll bar's size, just before drawing.</summary>
    protected internal virtual void BeforeDrawing() { }

    /// <summary>Marks the widget as dirty.</summary>
    protected void Redraw() => Version++;

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }

    /// <summary>Keeps the widget dirty for the given real seconds.</summary>
    protected void RedrawFor(float seconds)
    {
        AnimatesUntil = Math.Max(AnimatesUntil, SceneObject.World.Clock.RealTime + seconds);
        Redraw();
    }
}
