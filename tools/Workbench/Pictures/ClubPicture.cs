using SkiaSharp;

namespace ZentrikFootball.Workbench;

sealed class ClubPicture : IPictureKind
{
    const int Width = 1440, ModelsHeight = 560, Height = 940;

    static readonly SKColor turf = new(0xff2f6b30);

    public string Name => "club";

    public string Usage => ":TEAM: a club's uniforms from both sides, its logo in four sizes and its field graphics";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var team = parts.Number<int>(0) ?? throw new UsageException("The number of a team is needed.");
        GameStart.Prepare(World.Current);
        var models = CaptureUniforms(team);
        return Picture.Draw(Width, Height, canvas =>
        {
            canvas.Clear(PictureTools.SheetBackground);
            canvas.DrawCell(models, SKRect.Create(Width, ModelsHeight));
            var left = 16f;
            foreach (var (name, side) in new[] { ("large_logo", 340), ("medium_logo", 128), ("small_logo", 64), ("tiny_logo", 32) })
                left += DrawGraphic(canvas, team, name, SKRect.Create(left, ModelsHeight + 20, side, side)) + 12;
            DrawGraphic(canvas, team, "endzone", SKRect.Create(600, ModelsHeight + 20, 820, 150));
            var place = 600f;
            foreach (var name in new[] { "midfield", "crowd", "fan1", "fan2", "cheerleader" })
                place += DrawGraphic(canvas, team, name, SKRect.Create(place, ModelsHeight + 190, 156, 156)) + 10;
        });
    }

    static float DrawGraphic(SKCanvas canvas, int team, string name, SKRect area)
    {
        var background = name is "endzone" or "midfield" ? turf : SKColors.Transparent;
        canvas.DrawCell(TeamResourcesManager.LoadGraphic(team, name), area, background);
        return area.Width;
    }

    static Picture CaptureUniforms(int team)
    {
        var set = UniformResourcesManager.LoadUniformSet(team);
        for (var i = 0; i < 6; i++)
        {
            var uniform = i / 2;
            var model = PictureTools.AddModel(new(i * .62f - 1.55f, 0, 0), yaw: i % 2 == 0 ? 165 : 15);
            model.Dress(set, uniform, "ZENTRIK", number: 28 + uniform * 17, skinTone: uniform + 1);
        }
        PictureTools.AddCamera(new(0, .8f, -7.6f), new(0, .52f, 0), fieldOfView: 10);
        return PictureTools.Capture((Width, ModelsHeight));
    }
}
