namespace Vanta;

/// <summary>A track of the <see cref="MusicDirector"/>, which plays all on one source.</summary>
public sealed class MusicTrack(string name, AudioClip audioClip) : MusicEntry(name)
{
    public AudioClip audioClip { get; } = audioClip;
}
