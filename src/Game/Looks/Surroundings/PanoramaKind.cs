using System;

namespace ZentrikFootball;

/// <summary>What can stand round a stadium.</summary>
/// <param name="length">Metres after which it repeats.</param>
sealed class PanoramaKind(float length, Action<Panorama> paint)
{
    // Only ever read once made; pictures that nobody writes to may be shared between worlds.
    readonly Lazy<(Picture Picture, float Used)> painted = new(() => Panorama.Paint(length, paint));

    public static readonly Dictionary<string, PanoramaKind> All = new()
    {
        ["hills"] = new(1600, Country.PaintHills),
        ["woods"] = new(400, Country.PaintWoods),
        ["trees"] = new(180, Country.PaintCarPark),
        ["city"] = new(1200, City.Paint),
        ["docks"] = new(480, Docks.Paint),
        ["old-town"] = new(400, OldTown.Paint),
        ["campus"] = new(560, Campus.Paint),
    };

    public Picture Picture => painted.Value.Picture;

    /// <summary>Share of the picture's height that isn't empty.</summary>
    public float Used => painted.Value.Used;

    public float Length => length;

    public float Height => length / 8;
}
