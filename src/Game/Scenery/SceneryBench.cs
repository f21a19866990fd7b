using SkiaSharp;

namespace ZentrikFootball;

public static class SceneryBench
{
    public static void Build(string plan)
    {
        SharedPatterns.Offer(World.Current.System<Drawing>().Globals);
        FieldModel.Build(null, TurfPainter.Paint("stripes"));
        var stadium = StadiumBuilder.Build(null, new(World.Current.Assets.Get<string>($"stadiums/{plan}")!));
        SKColor first = new(0x12, 0x2a, 0x5c), second = new(0xd9, 0x9a, 0x1e);
        stadium.Crowd.MainTexture = SpectatorPainter.PaintAll(first, second);
        stadium.Signs.MainTexture = SignPainter.PaintWall("ANCHORAGE", "MARINERS", first, second);
        stadium.Ribbon.MainTexture = SignPainter.PaintRibbon("MARINERS", first, second);
        stadium.Jumbotron.MainTexture = SignPainter.PaintBoard("ANCHORAGE", "TULSA", first, new(0x9c, 0x1a, 0x24));
        GroundEquipment.BuildGoals(null);
        GroundEquipment.BuildPylonsAndBenches(null);
    }
}
