using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class PlayerPicture : IPictureKind
{
    public string Name => "player";

    public string Usage => "[:TEAM:UNIFORM:MOVEMENT:VIEW]: a club's uniform from four sides, or with the view \"face\" from nearby";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        GameStart.Prepare(World.Current);
        var uniforms = UniformAssetManager.GetUniformSet(parts.Length > 0 ? int.Parse(parts[0]) : 0);
        uniforms.LockInUniform(uniforms.GetUniformIndexByName(parts.Length > 1 ? parts[1].ToUpperInvariant() : "HOME"));
        for (var i = 0; i < 4; i++)
            Dress(uniforms, i, parts.Length > 2 && parts[2].Length > 0 ? parts[2] : "idle");

        World.Current.System<RenderSystem>().Quality = Quality.Best;
        var camera = new SceneObject("camera").Add<Camera>();
        var isNear = parts.Length > 3 && parts[3] == "face";
        camera.FieldOfView = isNear ? 5 : 12;
        camera.Transform.Position = new(isNear ? -1.0f : 0, .8f, -7f);
        camera.Transform.LookAt(isNear ? new(-1.0f, .84f, 0) : new(0, .52f, 0));
        World.Current.Step();
        var (width, height) = size ?? (1280, 720);
        using var offscreen = new OffscreenRenderer(width, height);
        return offscreen.Capture(World.Current);
    }

    static void Dress(UniformSet uniforms, int side, string movement)
    {
        var config = uniforms.GetUniformConfig(uniforms.GetLockedInUniform());
        var model = PlayerModel.Build($"player {side}", null);
        model.Transform.Place(new(side * .62f - .93f, 0, 0), Angles.ToRotation(0, 180 + side * 90 - 20, 0));
        model.Add<StillPose>().SetClip(movement);
        model.SetUniform(
            uniforms, config, uniforms.GetLockedInUniformPiece(UniformPiece.Helmets), uniforms.GetLockedInUniformPiece(UniformPiece.Pants));
        model.SetJersey(uniforms.GetLockedInUniformPiece(UniformPiece.Jerseys), "SAMPLE", 28 + side * 17, UniformAssetType.TEMP);
        model.SetSkinTone(side + 1);
        if (side % 2 == 0)
            model.HideHelmetVisor();
        else
            model.ShowHelmetVisor(config.GetHelmetVisorColor());
        if (side == 1)
            model.ShowArmSleeves(config.GetArmSleevesColor());
        else
            model.HideArmSleeves();
        if (side == 2)
            model.ShowArmBands(config.GetArmBandColor());
        else
            model.HideArmBands();
    }
}
