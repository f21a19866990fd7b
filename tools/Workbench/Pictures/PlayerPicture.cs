namespace ZentrikFootball.Workbench;

sealed class PlayerPicture : IPictureKind
{
    public string Name => "player";

    public string Usage => "[:TEAM:UNIFORM:CLIP:VIEW]: a club's uniform from four sides, or with the view \"face\" from nearby";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        GameStart.Prepare(World.Current);
        var set = UniformAssetManager.GetUniformSet(parts.Number<int>(0) ?? 0);
        var uniform = set.GetUniformIndexByName((parts.Text(1) ?? "HOME").ToUpperInvariant());
        var models = new UniformManager[4];
        for (var i = 0; i < models.Length; i++)
        {
            models[i] = PictureTools.AddModel(new(i * .62f - .93f, 0, 0), yaw: 160 + i * 90, parts.Text(2) ?? "idle");
            models[i].Dress(set, uniform, "SAMPLE", number: 28 + i * 17, skinTone: i + 1);
        }

        var config = set.GetUniformConfig(uniform);
        models[1].ShowHelmetVisor(config.GetHelmetVisorColor());
        models[1].ShowArmSleeves(config.GetArmSleevesColor());
        models[2].ShowArmBands(config.GetArmBandColor());
        models[3].ShowHelmetVisor(config.GetHelmetVisorColor());

        if (parts.Text(3) == "face")
            PictureTools.AddCamera(new(-1, .8f, -7), new(-1, .84f, 0), fieldOfView: 5);
        else
            PictureTools.AddCamera(new(0, .8f, -7), new(0, .52f, 0), fieldOfView: 12);
        return PictureTools.Capture(size);
    }
}
