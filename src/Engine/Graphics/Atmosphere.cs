namespace Engine;

/// <summary>
/// Light, sky and air. Colours are amounts of light, which the shaders turn into screen colours in the end, so they may be
/// above 1. Directions are in the world and point towards the light.
/// </summary>
public sealed record Atmosphere
{
    /// <summary>0 by day, 1 by night.</summary>
    public float Night { get; init; }

    /// <summary>Towards the one light that throws shadows: the sun by day, a bank of lamps by night.</summary>
    public Vector3 Sun { get; init; } = Vector3.Normalize(new(-.34f, .66f, -.67f));
    public Vector3 SunColor { get; init; } = new(3.0f, 2.62f, 2.10f);

    /// <summary>The soft light from above, and what the ground throws back from below.</summary>
    public Vector3 SkyColor { get; init; } = new(.52f, .68f, .95f);
    public Vector3 GroundColor { get; init; } = new(.20f, .26f, .12f);

    /// <summary>Each of three other banks of lamps, which throw no shadows.</summary>
    public Vector3 LampColor { get; init; }

    public Vector3 Horizon { get; init; } = new(.62f, .80f, 1.08f);
    public Vector3 Zenith { get; init; } = new(.09f, .27f, .78f);

    /// <summary>How much of the sky clouds hide, 0 to 1.</summary>
    public float Clouds { get; init; } = .35f;

    /// <summary>Far things fade into this colour, by this share for each unit of distance.</summary>
    public Vector3 HazeColor { get; init; } = new(.62f, .74f, .90f);
    public float HazeDensity { get; init; } = .002f;

    public float Exposure { get; init; } = .56f;

    /// <summary>How wet the ground is, and how much snow lies on it, 0 to 1.</summary>
    public float Wetness { get; init; }
    public float Snow { get; init; }
}
