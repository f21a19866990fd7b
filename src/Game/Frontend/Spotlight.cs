using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>A cone of light and its pool on the floor, painted on a quad behind a model. Its material's color tints it.</summary>
static class Spotlight
{
    const int Width = 160, Height = 320;

    /// <summary>The quad's extent in field units around the model's feet.</summary>
    const float HalfWidth = .31f, Bottom = -.09f, Top = 1.15f, Behind = .3f;

    public static Material Build(Transform parent, int layer)
    {
        var quad = new MeshBuilder();
        quad.AddFace(
            new(-HalfWidth, Bottom, Behind), new(HalfWidth, Bottom, Behind), new(HalfWidth, Top, Behind), new(-HalfWidth, Top, Behind),
            Color.White.ToPixel());
        var renderer = new SceneObject("spotlight", parent) { Layer = layer }.Add<MeshRenderer>();
        renderer.Mesh = quad.Build("spotlight");
        renderer.Material = new("flat") { Blend = BlendMode.Alpha, MainTexture = Paint(), Color = Palette.BrightBlue };
        return renderer.Material;
    }

    /// <summary>A club's color as light: dark ones are brightened, or they would not show on the dark floor.</summary>
    public static Color Tint(Color club)
    {
        var hsv = club.ToHsv();
        return Color.FromHsv(hsv.X, hsv.Y * .9f, MathF.Max(hsv.Z, .75f));
    }

    static Picture Paint()
    {
        const float Floor = Height * (Top + .03f) / (Top - Bottom);
        var picture = Picture.Draw(Width, Height, static canvas =>
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
            using var beam = SKShader.CreateLinearGradient(
                new(0, 8), new(0, Floor), [SKColors.Transparent, SKColors.White.WithAlpha(96), SKColors.White.WithAlpha(24)], [0, .2f, 1],
                SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, MaskFilter = blur, Shader = beam };
            using var cone = new SKPathBuilder();
            cone.AddPoly([new(Width * .36f, 0), new(Width * .64f, 0), new(Width - 14, Floor), new(14, Floor)], true);
            using var path = cone.Detach();
            canvas.DrawPath(path, paint);
            paint.Shader = null;
            paint.Color = SKColors.White.WithAlpha(150);
            canvas.DrawOval(Width / 2f, Floor - 6, Width / 2f - 12, 10, paint);
        });

        // Transparent texels must be white too, or filtering darkens the edges.
        for (var i = 0; i < picture.Pixels.Length; i++)
            picture.Pixels[i] = new(255, 255, 255, picture.Pixels[i].A);
        return picture;
    }
}
