namespace Vanta;

public enum MusicState
{
    None,
    Playing,

    /// <summary>The current track is fading out.</summary>
    Changing,
}
