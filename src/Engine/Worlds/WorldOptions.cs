namespace Engine;

public sealed record WorldOptions
{
    public ulong Seed { get; init; } = 1;

    /// <summary>Where saved games and the log go. Null: nothing is read and nothing outlives the world.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The folder of the game's assets.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");
}
