namespace Engine;

/// <summary>
/// Lighting, sky and fog. Colors are linear HDR values that the shaders tone-map, so they may exceed 1. Directions are in world space
/// and point towards the light.
/// </summary>
public sealed record Atmosphere
{
    /// <summary>0 by day, 1 by night.</summary>
    public float Night { get; init; }

    /// <summary>Direction of the only shadow-casting light: the sun by day, a floodlight bank by night.</summary>
    public Vector3 Sun { get; init; } = Vector3.Normalize(new(-.34f, .66f, -.67f));
    public Vector3 SunColor { get; init; } = new(3.0f, 2.62f, 2.10f);

    /// <summary>Hemisphere ambient light: from the sky, and bounced from the ground.</summary>
    public Vector3 SkyColor { get; init; } = new(.52f, .68f, .95f);
    public Vector3 GroundColor { get; init; } = new(.20f, .26f, .12f);

    /// <summary>Color of each of the three other floodlight banks, which cast no shadows.</summary>
    public Vector3 LampColor { get; init; }

    public Vector3 Horizon { get; init; } = new(.62f, .80f, 1.08f);
    public Vector3 Zenith { get; init; } = new(.09f, .27f, .78f);

    /// <summary>Cloud cover, 0 to 1.</summary>
    public float Clouds { get; init; } = .35f;

    /// <summary>Fog color, and fog density per unit of distance.</summary>
    public Vector3 HazeColor { get; init; } = new(.62f, .74f, .90f);
    public float HazeDensity { get; init; } = .002f;

    public float Exposure { get; init; } = .56f;

    /// <summary>How wet the ground is, and how much snow lies on it, 0 to 1.</summary>
    public float Wetness { get; init; }
    public float Snow { get; init; }
}
