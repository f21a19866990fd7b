using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>The one queue that announcer, analyst and reporter speak into. It runs in real time, also while the match is paused.</summary>
public sealed partial class CommentaryManager : Component
{
    public const float defaultPauseTime = .4f;

    /// <summary>
    /// Clips are scheduled this many seconds ahead, so that they are decoded in time and join without a gap, also when only ten pictures a
    /// second are drawn.
    /// </summary>
    const float ScheduleAhead = .15f;

    /// <summary>The least quiet between two sentences, in seconds.</summary>
    const float SentenceGap = .2f;

    static readonly Wait loadingStep = Wait.Seconds(1);

    public AnnouncerAudio announcer = null!;
    public AnalystAudio analyst = null!;
    public ReporterAudio reporter = null!;
    public AudioSource audioSource = null!;

    readonly Queue<AudioSegment> announcerQueue = new();
    bool isPlaying;
    double segmentEnd, lastWordEnd;

    /// <summary>A clip has been played since the voices were silent, so the next one is timed from its end.</summary>
    bool hasSpoken;

    /// <summary>Raised for all that is added, also for what is dropped again before it is heard.</summary>
    public event Action<AudioSegment>? SegmentQueued;

    /// <summary>Raised when a clip or a pause begins.</summary>
    public event Action<AudioSegment>? SegmentStarted;

    /// <summary>All draws of the commentary. Never the generator of the rules: what is said must not change the match.</summary>
    public Rng Random { get; set; } = World.Current.EffectsRandom;

    /// <summary>The welcome has opened the broadcast. The announcer could speak a second earlier.</summary>
    public bool IsOnAir { get; private set; }

    double Now => SceneObject.World.Clock.RealTime;

    public void Init() => StartRoutine(LoadAllAudioPaths());

    public AudioSource GetAudioSource() => audioSource;

    public bool IsPlaying() => isPlaying;

    public void AddSegmentToQueue(AudioSegment segment)
    {
        SegmentQueued?.Invoke(segment);
        announcerQueue.Enqueue(segment);
        CheckForImmediatePlay();
    }

    public void AddPause(float pauseTime = defaultPauseTime) => AddSegmentToQueue(new(DelayAfter: pauseTime));

    /// <summary>Drops what is waiting. The current segment runs to its end, and a sentence isn't broken off between its words.</summary>
    public void ClearQueue()
    {
        var restOfSentence = isPlaying ? announcerQueue.TakeWhile(ContinuesSentence).ToArray() : [];
        announcerQueue.Clear();
        foreach (var segment in restOfSentence)
            announcerQueue.Enqueue(segment);
    }

    /// <summary>
    /// Makes way for news: drops what the analyst is about to say, with the answers to his jokes, and the markers that would drop the news.
    /// Whatever the others have to tell is kept.
    /// </summary>
    public void DropWaitingRemark()
    {
        var restOfSentence = isPlaying ? announcerQueue.TakeWhile(ContinuesSentence).Count() : 0;
        var kept = announcerQueue.Where((segment, i) => i < restOfSentence || !IsRemark(segment)).ToArray();
        announcerQueue.Clear();
        foreach (var segment in kept)
            announcerQueue.Enqueue(segment);

        bool IsRemark(AudioSegment segment) => segment.ClearQueueAfterPlay || segment.DelayAfter >= defaultPauseTime
            || segment.Voice == analyst || segment.Set?.EndsWith(AnnouncerAudio.JokeResponses) == true;
    }

    /// <summary>Ends a sequence: whatever is queued behind it while it plays will be stale, and is dropped.</summary>
    public void ClearQueueAfterThis() => AddSegmentToQueue(new(ClearQueueAfterPlay: true));

    public void StopCurrentClip()
    {
        audioSource.Stop();
        lastWordEnd = 0;
        FallSilent();
    }

    public void CheckForImmediatePlay()
    {
        if (isPlaying || announcerQueue.Count == 0)
            return;
        segmentEnd = Now;
        PlayNextSegment();
    }

    /// <summary>Loads the voices at once, for a match scene that was started directly.</summary>
    public void ForceLoadAudioPaths()
    {
        Load(announcer);
        Load(analyst);
        Load(reporter);
    }

    public void LoadAllTeamAudio()
    {
        analyst.LoadTeamAudio();
        announcer.LoadTeamAudio();
        reporter.LoadTeamAudio();
    }

    protected override void OnFrame()
    {
        while (isPlaying && Now >= segmentEnd)
            PlayNextSegment();
    }

    IEnumerator LoadAllAudioPaths()
    {
        yield return loadingStep;
        Load(announcer);
        announcer.PreloadPopularPlayerNames();
        yield return loadingStep;
        Load(analyst);
        PlayPregameIntro();
        yield return loadingStep;
        Load(reporter);
    }

    static bool ContinuesSentence(AudioSegment segment) =>
        segment.Voice ? !segment.BeginsSentence : segment.DelayAfter is > 0 and < defaultPauseTime;

    static void Load(CommentaryVoice voice)
    {
        voice.LoadAudioPaths();
        voice.LoadTeamAudio();
    }

    void PlayNextSegment()
    {
        if (!announcerQueue.TryDequeue(out var segment) || segment.ClearQueueAfterPlay)
        {
            FallSilent();
            return;
        }
        if (segment.BeginsSentence)
            segmentEnd = Math.Max(segmentEnd, lastWordEnd + SentenceGap);
        if (segment.AudioClip is { } clip)
        {
            audioSource.Clip = clip;
            // The device plays on while a picture takes long, so only its own clock can tell where a sentence goes on.
            if (hasSpoken)
                audioSource.PlayAfterLast(pause: (float)(segmentEnd - lastWordEnd));
            else
                audioSource.PlayAfter(ScheduleAhead + (float)(segmentEnd - Now));
            hasSpoken = true;
            lastWordEnd = segmentEnd = Now + audioSource.SecondsLeft - ScheduleAhead;
        }
        segmentEnd += segment.DelayAfter;
        isPlaying = true;
        SegmentStarted?.Invoke(segment);
    }

    void FallSilent()
    {
        announcerQueue.Clear();
        isPlaying = hasSpoken = false;
    }
}
