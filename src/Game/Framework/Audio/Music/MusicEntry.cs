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

/// <summary>A track of the <see cref="MusicDirector"/>, which plays all on one source.</summary>
public sealed class MusicTrack(string name, AudioClip audioClip) : MusicEntry(name)
{
    public AudioClip audioClip { get; } = audioClip;
}

/// <summary>A track of a <see cref="MusicManager"/>, with a source of its own.</summary>
public sealed class MusicData(string name, AudioSource source) : MusicEntry(name)
{
    public AudioSource source { get; } = source;
}
