namespace ZentrikFootball;

/// <summary>The crowd's cheers and boos, heard over the stadium's ambience. It is for the home club.</summary>
public sealed class CrowdAudio : Component
{
    /// <summary>
    /// Of the sound effects' volume. The announcer calls the same play at the same moment, and must be heard over the crowd.
    /// </summary>
    const float Level = .5f;

    public AudioSource source = null!;

    /// <summary>Whose doing it is that the pass came loose.</summary>
    PlayerAI? missedBy;

    /// <summary>A new reaction takes the place of the last one.</summary>
    public void PlayCrowdCheer() => Play(AudioManager.self.gameAudio.GetCrowdCheerSound());

    public void PlayCrowdBoo() => Play(AudioManager.self.gameAudio.GetCrowdBooSound());

    /// <summary>Something has gone well for a side.</summary>
    public void CheerFor(MatchSide side)
    {
        if (side.IsHome)
            PlayCrowdCheer();
    }

    /// <summary>He has broken up or dropped a pass. Somebody may still catch it, so the crowd waits.</summary>
    public void WatchLoosePass(PlayerAI player) => missedBy ??= player;

    /// <summary>Nobody can catch the pass any more. The home club's own drops are booed.</summary>
    public void ReactToIncompletion()
    {
        if (missedBy is { onOffense: true, Side.IsHome: true })
            PlayCrowdBoo();
        else if (missedBy is not null)
            CheerFor(Game.Defense);
    }

    /// <summary>Called at every snap.</summary>
    public void ForgetPass() => missedBy = null;

    public void SetVolume(float volume) => source.Volume = volume * Level;

    public void Stop() => source.Stop();

    void Play(AudioClip? reaction)
    {
        if (Game.IsSoundOff || reaction is null)
            return;
        source.Clip = reaction;
        source.Play();
    }
}
