namespace Vanta;

/// <summary>Plays music by name on one source, across scenes, and broadcasts "musicFinished" at the end of each track.</summary>
public sealed class MusicDirector : SingletonBehaviour<MusicDirector>
{
    static readonly FirstCopy<MusicDirector> first = new();

    public Playlist<MusicTrack> playlist = new();

    MusicPlayback<MusicTrack> playback = null!;

    /// <summary>False during a fade-out.</summary>
    public static bool isPlaying => instance.playback.state == MusicState.Playing;

    public static AudioSource audioSource => instance.SceneObject.GetOrAdd<AudioSource>();

    /// <param name="immediate">Otherwise the current track fades out first.</param>
    public static void Play(string name, bool immediate) => instance.playback.Play(name, immediate);

    public static void Stop(bool fade) => instance.playback.Stop(fade);

    public static bool Exists(string name) => instance.playback.Exists(name);

    protected override void OnCreated()
    {
        if (first.Claim(this) && EnforceSingleton())
            playback = new(playlist, SourceOf, static name => NotificationCenter<string>.Broadcast(NotificationIDs.musicFinished, name));
    }

    protected override void OnEnabled() => playback.Subscribe();

    protected override void OnDisabled() => playback.Unsubscribe();

    protected override void OnFirstFrame() => playback.PlayFirst();

    protected override void OnFrame() => playback.Update();

    static AudioSource SourceOf(MusicTrack track)
    {
        audioSource.Clip = track.audioClip;
        return audioSource;
    }
}
