using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>The texture cache. A picture is uploaded on first use and after each change, and evicted when unused for a while.</summary>
sealed unsafe class TextureStore(GL gl) : IDisposable
{
    sealed class Entry
    {
        public uint Texture;
        public int Version = -1;
        public int Anisotropy;
        public long LastFrame;
    }

    /// <summary>The texture unit for uploads, so that they don't unbind a texture that a shader is about to use.</summary>
    public const TextureUnit UploadUnit = TextureUnit.Texture15;

    const int KeptFrames = 600;

    readonly Dictionary<ITexture, Entry> entries = [];
    readonly Dictionary<RenderTexture, (RenderTarget Frame, long LastFrame)> targets = [];
    readonly uint white = MakeWhite(gl);
    long frame;

    /// <summary>The texture's handle; plain white for null.</summary>
    /// <param name="anisotropy">
    /// More than 1 keeps it sharp when seen at a flat angle. That makes it several times as expensive to read on machines without a
    /// graphics card.
    /// </param>
    public uint Find(ITexture? texture, int anisotropy = 1)
    {
        if (texture is RenderTexture target)
            return TargetOf(target).Texture;
        if (texture is not Picture picture)
            return white;
        if (!entries.TryGetValue(picture, out var entry))
            entries[picture] = entry = new() { Texture = gl.GenTexture() };
        entry.LastFrame = frame;
        if (entry.Version != picture.Version)
        {
            entry.Version = picture.Version;
            Upload(entry.Texture, picture);
        }
        if (entry.Anisotropy != anisotropy) // also when the player has changed the quality
        {
            entry.Anisotropy = anisotropy;
            gl.ActiveTexture(UploadUnit);
            gl.BindTexture(TextureTarget.Texture2D, entry.Texture);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxAnisotropy, (float)anisotropy);
        }
        return entry.Texture;
    }

    /// <summary>Where a camera draws whose target is a texture.</summary>
    public uint FramebufferOf(RenderTexture target) => TargetOf(target).Framebuffer;

    /// <summary>Call once a frame.</summary>
    public void EvictUnused()
    {
        if (++frame % KeptFrames != 0)
            return;
        foreach (var (picture, entry) in entries.Where(item => item.Value.LastFrame < frame - KeptFrames).ToArray())
        {
            gl.DeleteTexture(entry.Texture);
            entries.Remove(picture);
        }
        foreach (var (target, entry) in targets.Where(item => item.Value.LastFrame < frame - KeptFrames).ToArray())
        {
            entry.Frame.Dispose();
            targets.Remove(target);
        }
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values)
            gl.DeleteTexture(entry.Texture);
        foreach (var (target, _) in targets.Values)
            target.Dispose();
        gl.DeleteTexture(white);
    }

    RenderTarget TargetOf(RenderTexture target)
    {
        var made = targets.TryGetValue(target, out var known) ? known.Frame : new(gl, target.Width, target.Height, hasDepth: true);
        targets[target] = (made, frame);
        return made;
    }

    void Upload(uint texture, Picture picture)
    {
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.ActiveTexture(UploadUnit);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        fixed (Pixel* pixels = picture.Pixels)
            gl.TexImage2D(
                TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)picture.Width, (uint)picture.Height, 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        gl.GenerateMipmap(TextureTarget.Texture2D);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
    }

    static uint MakeWhite(GL gl)
    {
        var texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(
            TextureTarget.Texture2D, 0, InternalFormat.Rgba8, 1, 1, 0, PixelFormat.Rgba, PixelType.UnsignedByte, [Pixel.White]);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Nearest);
        return texture;
    }
}
