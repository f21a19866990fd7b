using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>
/// Where the scene is drawn when the picture still has to go through something before it is shown: several samples for each point, or
/// passes over the whole picture.
/// </summary>
sealed unsafe class PictureTarget : IDisposable
{
    readonly GL gl;
    readonly uint drawnColor, drawnDepth, drawn;
    readonly (uint Frame, uint Texture)[] pictures = new (uint, uint)[2];
    int latest;

    public PictureTarget(GL gl, int width, int height, int samples)
    {
        (this.gl, Width, Height, Samples) = (gl, width, height, samples);
        drawn = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, drawn);
        drawnColor = AddBuffer(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8);
        drawnDepth = AddBuffer(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24);
        for (var i = 0; i < pictures.Length; i++)
            pictures[i] = MakePicture();
    }

    public int Width { get; }
    public int Height { get; }
    public int Samples { get; }

    /// <summary>The framebuffer to draw on.</summary>
    public uint Frame => drawn;

    /// <summary>Turns the samples into a picture that shaders can read.</summary>
    public void Resolve()
    {
        latest = 0;
        Copy(drawn, pictures[0].Frame);
    }

    /// <summary>The picture so far, which the next pass reads.</summary>
    public uint Picture => pictures[latest].Texture;

    /// <summary>Another framebuffer for the next pass to draw on; what it draws becomes the picture.</summary>
    public uint Turn()
    {
        latest = 1 - latest;
        return pictures[latest].Frame;
    }

    public void CopyTo(uint frame) => Copy(pictures[latest].Frame, frame);

    public void Dispose()
    {
        gl.DeleteFramebuffer(drawn);
        gl.DeleteRenderbuffer(drawnColor);
        gl.DeleteRenderbuffer(drawnDepth);
        foreach (var (frame, texture) in pictures)
        {
            gl.DeleteFramebuffer(frame);
            gl.DeleteTexture(texture);
        }
    }

    void Copy(uint from, uint to)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, to);
    }

    uint AddBuffer(FramebufferAttachment attachment, InternalFormat format)
    {
        var buffer = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, Samples > 1 ? (uint)Samples : 0, format, (uint)Width, (uint)Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, attachment, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }

    (uint, uint) MakePicture()
    {
        var texture = gl.GenTexture();
        gl.ActiveTexture(TextureStore.SpareUnit);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(
            TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)Width, (uint)Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        var frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
        return (frame, texture);
    }
}
