using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>
/// Draws what the cameras of a world see into the framebuffer that is bound, window or picture. It sets every state of OpenGL
/// that it needs and leaves depth test, culling and blending off, so others may draw with the same context before and after.
/// </summary>
public sealed class SceneRenderer(GL gl) : IDisposable
{
    readonly Pen pen = new(gl);
    readonly BodyBatch bodies = new(gl);
    readonly MeshList meshes = new();
    readonly List<Camera> cameras = [];
    readonly uint frameBlock = gl.GenBuffer();
    readonly uint emptyArrays = gl.GenVertexArray();
    readonly Material sky = new("sky") { IsTwoSided = true };
    readonly Material drops = new("drops") { IsTwoSided = true };
    ShadowMap? shadowMap;
    long frame;

    /// <param name="blend">How far the display is between the last two logic frames, 0 to 1.</param>
    public void Draw(World world, int width, int height, float blend = 1)
    {
        var drawing = world.System<Drawing>();
        drawing.ScreenSize = new(width, height);
        world.System<WidgetHost>().DrawPanels();
        Prepare(drawing);
        gl.GetInteger(GetPName.DrawFramebufferBinding, out var screen);
        cameras.Clear();
        foreach (var camera in drawing.Cameras)
            cameras.Insert(cameras.FindLastIndex(other => other.Depth <= camera.Depth) + 1, camera);
        foreach (var camera in cameras)
            Draw(world, drawing, camera, camera.Target is { } target ? pen.Textures.FrameOf(target) : (uint)screen, blend);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)screen);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        Rest();
    }

    public void Dispose()
    {
        pen.Dispose();
        bodies.Dispose();
        shadowMap?.Dispose();
        gl.DeleteBuffer(frameBlock);
        gl.DeleteVertexArray(emptyArrays);
    }

    void Draw(World world, Drawing drawing, Camera camera, uint framebuffer, float blend)
    {
        var place = camera.PlaceAt(blend);
        var projection = camera.Projection;
        var air = drawing.Atmosphere;
        var shadow = ShadowMap.Projection(air.Sun, place);
        new FrameBlock(air, place, projection, shadow, (float)(world.Clock.Time % 3600), (int)camera.Size.Y).Send(gl, frameBlock);
        Collect(drawing, camera, place, projection, blend);

        if (shadowMap is not null)
            DrawShadows();
        Begin(camera, framebuffer);
        bodies.Draw(pen, Blend.None);
        meshes.Draw(pen, Blend.None);
        if (camera.Background == Background.Sky)
            DrawSky();
        foreach (var kind in (ReadOnlySpan<Blend>)[Blend.Multiply, Blend.Alpha, Blend.Add])
        {
            SetBlend(kind);
            if (kind == Blend.Multiply && QualityLevel.Of(drawing.Quality).HasFineDetail)
                bodies.Shade.Draw(pen);
            bodies.Draw(pen, kind);
            meshes.Draw(pen, kind);
        }
        SetBlend(Blend.Alpha);
        foreach (var precipitation in drawing.Precipitations)
            DrawDrops(precipitation);
        SetBlend(Blend.None);
    }

    /// <summary>Others may have drawn since; some states live on from them.</summary>
    void Prepare(Drawing drawing)
    {
        frame++;
        pen.Begin(drawing);
        var level = QualityLevel.Of(drawing.Quality);
        pen.Textures.Anisotropy = level.Anisotropy;
        if ((shadowMap?.Size ?? 0) != level.ShadowMapSize)
        {
            shadowMap?.Dispose();
            shadowMap = level.ShadowMapSize > 0 ? new(gl, level.ShadowMapSize) : null;
        }
        pen.ShadowTexture = shadowMap?.Texture ?? 0;

        for (var unit = 0u; unit < 8; unit++)
            gl.BindSampler(unit, 0);
        gl.Disable(EnableCap.ScissorTest);
        gl.Disable(EnableCap.StencilTest);
        gl.ColorMask(true, true, true, true);
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal); // the sky lies exactly at the far limit
        gl.FrontFace(FrontFaceDirection.Ccw);
        gl.CullFace(TriangleFace.Back);
        SetBlend(Blend.None);
    }

    void Rest()
    {
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
        gl.BindVertexArray(0);
        gl.UseProgram(0);
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    void Collect(Drawing drawing, Camera camera, Matrix4x4 cameraPlace, Matrix4x4 projection, float blend)
    {
        bodies.Clear();
        meshes.Clear();
        var view = new View(cameraPlace, projection);
        var coarser = QualityLevel.Of(drawing.Quality).Coarser;
        for (var i = 0; i < drawing.Renderers.Count; i++)
        {
            var renderer = drawing.Renderers[i];
            if ((camera.Layers >> renderer.SceneObject.Layer & 1) == 0 || renderer is not MeshRenderer { Mesh: { } mesh } shown)
                continue;
            if (shown.Rig is { } rig)
            {
                const float BodyRadius = .7f;
                var middle = rig.Transform.Position with { Y = rig.Transform.Position.Y + .5f };
                if (view.Sees(middle, BodyRadius))
                    bodies.Add(shown, blend, view.HeightOf(middle, BodyRadius), coarser, frame);
            }
            else
            {
                var place = shown.PlaceAt(blend);
                var middle = Vector3.Transform(mesh.Center, place);
                var radius = mesh.Radius * new Vector3(place.M11, place.M12, place.M13).Length();
                if (view.Sees(middle, radius))
                    meshes.Add(shown, place, view.DistanceTo(middle));
            }
        }
        meshes.Sort();
        bodies.Send();
    }

    void DrawShadows()
    {
        pen.IsShadowPass = true;
        shadowMap!.Begin();
        bodies.Draw(pen, Blend.None);
        meshes.DrawCasters(pen);
        shadowMap.End();
        pen.IsShadowPass = false;
    }

    void Begin(Camera camera, uint framebuffer)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        var size = camera.Size;
        var corner = new Vector2(camera.Area.X, camera.Area.Y) * size / new Vector2(camera.Area.Z, camera.Area.W);
        gl.Viewport((int)corner.X, (int)corner.Y, (uint)size.X, (uint)size.Y);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor((int)corner.X, (int)corner.Y, (uint)size.X, (uint)size.Y);
        var color = camera.BackgroundColor;
        gl.ClearColor(color.R, color.G, color.B, color.A);
        gl.Clear(camera.Background == Background.Color ? ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit : ClearBufferMask.DepthBufferBit);
        gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>The sky comes late: by now most of it is hidden, and hidden points cost nothing.</summary>
    void DrawSky()
    {
        if (!pen.Use(sky, Matrix4x4.Identity))
            return;
        gl.BindVertexArray(emptyArrays);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    void DrawDrops(Precipitation precipitation)
    {
        const int CornersOfDrop = 6;
        const float Reach = 16;
        drops.Color = precipitation.Color;
        drops.Set("velocity", new Vector4(precipitation.Velocity, 0));
        drops.Set("width", precipitation.Width);
        drops.Set("streak", precipitation.Streak);
        drops.Set("drift", precipitation.Drift);
        drops.Set("reach", Reach);
        if (!pen.Use(drops, Matrix4x4.Identity))
            return;
        gl.BindVertexArray(emptyArrays);
        gl.DrawArrays(PrimitiveType.Triangles, 0, (uint)(precipitation.Count * CornersOfDrop));
    }

    void SetBlend(Blend blend)
    {
        gl.DepthMask(blend == Blend.None);
        if (blend == Blend.None)
        {
            gl.Disable(EnableCap.Blend);
            return;
        }
        gl.Enable(EnableCap.Blend);
        gl.BlendEquation(BlendEquationModeEXT.FuncAdd);
        var (source, destination) = blend switch
        {
            Blend.Alpha => (BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha),
            Blend.Add => (BlendingFactor.One, BlendingFactor.OneMinusSrcColor),
            _ => (BlendingFactor.Zero, BlendingFactor.SrcColor),
        };
        gl.BlendFunc(source, destination);
    }
}
