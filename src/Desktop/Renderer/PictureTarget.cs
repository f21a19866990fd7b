using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>
/// Where the scene is drawn when the picture still has to go through something before it is shown: several samples for each point, or
/// passes over the whole picture.
/// </summary>
sealed class PictureTarget : IDisposable
{
    readonly GL gl;
    readonly uint drawnColor, drawnDepth;
    readonly TextureFrame[] pictures;
    int latest;

    public PictureTarget(GL gl, int width, int height, int samples)
    {
        (this.gl, Width, Height, Samples) = (gl, width, height, samples);
        Frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame);
        drawnColor = AddBuffer(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8);
        drawnDepth = AddBuffer(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24);
        pictures = [new(gl, width, height, hasDepth: false), new(gl, width, height, hasDepth: false)];
    }

    public int Width { get; }
    public int Height { get; }
    public int Samples { get; }

    /// <summary>The framebuffer to draw on.</summary>
    public uint Frame { get; }

    /// <summary>Turns the samples into a picture that shaders can read.</summary>
    public void Resolve()
    {
        latest = 0;
        Copy(Frame, pictures[0].Frame);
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
        gl.DeleteFramebuffer(Frame);
        gl.DeleteRenderbuffer(drawnColor);
        gl.DeleteRenderbuffer(drawnDepth);
        foreach (var picture in pictures)
            picture.Dispose();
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
}
