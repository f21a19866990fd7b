namespace Engine;

/// <summary>A clip and its playback time.</summary>
struct ClipPlayer
{
    public MotionClip? Clip { get; private set; }
    public float Time { get; private set; }

    public readonly bool IsFinished => Clip is { Loops: false } && Time >= Clip.Length;

    /// <param name="phase">Normalised start time of a loop. Other clips start at 0.</param>
    public void Start(MotionClip? clip, float phase)
    {
        Clip = clip;
        Time = clip is { Loops: true } ? clip.Length * phase : 0;
    }

    public void Advance(float seconds) => Time += seconds;

    /// <summary>Whether a time of the clip lies within the last step; for a loop, in any cycle.</summary>
    public readonly bool HasPassed(float moment, float seconds)
    {
        var since = Clip!.Loops ? Time % Clip.Length - moment : Time - moment;
        if (Clip.Loops && since < 0)
            since += Clip.Length;
        // The tolerance keeps rounding from losing an event at the very end of a clip.
        return since >= -1e-5f && since + 1e-5f < seconds;
    }
}
