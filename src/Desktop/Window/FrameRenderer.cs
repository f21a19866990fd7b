namespace ZentrikFootball.Desktop;

/// <summary>One picture for the window: what the cameras see, and the interface over it.</summary>
sealed class FrameRenderer : IDisposable
{
    /// <summary>What drivers call themselves that draw on the processor.</summary>
    static readonly string[] softwareDrivers = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Software"];

    readonly World world;
    readonly GameWindow window;
    readonly SceneRenderer scene;
    readonly InterfaceLayer layer;

    public FrameRenderer(World world, GameWindow window)
    {
        (this.world, this.window, scene, layer) = (world, window, new(window.GL), new(window.GL));
        var driver = window.GL.GetStringS(Silk.NET.OpenGL.StringName.Renderer);
        world.System<RenderSystem>().IsSoftware = softwareDrivers.Any(name => driver.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    /// <param name="blend">How far the display is between the last two logic frames, 0 to 1.</param>
    public void Draw(float blend)
    {
        var (width, height) = ((int)world.Display.Size.X, (int)world.Display.Size.Y);
        window.GL.Viewport(0, 0, (uint)width, (uint)height);
        window.GL.ClearColor(0, 0, 0, 1);
        window.GL.Clear(Silk.NET.OpenGL.ClearBufferMask.ColorBufferBit);
        scene.Draw(world, width, height, blend);
        layer.Draw(world, width, height);
    }

    public void Dispose()
    {
        scene.Dispose();
        layer.Dispose();
    }
}
