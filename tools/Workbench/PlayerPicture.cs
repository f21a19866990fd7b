/*
 * Photographs four players side by side, each turned a quarter further than the last, to show one
 * movement from four sides. Draw fills the current world with the models, sets up a camera, steps
 * the world once and only then takes the picture.
 */
using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

sealed class PlayerPicture : IPictureKind
{
    public string Name => "player";

    public string Usage => "[:MOVEMENT]: a player from four sides";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        GameStart.Prepare(World.Current);
        for (var i = 0; i < 4; i++)
        {
            var uniform = PlayerModel.Build($"player {i}", null);
            // The players stand at x = -1.2, -0.4, 0.4 and 1.2, centred on the camera's axis.
            uniform.Transform.Place(new(i * .8f - 1.2f, 0, 0), Angles.ToRotation(0, 180 + i * 90, 0));
            uniform.Add<StillPose>().Take(parts.Length > 0 ? parts[0] : "idle");
            // The uniform sets 0 and 1 alternate, so each is seen from two opposite sides.
            var set = UniformResourcesManager.LoadUniformSet(i % 2);
            var config = new UniformConfig { NumberFillColor = "255, 255, 255", NumberOutline1Color = "217, 154, 30" };
            uniform.SetUniform(set, config, 0, 0);
            // Gives the numbers 28, 45, 62 and 79.
            uniform.SetJersey(1, "X", 28 + i * 17, UniformAssetType.TEMP);
            uniform.SetSkinTone(i + 1);
            uniform.HideArmBands();
            uniform.HideArmSleeves();
            uniform.HideHelmetVisor();
        }
        World.Current.System<Drawing>().Quality = Quality.Best;
        var camera = new SceneObject("camera").Add<Camera>();
        camera.FieldOfView = 12;
        camera.Transform.Position = new(0, .8f, -7f);
        // The aim depends on where the camera stands, so the position is set first.
        camera.Transform.LookAt(new(0, .52f, 0));
        World.Current.Step();
        var (width, height) = size ?? (1280, 720);
        using var photographer = new Photographer(width, height);
        return photographer.Take(World.Current);
    }
}
