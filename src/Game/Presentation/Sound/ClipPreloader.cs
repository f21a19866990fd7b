using System.Collections;

namespace ZentrikFootball;

/// <summary>
/// Opens the clips that can sound during a play, so that no play waits for the disk. It takes a few each frame while the teams are
/// introduced, which keeps their thousands out of the loading time.
/// </summary>
public sealed class ClipPreloader : Component
{
    const int ClipsPerFrame = 16;

    protected override void OnFirstFrame() => StartRoutine(Preload());

    static IEnumerator Preload()
    {
        foreach (var _ in OpenClips().Chunk(ClipsPerFrame))
        {
            do
                yield return null;
            while (Game.IsPlayActive);
        }
    }

    static IEnumerable<AudioClip?> OpenClips()
    {
        var audio = AudioManager.self;
        BoothVoice[] voices = [audio.commentary.announcer, audio.commentary.analyst];
        foreach (var set in audio.gameAudio.Sets.Concat(voices.SelectMany(static voice => voice.CommonSets)))
            for (var index = 1; index <= set.count; index++)
                yield return AudioManager.GetAudioClip(set, index);
        foreach (var name in MatchSide.User.Roster.lastName.Concat(MatchSide.Comp.Roster.lastName))
            foreach (var voice in voices)
                yield return voice.GetLastName(name);
    }
}
