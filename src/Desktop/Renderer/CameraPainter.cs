using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>Draws what one camera sees. <see cref="Draw"/> lists the passes in their order.</summary>
sealed class CameraPainter(GL gl) : IDisposable
{
    static readonly Blend[] seeThrough = [Blend.Multiply, Blend.Alpha, Blend.Add];

    readonly BodyBatch bodies = new(gl);
    readonly MeshList meshes = new();
    readonly uint frameBlock = gl.GenBuffer();
    readonly uint emptyArrays = gl.GenVertexArray();
    readonly Material sky = new("sky") { IsTwoSided = true }, drops = new("drops") { IsTwoSided = true };
    ShadowMap? shadowMap;

    public void Draw(Pen pen, World world, Camera camera, uint framebuffer, QualityLevel level, float blend)
    {
        var drawing = world.System<Drawing>();
        var (place, projection, air) = (camera.PlaceAt(blend), camera.Projection, drawing.Atmosphere);
        new FrameBlock(air, place, projection, ShadowMap.Projection(air.Sun, place), (float)(world.Clock.Time % 3600), (int)camera.Size.Y)
            .Send(gl, frameBlock);
        bodies.Shade.Slope = level.ShadowMapSize > 0 ? null : new(-air.Sun.X / air.Sun.Y, -air.Sun.Z / air.Sun.Y);
        Collect(pen, drawing, camera, new(place, projection), level, blend);

        DrawShadows(pen, level);
        Begin(camera, framebuffer);
        bodies.Draw(pen, Blend.None);
        meshes.Draw(pen, Blend.None);
        if (camera.Background == Background.Sky)
            DrawSky(pen);
        foreach (var kind in seeThrough)
        {
            SetBlend(kind);
            if (kind == Blend.Multiply)
                bodies.Shade.Draw(pen);
            bodies.Draw(pen, kind);
            meshes.Draw(pen, kind);
        }
        SetBlend(Blend.Alpha);
        foreach (var precipitation in drawing.Precipitations)
            DrawDrops(pen, precipitation);
        SetBlend(Blend.None);
    }

    public void Dispose()
    {
        bodies.Dispose();
        shadowMap?.Dispose();
        gl.DeleteBuffer(frameBlock);
        gl.DeleteVertexArray(emptyArrays);
    }

    void Collect(Pen pen, Drawing drawing, Camera camera, View view, QualityLevel level, float blend)
    {
        bodies.Clear();
        meshes.Clear();
        for (var i = 0; i < drawing.Renderers.Count; i++)
        {
            var renderer = drawing.Renderers[i];
            if ((camera.Layers >> renderer.SceneObject.Layer & 1) == 0 || renderer is not MeshRenderer { Mesh: { } mesh } shown)
                continue;
            if (shown.Rig is { } rig)
            {
                if (rig.IsExtra && !level.HasExtras)
                    continue;
                const float BodyRadius = .7f;
                var middle = rig.Transform.Position with { Y = rig.Transform.Position.Y + .5f };
                if (view.Sees(middle, BodyRadius))
                    bodies.Add(shown, blend, view.HeightOf(middle, BodyRadius), level.Coarser, level.HasFineDetail, pen.Frame);
            }
            else
            {
                var place = shown.PlaceAt(blend);
                var middle = Vector3.Transform(mesh.Center, place);
                var radius = mesh.Radius * new Vector3(place.M11, place.M12, place.M13).Length();
                if (!view.Sees(middle, radius))
                    continue;
                var distance = view.DistanceTo(middle);
                meshes.Add(shown, mesh.Coarser is { } coarser && distance - radius > mesh.Reach * level.Reach ? coarser : mesh, place, distance);
            }
        }
        meshes.Sort();
        bodies.Send();
    }

    void DrawShadows(Pen pen, QualityLevel level)
    {
        if ((shadowMap?.Size ?? 0) != level.ShadowMapSize)
        {
            shadowMap?.Dispose();
            shadowMap = level.ShadowMapSize > 0 ? new(gl, level.ShadowMapSize) : null;
        }
        if (shadowMap is null)
            return;
        pen.ShadowTexture = shadowMap.Texture;
        pen.IsShadowPass = true;
        shadowMap.Begin();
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
    void DrawSky(Pen pen)
    {
        if (!pen.Use(sky, Matrix4x4.Identity))
            return;
        gl.BindVertexArray(emptyArrays);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    void DrawDrops(Pen pen, Precipitation precipitation)
    {
        const int CornersOfDrop = 6;
        drops.Color = precipitation.Color;
        drops.Set("velocity", new Vector4(precipitation.Velocity, 0));
        drops.Set("width", precipitation.Width);
        drops.Set("streak", precipitation.Streak);
        drops.Set("drift", precipitation.Drift);
        drops.Set("reach", precipitation.Reach);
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
