using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>
/// A texture array of same-sized pictures, so that bodies in different uniforms share a draw call. Evicted layers are
/// reused; when all are in use, the array grows.
/// </summary>
sealed unsafe class TextureArray(GL gl, int width, int height) : IDisposable
{
    const int FirstCapacity = 32;

    readonly List<(Picture? Picture, int Version, long LastFrame)> layers = [];
    readonly Dictionary<Picture, int> layerIndices = [];

    public uint Texture { get; private set; }

    public int Find(Picture picture, long frame)
    {
        if (!layerIndices.TryGetValue(picture, out var layer))
            layerIndices[picture] = layer = FindFreeLayer();
        if (layers[layer].Picture != picture || layers[layer].Version != picture.Version)
            Upload(layer, picture);
        layers[layer] = (picture, picture.Version, frame);
        return layer;
    }

    /// <summary>Frees the layers last used before that frame.</summary>
    public void Evict(long unusedSince)
    {
        for (var layer = 0; layer < layers.Count; layer++)
        {
            if (layers[layer].Picture is not { } picture || layers[layer].LastFrame >= unusedSince)
                continue;
            layerIndices.Remove(picture);
            layers[layer] = default;
        }
    }

    public void Dispose() => gl.DeleteTexture(Texture);

    int FindFreeLayer()
    {
        var free = layers.FindIndex(static layer => layer.Picture is null);
        if (free >= 0)
            return free;
        free = layers.Count;
        Grow();
        return free;
    }

    void Grow()
    {
        gl.DeleteTexture(Texture);
        Texture = gl.GenTexture();
        gl.ActiveTexture(TextureStore.UploadUnit);
        gl.BindTexture(TextureTarget.Texture2DArray, Texture);
        var capacity = Math.Max(layers.Count * 2, FirstCapacity);
        for (var (level, w, h) = (0, width, height); ; (level, w, h) = (level + 1, Math.Max(w / 2, 1), Math.Max(h / 2, 1)))
        {
            gl.TexImage3D(
                TextureTarget.Texture2DArray, level, InternalFormat.Rgba8, (uint)w, (uint)h, (uint)capacity, 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, null);
            if (w == 1 && h == 1)
                break;
        }
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        for (var layer = 0; layer < layers.Count; layer++)
            Upload(layer, layers[layer].Picture!);
        while (layers.Count < capacity)
            layers.Add(default);
    }

    /// <summary>Builds the mipmaps on the CPU, since the GPU would regenerate those of all layers.</summary>
    void Upload(int layer, Picture picture)
    {
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.ActiveTexture(TextureStore.UploadUnit);
        gl.BindTexture(TextureTarget.Texture2DArray, Texture);
        for (var (level, version) = (0, picture); ; (level, version) = (level + 1, version.Halved()))
        {
            fixed (Pixel* data = version.Pixels)
                gl.TexSubImage3D(
                    TextureTarget.Texture2DArray, level, 0, 0, layer, (uint)version.Width, (uint)version.Height, 1,
                    PixelFormat.Rgba, PixelType.UnsignedByte, data);
            if (version is { Width: 1, Height: 1 })
                return;
        }
    }
}
