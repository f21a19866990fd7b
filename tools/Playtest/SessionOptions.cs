namespace ZentrikFootball.Playtest;

public sealed record SessionOptions
{
    public ulong Seed { get; init; } = 1;

    /// <summary>Null for a fresh folder that is deleted afterwards.</summary>
    public string? DataFolder { get; init; }

    public string Scene { get; init; } = SceneNames.Splash;

    /// <summary>Starts as if the player had allowed controllers in the options before.</summary>
    public bool AllowsControllers { get; init; }

    /// <summary>Works a touch screen wherever it would use a mouse.</summary>
    public bool UsesFinger { get; init; }

    /// <summary>Also builds what is only there to be seen, so that pictures can be taken.</summary>
    public bool IsRendered { get; init; }

    public Vector2 ScreenSize { get; init; } = new(Measures.Width, Measures.Height);
}
