namespace ZentrikFootball.Desktop;

/// <summary>Renders one frame for the window: the 3D scene, then the interface.</summary>
sealed class FrameRenderer : IDisposable
{
    /// <summary>Renderer names of software rasterisers.</summary>
    static readonly string[] softwareDrivers = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Software"];

    readonly World world;
    readonly GameWindow window;
    readonly SceneRenderer scene;
    readonly InterfaceLayer layer;

    public FrameRenderer(World world, GameWindow window)
    {
        this.world = world;
        this.window = window;
        scene = new(window.GL);
        layer = new(window.GL);
        var driver = window.GL.GetStringS(Silk.NET.OpenGL.StringName.Renderer);
        world.System<RenderSystem>().IsSoftware = softwareDrivers.Any(name => driver.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    /// <param name="blend">Interpolation factor between the last two logic frames, 0 to 1.</param>
    public void Draw(float blend)
    {
        var width = (int)world.Display.Size.X;
        var height = (int)world.Display.Size.Y;
        window.GL.Viewport(0, 0, (uint)width, (uint)height);
        scene.Draw(world, width, height, blend);
        layer.Draw(world, width, height, blend);
    }

    public void Dispose()
    {
        scene.Dispose();
        layer.Dispose();
    }
}
