using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>
/// A voice of the commentary. Its triggers decide whether to speak and from which set; the script says which words surround each clip.
/// A voice is silent until its library is loaded.
/// </summary>
public abstract class CommentaryVoice(string rootFolder) : Component
{
    static readonly AudioPath silence = new("", 0);

    public CommentaryManager commentary = null!;

    SpeechScript script = null!;
    bool isPlayingLine, isSentenceDue;

    public string rootFolder { get; } = rootFolder;

    public bool isLoaded { get; private set; }

    public IEnumerable<AudioPath> CommonSets => script.CommonSets;

    protected SpeechScript? Script => isLoaded ? script : null;

    protected static PlayerAI? BallHolder => Players.ballHolderScript;

    protected bool IsBusy => commentary.IsPlaying();

    public void LoadAudioPaths() => isLoaded = true;

    /// <summary>Chooses the words for the two clubs of the match.</summary>
    public abstract void LoadTeamAudio();

    public void PlayRandomClip(AudioPath audioPath, float pauseBefore = 0) => PlayRandomLine(audioPath, default, pauseBefore);

    // Read behind the loading screen, so that the staged loading costs no visible frame.
    protected override void OnCreated() => script = new(rootFolder);

    protected static TeamGameStats StatsOf(bool userTeam) => MatchSide.Of(userTeam).TeamStats;

    protected static bool IsHome(bool userTeam) => MatchSide.Of(userTeam).IsHome;

    protected static MatchSide SideAt(bool home) => home ? MatchSide.Home : MatchSide.Away;

    /// <summary>A draw from 0 to 99, for rules in which one draw serves several tests.</summary>
    protected int Roll() => commentary.Random.Int(0, 100);

    protected bool Chance(int percent) => commentary.Random.Chance(percent);

    protected AudioPath Set(string name) => Script is null ? silence : Script[name];

    /// <summary>Queues a random line of a set with the words around it.</summary>
    protected void Say(string set, in SpeechCue cue = default) => PlayRandomLine(Set(set), cue, pauseBefore: 0);

    protected void SayAfterPause(string set, in SpeechCue cue = default) =>
        PlayRandomLine(Set(set), cue, CommentaryManager.defaultPauseTime);

    protected void SayWhenIdle(string set, in SpeechCue cue = default)
    {
        if (!IsBusy)
            Say(set, cue);
    }

    /// <summary>
    /// Queues one line of a set by its number. A number that the set lacks says nothing. The words for its slots are lines too; they
    /// belong to its sentence, as does a line that begins in lower case.
    /// </summary>
    protected void PlayLine(AudioPath set, int number, in SpeechCue cue = default, float delayAfter = 0)
    {
        if (number < 1 || number > set.count)
            return;
        var line = set.Lines[number - 1];
        var isForSlot = isPlayingLine;
        isSentenceDue |= !isForSlot && (line.Before.Length > 0 || char.IsUpper(line.Text[0]));
        isPlayingLine = true;
        foreach (var slot in line.Before)
            PlaySlot(slot, AudioAddition.Prefix, cue);
        Queue(AudioManager.GetAudioClip(set, number), line.Text, delayAfter, set.path);
        foreach (var slot in line.After)
            PlaySlot(slot, AudioAddition.Postfix, cue);
        isPlayingLine = isForSlot;
    }

    protected void Queue(AudioClip? clip, string text, float delayAfter = 0, string? set = null)
    {
        commentary.AddSegmentToQueue(new(clip, delayAfter) { Voice = this, Text = text, Set = set, BeginsSentence = isSentenceDue });
        isSentenceDue = false;
    }

    protected virtual void PlaySlot(SpeechSlot slot, AudioAddition addition, in SpeechCue cue) =>
        Log.Error($"The script of \"{rootFolder}\" uses the slot {slot}, which this voice can't say.");

    void PlayRandomLine(AudioPath set, in SpeechCue cue, float pauseBefore)
    {
        if (set.count == 0)
            return;
        var number = set.Draw(commentary.Random);
        if (pauseBefore > 0)
            commentary.AddPause(pauseBefore);
        PlayLine(set, number, cue);
    }
}
