using Silk.NET.OpenGL;
using SkiaSharp;

namespace ZentrikFootball.Desktop;

/// <summary>Composites the interface over the 3D scene. Only dirty regions are repainted and uploaded.</summary>
sealed unsafe class InterfaceLayer : IDisposable
{
    static readonly PixelFormat format = WidgetSurface.ColorType == SKColorType.Bgra8888 ? PixelFormat.Bgra : PixelFormat.Rgba;

    readonly GL gl;
    readonly WidgetSurface surface = new();
    readonly ShaderProgram program;
    readonly uint texture;
    readonly uint emptyVertexArray;

    public InterfaceLayer(GL gl)
    {
        this.gl = gl;
        program = new(gl, "interface.vertex.glsl", "interface.fragment.glsl", []);
        emptyVertexArray = gl.GenVertexArray();
        texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, 0);
    }

    /// <param name="blend">Interpolation factor between the last two logic frames, 0 to 1.</param>
    public void Draw(World world, int width, int height, float blend = 1)
    {
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        var isNewSize = surface.Width != width || surface.Height != height;
        var changed = surface.Update(world, width, height, blend);
        if (isNewSize)
            gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0,
                format, PixelType.UnsignedByte, null);
        Upload(changed);

        program.Use();
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        gl.BindVertexArray(emptyVertexArray);
        // During a play most of the screen is empty, and blending all of it is slow without a graphics card.
        gl.Enable(EnableCap.ScissorTest);
        for (var i = 0; i < surface.Covered.Count; i++)
        {
            var region = surface.Covered[i];
            gl.Scissor(region.Left, height - region.Bottom, (uint)region.Width, (uint)region.Height);
            gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        }
        gl.Disable(EnableCap.ScissorTest);
        gl.Disable(EnableCap.Blend);
    }

    public void Dispose()
    {
        surface.Dispose();
        gl.DeleteTexture(texture);
        gl.DeleteVertexArray(emptyVertexArray);
    }

    void Upload(IReadOnlyList<SKRectI> changed)
    {
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, surface.Width);
        fixed (byte* pixels = surface.Pixels)
        {
            foreach (var part in changed)
                gl.TexSubImage2D(TextureTarget.Texture2D, 0, part.Left, part.Top, (uint)part.Width, (uint)part.Height,
                    format, PixelType.UnsignedByte, pixels + (part.Top * surface.Width + part.Left) * 4);
        }
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
    }
}
