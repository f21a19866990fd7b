namespace Engine;

/// <summary>
/// Plays one clip at a time. A start that is scheduled for later leaves the present clip playing until then, so clips can follow
/// each other without a gap or a cut.
/// </summary>
public sealed class AudioSource : Component
{
    /// <summary>40 ms: the game's frames and the loudspeaker's own rhythm together are never further apart.</summary>
    const int Joint = AudioClip.Rate / 25;

    [NotCopied] Voice? present, next;
    bool isPaused;
    float volume = 1;
    float reached = 1;

    public AudioClip? Clip { get; set; }

    /// <summary>0 to 1.</summary>
    public float Volume { get => volume; set => volume = Math.Clamp(value, 0, 1); }

    public bool Loop { get; set; }

    /// <summary>Also while it waits for a scheduled start; not while paused.</summary>
    public bool IsPlaying => !isPaused && (present ?? next) is not null;

    AudioMixer Mixer => SceneObject.World.System<AudioMixer>();

    /// <summary>Starts the clip now, from its beginning.</summary>
    public void Play()
    {
        lock (Mixer.Gate)
        {
            next = null;
            present = MakeVoice(Mixer.Position);
            Begin();
        }
    }

    /// <summary>Starts the clip at a moment of the mixer's clock. If the present one ends about then, they join without a gap or a cut.</summary>
    public void PlayAt(double seconds)
    {
        lock (Mixer.Gate)
        {
            var start = Math.Max(Mixer.Position, (long)Math.Round(seconds * AudioClip.Rate));
            if (present is not null && !Loop && Mixer.Position + present.Frames - present.Cursor is var end && Math.Abs(end - start) < Joint)
                start = end;
            next = MakeVoice(start);
            Begin();
        }
    }

    public void PlayAfter(float seconds) => PlayAt(Mixer.Time + seconds);

    public void Pause() => isPaused = true;

    public void Resume() => isPaused = false;

    public void Stop()
    {
        lock (Mixer.Gate)
            (present, next, isPaused) = (null, null, false);
    }

    protected internal override void OnEnabled() => Mixer.Add(this);

    protected internal override void OnDisabled()
    {
        Stop();
        Mixer.Remove(this);
    }

    /// <summary>Adds its sound to the mix. Called with the mixer's gate held.</summary>
    internal void Mix(Span<float> stereo, long position)
    {
        if (isPaused)
            return;
        // A changed volume is reached over the length of the mix, or it would click.
        var step = (volume - reached) / (stereo.Length / 2);
        for (var at = 0; at < stereo.Length / 2;)
        {
            if (next is not null && next.Start <= position + at)
                (present, next) = (next, null);
            var end = next is null ? stereo.Length / 2 : (int)Math.Min(next.Start - position, stereo.Length / 2);
            if (present is null || present.IsLate)
            {
                at = end;
                continue;
            }
            var count = Math.Min(end - at, present.Frames - present.Cursor);
            Add(stereo[(at * 2)..], present.Take(count), reached + step * at, step);
            at += count;
            if (present.Cursor < present.Frames)
                continue;
            if (Loop && present.Frames > 0)
                present.Cursor = 0;
            else
                present = null;
        }
        reached = volume;
    }

    static void Add(Span<float> stereo, ReadOnlySpan<short> sound, float volume, float step)
    {
        for (var i = 0; i < sound.Length; i += 2, volume += step)
        {
            stereo[i] += sound[i] * volume;
            stereo[i + 1] += sound[i + 1] * volume;
        }
    }

    Voice? MakeVoice(long start) => Clip is null ? null : new(Clip, start, Mixer.Open(Clip));

    void Begin()
    {
        isPaused = false;
        if (present is null)
            reached = volume;
        if (Clip is null)
            Log.Warning($"{this} has no clip to play.");
        else if (!IsActiveAndEnabled)
            Log.Warning($"{this} is not active and can't be heard.");
    }
}
