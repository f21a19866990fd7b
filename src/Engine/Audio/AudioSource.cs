namespace Engine;

/// <summary>
/// Plays one clip at a time. A start that is scheduled for later leaves the current clip playing until then, so clips can follow
/// each other without a gap or a cut, however short they are.
/// </summary>
public sealed class AudioSource : Component
{
    /// <summary>67 ms: more than a logic frame and a device buffer together.</summary>
    const int JoinTolerance = AudioClip.Rate / 15;

    /// <summary>In seconds. It sounds like a cut, but doesn't click.</summary>
    const float ShortFade = .03f;

    [NotCopied] readonly List<Voice> scheduled = [];
    [NotCopied] Voice current;

    /// <summary>On the mixer's clock: where the last clip ended.</summary>
    long lastEnd;

    bool isPaused;
    float volume = 1;
    float rampedVolume = 1;

    public AudioClip? Clip { get; set; }

    /// <summary>0 to 1.</summary>
    public float Volume { get => volume; set => volume = Math.Clamp(value, 0, 1); }

    public bool Loop { get; set; }

    /// <summary>Also while it waits for a scheduled start; not while paused.</summary>
    public bool IsPlaying => !isPaused && (current.HasClip || scheduled.Count > 0);

    /// <summary>Until the clip that was started or scheduled last has ended.</summary>
    public float SecondsLeft
    {
        get
        {
            lock (Mixer.SyncRoot)
                return Math.Max(0, End - Mixer.Position) / (float)AudioClip.Rate;
        }
    }

    AudioMixer Mixer => SceneObject.World.System<AudioMixer>();

    /// <summary>On the mixer's clock: where the clip that was started or scheduled last ends.</summary>
    long End => scheduled.Count > 0 ? scheduled[^1].Start + scheduled[^1].Frames
        : current.HasClip ? Mixer.Position + current.Frames - current.Cursor
        : lastEnd;

    /// <summary>Starts the clip now, from its beginning.</summary>
    public void Play()
    {
        lock (Mixer.SyncRoot)
        {
            BreakOff(ShortFade);
            current = MakeVoice(Mixer.Position);
            Begin();
        }
    }

    /// <summary>
    /// Schedules the clip on the mixer's clock, in place of any that has not begun. If the current one ends about then, it joins on.
    /// </summary>
    public void PlayAt(double seconds)
    {
        lock (Mixer.SyncRoot)
        {
            scheduled.Clear();
            var start = Math.Max(Mixer.Position, (long)Math.Round(seconds * AudioClip.Rate));
            Schedule(current.HasClip && !Loop && Math.Abs(End - start) < JoinTolerance ? End : start);
        }
    }

    public void PlayAfter(float seconds) => PlayAt(Mixer.Time + seconds);

    /// <summary>Schedules the clip for a pause after the end of the last one; at once when that is past.</summary>
    public void PlayAfterLast(float pause)
    {
        lock (Mixer.SyncRoot)
            Schedule(Math.Max(Mixer.Position, End + (long)(pause * AudioClip.Rate)));
    }

    public void Pause()
    {
        lock (Mixer.SyncRoot)
        {
            Mixer.FadeOut(current, rampedVolume, ShortFade);
            rampedVolume = 0; // from which it goes on
            isPaused = true;
        }
    }

    public void Resume() => isPaused = false;

    /// <summary>At once, though it can be heard until it has faded out.</summary>
    public void Stop(float fadeSeconds = ShortFade)
    {
        lock (Mixer.SyncRoot)
        {
            BreakOff(fadeSeconds);
            isPaused = false;
        }
    }

    protected internal override void OnEnabled() => Mixer.Add(this);

    protected internal override void OnDisabled()
    {
        Stop();
        Mixer.Remove(this);
    }

    /// <summary>The output device has changed: what played to nobody is heard from now on. Called with the mixer's lock held.</summary>
    internal void OpenClips()
    {
        current = current.Open(Mixer);
        for (var i = 0; i < scheduled.Count; i++)
            scheduled[i] = scheduled[i].Open(Mixer);
    }

    /// <summary>Adds its sound to the mix. Called with the mixer's lock held.</summary>
    internal void Mix(Span<float> stereo, long position)
    {
        if (isPaused)
            return;
        // A changed volume is ramped over the buffer, or it would click.
        var step = (volume - rampedVolume) / (stereo.Length / 2);
        for (var at = 0; at < stereo.Length / 2;)
        {
            while (scheduled.Count > 0 && scheduled[0].Start <= position + at)
            {
                current = scheduled[0];
                scheduled.RemoveAt(0);
            }
            var end = scheduled.Count > 0 ? (int)Math.Min(scheduled[0].Start - position, stereo.Length / 2) : stereo.Length / 2;
            if (!current.HasClip || current.IsDecoding)
            {
                at = end;
                continue;
            }
            var count = Math.Min(end - at, current.Frames - current.Cursor);
            Add(stereo[(at * 2)..], current.Take(count), rampedVolume + step * at, step);
            at += count;
            if (current.Cursor < current.Frames)
                continue;
            if (Loop && current.Frames > 0)
                current.Cursor = 0;
            else
            {
                current = default;
                lastEnd = position + at;
            }
        }
        rampedVolume = volume;
    }

    internal static void Add(Span<float> stereo, ReadOnlySpan<short> sound, float volume, float step)
    {
        for (var i = 0; i < sound.Length; i += 2, volume += step)
        {
            stereo[i] += sound[i] * volume;
            stereo[i + 1] += sound[i + 1] * volume;
        }
    }

    void BreakOff(float fadeSeconds)
    {
        Mixer.FadeOut(current, rampedVolume, fadeSeconds);
        scheduled.Clear();
        current = default;
        rampedVolume = volume;
    }

    void Schedule(long start)
    {
        if (Clip is not null)
            scheduled.Add(MakeVoice(start));
        Begin();
    }

    Voice MakeVoice(long start) => Clip is null ? default : new(Clip, start, Mixer.Open(Clip));

    void Begin()
    {
        isPaused = false;
        if (!current.HasClip)
            rampedVolume = volume;
        if (Clip is null)
            Log.Warning($"{this} has no clip to play.");
        else if (!IsActiveAndEnabled)
            Log.Warning($"{this} is not active and can't be heard.");
    }
}
