namespace Engine;

/// <summary>A clip at a moment.</summary>
struct ClipPlayer
{
    public MotionClip? Clip { get; private set; }
    public float Time { get; private set; }

    public readonly bool IsFinished => Clip is { Loops: false } && Time >= Clip.Length;

    /// <param name="round">Where in its round a loop begins, as a share. Other clips begin at their beginning.</param>
    public void Start(MotionClip? clip, float round) => (Clip, Time) = (clip, clip is { Loops: true } ? clip.Length * round : 0);

    public void Advance(float seconds) => Time += seconds;

    /// <summary>Whether a moment of the clip lies within the last step; of a loop, in any of its rounds.</summary>
    public readonly bool HasPassed(float moment, float seconds)
    {
        var since = Clip!.Loops ? Time % Clip.Length - moment : Time - moment;
        if (Clip.Loops && since < 0)
            since += Clip.Length;
        // Rounding may put the last moment of a clip a hair behind its end.
        return since >= -1e-5f && since + 1e-5f < seconds;
    }
}
