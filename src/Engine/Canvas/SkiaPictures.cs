using SkiaSharp;

namespace Engine;

/// <summary>The 2D canvas's own copies of pictures, kept until a picture changes or nobody has drawn it for a while.</summary>
sealed class SkiaPictures : IDisposable
{
    sealed class Entry
    {
        public required SKImage Image;
        public required int Version;
        public long LastUse;
    }

    const int KeptAtLeast = 400;

    readonly Dictionary<Picture, Entry> entries = [];
    long uses;

    public SKImage Get(Picture picture)
    {
        uses++;
        if (!entries.TryGetValue(picture, out var entry) || entry.Version != picture.Version)
        {
            entry?.Image.Dispose();
            if (entries.Count >= KeptAtLeast * 2)
                DropOldest();
            entries[picture] = entry = new() { Image = picture.ToSkia(), Version = picture.Version };
        }
        entry.LastUse = uses;
        return entry.Image;
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values)
            entry.Image.Dispose();
        entries.Clear();
    }

    void DropOldest()
    {
        foreach (var (picture, entry) in entries.OrderByDescending(static pair => pair.Value.LastUse).Skip(KeptAtLeast).ToArray())
        {
            entry.Image.Dispose();
            entries.Remove(picture);
        }
    }
}
