using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

/// <summary>A picture of a running match with its interface, and the two logic frames that go with it at 30 pictures a second.</summary>
sealed class DrawnMatchBenchmark : IBenchmark
{
    public string Name => "scene-low-game";

    public string Budget => "under 33 ms without a graphics card (1280 x 720)";

    public Action Prepare()
    {
        var match = new HeadlessMatch(new() { WithScenery = true }, static world => world.System<RenderSystem>().IsRendered = true);
        match.World.System<RenderSystem>().Quality = Quality.Low;
        MatchManager.instance.cameraScript.SetCameraType(CameraType.Normal);
        while (!Game.IsRunOrPass || Game.IsPlayInactive)
            match.Step();
        var offscreen = new OffscreenRenderer(1280, 720);
        return () =>
        {
            match.Step();
            match.Step();
            offscreen.Draw(match.World, withInterface: true);
        };
    }
}
