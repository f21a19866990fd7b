namespace Vanta;

/// <summary>What a music player plays, and how. Set it up before the player is created.</summary>
public sealed class Playlist<T> where T : MusicEntry
{
    public T[] trackList = [];

    /// <summary>The name of the track to start with.</summary>
    public string playOnStart = "";

    public AutoPlayType autoPlay;

    /// <summary>Seconds of game time that a fade-out takes.</summary>
    public float changeFadeOutDelay;

    public bool restartOnAppFocus;
}
