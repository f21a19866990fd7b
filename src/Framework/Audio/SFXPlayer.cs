using System;

namespace Vanta;

/// <summary>Plays a sound effect on its own source at the user's volume, and reports its end.</summary>
public class SFXPlayer : Component
{
    /// <summary>Plays in its first frame and whenever it is enabled again.</summary>
    public bool playOnActive;

    /// <summary>Seconds before the clip sounds.</summary>
    public float playDelay;

    bool started;
    bool listeningForFinish;
    bool isPaused;

    /// <summary>Raised once for each play, with the clip's name.</summary>
    public event Action<string, SFXPlayer>? sfxFinishCallback;

    /// <summary>The volume that the source had when the player was created.</summary>
    public float defaultVolume { get; set; } = 1;

    public AudioSource audioSource => SceneObject.GetOrAdd<AudioSource>();

    public bool isPlaying => audioSource.IsPlaying;

    public virtual void PlayAudioClip(AudioClip? clip)
    {
        audioSource.Clip = clip;
        Play();
    }

    public virtual void Play()
    {
        ApplyVolume();
        StartSource(playDelay);
    }

    /// <summary>Plays without the delay, for use as a timer's callback.</summary>
    public void TimerFinishedCallback() => StartSource(0);

    public virtual void Stop()
    {
        isPaused = false;
        audioSource.Stop();
    }

    public virtual void Pause()
    {
        isPaused = true;
        audioSource.Pause();
    }

    public virtual void UnPause()
    {
        isPaused = false;
        audioSource.Resume();
    }

    protected virtual void AudioClipFinished(AudioClip? clip)
    {
        sfxFinishCallback?.Invoke(clip?.Name ?? "", this);
        listeningForFinish = false;
    }

    protected override void OnCreated()
    {
        NotificationCenter.AddListener(NotificationIDs.volumeChange, ApplyVolume);
        NotificationCenter.AddListener(NotificationIDs.sfxVolumeChange, ApplyVolume);
        defaultVolume = audioSource.Volume;
        ApplyVolume();
    }

    protected override void OnFirstFrame()
    {
        started = true;
        if (playOnActive)
            Play();
    }

    protected override void OnEnabled()
    {
        if (started && playOnActive)
            Play();
    }

    protected override void OnFrame()
    {
        if (listeningForFinish && !isPlaying && !isPaused)
            AudioClipFinished(audioSource.Clip);
    }

    protected override void OnDestroyed()
    {
        NotificationCenter.RemoveListener(NotificationIDs.volumeChange, ApplyVolume);
        NotificationCenter.RemoveListener(NotificationIDs.sfxVolumeChange, ApplyVolume);
    }

    void StartSource(float delay)
    {
        if (delay > 0)
            audioSource.PlayAfter(delay);
        else
            audioSource.Play();
        isPaused = false;
        listeningForFinish = true;
    }

    void ApplyVolume() => audioSource.Volume = defaultVolume * UserSettingAudio.computedSFXVolume;
}
