using SkiaSharp;

namespace Engine;

/// <summary>A widget drawn by a callback, such as a backdrop or a diagram.</summary>
public sealed class Sketch : Widget
{
    Action<Painter, SKRect>? drawing;

    /// <summary>Setting it always redraws, even with the same callback.</summary>
    public Action<Painter, SKRect>? Drawing
    {
        get => drawing;
        set
        {
            drawing = value;
            Redraw();
        }
    }

    /// <summary>How far it paints over its edges.</summary>
    public float Overhang { get; set; }

    /// <summary>Extends to the edges of the window; see <see cref="Painter.ToEdges"/>.</summary>
    public bool ReachesEdges { get; set; }

    /// <summary>Redraws every frame for the given real seconds.</summary>
    public void Animate(float seconds) => RedrawFor(seconds);

    protected internal override SKRect PaintBounds(SKRect area)
    {
        var reach = ReachesEdges ? Painter.MaxEdgeDistance : Overhang;
        return SKRect.Inflate(area, reach, reach);
    }

    protected internal override void Paint(Painter painter, SKRect area) => drawing?.Invoke(painter, area);
}
