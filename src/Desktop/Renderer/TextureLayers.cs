using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>
/// Pictures of one size in one texture with many layers, so that bodies in different clothes are drawn together. A layer whose
/// picture wasn't drawn for longest makes room for a new one.
/// </summary>
sealed unsafe class TextureLayers : IDisposable
{
    const int Capacity = 128;

    readonly GL gl;
    readonly int width, height;
    readonly Picture?[] pictures = new Picture?[Capacity];
    readonly int[] versions = new int[Capacity];
    readonly long[] lastFrames = new long[Capacity];
    readonly Dictionary<Picture, int> layers = [];

    public TextureLayers(GL gl, int width, int height)
    {
        (this.gl, this.width, this.height) = (gl, width, height);
        Texture = gl.GenTexture();
        gl.ActiveTexture(TextureStore.SpareUnit);
        gl.BindTexture(TextureTarget.Texture2DArray, Texture);
        for (var (level, w, h) = (0, width, height); ; (level, w, h) = (level + 1, Math.Max(w / 2, 1), Math.Max(h / 2, 1)))
        {
            gl.TexImage3D(
                TextureTarget.Texture2DArray, level, InternalFormat.Rgba8, (uint)w, (uint)h, Capacity, 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, null);
            if (w == 1 && h == 1)
                break;
        }
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }

    public uint Texture { get; }

    public int Find(Picture picture, long frame)
    {
        if (!layers.TryGetValue(picture, out var layer))
        {
            layer = Array.IndexOf(lastFrames, lastFrames.Min());
            if (pictures[layer] is { } former)
                layers.Remove(former);
            pictures[layer] = picture;
            layers[picture] = layer;
            versions[layer] = -1;
        }
        lastFrames[layer] = frame;
        if (versions[layer] != picture.Version)
        {
            versions[layer] = picture.Version;
            Upload(layer, picture);
        }
        return layer;
    }

    public void Dispose() => gl.DeleteTexture(Texture);

    /// <summary>Makes the smaller versions here: the card would make those of all layers anew.</summary>
    void Upload(int layer, Picture picture)
    {
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.ActiveTexture(TextureStore.SpareUnit);
        gl.BindTexture(TextureTarget.Texture2DArray, Texture);
        var (pixels, w, h) = (picture.Pixels, width, height);
        for (var level = 0; ; level++)
        {
            fixed (Pixel* data = pixels)
                gl.TexSubImage3D(
                    TextureTarget.Texture2DArray, level, 0, 0, layer, (uint)w, (uint)h, 1, PixelFormat.Rgba, PixelType.UnsignedByte, data);
            if (w == 1 && h == 1)
                return;
            (pixels, w, h) = Halve(pixels, w, h);
        }
    }

    static (Pixel[], int, int) Halve(Pixel[] pixels, int width, int height)
    {
        var (w, h) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
        var halved = new Pixel[w * h];
        for (var y = 0; y < h; y++)
            for (var x = 0; x < w; x++)
            {
                var (left, right) = (x * width / w, Math.Min(x * width / w + 1, width - 1));
                var (low, high) = (y * height / h * width, Math.Min(y * height / h + 1, height - 1) * width);
                var (a, b, c, d) = (pixels[low + left], pixels[low + right], pixels[high + left], pixels[high + right]);
                halved[y * w + x] = new(
                    (byte)((a.R + b.R + c.R + d.R + 2) / 4), (byte)((a.G + b.G + c.G + d.G + 2) / 4),
                    (byte)((a.B + b.B + c.B + d.B + 2) / 4), (byte)((a.A + b.A + c.A + d.A + 2) / 4));
            }
        return (halved, w, h);
    }
}
