using System;

namespace Vanta;

/// <summary>Plays the music of one scene by name; each track has a source of its own.</summary>
public sealed class MusicManager : Component
{
    public Playlist<MusicData> playlist = new();

    MusicPlayback<MusicData> playback = null!;

    /// <summary>Raised with the name of a track that has played to its end.</summary>
    public event Action<string>? MusicFinishCallback;

    /// <summary>False during a fade-out.</summary>
    public bool isPlaying => playback.state == MusicState.Playing;

    /// <param name="immediate">Otherwise the current track fades out first.</param>
    public void Play(string name, bool immediate) => playback.Play(name, immediate);

    public void Stop(bool fade) => playback.Stop(fade);

    public bool Exists(string name) => playback.Exists(name);

    protected override void OnCreated()
    {
        playback = new(playlist, static track => track.source, name => MusicFinishCallback?.Invoke(name));
        playback.Subscribe();
    }

    protected override void OnFirstFrame() => playback.PlayFirst();

    protected override void OnFrame() => playback.Update();

    protected override void OnDestroyed()
    {
        playback.Unsubscribe();
        MusicFinishCallback = null;
    }
}
