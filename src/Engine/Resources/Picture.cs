using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture in memory. Rows count from the bottom. The graphics card gets a copy when the picture is first drawn, and again
/// when <see cref="Version"/> has changed.
/// </summary>
public sealed class Picture(int width, int height) : ITexture
{
    const int MaxPixels = 1 << 26;

    Lazy<Picture>? highResolution;

    public string Name { get; set; } = "";
    public int Width { get; private set; } = width;
    public int Height { get; private set; } = height;

    /// <summary>All pixels, bottom row first. Call <see cref="Apply"/> after writing.</summary>
    public Pixel[] Pixels { get; private set; } = new Pixel[width * height];

    /// <summary>Grows with each change.</summary>
    public int Version { get; private set; }

    public Pixel this[int x, int y]
    {
        get => Pixels[y * Width + x];
        set => Pixels[y * Width + x] = value;
    }

    /// <summary>A larger version for close-ups, created on first use. Null when there is none.</summary>
    public Picture? HighResolution => highResolution?.Value;

    public bool HasHighResolution => highResolution is not null;

    public void OfferHighResolution(Func<Picture> make) => highResolution = new(make);

    /// <summary>Call after writing pixels. Drops the high-resolution version, which no longer matches.</summary>
    public void Apply()
    {
        Version++;
        highResolution = null;
    }

