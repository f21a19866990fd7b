using System.Globalization;
using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

/// <summary>Moments of the practice scene, one below the other; many of them like the frames of a film, and drawn fast.</summary>
sealed class ScrimmagePicture : IPictureKind
{
    const int Few = 6, FilmColumns = 4;

    static readonly Dictionary<string, (Vector3 From, Vector3 At, float Angle)> views = new()
    {
        ["match"] = (new(1.5f, 2.4f, -5.5f), new(1.5f, .3f, 3), 50),
        ["sideline"] = (new(9, 1.2f, -1.5f), new(0, .5f, .2f), 30),
    };

    public string Name => "scrimmage";

    public string Usage => "[:VIEW[:SECOND...]]: the practice scene, seconds after its start; views are scene (as in the window), match, sideline, or a man such as quarterback, receiver, lineman, safety@30 (degrees from upfield to his right)";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var world = World.Current;
        GameStart.Prepare(world);
        var scrimmage = PracticeScene.Build();
        var camera = Camera.Main!;
        var view = parts.Length > 0 ? parts[0] : "match";
        camera.Get<BallCamera>()!.Enabled = view == "scene";
        var moments = parts.Length > 1 ? parts[1..].Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray() : [2, 4, 6, 7];
        var isFilm = moments.Length > Few;
        world.System<RenderSystem>().Quality = isFilm ? Quality.Low : Quality.Best;
        var (width, height) = size ?? (isFilm ? (480, 300) : (960, 540));
        using var offscreen = new OffscreenRenderer(width, height);
        var columns = isFilm ? FilmColumns : 1;
        var rows = (moments.Length + columns - 1) / columns;
        var whole = new Picture(width * columns, height * rows);
        for (var i = 0; i < moments.Length; i++)
        {
            while (world.Clock.RealTime < moments[i])
                world.Step();
            if (view != "scene")
                Aim(camera, view, scrimmage);
            world.Step();
            Put(offscreen.Capture(world), whole, i % columns * width, (rows - 1 - i / columns) * height);
        }
        return whole;
    }

    static void Put(Picture frame, Picture whole, int left, int top)
    {
        for (var row = 0; row < frame.Height; row++)
            Array.Copy(frame.Pixels, row * frame.Width, whole.Pixels, (top + row) * whole.Width + left, frame.Width);
    }

    static void Aim(Camera camera, string view, Scrimmage scrimmage)
    {
        if (!views.TryGetValue(view, out var sight))
        {
            var (name, side) = (view.Split('@')[0], view.Contains('@') ? float.Parse(view.Split('@')[1], CultureInfo.InvariantCulture) : 110);
            var man = scrimmage.Players.FirstOrDefault(man => man.SceneObject.Name == name) ?? throw new UsageException($"Nobody here is called \"{name}\".");
            var place = man.Transform.Position with { Y = 0 } - PracticeScene.Spot;
            sight = (place + Vector3.Transform(new(0, 1.1f, 4.3f), Angles.ToRotation(0, side, 0)), place + new Vector3(0, .45f, 0), 22);
        }
        (camera.FieldOfView, camera.Transform.Position) = (sight.Angle, PracticeScene.Spot + sight.From);
        camera.Transform.LookAt(PracticeScene.Spot + sight.At);
    }
}
