using System;

namespace ZentrikFootball;

/// <summary>What can stand round a stadium.</summary>
/// <param name="Length">Metres after which it repeats.</param>
sealed record PanoramaKind(float Length, Action<Panorama> Paint)
{
    static readonly Dictionary<string, PanoramaKind> byName = new()
    {
        ["hills"] = new(1600, Country.PaintHills),
        ["woods"] = new(400, Country.PaintWoods),
        ["trees"] = new(180, Country.PaintCarPark),
        ["city"] = new(1200, City.Paint),
        ["docks"] = new(480, Docks.Paint),
        ["old-town"] = new(400, OldTown.Paint),
        ["campus"] = new(560, Campus.Paint),
    };

    public float Height => Length / 8;

    public static PanoramaKind Named(string name) =>
        byName.GetValueOrDefault(name) ?? throw new FormatException($"\"{name}\" can't stand round a stadium.");
}
