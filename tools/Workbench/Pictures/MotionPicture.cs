using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

/// <summary>The course of a movement, a man for each moment: from his right above, from ahead below.</summary>
sealed class MotionPicture : IPictureKind
{
    const int Frames = 10;

    public string Name => "motion";

    public string Usage => ":MOVEMENT[:SPACE]: its frames in a row, so many field units apart";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var world = World.Current;
        var library = world.System<AnimationSystem>().Library;
        if (parts.Length == 0 || !library.Names.Contains(parts[0]))
            throw new UsageException($"Movements are {string.Join(", ", library.Names.Order(StringComparer.Ordinal))}.");
        var clip = library[parts[0]];
        var space = parts.Length > 1 ? float.Parse(parts[1], System.Globalization.CultureInfo.InvariantCulture) : Room(clip);
        GameStart.Prepare(world);
        StadiumScenery.BuildForHomeGame(StadiumSet.All[0], SampleKit.HomeTeam);
        world.System<RenderSystem>().Quality = Quality.Best;
        var (width, height) = size ?? (1800, (int)(1800 / (Frames * space) * 1.45f) * 2);
        for (var row = 0; row < 2; row++)
        {
            var middle = new Vector3(0, 0, 18 + row * 12);
            for (var i = 0; i < Frames; i++)
                Put(clip, clip.Length * i / (clip.Loops ? Frames : Frames - 1), middle + Vector3.UnitX * ((i - (Frames - 1) / 2f) * space),
                    90 + row * 125);
            Watch(middle, Frames * space * height / 2 / width, new(0, row == 0 ? .5f : 0, 1, .5f));
        }
        world.Step();
        using var offscreen = new OffscreenRenderer(width, height);
        return offscreen.Capture(world);
    }

    /// <summary>As much as he takes from side to side at any moment.</summary>
    static float Room(MotionClip clip)
    {
        var most = .8f;
        for (var i = 0; i < Frames; i++)
        {
            var joints = new ModelPose(clip.At(clip.Length * i / Frames)).Joint;
            most = MathF.Max(most, (joints.Max(joint => joint.Z) - joints.Min(joint => joint.Z)) * PlayerModel.Scale + .35f);
        }
        return most;
    }

    static void Put(MotionClip clip, float time, Vector3 place, float yaw)
    {
        var man = PlayerModel.Build("man", null);
        man.Transform.Place(place, Angles.ToRotation(0, yaw, 0));
        man.Add<StillPose>().SetClip(clip.Name, time);
        SampleKit.Put(man, isHome: true, 13);
        if (clip.Ball(time) is not { } grip)
            return;
        var ball = new SceneObject("ball");
        var (position, rotation) = BallSpots.Of(grip).In(new(clip.At(time)), ModelTransform.Of(man.Transform));
        ball.Transform.Place(position, rotation);
        BallModel.AddTo(ball);
    }

    /// <summary>From so far away that all men look alike.</summary>
    static void Watch(Vector3 middle, float high, Vector4 area)
    {
        const float Away = 30;
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Viewport = area;
        camera.FieldOfView = 2 * MathF.Atan(high / 2 / Away) * 180 / MathF.PI;
        camera.Transform.Position = middle + new Vector3(0, 7, -Away);
        camera.Transform.LookAt(middle + new Vector3(0, high * .4f, 0));
    }
}
