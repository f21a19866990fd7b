namespace Engine;

/// <summary>
/// The world's own time. It advances by one frame of 1/60 s at each step, whatever the computer's clock says, so a match runs
/// the same when it is watched and when it is simulated faster than real time.
/// </summary>
public sealed class Clock
{
    public const int FramesPerSecond = 60;
    public const float FrameLength = 1f / FramesPerSecond;

    const float ShortestPhysicsStep = .001f;

    float timeScale = 1;
    float physicsStep = .02f;

    /// <summary>Frames since the world began.</summary>
    public long Frame { get; private set; }

    /// <summary>Seconds of game time.</summary>
    public double Time { get; private set; }

    /// <summary>Unscaled seconds since the world began.</summary>
    public double RealTime => Frame / (double)FramesPerSecond;

    /// <summary>Game seconds of this frame.</summary>
    public float Delta { get; private set; }

    public float UnscaledDelta => FrameLength;

    /// <summary>Game seconds for each real second; 0 pauses the game while frames keep running.</summary>
    public float TimeScale { get => timeScale; set => timeScale = Math.Clamp(value, 0, 100); }

    /// <summary>Game seconds of a physics step. Slow motion may shorten it, down to a millisecond.</summary>
    public float PhysicsStep { get => physicsStep; set => physicsStep = MathF.Max(value, ShortestPhysicsStep); }

    /// <summary>Game time that no physics step has covered yet.</summary>
    internal float PhysicsAccumulator { get; set; }

    internal void Advance()
    {
        Frame++;
        Delta = FrameLength * timeScale;
        Time += Delta;
        PhysicsAccumulator += Delta;
    }
}