    /// <summary>Reads PNG, JPEG or TGA data. Null when it is damaged; the log says why.</summary>
    public static Picture? Decode(byte[] data, string name)
    {
        try
        {
            using var codec = SKCodec.Create(new SKMemoryStream(data));
            var picture = codec is null ? TgaFile.Read(data) : Decode(codec);
            picture.Name = name;
            return picture;
        }
        catch (Exception exception)
        {
            Log.Error($"Picture \"{name}\" can't be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>Draws a new picture. The canvas has its origin at the upper left, y down.</summary>
    public static Picture Draw(int width, int height, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(Native(width, height));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            draw(canvas);
        }
        return From(bitmap);
    }

    public static Picture From(SKBitmap bitmap)
    {
        var picture = new Picture(bitmap.Width, bitmap.Height);
        picture.Take(bitmap);
        return picture;
    }

    /// <summary>A copy for the 2D canvas, top row first, in the format that it draws fastest. The caller disposes it.</summary>
    public SKImage ToSkia() => ToSkia(Native(Width, Height));

    public byte[] ToPng()
    {
        using var image = ToSkia(Straight(Width, Height));
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        return data.ToArray();
    }

    public Picture Copy()
    {
        var copy = new Picture(Width, Height) { Name = Name };
        Pixels.CopyTo(copy.Pixels, 0);
        return copy;
    }

    /// <summary>Half as wide and high: each pixel is the mean of four.</summary>
    public Picture Halved()
    {
        var half = new Picture(Math.Max(Width / 2, 1), Math.Max(Height / 2, 1)) { Name = Name };
        var (stepX, stepY) = (Math.Min(Width - 1, 1), Math.Min(Height - 1, 1) * Width);
        var from = MemoryMarshal.Cast<Pixel, uint>(Pixels);
        var to = MemoryMarshal.Cast<Pixel, uint>(half.Pixels.AsSpan());
        for (var y = 0; y < half.Height; y++)
            for (var x = 0; x < half.Width; x++)
            {
                var corner = y * 2 * stepY + x * 2 * stepX;
                to[y * half.Width + x] = Mean(from[corner], from[corner + stepX], from[corner + stepY], from[corner + stepX + stepY]);
            }
        return half;

        // Two channels at a time, which takes half as long: jerseys are halved while the ball is live.
        static uint Mean(uint a, uint b, uint c, uint d)
        {
            const uint EveryOther = 0x00FF00FF, Rounding = 0x00020002;
            var low = (a & EveryOther) + (b & EveryOther) + (c & EveryOther) + (d & EveryOther) + Rounding;
            var high = (a >> 8 & EveryOther) + (b >> 8 & EveryOther) + (c >> 8 & EveryOther) + (d >> 8 & EveryOther) + Rounding;
            return low >> 2 & EveryOther | (high >> 2 & EveryOther) << 8;
        }
    }

    /// <summary>Changes the size in place, with bilinear filtering.</summary>
    public void Resize(int width, int height)
    {
        var resized = new Pixel[width * height];
        for (var y = 0; y < height; y++)
        {
            var fromY = Math.Clamp((y + .5f) * Height / height - .5f, 0, Height - 1);
            for (var x = 0; x < width; x++)
                resized[y * width + x] = Sample(Math.Clamp((x + .5f) * Width / width - .5f, 0, Width - 1), fromY);
        }
        Replace(width, height, resized);
    }

    /// <summary>Rotates the picture clockwise by quarter turns.</summary>
    public void Rotate(int quarters)
    {
        for (var turns = (quarters % 4 + 4) % 4; turns > 0; turns--)
        {
            var turned = new Pixel[Pixels.Length];
            for (var y = 0; y < Height; y++)
                for (var x = 0; x < Width; x++)
                    turned[(Width - 1 - x) * Height + y] = Pixels[y * Width + x];
            Replace(Height, Width, turned);
        }
    }

    /// <summary>Swaps left and right.</summary>
    public void Mirror()
    {
        for (var y = 0; y < Height; y++)
            Array.Reverse(Pixels, y * Width, Width);
        Apply();
    }

    /// <summary>An empty picture of the size in a file header, which may be corrupt and ask for too much memory.</summary>
    internal static Picture Sized(int width, int height) => width > 0 && height > 0 && (long)width * height <= MaxPixels
        ? new(width, height)
        : throw new InvalidDataException($"{width} x {height} is no size");

    /// <summary>Copies the pixels of a bitmap.</summary>
    internal void Take(SKBitmap bitmap)
    {
        if ((Width, Height) != (bitmap.Width, bitmap.Height))
            Replace(bitmap.Width, bitmap.Height, new Pixel[bitmap.Width * bitmap.Height]);
        using var drawn = bitmap.PeekPixels();
        var row = Straight(Width, 1).WithAlphaType(bitmap.AlphaType);
        var pinned = GCHandle.Alloc(Pixels, GCHandleType.Pinned);
        for (var y = 0; y < Height; y++)
            drawn.ReadPixels(row, pinned.AddrOfPinnedObject() + (Height - 1 - y) * row.RowBytes, row.RowBytes, 0, y);
        pinned.Free();
        if (bitmap.AlphaType == SKAlphaType.Premul)
            Unpremultiply(Pixels);
        Apply();
    }

    SKImage ToSkia(SKImageInfo format)
    {
        using var bitmap = new SKBitmap(format);
        var pinned = GCHandle.Alloc(Pixels, GCHandleType.Pinned);
        using var source = new SKPixmap(Straight(Width, Height), pinned.AddrOfPinnedObject());
        var row = format.WithSize(Width, 1);
        for (var y = 0; y < Height; y++)
            source.ReadPixels(row, bitmap.GetPixels() + (Height - 1 - y) * row.RowBytes, row.RowBytes, 0, y);
        pinned.Free();
        bitmap.SetImmutable(); // lets the image share the pixels
        return SKImage.FromBitmap(bitmap);
    }

    static Picture Decode(SKCodec codec)
    {
        var picture = Sized(codec.Info.Width, codec.Info.Height);
        using var bitmap = new SKBitmap(Straight(picture.Width, picture.Height));
        var result = codec.GetPixels(bitmap.Info, bitmap.GetPixels());
        if (result != SKCodecResult.Success)
            throw new InvalidDataException($"it is damaged ({result})");
        picture.Take(bitmap);
        return picture;
    }

    /// <summary>Faster than Skia's conversion, because it skips the clear and the opaque pixels, which are most.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Unpremultiply(Span<Pixel> pixels)
    {
        foreach (ref var pixel in pixels)
        {
            if (pixel.A is 0 or byte.MaxValue)
                continue;
            var scale = byte.MaxValue / (float)pixel.A;
            pixel = new(Scaled(pixel.R, scale), Scaled(pixel.G, scale), Scaled(pixel.B, scale), pixel.A);
        }

        static byte Scaled(byte channel, float scale) => (byte)Math.Min((int)(channel * scale + .5f), byte.MaxValue);
    }

    /// <summary>The only format for which Skia has fast blending.</summary>
    static SKImageInfo Native(int width, int height) => new(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);

    static SKImageInfo Straight(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);

    Pixel Sample(float x, float y)
    {
        var (left, bottom) = ((int)x, (int)y);
        var (right, top) = (Math.Min(left + 1, Width - 1), Math.Min(bottom + 1, Height - 1));
        return Color.Lerp(
            Color.Lerp(this[left, bottom], this[right, bottom], x - left),
            Color.Lerp(this[left, top], this[right, top], x - left), y - bottom).ToPixel();
    }

    void Replace(int width, int height, Pixel[] pixels)
    {
        Width = width;
        Height = height;
        Pixels = pixels;
        Apply();
    }
}
