using System;

namespace ZentrikFootball;

/// <summary>
/// The ball as one sees it. For the rules it is in a man's hands, or in his arm, from one moment to the next; here it makes the last bit
/// of the way.
/// </summary>
public sealed class SettlingBall : Component
{
    /// <summary>Share of the way that it makes in a game second.</summary>
    const float SettleRate = 20;

    /// <summary>Field units. From further away it was put there, not caught.</summary>
    const float SnapDistance = .8f;

    Transform? holder;
    Vector3 shownPosition, positionOffset;
    Quaternion shownRotation = Quaternion.Identity, rotationOffset = Quaternion.Identity;
    float weight;

    /// <summary>When all hands are where this frame has them.</summary>
    protected override void OnLateFrame()
    {
        var ball = Transform.Parent!;
        if (ball.Parent != holder)
        {
            holder = ball.Parent;
            (positionOffset, rotationOffset) = (shownPosition - ball.Position, shownRotation * Quaternion.Conjugate(ball.Rotation));
            weight = positionOffset.Length() < SnapDistance ? 1 : 0;
        }
        weight *= MathF.Exp(-SettleRate * World.Current.Clock.Delta);
        // In a little arc: what comes over his shoulder doesn't go through it.
        var lift = Vector3.UnitY * (positionOffset.Length() * weight * (1 - weight));
        (shownPosition, shownRotation) = (ball.Position + positionOffset * weight + lift, Quaternion.Slerp(Quaternion.Identity, rotationOffset, weight) * ball.Rotation);
        Transform.Place(shownPosition, shownRotation);
    }
}
