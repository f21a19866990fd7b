using System;
using System.Collections;
using static Quillo.PlaybackModes;

namespace Quillo;

/// <summary>
/// Records the object trees of all masters at a fixed rate, keeps the recordings in memory and steps through their replay.
/// </summary>
public sealed class Roka_Engine : Component
{
    /// <summary>One finished recording. The events are the scene's own markers.</summary>
    public sealed class ReplayMeta(int frameRate)
    {
        public readonly List<(int onFrame, string type)> events = [];
        public readonly int frameRate = frameRate;
        public int frameCount;

        public void InsertEvent(int frame, string type) => events.Add((frame, type));
    }

    static readonly WorldSlot<Roka_Engine> current = new();

    public readonly List<ReplayMeta> replays = [];

    /// <summary>Above 1 a replay is slower than life.</summary>
    public float timeScale = 1;

    public int framesPerSecond = 20;

    readonly List<Roka_Master> masters = [];
    Routine? routine;

    public event Action? RecordFrame, PlayFrame;
    public event Action<bool>? ReplayingEvent;

    public static Roka_Engine instance => current.Value!;

    public ReplayMeta? curRecording { get; private set; }
    public bool recording => curRecording is not null;
    public bool replaying { get; private set; }
    public int replayIndex { get; private set; }
    public int frame { get; private set; }
    public PlaybackModes controller { get; private set; } = Stop;

    /// <summary>Seconds between recorded frames, and between replayed ones.</summary>
    public float frameLength => 1f / framesPerSecond;
    public float timeStep => timeScale * frameLength;

    /// <summary>The way the current mode moves through the frames: 1, -1 or 0.</summary>
    public int Direction => controller switch
    {
        Play or FastForward or SlowForward or FrameForward => 1,
        Rewind or SlowBack or FrameBack => -1,
        _ => 0,
    };

    public void Register(Roka_Master master) => masters.Add(master);

    public void Unregister(Roka_Master master) => masters.Remove(master);

    public void ChangePlaybackMode(PlaybackModes mode) => controller = mode;

    public void StartRecording()
    {
        StopRecording();
        StopReplay();
        curRecording = new(framesPerSecond);
        routine = StartRoutine(Record(curRecording));
    }

    public void StopRecording()
    {
        if (curRecording is null)
            return;
        routine?.Stop();
        foreach (var master in masters)
            master.SaveRecording(replays.Count);
        replays.Add(curRecording);
        curRecording = null;
    }

    /// <summary>Shows the first frame of a recording, paused. A recording in progress is finished first.</summary>
    public void StartReplay(int index)
    {
        StopRecording();
        if (index < 0 || index >= replays.Count)
        {
            Log.Warning($"There is no recording {index} to replay.");
            return;
        }
        StopReplay();
        replayIndex = index;
        frame = 0;
        controller = Pause;
        replaying = true;
        ReplayingEvent?.Invoke(true);
        routine = StartRoutine(Replay(replays[index].frameCount - 1));
    }

    public void StopReplay()
    {
        if (!replaying)
            return;
        routine?.Stop();
        replaying = false;
        controller = Stop;
        ReplayingEvent?.Invoke(false);
    }

    protected override void OnCreated()
    {
        if (current.Value)
            DestroyNow();
        else
            current.Value = this;
    }

    IEnumerator Record(ReplayMeta meta)
    {
        var betweenFrames = Wait.Seconds(frameLength);
        while (true)
        {
            meta.frameCount++;
            RecordFrame?.Invoke();
            yield return betweenFrames;
        }
    }

    IEnumerator Replay(int lastFrame)
    {
        while (true)
        {
            var next = Math.Clamp(frame + Direction, 0, lastFrame);
            if (next == frame)
            {
                controller = Pause;
                yield return null;
                continue;
            }
            PlayFrame?.Invoke();
            frame = next;
            if (controller is FrameForward or FrameBack)
                controller = Pause;
            yield return Wait.Seconds(timeStep);
        }
    }
}
