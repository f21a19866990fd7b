using System;

namespace ZentrikFootball;

/// <summary>Why steering must not turn a player. He turns again when the last of his locks is lifted.</summary>
[Flags]
public enum TurnLock
{
    None = 0,

    /// <summary>A pass blocker who has dropped back, until he looks for somebody to block.</summary>
    PassSet = 1,

    /// <summary>The five linemen hold a fan for the first ticks of a play.</summary>
    Fan = 2,

    /// <summary>A quarterback who holds the ball out, or waits for his back.</summary>
    Handoff = 4,

    /// <summary>His hands go up for the ball.</summary>
    Catch = 8,

    /// <summary>He tackles or is tackled, until the clip has played.</summary>
    Tackle = 16,

    /// <summary>A quarterback who is being turned out of his pocket.</summary>
    Rollout = 32,

    /// <summary>He pulls back from a block.</summary>
    PullBack = 64,

    Any = PassSet | Fan | Handoff | Catch | Tackle | Rollout | PullBack,
}
