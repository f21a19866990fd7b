namespace ZentrikFootball;

/// <summary>What the match switches on and off in its stadium.</summary>
public sealed class StadiumManager : SingletonBehaviour<StadiumManager>
{
    public const string Ambience = "stadiumaudio/crowd";

    /// <summary>The goals, and the nets behind them, which a match never shows.</summary>
    public SceneObject fgUprights = null!, fgNets = null!;

    /// <summary>The crowd's ambience.</summary>
    public AudioSource audioSrc = null!;

    public void SetVolume(float volume) => audioSrc.Volume = volume;

    public void SetAmbiencePlaying(bool isOn)
    {
        if (!isOn)
            audioSrc.Stop();
        else if (audioSrc.Clip is not null && !audioSrc.IsPlaying)
            audioSrc.Play();
    }

    protected override void OnFirstFrame()
    {
        if (!MatchManager.Exists()) // behind the title the stadium is only a picture
            return;
        var settings = SavedGameManager.self.gameSettings;
        audioSrc.Clip = AudioManager.FindClip(Ambience);
        audioSrc.Loop = true;
        SetVolume(settings.GameSFXVolume);
        SetAmbiencePlaying(settings.SoundOn);
    }
}
