using System;

namespace ZentrikFootball;

/// <summary>Smooths the ball's model. The rules re-parent the ball instantly; the model eases to the new attachment point.</summary>
public sealed class SettlingBall : Component
{
    /// <summary>Exponential decay rate of the offset, per real second, so that it also settles during a camera flip.</summary>
    const float SettleRate = 13;

    /// <summary>Field units. Larger jumps are placements and aren't smoothed.</summary>
    const float SnapDistance = .8f;

    /// <summary>Field units. The rules put a dead ball at ground level, where half of it would be under the turf.</summary>
    const float RestingHeight = .045f;

    Transform? holder;
    Vector3 shownPosition, positionOffset;
    Quaternion shownRotation = Quaternion.Identity, rotationOffset = Quaternion.Identity;
    float weight;

    /// <summary>Runs after the animation has posed the hands.</summary>
    protected override void OnLateFrame()
    {
        var ball = Transform.Parent!;
        if (ball.Parent != holder)
        {
            holder = ball.Parent;
            positionOffset = shownPosition - ball.Position;
            rotationOffset = shownRotation * Quaternion.Conjugate(ball.Rotation);
            weight = positionOffset.Length() < SnapDistance ? 1 : 0;
        }
        weight *= MathF.Exp(-SettleRate * Clock.FrameLength);
        // A small arc keeps a ball caught over the shoulder from passing through it.
        var lift = Vector3.UnitY * (positionOffset.Length() * weight * (1 - weight));
        shownPosition = ball.Position + positionOffset * weight + lift;
        shownPosition.Y = MathF.Max(shownPosition.Y, RestingHeight);
        shownRotation = Quaternion.Slerp(Quaternion.Identity, rotationOffset, weight) * ball.Rotation;
        Transform.Place(shownPosition, shownRotation);
    }
}
