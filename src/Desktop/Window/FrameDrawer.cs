namespace ZentrikFootball.Desktop;

/// <summary>One picture for the window: what the cameras see, and the interface over it.</summary>
sealed class FrameDrawer(World world, GameWindow window) : IDisposable
{
    readonly SceneRenderer scene = new(window.GL);
    readonly InterfaceLayer layer = new(window.GL);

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
