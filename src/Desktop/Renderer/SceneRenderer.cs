using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>
/// Draws what the cameras of a world see into the framebuffer that is bound, window or picture. It sets every state of OpenGL
/// that it needs and leaves depth test, culling and blending off, so others may draw with the same context before and after.
/// </summary>
public sealed class SceneRenderer(GL gl) : IDisposable
{
    readonly RenderContext context = new(gl);
    readonly CameraRenderer painter = new(gl);
    readonly List<Camera> cameras = [];
    readonly List<ScreenPass> passes = [];
    readonly Material edges = new("screen-edges") { IsTwoSided = true };
    readonly uint emptyVertexArray = gl.GenVertexArray();
    PostProcessTarget? target;

    /// <param name="blend">Interpolation factor between the last two logic frames, 0 to 1.</param>
    public void Draw(World world, int width, int height, float blend = 1)
    {
        // Windows that hide the 3D scene fade in over their own background colour.
        var background = Palette.DarkBlue;
        gl.ClearColor(background.R, background.G, background.B, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        var renderSystem = world.System<RenderSystem>();
        renderSystem.IsRendered = true;
        world.System<WidgetHost>().DrawPanels();
        var level = QualityLevel.Of(renderSystem.EffectiveQuality);
        gl.GetInteger(GetPName.DrawFramebufferBinding, out var screen);
        passes.Clear();
        if (level.HasEdgePass)
            passes.Add(new(edges));
        passes.AddRange(renderSystem.ScreenPasses);
        PrepareTarget(width, height, level, needed: level.Samples > 1 || passes.Count > 0);
        Prepare(renderSystem);
        while (renderSystem.RenderRequests.TryDequeue(out var request))
            if (request.Camera)
                painter.Draw(context, world, request.Camera, context.Textures.FramebufferOf(request.Texture), level, blend);
        SortCameras(renderSystem);
        foreach (var camera in cameras)
        {
            var framebuffer = camera.Target is { } texture ? context.Textures.FramebufferOf(texture) : target?.Framebuffer ?? (uint)screen;
            painter.Draw(context, world, camera, framebuffer, level, blend);
        }
        gl.Viewport(0, 0, (uint)width, (uint)height);
        if (target is not null && cameras.Exists(static camera => camera.IsOnScreen))
            Finish(target, (uint)screen);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)screen);
        ResetState();
    }

    public void Dispose()
    {
        context.Dispose();
        painter.Dispose();
        target?.Dispose();
        gl.DeleteVertexArray(emptyVertexArray);
    }

    /// <summary>By depth. An insertion sort keeps cameras of equal depth in their order.</summary>
    void SortCameras(RenderSystem renderSystem)
    {
        cameras.Clear();
        foreach (var camera in renderSystem.Cameras)
            if (camera.IsOnScreen || camera.Target is not null)
                cameras.Insert(cameras.FindLastIndex(other => other.Depth <= camera.Depth) + 1, camera);
    }

    void PrepareTarget(int width, int height, QualityLevel level, bool needed)
    {
        var fits = target is not null && (target.Width, target.Height, target.Samples) == (width, height, level.Samples);
        if (needed ? fits : target is null)
            return;
        target?.Dispose();
        target = needed ? new(gl, width, height, level.Samples) : null;
    }

    /// <summary>Sets the OpenGL state that other code may have changed.</summary>
    void Prepare(RenderSystem renderSystem)
    {
        context.Begin(renderSystem);
        for (var unit = 0u; unit < 8; unit++)
            gl.BindSampler(unit, 0);
        gl.Disable(EnableCap.ScissorTest);
        gl.Disable(EnableCap.StencilTest);
        gl.Disable(EnableCap.Blend);
        gl.ColorMask(true, true, true, true);
        gl.Enable(EnableCap.DepthTest);
        gl.DepthMask(true);
        gl.DepthFunc(DepthFunction.Lequal); // the sky lies exactly at the far limit
        gl.FrontFace(FrontFaceDirection.Ccw);
        gl.CullFace(TriangleFace.Back);
    }

    /// <summary>Runs the post-processing passes; the last one draws on the screen.</summary>
    void Finish(PostProcessTarget picture, uint screen)
    {
        gl.Disable(EnableCap.DepthTest);
        gl.BindVertexArray(emptyVertexArray);
        picture.Resolve();
        if (passes.Count == 0)
            picture.CopyTo(screen);
        for (var i = 0; i < passes.Count; i++)
        {
            var source = passes[i].Source is { } texture ? context.Textures.Find(texture) : picture.Picture;
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, i < passes.Count - 1 ? picture.Swap() : screen);
            if (context.Use(passes[i].Material, Matrix4x4.Identity, source))
                gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        }
    }

    void ResetState()
    {
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
        gl.DepthMask(true);
        gl.BindVertexArray(0);
        gl.UseProgram(0);
        gl.ActiveTexture(TextureUnit.Texture0);
    }
}
