using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>A framebuffer with a color texture.</summary>
sealed unsafe class RenderTarget : IDisposable
{
    readonly GL gl;
    readonly uint depth;

    public RenderTarget(GL gl, int width, int height, bool hasDepth)
    {
        this.gl = gl;
        gl.GetInteger(GetPName.DrawFramebufferBinding, out var bound);
        Texture = gl.GenTexture();
        gl.ActiveTexture(TextureStore.UploadUnit);
        gl.BindTexture(TextureTarget.Texture2D, Texture);
        gl.TexImage2D(
            TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        Framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Texture, 0);
        if (hasDepth)
            depth = gl.AttachRenderbuffer(FramebufferAttachment.DepthAttachment, width, height);
        gl.ClearBuffer(BufferKind.Color, 0, [0f, 0f, 0f, 1f]); // it may be sampled before anything is drawn into it
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)bound);
    }

    public uint Framebuffer { get; }
    public uint Texture { get; }

    public void Dispose()
    {
        gl.DeleteFramebuffer(Framebuffer);
        gl.DeleteTexture(Texture);
        if (depth != 0)
            gl.DeleteRenderbuffer(depth);
    }
}
