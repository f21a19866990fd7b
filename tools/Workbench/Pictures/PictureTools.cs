using SkiaSharp;
using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

/// <summary>What the pictures share: posed models, a camera, a capture of the 3D scene and cells of a contact sheet.</summary>
static class PictureTools
{
    public static readonly SKColor SheetBackground = new(0xff0a1d2a);

    /// <summary>A player who belongs to no roster, frozen in a clip.</summary>
    public static UniformManager AddModel(Vector3 position, float yaw, string clip = "idle", float time = 0)
    {
        var model = PlayerModel.Build("model", null);
        model.Transform.Place(position, Angles.ToRotation(0, yaw, 0));
        model.Add<StillPose>().SetClip(clip, time);
        return model;
    }

    /// <summary>Puts a uniform on, without visor, sleeves and bands.</summary>
    public static void Dress(this UniformManager model, UniformSet set, int uniform, string name, int number, int skinTone)
    {
        model.SetUniform(set, set.GetUniformConfig(uniform), Piece(UniformPiece.Helmets), Piece(UniformPiece.Pants));
        model.SetJersey(Piece(UniformPiece.Jerseys), name, number, UniformAssetType.TEMP);
        model.SetSkinTone(skinTone);
        model.HideHelmetVisor();
        model.HideArmSleeves();
        model.HideArmBands();

        int Piece(UniformPiece piece) => set.GetPieceForUniformSet(uniform, piece);
    }

    public static Camera AddCamera(Vector3 position, Vector3 target, float fieldOfView)
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.FieldOfView = fieldOfView;
        camera.Transform.Position = position;
        camera.Transform.LookAt(target);
        return camera;
    }

    /// <summary>Steps the current world once and renders it.</summary>
    public static Picture Capture((int Width, int Height)? size, Quality quality = Quality.Best)
    {
        var (width, height) = size ?? (1280, 720);
        World.Current.System<RenderSystem>().Quality = quality;
        World.Current.Step();
        using var offscreen = new OffscreenRenderer(width, height);
        return offscreen.Capture(World.Current);
    }

    public static void DrawCell(this SKCanvas canvas, Picture? picture, SKRect area, SKColor background = default, float padding = 0)
    {
        using var paint = new SKPaint { Color = background };
        canvas.DrawRect(area, paint);
        if (picture is null)
            return;
        using var image = picture.ToSkia();
        canvas.DrawImage(image, SKRect.Inflate(area, -padding, -padding), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
