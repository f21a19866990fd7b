using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The root of the match's audio: commentary, sound effects, the quarterback's voice and the crowd's.</summary>
public sealed class AudioManager : Component
{
    static readonly WorldSlot<AudioManager> current = new();

    public CommentaryManager commentary = null!;
    public GameAudio gameAudio = null!;
    public QBAudio qbAudio = null!;
    public CrowdAudio crowd = null!;

    public static AudioManager self => current.Value!;

    /// <summary>Adds the match's audio to the scene being built.</summary>
    public static AudioManager Build()
    {
        var root = new SceneObject("Audio");
        var audio = root.Add<AudioManager>();
        audio.gameAudio = root.Add<GameAudio>();
        audio.qbAudio = root.Add<QBAudio>();
        audio.crowd = root.Add<CrowdAudio>();
        audio.crowd.source = root.Add<AudioSource>();
        var commentary = audio.commentary = root.Add<CommentaryManager>();
        commentary.audioSource = root.Add<AudioSource>();
        commentary.announcer = AddVoice<AnnouncerAudio>();
        commentary.analyst = AddVoice<AnalystAudio>();
        commentary.reporter = AddVoice<ReporterAudio>();
        return audio;

        T AddVoice<T>() where T : CommentaryVoice, new()
        {
            var voice = root.Add<T>();
            voice.commentary = commentary;
            return voice;
        }
    }

    /// <summary>Null for a number outside the set and for a missing or damaged file: the match is then played in silence.</summary>
    public static AudioClip? GetAudioClip(AudioPath audioPath, int index) =>
        index >= 1 && index <= audioPath.count ? audioPath.Clips[index - 1] ??= FindClip(audioPath.AssetPath(index)) : null;

    public static AudioClip? GetRandomClip(AudioPath audioPath) =>
        GetAudioClip(audioPath, World.Current.EffectsRandom.Int(0, audioPath.count) + 1);

    public static AudioClip? FindClip(string path)
    {
        var assets = World.Current.Assets;
        return assets.Has<AudioClip>(path) ? assets.Get<AudioClip>(path) : null;
    }

    public static string ConvertToFileString(int i) => $"{i:00}";

    public float GetGameSFXVolume() => Settings.GameSFXVolume;

    public void SetGameSFXVolume(float value)
    {
        Settings.GameSFXVolume = value;
        Ball.SetVolume(value);
        Players.SetVolume(value);
        if (StadiumManager.Exists()) // the stadium is loaded later than the match, and then takes the volume itself
            StadiumManager.instance.SetVolume(value);
        qbAudio.SetVolume(value);
        crowd.SetVolume(value);
    }

    protected override void OnCreated() => current.Value = this;

    protected override void OnFirstFrame()
    {
        commentary.Init();
        qbAudio.LoadAudioPaths();
    }
}
