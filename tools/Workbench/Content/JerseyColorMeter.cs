using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

/// <summary>
/// Measures the color of jerseys as the match camera sees them: from above, on the backs of one team and the chests of the other.
/// </summary>
sealed class JerseyColorMeter : IDisposable
{
    /// <summary>High above the ground, or shadows would lie in the picture.</summary>
    const float Height = 50;

    /// <summary>That of turf, with which the edges blend as they do on the field.</summary>
    static readonly Pixel background = new(61, 96, 41);

    readonly OffscreenRenderer offscreen = new(240, 180);
    readonly Camera camera;

    public JerseyColorMeter()
    {
        var renderSystem = World.Current.System<RenderSystem>();
        renderSystem.Quality = Quality.Low;
        renderSystem.Atmosphere = Skies.At(Skies.Day, Skies.Clear);
        camera = PictureTools.AddCamera(new(0, Height + 2.6f, -4.5f), new(0, Height + .6f, 0), fieldOfView: 10);
        camera.Background = Background.Color;
        camera.BackgroundColor = Color.Of(background.R, background.G, background.B);
    }

    /// <returns>In CIELAB, where equal distances look equally different: lightness, green to red, blue to yellow.</returns>
    public Vector3 Measure(UniformSet set, int uniform) =>
        Measure(set, uniform, skinTone: 1, static model => model.skinRenderer.Enabled = false);

    /// <summary>For comparison, in the same light.</summary>
    public Vector3 MeasureSkin(int tone) =>
        Measure(UniformResourcesManager.LoadUniformSet(0), uniform: 0, tone, static model => model.upperBodyRenderer.Enabled = false);

    /// <summary>Of a color as it is written, without any light on it.</summary>
    public static Vector3 ToLab(Color color) => ToLab(ToLight(color.ToPixel()));

    Vector3 Measure(UniformSet set, int uniform, int skinTone, Action<UniformManager> hideOthers)
    {
        UniformManager[] models = [AddModel(-.3f, yaw: 0), AddModel(.3f, yaw: 180)];
        World.Current.Step();
        var seen = offscreen.Capture(World.Current).Pixels.Where(static pixel => pixel != background).Select(ToLight).ToList();
        foreach (var model in models)
            model.SceneObject.Destroy();
        return ToLab(seen.Aggregate(Vector3.Add) / seen.Count);

        UniformManager AddModel(float x, float yaw)
        {
            var model = PictureTools.AddModel(new(x, Height, 0), yaw);
            model.Dress(set, uniform, name: "", number: 28, skinTone);
            model.helmetRenderer.Enabled = model.lowerBodyRenderer.Enabled = false;
            hideOthers(model);
            return model;
        }
    }

    public void Dispose()
    {
        camera.SceneObject.Destroy();
        offscreen.Dispose();
    }

    static Vector3 ToLight(Pixel pixel) => new(ToLight(pixel.R), ToLight(pixel.G), ToLight(pixel.B));

    static float ToLight(byte part) => MathF.Pow(part / 255f, 2.2f);

    static Vector3 ToLab(Vector3 light)
    {
        var x = Perceived(Vector3.Dot(light, new(.4124f, .3576f, .1805f)) / .9505f);
        var y = Perceived(Vector3.Dot(light, new(.2126f, .7152f, .0722f)));
        var z = Perceived(Vector3.Dot(light, new(.0193f, .1192f, .9505f)) / 1.089f);
        return new(116 * y - 16, 500 * (x - y), 200 * (y - z));
    }

    static float Perceived(float light) => light > .008856f ? MathF.Cbrt(light) : 7.787f * light + 16 / 116f;
}
