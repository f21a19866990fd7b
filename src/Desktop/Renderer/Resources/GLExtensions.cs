using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

static class GLExtensions
{
    /// <summary>Creates a renderbuffer and attaches it to the framebuffer that is bound.</summary>
    /// <param name="samples">0 for no multisampling.</param>
    public static uint AttachRenderbuffer(this GL gl, FramebufferAttachment attachment, int width, int height, int samples = 0)
    {
        var format = attachment == FramebufferAttachment.DepthAttachment ? InternalFormat.DepthComponent24 : InternalFormat.Rgba8;
        var buffer = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, attachment, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }
}
