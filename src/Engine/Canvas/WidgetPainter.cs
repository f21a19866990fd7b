using SkiaSharp;

namespace Engine;

/// <summary>Draws the interface of a world, or one tree of widgets, onto any canvas. It needs no screen and no graphics card.</summary>
public sealed class WidgetPainter : IDisposable
{
    readonly Painter painter = new();
    readonly WidgetList list = new();

    /// <summary>Draws everything. Use a <see cref="WidgetSurface"/> to draw repeatedly.</summary>
    public void Draw(World world, SKCanvas canvas, int width, int height)
    {
        // The first pass lays out lists; the second sees the widgets that depend on them.
        list.Read(world.System<WidgetHost>().Layers, new(width, height));
        list.Read(world.System<WidgetHost>().Layers, new(width, height));
        var window = SKRect.Create(width, height);
        Draw(list.Items, canvas, world.Clock.RealTime, window, window);
    }

    /// <summary>The interface as a picture, transparent where nothing is drawn.</summary>
    public static Picture Draw(World world, int width, int height)
    {
        using var painter = new WidgetPainter();
        return Picture.Draw(width, height, canvas => painter.Draw(world, canvas, width, height));
    }

    public void Dispose() => painter.Dispose();

    /// <param name="part">Only widgets that touch these pixels are drawn.</param>
    internal void Draw(ReadOnlySpan<WidgetItem> items, SKCanvas canvas, double now, SKRect window, SKRect part)
    {
        painter.Begin(canvas, window, now);
        var clip = SKRect.Empty;
        var outer = canvas.Save();
        foreach (ref readonly var item in items)
        {
            if (!item.Bounds.IntersectsWith(part))
                continue;
            if (item.Clip != clip)
            {
                canvas.RestoreToCount(outer);
                canvas.Save();
                canvas.ClipRect(SKRect.Intersect(item.Clip, part));
                clip = item.Clip;
            }
            painter.Enter(item);
            Paint(item);
        }
        canvas.RestoreToCount(outer);
    }

    void Paint(in WidgetItem item)
    {
        var depth = painter.Canvas.SaveCount;
        try
        {
            item.Widget.Paint(painter, item.Area);
        }
        catch (Exception fault)
        {
            painter.Canvas.RestoreToCount(depth);
            Log.Fault($"{item.Widget} can't be drawn", fault);
        }
    }
}
