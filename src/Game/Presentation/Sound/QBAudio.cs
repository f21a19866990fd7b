/*
 * Plays the calls from the voice folder of whichever player is on offense. AudioManager calls
 * LoadAudioPaths on its first frame, and until a script exists Call does nothing.
 */
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The quarterback's calls at the line, played on the ball's second audio source. They go with the sound effects.</summary>
public sealed class QBAudio : Component
{
    public const string rootFolder = "qbaudio/";

    const string DefaultVoice = "DEFAULT/";

    SpeechScript? script;
    string folderPOne = "", folderPTwo = "";

    static AudioSource Source => Ball.qbAudioSource;

    public void LoadAudioPaths() => SetPaths(DefaultVoice, DefaultVoice);

    public void SetPaths(string teamFolderPOne, string teamFolderPTwo)
    {
        // Built once; later calls only switch the folders.
        script ??= new(rootFolder);
        folderPOne = teamFolderPOne;
        folderPTwo = teamFolderPTwo;
    }

    public void SetVolume(float vol) => Source.Volume = vol;

    public void PlayAudible() => Call("AUDIBLE");

    public void PlaySnap() => Call("SNAP");

    public void PlayCadence()
    {
        // A cadence waits its turn, whereas an audible or a snap replaces the clip on the source.
        if (!Source.IsPlaying)
            Call("CADENCE");
    }

    void Call(string set)
    {
        var folder = Game.IsPlayerOneOnOffense ? folderPOne : folderPTwo;
        // Sound off and a missing script are tested first, so neither case draws a clip.
        if (Game.IsSoundOff || script is null || AudioManager.GetRandomClip(script[folder + set]) is not { } clip)
            return;
        Source.Clip = clip;
        Source.Play();
    }
}
