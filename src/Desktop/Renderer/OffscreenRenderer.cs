using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>Renders worlds to pictures without a screen.</summary>
public sealed unsafe class OffscreenRenderer : IDisposable
{
    readonly OffscreenContext context = new();
    readonly uint framebuffer, color, depth;
    readonly int width, height;

    InterfaceLayer? layer;

    public OffscreenRenderer(int width, int height)
    {
        this.width = width;
        this.height = height;
        var gl = GL;
        Renderer = new(gl);
        framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        color = gl.AttachRenderbuffer(FramebufferAttachment.ColorAttachment0, width, height);
        depth = gl.AttachRenderbuffer(FramebufferAttachment.DepthAttachment, width, height);
    }

    public GL GL => context.GL;
    public SceneRenderer Renderer { get; }

    /// <summary>Renders the world and waits for the GPU to finish.</summary>
    /// <param name="withInterface">Lays the widgets over the 3D scene, as the window does.</param>
    public void Draw(World world, bool withInterface = false)
    {
        world.Display.Size = new(width, height);
        GL.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        Renderer.Draw(world, width, height);
        if (withInterface)
            (layer ??= new(GL)).Draw(world, width, height);
        GL.Finish();
    }

    public Picture Capture(World world, bool withInterface = false)
    {
        // A layer redraws only what has changed, and the last picture may have been of another world.
        layer?.Dispose();
        layer = null;
        Draw(world, withInterface);
        var picture = new Picture(width, height);
        GL.PixelStore(PixelStoreParameter.PackAlignment, 1);
        fixed (Pixel* pixels = picture.Pixels)
            GL.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        for (var i = 0; i < picture.Pixels.Length; i++)
            picture.Pixels[i] = picture.Pixels[i] with { A = 255 };
        return picture;
    }

    public void Dispose()
    {
        layer?.Dispose();
        Renderer.Dispose();
        GL.DeleteFramebuffer(framebuffer);
        GL.DeleteRenderbuffer(color);
        GL.DeleteRenderbuffer(depth);
        context.Dispose();
    }
}
