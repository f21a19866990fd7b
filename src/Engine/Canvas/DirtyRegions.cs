using SkiaSharp;

namespace Engine;

/// <summary>Pixels that have to be drawn anew, as a few rectangles that don't overlap.</summary>
sealed class DirtyRegions
{
    const int MaxRegions = 12;

    readonly List<SKRectI> parts = [];

    public SKRectI Limit { get; set; }

    public IReadOnlyList<SKRectI> All => parts;

    public void Clear() => parts.Clear();

    public void Add(SKRect area)
    {
        // One pixel more than touched: edges are smoothed.
        Add(new SKRectI((int)MathF.Floor(area.Left) - 1, (int)MathF.Floor(area.Top) - 1, (int)MathF.Ceiling(area.Right) + 1, (int)MathF.Ceiling(area.Bottom) + 1));
    }

    public void Add(SKRectI part)
    {
        part.Intersect(Limit);
        if (part.Width <= 0 || part.Height <= 0)
            return;
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            if (!parts[i].IntersectsWith(part) && parts.Count < MaxRegions)
                continue;
            if (parts[i].Contains(part))
                return;
            // The union may reach others, so it starts again with all that are left.
            part.Union(parts[i]);
            parts.RemoveAt(i);
            i = parts.Count;
        }
        parts.Add(part);
    }
}
