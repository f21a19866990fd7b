using System.Collections;

namespace ZentrikFootball;

/// <summary>Plays the menu music, track after track, across scene changes.</summary>
public sealed class BackgroundMusicManager : Component
{
    public const string rootFolder = "backgroundmusic";

    const float TimeBetweenTracks = .5f, FadeSeconds = 30, StopFadeSeconds = .7f;

    static readonly FirstCopy<BackgroundMusicManager> first = new();

    /// <summary>Shows the name of the current track, and nothing in silence. The title screen sets it.</summary>
    public Label? guiTitleText;

    /// <summary>Indexes into the loaded tracks, in playing order.</summary>
    readonly List<int> trackOrder = [];

    List<AudioClip> loadedClips = [];
    AudioSource source = null!;
    Routine? delayRoutine;

    /// <summary>As set. A fade lowers only the source's.</summary>
    float volume;

    /// <summary>Real time at which the current track ends.</summary>
    double trackEnd;

    /// <summary>The position in the order; -1 before the first track.</summary>
    int position = -1;

    /// <summary>Null in a scene that was started without the title.</summary>
    public static BackgroundMusicManager? instance => first.Value;

    public AudioClip? CurrentTrack => position < 0 ? null : loadedClips[trackOrder[position]];

    public static void Build() => new SceneObject("Background Music").Add<BackgroundMusicManager>();

    public bool IsPlaying() => source.IsPlaying;

    public void SetVolume(float volume) => source.Volume = this.volume = volume;

    /// <summary>One step of the fade at the end of a track; called every frame, it ends in silence.</summary>
    public void FadeTrackOut()
    {
        var remaining = (float)(trackEnd - SceneObject.World.Clock.RealTime);
        source.Volume = volume * Math.Clamp(remaining / FadeSeconds, 0, 1);
    }

    public void PlayNext() => PlayAt(position + 1);

    public void PlayPrev() => PlayAt(position <= 0 ? trackOrder.Count - 1 : position - 1);

    public void StartWithFirst() => PlayAt(0);

    public void StartShuffle()
    {
        ShuffleTrackOrder();
        StartWithFirst();
    }

    /// <summary>Pauses, or resumes when paused.</summary>
    public void Pause()
    {
        if (source.IsPlaying)
            source.Pause();
        else
            source.Resume();
    }

    public void Stop()
    {
        source.Stop(StopFadeSeconds);
        delayRoutine?.Stop();
        if (guiTitleText)
            guiTitleText.Enabled = false;
    }

    public void SetTrackOrder()
    {
        trackOrder.Clear();
        trackOrder.AddRange(Enumerable.Range(0, loadedClips.Count));
    }

    public void ShuffleTrackOrder()
    {
        for (var i = trackOrder.Count - 1; i > 0; i--)
        {
            var other = SceneObject.World.EffectsRandom.Between(0, i);
            (trackOrder[i], trackOrder[other]) = (trackOrder[other], trackOrder[i]);
        }
    }

    public void SetTrackTitleOnGUI()
    {
        if (!guiTitleText || CurrentTrack is not { } track)
            return;
        guiTitleText.Text = track.Name;
        guiTitleText.Enabled = true;
    }

    protected override void OnCreated()
    {
        if (first.Claim(this))
            source = Add<AudioSource>();
    }

    protected override void OnFirstFrame()
    {
        loadedClips = SceneObject.World.Assets.All<AudioClip>(rootFolder);
        SetTrackOrder();
        var settings = SavedGameManager.self.gameSettings;
        SetVolume(settings.GameOptionsMusicVolume);
        if (settings.MusicOn)
            StartWithFirst();
    }

    void PlayAt(int next)
    {
        if (trackOrder.Count == 0)
            return;
        position = next % trackOrder.Count;
        var track = loadedClips[trackOrder[position]];
        source.Clip = track;
        source.Volume = volume;
        source.Play();
        trackEnd = SceneObject.World.Clock.RealTime + track.Length;
        SetTrackTitleOnGUI();
        delayRoutine?.Stop();
        delayRoutine = StartRoutine(PlayNextAfter(track.Length + TimeBetweenTracks));
    }

    IEnumerator PlayNextAfter(float realSeconds)
    {
        yield return Wait.RealSeconds(realSeconds);
        PlayNext();
    }
}
