using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>The sun's depth map, covering the ground that the camera looks at.</summary>
sealed unsafe class ShadowMap : IDisposable
{
    /// <summary>Texels along each side.</summary>
    const int Size = 2048;

    readonly GL gl;
    readonly uint framebuffer;

    public ShadowMap(GL gl)
    {
        this.gl = gl;
        Texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Texture);
        gl.TexImage2D(
            TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, Size, Size, 0,
            PixelFormat.DepthComponent, PixelType.UnsignedInt, null);

        // Hardware depth comparison, filtered over four texels.
        Set(TextureParameterName.TextureCompareMode, GLEnum.CompareRefToTexture);
        Set(TextureParameterName.TextureCompareFunc, GLEnum.Lequal);
        Set(TextureParameterName.TextureMinFilter, GLEnum.Linear);
        Set(TextureParameterName.TextureMagFilter, GLEnum.Linear);
        Set(TextureParameterName.TextureWrapS, GLEnum.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, GLEnum.ClampToEdge);

        gl.GetInteger(GetPName.DrawFramebufferBinding, out var bound);
        framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        gl.FramebufferTexture2D(
            FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, Texture, 0);
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)bound);

        void Set(TextureParameterName name, GLEnum value) => gl.TexParameter(TextureTarget.Texture2D, name, (int)value);
    }

    public uint Texture { get; }

    /// <summary>
    /// The sun is so far away that its rays are parallel. Covers twice the width that the picture shows in its middle: farther up the field,
    /// where the corners and safeties stand, it shows more. Of a wide picture it covers less, or shadows would be coarse.
    /// </summary>
    public static Matrix4x4 Projection(Vector3 sun, Matrix4x4 camera, Matrix4x4 cameraProjection)
    {
        const float Nearest = 2, Farthest = 44, Distance = 22;
        var eye = camera.Translation;
        var forward = Vector3.Normalize(new(camera.M31, camera.M32, camera.M33));
        var toGround = forward.Y < -.02f ? MathF.Min(-eye.Y / forward.Y, 16) : 16;
        var middle = eye + forward * toGround;
        middle.Y = 0;
        var pictureWidth = toGround * 2 / cameraProjection.M11;
        var width = Math.Clamp(pictureWidth * 2, 8, 23);
        return Matrix4x4.CreateLookAtLeftHanded(middle + Vector3.Normalize(sun) * Distance, middle, Vector3.UnitY)
            * Matrix4x4.CreateOrthographicLeftHanded(width, width * .85f, Nearest, Farthest);
    }

    public void Begin()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        gl.Viewport(0, 0, Size, Size);
        gl.Clear(ClearBufferMask.DepthBufferBit);

        // The depth bias prevents shadow acne.
        gl.Enable(EnableCap.PolygonOffsetFill);
        gl.PolygonOffset(1.5f, 3);
    }

    public void End() => gl.Disable(EnableCap.PolygonOffsetFill);

    public void Dispose()
    {
        gl.DeleteFramebuffer(framebuffer);
        gl.DeleteTexture(Texture);
    }
}
