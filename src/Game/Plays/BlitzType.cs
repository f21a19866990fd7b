namespace ZentrikFootball;

/// <summary>
/// The gap that a rusher attacks: odd ones to the left of the ball, even ones to the right. A lineman's rush is drawn from its
/// lines.
/// </summary>
public enum BlitzType
{
    Hole9 = -5, Hole7, Hole5, Hole3, Hole1, Hole0, Hole2, Hole4, Hole6, Hole8, Hole10, None, Lineman,
}
