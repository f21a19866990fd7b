using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>Pictures converted for the canvas. A copy lives as long as its picture, and doesn't keep it alive.</summary>
sealed class SkiaPictures : IDisposable
{
    sealed record Entry(SKImage Image, int Version);

    readonly ConditionalWeakTable<Picture, Entry> entries = [];

    public SKImage Get(Picture picture)
    {
        if (entries.TryGetValue(picture, out var entry) && entry.Version == picture.Version)
            return entry.Image;
        entry?.Image.Dispose();
        entry = new(picture.ToSkia(), picture.Version);
        entries.AddOrUpdate(picture, entry);
        return entry.Image;
    }

    public void Dispose()
    {
        foreach (var (_, entry) in entries)
            entry.Image.Dispose();
        entries.Clear();
    }
}
