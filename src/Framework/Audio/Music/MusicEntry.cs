namespace Vanta;

/// <summary>A named piece of a playlist.</summary>
public abstract class MusicEntry(string name)
{
    public string name { get; } = name;

    public bool loop { get; init; } = true;

    /// <summary>Seconds of silence before a repeat.</summary>
    public float loopDelay { get; init; }

    /// <summary>The volume that its audio source had when the player was created.</summary>
    public float defaultVolume { get; internal set; }
}
