namespace Engine;

public sealed record WorldOptions
{
    public ulong Seed { get; init; } = 1;

    /// <summary>Where saved games and the log go.</summary>
    public string DataFolder { get; init; } = Path.Combine(Path.GetTempPath(), "zentrik-football");

    /// <summary>Where the game's own files lie.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");
}
