namespace ZentrikFootball;

/// <summary>
/// The dark, evenly lit room in which menus show player models. While its object is active, its camera covers the screen and its
/// light replaces the scene's.
/// </summary>
public sealed class Studio : Component
{
    static readonly Atmosphere lighting = new()
    {
        Sun = Vector3.Normalize(new(-.4f, .6f, -.7f)),
        SunColor = new(2.3f, 2.2f, 2.1f),
        SkyColor = new(.66f, .74f, .9f),
        GroundColor = new(.24f, .26f, .3f),
        HazeDensity = 0,
    };

    Atmosphere? outside;

    /// <returns>Its camera, which sees no layer.</returns>
    public static Camera Build(Transform? parent)
    {
        var studio = new SceneObject("studio", parent);
        studio.Add<Studio>();
        var camera = studio.Add<Camera>();
        camera.Depth = 5;
        camera.LayerMask = 0;
        camera.Background = Background.Color;
        camera.BackgroundColor = Palette.DarkBlue;
        return camera;
    }

    RenderSystem Rendering => SceneObject.World.System<RenderSystem>();

    protected override void OnEnabled()
    {
        outside = Rendering.Atmosphere;
        Rendering.Atmosphere = lighting;
    }

    protected override void OnDisabled()
    {
        // The next scene may have set its own sky by now.
        if (ReferenceEquals(Rendering.Atmosphere, lighting))
            Rendering.Atmosphere = outside!;
    }
}
