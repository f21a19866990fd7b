namespace Vanta;

/// <summary>A track of a <see cref="MusicManager"/>, with a source of its own.</summary>
public sealed class MusicData(string name, AudioSource source) : MusicEntry(name)
{
    public AudioSource source { get; } = source;
}
