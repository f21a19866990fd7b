using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>Renders the passes of one camera, in the order that <see cref="Draw"/> lists.</summary>
sealed class CameraRenderer(GL gl) : IDisposable
{
    static readonly BlendMode[] transparentModes = [BlendMode.Multiply, BlendMode.Alpha, BlendMode.Add];

    readonly BodyBatch bodies = new(gl);
    readonly MeshList meshes = new();
    readonly uint frameUniformBuffer = gl.GenBuffer();
    readonly uint emptyVertexArray = gl.GenVertexArray();
    readonly Material sky = new("sky") { IsTwoSided = true }, drops = new("drops") { IsTwoSided = true };
    ShadowMap? shadowMap;

    public void Draw(RenderContext context, World world, Camera camera, uint framebuffer, QualityLevel level, float blend)
    {
        var renderSystem = world.System<RenderSystem>();
        var place = camera.GetInterpolatedMatrix(blend);
        var projection = camera.GetInterpolatedProjection(blend);
        var atmosphere = renderSystem.Atmosphere;
        var sun = atmosphere.Sun;
        var seconds = (float)(world.Clock.Time % 3600); // wrapped, to keep float precision in the shaders
        new FrameUniforms(atmosphere, place, projection, ShadowMap.Projection(sun, place, projection), seconds, (int)camera.Size.Y)
            .Upload(gl, frameUniformBuffer);
        bodies.Shadows.Slope = level.HasShadowMap ? null : new(-sun.X / sun.Y, -sun.Z / sun.Y);
        Collect(context, renderSystem, camera, new(place, projection), level, blend);

        DrawShadows(context, level);
        Begin(camera, framebuffer);
        bodies.Draw(context, BlendMode.None);
        meshes.Draw(context, BlendMode.None);
        if (camera.Background == Background.Sky)
            DrawSky(context);
        foreach (var kind in transparentModes)
        {
            SetBlend(kind);
            if (kind == BlendMode.Multiply)
                bodies.Shadows.Draw(context);
            bodies.Draw(context, kind);
            meshes.Draw(context, kind);
        }
        SetBlend(BlendMode.Alpha);
        foreach (var precipitation in renderSystem.Precipitations)
            DrawDrops(context, precipitation);
        SetBlend(BlendMode.None);
    }

    public void Dispose()
    {
        bodies.Dispose();
        shadowMap?.Dispose();
        gl.DeleteBuffer(frameUniformBuffer);
        gl.DeleteVertexArray(emptyVertexArray);
    }

    void Collect(RenderContext context, RenderSystem renderSystem, Camera camera, Frustum view, QualityLevel level, float blend)
    {
        bodies.Clear(context.Frame);
        meshes.Clear();
        for (var i = 0; i < renderSystem.Renderers.Count; i++)
        {
            var renderer = renderSystem.Renderers[i];
            if ((camera.LayerMask >> renderer.SceneObject.Layer & 1) == 0 || renderer is not MeshRenderer { Mesh: { } mesh } shown)
                continue;
            if (shown.Rig is { } rig)
            {
                if (rig.IsExtra && !level.HasExtras)
                    continue;
                const float BodyRadius = .7f, RadiusWithShadow = 1.4f; // from beside the picture he may throw his shadow into it
                var middle = rig.Transform.Position with { Y = rig.Transform.Position.Y + .5f };
                if (view.Intersects(middle, level.HasShadowMap ? RadiusWithShadow : BodyRadius))
                    bodies.Add(shown, blend, view.ScreenHeightOf(middle, BodyRadius), level.LodBias, level.HasFineDetail, context.Frame);
            }
            else
            {
                var place = shown.GetInterpolatedMatrix(blend);
                var middle = Vector3.Transform(mesh.Center, place);
                var radius = mesh.Radius * new Vector3(place.M11, place.M12, place.M13).Length();
                if (!view.Intersects(middle, radius))
                    continue;
                var distance = view.DistanceTo(middle);
                var isFar = distance - radius > mesh.LodDistance * level.LodDistanceScale;
                meshes.Add(shown, isFar ? mesh.NextLod ?? mesh : mesh, place, distance);
            }
        }
        meshes.Sort();
        bodies.Upload();
    }

    void DrawShadows(RenderContext context, QualityLevel level)
    {
        if (!level.HasShadowMap)
            return;
        shadowMap ??= new(gl);
        context.ShadowTexture = shadowMap.Texture;
        context.IsShadowPass = true;
        shadowMap.Begin();
        bodies.Draw(context, BlendMode.None);
        meshes.DrawCasters(context);
        shadowMap.End();
        context.IsShadowPass = false;
    }

    void Begin(Camera camera, uint framebuffer)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        var size = camera.Size;
        var corner = new Vector2(camera.Viewport.X, camera.Viewport.Y) * size / new Vector2(camera.Viewport.Z, camera.Viewport.W);
        gl.Viewport((int)corner.X, (int)corner.Y, (uint)size.X, (uint)size.Y);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor((int)corner.X, (int)corner.Y, (uint)size.X, (uint)size.Y);
        var color = camera.BackgroundColor;
        gl.ClearColor(color.R, color.G, color.B, color.A);
        var clearsColor = camera.Background == Background.Color;
        gl.Clear(ClearBufferMask.DepthBufferBit | (clearsColor ? ClearBufferMask.ColorBufferBit : 0));
        gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>The sky is drawn after the opaque pass, so that the depth test rejects most of it.</summary>
    void DrawSky(RenderContext context)
    {
        if (!context.Use(sky, Matrix4x4.Identity))
            return;
        gl.BindVertexArray(emptyVertexArray);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    void DrawDrops(RenderContext context, Precipitation precipitation)
    {
        const int VerticesPerDrop = 6;
        drops.Color = precipitation.Color;
        drops.Set("velocity", new Vector4(precipitation.Velocity, 0));
        drops.Set("width", precipitation.Width);
        drops.Set("streak", precipitation.Streak);
        drops.Set("drift", precipitation.Drift);
        if (!context.Use(drops, Matrix4x4.Identity))
            return;
        gl.BindVertexArray(emptyVertexArray);
        gl.DrawArrays(PrimitiveType.Triangles, 0, (uint)(precipitation.Count * VerticesPerDrop));
    }

    void SetBlend(BlendMode blend)
    {
        gl.DepthMask(blend == BlendMode.None);
        if (blend == BlendMode.None)
        {
            gl.Disable(EnableCap.Blend);
            return;
        }
        gl.Enable(EnableCap.Blend);
        gl.BlendEquation(BlendEquationModeEXT.FuncAdd);
        var (source, destination) = blend switch
        {
            BlendMode.Alpha => (BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha),
            BlendMode.Add => (BlendingFactor.One, BlendingFactor.OneMinusSrcColor),
            _ => (BlendingFactor.Zero, BlendingFactor.SrcColor),
        };
        gl.BlendFunc(source, destination);
    }
}
