namespace ZentrikFootball;

/// <summary>Fades an audio source in or out. It begins by fading in.</summary>
public sealed class AudioFadeScript : Component
{
    const float VolumePerFrame = .004f;

    public AudioSource aud = null!;
    public float maxVol = 1;

    int fadeDir = 1;

    public void FadeIn() => fadeDir = 1;

    public void FadeOut() => fadeDir = -1;

    protected override void OnFrame()
    {
        if (fadeDir == 0)
            return;
        var target = fadeDir > 0 ? maxVol : 0;
        var volume = aud.Volume + fadeDir * VolumePerFrame;
        var hasArrived = (volume - target) * fadeDir >= 0;
        aud.Volume = hasArrived ? target : volume;
        if (hasArrived)
            fadeDir = 0;
    }
}
