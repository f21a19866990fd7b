namespace Engine.Tests;

public sealed class CameraTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 0, 1, 1)]
    [InlineData(.5f, 0, .5f, 1)]
    public void A_ray_goes_through_what_is_seen_at_its_point(float left, float bottom, float width, float height)
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Viewport = new(left, bottom, width, height);
        camera.LensShift = .2f;
        camera.Transform.Position = new(3, 2, -5);
        camera.Transform.LookAt(new(1, 0, 10));
        var place = new Vector3(2.2f, .4f, 6);

        var seen = camera.ToScreen(place);
        var (start, direction) = camera.GetScreenRay(new(seen.X, seen.Y));

        Assert.InRange(seen.X, left * world.Display.Size.X, (left + width) * world.Display.Size.X);
        Assert.Equal(0, Vector3.Cross(place - start, direction).Length(), 1e-3f);
        Assert.True(seen.Z > 0 && camera.ToScreen(new(3, 2, -8)).Z < 0);
        Assert.True(camera.ToScreen(place + Vector3.UnitX).X > seen.X && camera.ToScreen(place + Vector3.UnitY).Y > seen.Y);
    }
}
