using System.Globalization;
using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

/// <summary>Moments of the practice scene, one below the other.</summary>
sealed class ScrimmagePicture : IPictureKind
{
    static readonly Dictionary<string, (Vector3 From, Vector3 At, float Angle)> views = new()
    {
        ["match"] = (new(1.5f, 2.4f, -5.5f), new(1.5f, .3f, 3), 50),
        ["sideline"] = (new(9, 1.2f, -1.5f), new(0, .5f, .2f), 30),
    };

    public string Name => "scrimmage";

    public string Usage => "[:VIEW[:SECOND...]]: the practice scene, seconds after its start; views are match, sideline, receiver and face";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var world = World.Current;
        GameStart.Prepare(world);
        var scrimmage = PracticeScene.Build();
        world.System<Drawing>().Quality = Quality.Best;
        var camera = Camera.Main!;
        camera.Get<BallCamera>()!.Enabled = false;
        var view = parts.Length > 0 ? parts[0] : "match";
        var moments = parts.Length > 1 ? parts[1..].Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray() : [2, 4, 6, 7];
        var (width, height) = size ?? (960, 540);
        using var photographer = new Photographer(width, height);
        var whole = new Picture(width, height * moments.Length);
        for (var i = 0; i < moments.Length; i++)
        {
            while (world.Clock.RealTime < moments[i])
                world.Step();
            Aim(camera, view, scrimmage);
            world.Step();
            photographer.Take(world).Pixels.CopyTo(whole.Pixels, (moments.Length - 1 - i) * width * height);
        }
        return whole;
    }

    static void Aim(Camera camera, string view, Scrimmage scrimmage)
    {
        if (!views.TryGetValue(view, out var sight))
        {
            var man = scrimmage.Receiver.Transform.Position - PracticeScene.Spot;
            sight = (man + (view == "face" ? new Vector3(-1.6f, .8f, 2.6f) : new(2.6f, 1, -2.2f)), man + new Vector3(0, .5f, 0), 36);
        }
        (camera.FieldOfView, camera.Transform.Position) = (sight.Angle, PracticeScene.Spot + sight.From);
        camera.Transform.LookAt(PracticeScene.Spot + sight.At);
    }
}
