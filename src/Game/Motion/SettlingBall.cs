using System;

namespace ZentrikFootball;

/// <summary>
/// The ball as one sees it. For the rules it is in a man's hands, or in his arm, from one moment to the next; here it makes the last bit
/// of the way.
/// </summary>
public sealed class SettlingBall : Component
{
    /// <summary>Share of the way that it makes in a game second.</summary>
    const float Haste = 20;

    /// <summary>Field units. From further away it was put there, not caught.</summary>
    const float Far = .8f;

    Transform? holder;
    Vector3 seen, gap;
    Quaternion seenTurn = Quaternion.Identity, twist = Quaternion.Identity;
    float left;

    /// <summary>When all hands are where this frame has them.</summary>
    protected override void OnLateFrame()
    {
        var ball = Transform.Parent!;
        if (ball.Parent != holder)
        {
            holder = ball.Parent;
            (gap, twist) = (seen - ball.Position, seenTurn * Quaternion.Conjugate(ball.Rotation));
            left = gap.Length() < Far ? 1 : 0;
        }
        left *= MathF.Exp(-Haste * World.Current.Clock.Delta);
        // In a little arc: what comes over his shoulder doesn't go through it.
        var lift = Vector3.UnitY * (gap.Length() * left * (1 - left));
        (seen, seenTurn) = (ball.Position + gap * left + lift, Quaternion.Slerp(Quaternion.Identity, twist, left) * ball.Rotation);
        Transform.Place(seen, seenTurn);
    }
}
