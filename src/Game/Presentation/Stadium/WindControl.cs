namespace ZentrikFootball;

/// <summary>Lets gusts come and go in the global shader values that move cloth.</summary>
public sealed class WindControl : Component
{
    /// <summary>Waves along the cloth, their height, and how fast they run.</summary>
    public float Dist = 1.1f, Scale = .01f, Speed = 4.1f;

    public float minscale, maxscale = .03f;

    /// <summary>Seconds from one gust to the next.</summary>
    public float changetime = 3;

    float targetscale = .01f, velocity, timer;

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
    }
}
