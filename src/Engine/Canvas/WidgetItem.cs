using SkiaSharp;

namespace Engine;

/// <summary>A snapshot of one widget's placement in the window.</summary>
readonly struct WidgetItem(Widget widget, in DrawContext context, Matrix3x2 toPixels, SKRect bounds)
{
    public readonly Widget Widget = widget;
    public readonly int Version = widget.Version;

    /// <summary>Maps the widget's painting units to pixels.</summary>
    public readonly Matrix3x2 ToPixels = toPixels;

    /// <summary>Pixels that it may touch.</summary>
    public readonly SKRect Bounds = bounds;
    public readonly SKRect Clip = context.Clip;
    public readonly float Alpha = context.Alpha;
    public readonly Color Background = context.Background;
    public readonly bool IsDisabled = context.IsDisabled;

    public bool LooksLike(in WidgetItem other) =>
        ReferenceEquals(Widget, other.Widget) && Version == other.Version && ToPixels == other.ToPixels && Clip == other.Clip
        && Bounds == other.Bounds && Alpha == other.Alpha && IsDisabled == other.IsDisabled && Background == other.Background;

    /// <summary>The pixel bounds of its box, ignoring clips.</summary>
    public SKRect Full => Map(Area, ToPixels);

    public SKRect Area => SKRect.Create(Widget.Box.Width, Widget.Box.Height);

    public bool Contains(Vector2 pixel) =>
        Clip.Contains(pixel.X, pixel.Y) && Matrix3x2.Invert(ToPixels, out var inverse)
        && Widget.Covers(Area, Vector2.Transform(pixel, inverse));

    public static SKRect Map(SKRect area, in Matrix3x2 toPixels)
    {
        var a = Vector2.Transform(new(area.Left, area.Top), toPixels);
        var b = Vector2.Transform(new(area.Right, area.Bottom), toPixels);
        if (toPixels is { M12: 0, M21: 0 })
            return new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
        var c = Vector2.Transform(new(area.Left, area.Bottom), toPixels);
        var d = Vector2.Transform(new(area.Right, area.Top), toPixels);
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(min.X, min.Y, max.X, max.Y);
    }
}
