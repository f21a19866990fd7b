using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws on a bitmap with all processor cores. Painting a 4K screen on one would take longer than a frame lasts. The commands are recorded
/// first, because widgets may only be asked by the thread that owns their world; then each core plays them back into bands of its own.
/// </summary>
sealed class BandedCanvas(SKBitmap bitmap) : IDisposable
{
    /// <summary>Pixels. One core is quick enough for screens up to this size.</summary>
    const int LargestForOneCore = 1920 * 1200;

    /// <summary>Pixels. For less, waking other cores takes longer than it saves.</summary>
    const int SmallestPart = 500_000;

    /// <summary>More than there are cores, because some bands hold more than others.</summary>
    const int BandHeight = 64;

    readonly SKCanvas[] bands = [.. Enumerable.Range(0, (bitmap.Height + BandHeight - 1) / BandHeight).Select(_ => new SKCanvas(bitmap))];

    /// <summary>Clears a part of the bitmap and draws there.</summary>
    public void Redraw(SKRectI part, Action<SKCanvas> draw)
    {
        if (bitmap.Width * bitmap.Height <= LargestForOneCore || part.Width * part.Height < SmallestPart)
        {
            Redraw(bands[0], part, draw);
            return;
        }
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(part));
        using var commands = recorder.EndRecording();
        var first = part.Top / BandHeight;
        var last = (part.Bottom - 1) / BandHeight;
        Parallel.For(first, last + 1, i =>
        {
            var band = SKRectI.Intersect(part, new(part.Left, i * BandHeight, part.Right, (i + 1) * BandHeight));
            Redraw(bands[i], band, canvas => canvas.DrawPicture(commands));
        });
    }

    public void Dispose() => Array.ForEach(bands, static band => band.Dispose());

    static void Redraw(SKCanvas canvas, SKRectI part, Action<SKCanvas> draw)
    {
        var depth = canvas.Save();
        canvas.ClipRect(part);
        canvas.Clear();
        draw(canvas);
        canvas.RestoreToCount(depth);
    }
}
