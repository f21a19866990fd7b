using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class LineupPicture : IPictureKind
{
    public string Name => "lineup";

    public string Usage => ": a field seen by the match camera";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        SceneryBench.Build(parts.Length > 0 ? parts[0] : "harbor");
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new(0, 2.1f, 15);
        camera.Transform.LookAt(new(0, .5f, 24));
        World.Current.System<Drawing>().Quality = Quality.High;
        World.Current.Step();
        var (width, height) = size ?? (1280, 720);
        using var photographer = new Photographer(width, height);
        return photographer.Take(World.Current);
    }
}
