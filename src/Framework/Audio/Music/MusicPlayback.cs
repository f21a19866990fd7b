/*
 * Moves between None, Playing and Changing for an owner that calls Update in each frame. Play and
 * Stop either act at once or enter Changing, where Update lowers the volume until the waiting
 * track starts or the music stops. In Playing, Update waits for the source to end, then picks the
 * next track, a repeat or silence. Outside None currentMusic is set, which Update and the event
 * handlers rely on.
 */
using System;

namespace Vanta;

/// <summary>The state machine of both music players: starts, fades, repeats and advances tracks, at the user's volume.</summary>
sealed class MusicPlayback<T> where T : MusicEntry
{
    readonly Playlist<T> playlist;
    readonly Func<T, AudioSource> sourceOf;
    readonly Action<string> trackFinished;
    readonly Dictionary<string, T> musicDict = [];

    T? currentMusic;
    T? nextMusic;
    /// <summary>
    /// Starts at -1 so that the first autoplay step lands on index 0.
    /// </summary>
    int currentAutoplayIndex = -1;

    /// <summary>Seconds since the fade-out began.</summary>
    float currentTime;

    /// <param name="sourceOf">The source of a track, with the track's clip set.</param>
    public MusicPlayback(Playlist<T> playlist, Func<T, AudioSource> sourceOf, Action<string> trackFinished)
    {
        this.playlist = playlist;
        this.sourceOf = sourceOf;
        this.trackFinished = trackFinished;
        foreach (var track in playlist.trackList)
        {
            // Read before playback scales the volume, since later volumes are computed from it.
            track.defaultVolume = sourceOf(track).Volume;
            if (!musicDict.TryAdd(track.name, track))
                Log.Warning($"The music \"{track.name}\" is listed twice; the first is kept.");
        }
        // Keeps the first of each name, as musicDict does, and makes a new array, so shuffling
        // leaves the one passed in as it was.
        playlist.trackList = [.. playlist.trackList.DistinctBy(static track => track.name)];
        if (playlist.autoPlay == AutoPlayType.Shuffled)
            playlist.trackList.Shuffle();
    }

    public MusicState state { get; private set; }

    public bool Exists(string name) => musicDict.ContainsKey(name);

    public void Subscribe()
    {
        NotificationCenter.AddListener(NotificationIDs.volumeChange, UserSettingsChanged);
        NotificationCenter.AddListener(NotificationIDs.musicVolumeChange, UserSettingsChanged);
        World.Current.Display.FocusRegained += RestartOnFocus;
    }

    public void Unsubscribe()
    {
        NotificationCenter.RemoveListener(NotificationIDs.volumeChange, UserSettingsChanged);
        NotificationCenter.RemoveListener(NotificationIDs.musicVolumeChange, UserSettingsChanged);
        World.Current.Display.FocusRegained -= RestartOnFocus;
    }

    public void PlayFirst()
    {
        if (!playlist.playOnStart.IsEmptyOrWhiteSpaceOrNull())
        {
            Play(playlist.playOnStart, immediate: true);
        }
        else if (playlist.autoPlay != AutoPlayType.None)
        {
            currentAutoplayIndex = -1;
            AutoPlaylistNext();
        }
    }

    public void Play(string name, bool immediate)
    {
        if (!musicDict.TryGetValue(name, out var track))
        {
            Log.Warning($"Unknown music: {name}");
            return;
        }
        if (track != currentMusic)
        {
            // With nothing playing there is nothing to fade, and Changing needs a current track.
            if (currentMusic is null || immediate)
                SwitchTo(track);
            else
                FadeOutTo(track);
        }
        // Autoplay goes on from the named track: after index 2 of five comes 3.
        currentAutoplayIndex = Array.IndexOf(playlist.trackList, track);
    }

    public void Stop(bool fade)
    {
        if (currentMusic is null)
            return;
        if (fade)
        {
            // Without a next track, the end of the fade stops the music.
            FadeOutTo(null);
            return;
        }
        sourceOf(currentMusic).Stop();
        currentMusic = null;
        state = MusicState.None;
    }

    public void Update()
    {
        if (state == MusicState.Changing)
            ChangingStateAction(currentMusic!);
        else if (state == MusicState.Playing)
            PlayingStateAction(currentMusic!);
    }

    void ChangingStateAction(T track)
    {
        currentTime += World.Current.Clock.Delta;
        // With a delay of 2 s, 0.5 s into the fade gives a factor of 0.75. A delay of 0 skips this
        // branch, so nothing is divided by zero.
        if (currentTime < playlist.changeFadeOutDelay)
            ApplyVolume(track, 1 - currentTime / playlist.changeFadeOutDelay);
        else if (nextMusic is not null)
            SwitchTo(nextMusic);
        else
            Stop(fade: false);
    }

    void PlayingStateAction(T track)
    {
        var source = sourceOf(track);
        // A source that loops by itself never ends, so it neither advances the playlist nor
        // reports a finish.
        if (source.Loop || source.IsPlaying)
            return;
        if (playlist.autoPlay != AutoPlayType.None)
            AutoPlaylistNext();
        else if (track.loop)
            SwitchTo(track, track.loopDelay);
        else
            Stop(fade: false);
        // Comes last, so a listener that calls Play can still override the choice made above. The
        // parameter names the finished track even though currentMusic may have changed.
        trackFinished(track.name);
    }

    void AutoPlaylistNext()
    {
        if (playlist.trackList.Length == 0)
        {
            Log.Warning("There is no music to play: the track list is empty.");
            return;
        }
        // Wraps around: with three tracks, index 2 is followed by 0.
        currentAutoplayIndex = (currentAutoplayIndex + 1) % playlist.trackList.Length;
        SwitchTo(playlist.trackList[currentAutoplayIndex]);
    }

    void FadeOutTo(T? track)
    {
        nextMusic = track;
        state = MusicState.Changing;
        currentTime = 0;
    }

    void SwitchTo(T track, float delay = 0)
    {
        // Silences the old source while currentMusic still refers to it, since tracks may have
        // separate sources.
        Stop(fade: false);
        currentMusic = track;
        nextMusic = null;
        state = MusicState.Playing;
        // Undoes what a fade-out left on the source before it is heard again.
        ApplyVolume(track);
        if (delay > 0)
            sourceOf(track).PlayAfter(delay);
        else
            sourceOf(track).Play();
    }

    void ApplyVolume(T track, float fade = 1) => sourceOf(track).Volume = track.defaultVolume * UserSettingAudio.computedMusicVolume * fade;

    void UserSettingsChanged()
    {
        // A running fade picks up the new setting in its next Update.
        if (state == MusicState.Playing)
            ApplyVolume(currentMusic!);
    }

    void RestartOnFocus()
    {
        if (playlist.restartOnAppFocus && state == MusicState.Playing)
            SwitchTo(currentMusic!);
    }
}
