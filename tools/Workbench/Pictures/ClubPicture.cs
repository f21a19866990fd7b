using SkiaSharp;
using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class ClubPicture : IPictureKind
{
    const int Width = 1440, ModelsHeight = 560, Height = 940;

    public string Name => "club";

    public string Usage => ":TEAM: a club's uniforms from both sides, its logo in four sizes and its field graphics";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        if (parts.Length != 1 || !int.TryParse(parts[0], out var team))
            throw new UsageException("The number of a team is needed.");
        GameStart.Prepare(World.Current);
        using var models = PhotographUniforms(team).ToSkia();
        return Picture.Draw(Width, Height, canvas =>
        {
            canvas.Clear(new(0xff0a1d2a));
            canvas.DrawImage(models, 0, 0, SKSamplingOptions.Default);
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
        if (TeamResourcesManager.LoadGraphic(team, name) is { } graphic)
        {
            using var image = graphic.ToSkia();
            using var ground = new SKPaint { Color = name is "endzone" or "midfield" ? new(0xff2f6b30) : SKColors.Transparent };
            canvas.DrawRect(area, ground);
            canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return area.Width;
    }

    static Picture PhotographUniforms(int team)
    {
        var set = UniformResourcesManager.LoadUniformSet(team);
        for (var i = 0; i < 6; i++)
        {
            var body = PlayerModel.Build($"player {i}", null);
            body.Transform.Place(new(i * .62f - 1.55f, 0, 0), Angles.ToRotation(0, i % 2 == 0 ? 165 : 15, 0));
            body.Add<StillPose>().SetClip("idle");
            var uniform = body.Get<UniformManager>()!;
            var config = set.GetUniformConfig(i / 2);
            uniform.SetUniform(
                set, config, set.GetPieceForUniformSet(i / 2, UniformPiece.Helmets), set.GetPieceForUniformSet(i / 2, UniformPiece.Pants));
            uniform.SetJersey(set.GetPieceForUniformSet(i / 2, UniformPiece.Jerseys), "ZENTRIK", 28 + i / 2 * 17, UniformAssetType.TEMP);
            uniform.SetSkinTone(i / 2 + 1);
            uniform.HideArmBands();
            uniform.HideArmSleeves();
            uniform.HideHelmetVisor();
        }
        World.Current.System<RenderSystem>().Quality = Quality.Best;
        var camera = new SceneObject("camera").Add<Camera>();
        camera.FieldOfView = 10;
        camera.Transform.Position = new(0, .8f, -7.6f);
        camera.Transform.LookAt(new(0, .52f, 0));
        World.Current.Step();
        using var offscreen = new OffscreenRenderer(Width, ModelsHeight);
        return offscreen.Capture(World.Current);
    }
}
