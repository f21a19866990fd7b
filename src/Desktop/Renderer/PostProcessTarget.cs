using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>The off-screen target for multisampling and post-processing, with two buffers to ping-pong between.</summary>
sealed class PostProcessTarget : IDisposable
{
    readonly GL gl;
    readonly uint multisampleFramebuffer, sampledColor, sampledDepth;
    readonly RenderTarget[] pictures;
    int latest;

    public PostProcessTarget(GL gl, int width, int height, int samples)
    {
        this.gl = gl;
        Width = width;
        Height = height;
        Samples = samples;
        pictures = [new(gl, width, height, hasDepth: samples == 1), new(gl, width, height, hasDepth: false)];
        if (samples == 1)
            return;
        multisampleFramebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, multisampleFramebuffer);
        sampledColor = gl.AttachRenderbuffer(FramebufferAttachment.ColorAttachment0, width, height, samples);
        sampledDepth = gl.AttachRenderbuffer(FramebufferAttachment.DepthAttachment, width, height, samples);
    }

    public int Width { get; }
    public int Height { get; }
    public int Samples { get; }

    /// <summary>The framebuffer to draw on.</summary>
    public uint Framebuffer => Samples > 1 ? multisampleFramebuffer : pictures[0].Framebuffer;

    /// <summary>The texture that the next pass reads.</summary>
    public uint Picture => pictures[latest].Texture;

    /// <summary>Resolves the multisampled buffer into a texture.</summary>
    public void Resolve()
    {
        latest = 0;
        if (Samples > 1)
            Copy(multisampleFramebuffer, pictures[0].Framebuffer);
    }

    /// <summary>Swaps the buffers and returns the framebuffer that the next pass draws on.</summary>
    public uint Swap()
    {
        latest = 1 - latest;
        return pictures[latest].Framebuffer;
    }

    public void CopyTo(uint frame) => Copy(pictures[latest].Framebuffer, frame);

    public void Dispose()
    {
        gl.DeleteFramebuffer(multisampleFramebuffer);
        gl.DeleteRenderbuffer(sampledColor);
        gl.DeleteRenderbuffer(sampledDepth);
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
}
