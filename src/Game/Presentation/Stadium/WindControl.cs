using System;

namespace ZentrikFootball;

/// <summary>Lets the ribbons on the goal posts show the wind of the match, with gusts that come and go.</summary>
public sealed class WindControl : Component
{
    /// <summary>Waves along the cloth, their height, and how fast they run.</summary>
    public float Dist = 1.1f, Scale = .01f, Speed = 4.1f;

    public float minscale, maxscale = .03f;

    /// <summary>Seconds from one gust to the next.</summary>
    public float changetime = 3;

    /// <summary>
    /// Size of the panel that sets the three values, and the distance of its upper left corner from the lower right one of the screen,
    /// in layout units. By default it lies outside.
    /// </summary>
    public Vector2 guisize = Vector2.One, pos;

    float targetscale = .01f, velocity, timer;
    Slider? scaleSlider;

    protected override void OnFirstFrame()
    {
        if (pos.X > 0 && pos.Y > 0)
            BuildPanel();
    }

    protected override void OnFrame()
    {
        var world = SceneObject.World;
        timer += world.Clock.Delta;
        if (timer > changetime)
        {
            timer = 0;
            targetscale = world.EffectsRandom.Float(minscale, maxscale);
        }
        Scale = Scale.SmoothDamped(targetscale, ref velocity, changetime, world.Clock.Delta);
        var globals = world.System<RenderSystem>().Globals;
        globals.Set("_speedadj", Speed);
        globals.Set("_distadj", Dist);
        globals.Set("_scaleadj", Scale);
        globals.Set("_ribbon", new Vector4(FindDirection(MatchManager.instance.windSpeed), 0));
        if (scaleSlider is not null)
            scaleSlider.Value = Scale;
    }

    /// <summary>Where the ribbons point: straight down in a calm, and nearly level in a strong wind.</summary>
    Vector3 FindDirection(Vector3 wind)
    {
        const float Weight = 4, Lull = .6f, GustShare = 27;
        return Vector3.Normalize(wind * (Lull + GustShare * Scale) - Vector3.UnitY * Weight);
    }

    void BuildPanel()
    {
        const float SliderWidth = 100, SliderHeight = 30, Gap = 12;
        var panel = Layout.Screen("wind", takesFocus: false)
            .Area(Measures.Width - pos.X, Measures.Height - pos.Y, guisize.X, guisize.Y, "panel");
        panel.Text(0, SliderHeight / 2, SliderWidth, "Dist");
        AddSlider(1, 2, Dist, value => Dist = value);
        scaleSlider = AddSlider(2, .1f, Scale, value => Scale = value);
        AddSlider(3, 8, Speed, value => Speed = value);

        Slider AddSlider(int column, float max, float start, Action<float> set)
        {
            var slider = panel.Slider(column * (SliderWidth + Gap), 0, SliderWidth, 0, max);
            slider.Value = start;
            slider.Changed += () => set(slider.Value);
            return slider;
        }
    }
}
