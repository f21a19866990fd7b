namespace Engine;

public sealed record WorldOptions
{
    public ulong Seed { get; init; } = 1;

    /// <summary>Where saved games and the log go. None: nothing is read and nothing outlives the world.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Where the game's own files lie.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");
}
