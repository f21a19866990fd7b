using System;

namespace ZentrikFootball;

/// <summary>Light and air for each time of day and weather, as the match set-up numbers them.</summary>
public static class Skies
{
    public const int Day = 0, Night = 1;
    public const int Clear = 0, Rain = 1, Snow = 2, Overcast = 3;

    /// <summary>Afternoon. The sun stands behind and beside the usual camera: teams seen against the light look muddy.</summary>
    static readonly Atmosphere dayClear = new();

    static readonly Atmosphere dayOvercast = new()
    {
        Sun = Vector3.Normalize(new(-.25f, .93f, -.27f)),
        SunColor = new(.72f, .72f, .72f),
        SkyColor = new(1.10f, 1.16f, 1.24f),
        GroundColor = new(.30f, .34f, .24f),
        Horizon = new(.84f, .88f, .94f),
        Zenith = new(.46f, .52f, .60f),
        Clouds = 1,
        HazeColor = new(.74f, .78f, .84f),
        HazeDensity = .0028f,
        Exposure = .60f,
    };

    static readonly Atmosphere nightClear = new()
    {
        Night = 1,
        Sun = Vector3.Normalize(new(-.55f, 1.05f, -.45f)),
        SunColor = new(1.15f, 1.18f, 1.25f),
        SkyColor = new(.10f, .12f, .17f),
        GroundColor = new(.09f, .12f, .06f),
        LampColor = new(.36f, .38f, .42f),
        Horizon = new(.028f, .036f, .07f),
        Zenith = new(.004f, .007f, .02f),
        Clouds = .2f,
        HazeColor = new(.07f, .085f, .12f),
        HazeDensity = .0022f,
        Exposure = .64f,
    };

    static readonly Atmosphere nightOvercast = nightClear with
    {
        Horizon = new(.075f, .078f, .095f),
        Zenith = new(.022f, .026f, .036f),
        Clouds = 1,
        SkyColor = new(.13f, .145f, .18f),
        HazeColor = new(.10f, .11f, .135f),
        HazeDensity = .0035f,
    };

    public static Atmosphere At(int timeOfDay, int weather)
    {
        var isNight = timeOfDay == Night;
        var overcast = isNight ? nightOvercast : dayOvercast;
        return weather switch
        {
            Rain => overcast with
            {
                Wetness = 1,
                HazeDensity = isNight ? .0065f : .0075f,
                SunColor = overcast.SunColor * (isNight ? .95f : .8f),
                SkyColor = overcast.SkyColor * (isNight ? 1 : .88f),
                HazeColor = overcast.HazeColor * (isNight ? 1.1f : .80f),
                Horizon = overcast.Horizon * (isNight ? 1 : .74f),
                Zenith = overcast.Zenith * (isNight ? 1 : .62f),
            },
            Snow => overcast with { Snow = .6f, HazeDensity = isNight ? .0075f : .0085f },
            Overcast => overcast,
            Clear => isNight ? nightClear : dayClear,
            _ => throw new ArgumentOutOfRangeException(nameof(weather), weather, "There is no such weather."),
        };
    }

    /// <summary>Light, sky, and what falls from it.</summary>
    public static void Set(Transform? parent, int timeOfDay, int weather)
    {
        World.Current.System<RenderSystem>().Atmosphere = At(timeOfDay, weather);
        if (weather == Rain)
            BuildRain(parent);
        if (weather == Snow)
            BuildSnow(parent);
    }

    /// <summary>Falls wherever the camera is while its object is active.</summary>
    public static SceneObject BuildRain(Transform? parent) =>
        Build("rain", parent, 9000, new(-1.2f, -13, .8f), .0032f, Color.White.WithAlpha(.30f), streak: .022f);

    public static SceneObject BuildSnow(Transform? parent) =>
        Build("snow", parent, 7000, new(-.35f, -.75f, .2f), .010f, Color.White.WithAlpha(.95f), drift: .25f);

    static SceneObject Build(
        string name, Transform? parent, int count, Vector3 velocity, float width, Color color, float streak = 0, float drift = 0)
    {
        var falling = new SceneObject(name, parent).Add<Precipitation>();
        falling.Count = count;
        falling.Velocity = velocity;
        falling.Width = width;
        falling.Color = color;
        falling.Streak = streak;
        falling.Drift = drift;
        return falling.SceneObject;
    }
}
