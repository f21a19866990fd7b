using SkiaSharp;

namespace Engine;

/// <summary>
/// A retained bitmap of a world's interface: each update redraws only the dirty regions and reports them, so that a window has
/// little to upload to the graphics card. Colors have premultiplied alpha.
/// </summary>
public sealed class WidgetSurface : IDisposable
{
    readonly WidgetPainter painter = new();
    readonly WidgetList list = new();
    readonly DirtyRegions parts = new(), covered = new();
    WidgetItem[] shown = [];
    int shownCount;
    double drawnAt;
    SKBitmap? bitmap;
    BandedCanvas? canvas;

    /// <summary>The platform's own byte order, the only one for which Skia has fast blending: ten times the speed of another.</summary>
    public static SKColorType ColorType => SKImageInfo.PlatformColorType;

    public int Width => bitmap?.Width ?? 0;

    public int Height => bitmap?.Height ?? 0;

    /// <summary>Four bytes a pixel in the order of <see cref="ColorType"/>, alpha last; the top row comes first.</summary>
    public ReadOnlySpan<byte> Pixels => bitmap is null ? [] : bitmap.GetPixelSpan();

    /// <summary>Regions that don't overlap, outside which all pixels are transparent.</summary>
    public IReadOnlyList<SKRectI> Covered => covered.All;

    /// <param name="blend">Interpolation factor between the last two logic frames, 0 to 1.</param>
    /// <returns>The regions that were redrawn; empty when nothing changed.</returns>
    public IReadOnlyList<SKRectI> Update(World world, int width, int height, float blend = 1)
    {
        list.Read(world.System<WidgetHost>().Layers, new(width, height), blend);
        return Update(world.Clock, width, height);
    }

    /// <summary>The same for one tree of widgets that is not on the screen.</summary>
    public IReadOnlyList<SKRectI> Update(Box root, int width, int height)
    {
        list.Read(root, new(width, height));
        return Update(root.SceneObject.World.Clock, width, height);
    }

    /// <summary>Copies the whole surface, with straight alpha.</summary>
    public void CopyTo(Picture picture) => picture.Take(bitmap!);

    public void Dispose()
    {
        painter.Dispose();
        canvas?.Dispose();
        bitmap?.Dispose();
    }

    IReadOnlyList<SKRectI> Update(Clock clock, int width, int height)
    {
        parts.Clear();
        if (Width != width || Height != height)
            Resize(width, height);
        var items = list.Items;
        Compare(items);
        drawnAt = clock.RealTime;
        foreach (var part in parts.All)
            canvas!.Redraw(part, target => painter.Draw(list.Items, target, drawnAt, parts.Limit, part));
        Keep(items);
        covered.Clear();
        foreach (ref readonly var item in items)
            covered.Add(item.Bounds);
        return parts.All;
    }

    void Resize(int width, int height)
    {
        canvas?.Dispose();
        bitmap?.Dispose();
        bitmap = new(new SKImageInfo(width, height, ColorType, SKAlphaType.Premul));
        canvas = new(bitmap);
        shownCount = 0;
        parts.Limit = new(0, 0, width, height);
        covered.Limit = parts.Limit;
        parts.Add(parts.Limit);
    }

    void Compare(ReadOnlySpan<WidgetItem> items)
    {
        var before = shown.AsSpan(0, shownCount);
        if (before.Length != items.Length)
        {
            // Widgets were added or removed: redraw everything between the common prefix and the common suffix.
            var head = 0;
            var tail = 0;
            var both = Math.Min(before.Length, items.Length);
            while (head < both && IsUnchanged(items[head], before[head]))
                head++;
            while (tail < both - head && IsUnchanged(items[^(tail + 1)], before[^(tail + 1)]))
                tail++;
            foreach (ref readonly var item in before[head..^tail])
                parts.Add(item.Bounds);
            foreach (ref readonly var item in items[head..^tail])
                parts.Add(item.Bounds);
            return;
        }
        for (var i = 0; i < items.Length; i++)
        {
            if (IsUnchanged(items[i], before[i]))
                continue;
            parts.Add(before[i].Bounds);
            parts.Add(items[i].Bounds);
        }
    }

    bool IsUnchanged(in WidgetItem now, in WidgetItem before) => now.LooksLike(before) && now.Widget.AnimatesUntil <= drawnAt;

    void Keep(ReadOnlySpan<WidgetItem> items)
    {
        if (shown.Length < items.Length)
            shown = new WidgetItem[items.Length * 2];
        items.CopyTo(shown);
        if (shownCount > items.Length)
            Array.Clear(shown, items.Length, shownCount - items.Length);
        shownCount = items.Length;
    }
}
