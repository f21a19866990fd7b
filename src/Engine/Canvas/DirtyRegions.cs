using SkiaSharp;

namespace Engine;

/// <summary>The pixels that need redrawing, as a few rectangles that don't overlap.</summary>
sealed class DirtyRegions
{
    const int MaxRegions = 12;

    readonly List<SKRectI> parts = [];

    public SKRectI Limit { get; set; }

    public IReadOnlyList<SKRectI> All => parts;

    public void Clear() => parts.Clear();

    public void Add(SKRect area)
    {
        // Anti-aliasing touches one more pixel.
        var covered = SKRectI.Ceiling(area, outwards: true);
        Add(SKRectI.Inflate(covered, 1, 1));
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
