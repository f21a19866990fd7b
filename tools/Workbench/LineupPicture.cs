using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class LineupPicture : IPictureKind
{
    public string Name => "lineup";

    public string Usage => ": a field seen by the match camera";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var ground = new MeshBuilder();
        for (var yard = -10; yard < 110; yard += 5)
            ground.AddFace(
                new(-14, 0, yard * .48f), new(14, 0, yard * .48f), new(14, 0, yard * .48f + 2.4f), new(-14, 0, yard * .48f + 2.4f),
                yard % 10 == 0 ? new(60, 110, 50) : new(70, 125, 55));
        Show("ground", ground);
        var post = new MeshBuilder();
        post.AddFace(new(-.1f, 0, 0), new(.1f, 0, 0), new(.1f, 3, 0), new(-.1f, 3, 0), new(220, 190, 40));
        Show("post", post).Transform.Position = new(1, 0, 30);

        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new(0, 2.1f, 15);
        camera.Transform.LookAt(new(0, .5f, 24));
        World.Current.Step();
        var (width, height) = size ?? (1280, 720);
        using var photographer = new Photographer(width, height);
        return photographer.Take(World.Current);
    }

    static SceneObject Show(string name, MeshBuilder shape)
    {
        var renderer = new SceneObject(name).Add<MeshRenderer>();
        renderer.Mesh = shape.Build(name);
        renderer.Material = new("solid");
        return renderer.SceneObject;
    }
}
