namespace ZentrikFootball;

/// <summary>What the match switches on and off in its stadium.</summary>
public sealed class StadiumManager : SingletonBehaviour<StadiumManager>
{
    public const string Ambience = "stadiumaudio/crowd";

    /// <summary>The goals at the offense's own end and at the other, each with its ribbons.</summary>
    public SceneObject[] fgUprights = [];

    /// <summary>Behind both goals. A match never shows them.</summary>
    public SceneObject fgNets = null!;

    /// <summary>The crowd's ambience.</summary>
    public AudioSource audioSrc = null!;

    /// <summary>Hides the goal behind which a camera stands that follows the play: it would be in the picture.</summary>
    /// <param name="depth">Of that camera on the field; with midfield, both goals stand.</param>
    public void HideGoalInFrontOf(float depth)
    {
        fgUprights[0].SetActive(depth > Field.Midfield - Field.MidfieldToEndLine);
        fgUprights[1].SetActive(depth < Field.Midfield + Field.MidfieldToEndLine);
    }

    public void SetVolume(float volume) => audioSrc.Volume = volume;

    public void SetAmbiencePlaying(bool isOn)
    {
        if (!isOn)
            audioSrc.Stop();
        else if (audioSrc.Clip is not null && !audioSrc.IsPlaying)
            audioSrc.Play();
    }

    protected override void OnCreated() => InstancitateIfNeeded();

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
