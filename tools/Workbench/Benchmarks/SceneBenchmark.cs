using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

/// <summary>Two clubs in a full stadium, drawn by whatever OpenGL the machine has.</summary>
abstract class SceneBenchmark(Quality quality, string view) : IBenchmark
{
    public string Name => $"scene-{quality}-{view}".ToLowerInvariant();

    public string Budget =>
        quality == Quality.Low ? "under 33 ms without a graphics card (1280 x 720)" : "under 16 ms with a graphics card (1280 x 720)";

    public Action Prepare()
    {
        LineupPicture.Build([], view);
        World.Current.System<RenderSystem>().Quality = quality;
        World.Current.Step();
        var (world, offscreen) = (World.Current, new OffscreenRenderer(1280, 720));
        return () => offscreen.Draw(world);
    }
}

sealed class LowMatchScene() : SceneBenchmark(Quality.Low, "match");

sealed class LowSidelineScene() : SceneBenchmark(Quality.Low, "sideline");

sealed class MediumMatchScene() : SceneBenchmark(Quality.Medium, "match");

sealed class HighMatchScene() : SceneBenchmark(Quality.High, "match");
