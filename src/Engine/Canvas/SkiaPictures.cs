using SkiaSharp;

namespace Engine;

/// <summary>A least-recently-used cache of pictures converted for the canvas.</summary>
sealed class SkiaPictures : IDisposable
{
    sealed class Entry(SKImage image, int version)
    {
        public readonly SKImage Image = image;
        public readonly int Version = version;
        public long LastUse;

        public long PixelCount => (long)Image.Width * Image.Height;
    }

    /// <summary>Four bytes each.</summary>
    const long MaxPixels = 16 << 20;

    readonly Dictionary<Picture, Entry> entries = [];
    long pixelCount;
    long uses;

    public SKImage Get(Picture picture)
    {
        if (!entries.TryGetValue(picture, out var entry) || entry.Version != picture.Version)
        {
            Drop(picture);
            if (pixelCount > MaxPixels)
                DropOldest();
            entries[picture] = entry = new(picture.ToSkia(), picture.Version);
            pixelCount += entry.PixelCount;
        }
        entry.LastUse = ++uses;
        return entry.Image;
    }

    public void Dispose()
    {
        foreach (var picture in entries.Keys.ToArray())
            Drop(picture);
    }

    void DropOldest()
    {
        foreach (var picture in entries.OrderBy(static pair => pair.Value.LastUse).Select(static pair => pair.Key).ToArray())
            if (pixelCount > MaxPixels / 2)
                Drop(picture);
    }

    void Drop(Picture picture)
    {
        if (!entries.Remove(picture, out var entry))
            return;
        pixelCount -= entry.PixelCount;
        entry.Image.Dispose();
    }
}
