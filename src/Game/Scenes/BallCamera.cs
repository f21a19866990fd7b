using System;

namespace ZentrikFootball;

/// <summary>Looks after the ball from behind the passer, without haste.</summary>
public sealed class BallCamera : Component
{
    /// <summary>Shares of the way that it makes up in a second.</summary>
    const float Haste = 3;

    static readonly Vector3 behind = new(1.5f, 2.2f, -6.5f), ahead = new(.4f, .3f, 1.6f);

    Vector3 place;

    public Transform Ball { get; set; } = null!;

    protected override void OnFirstFrame() => place = Ball.Position;

    protected override void OnLateFrame()
    {
        place = Vector3.Lerp(place, Ball.Position with { Y = 0 }, 1 - MathF.Exp(-Haste * World.Current.Clock.UnscaledDelta));
        Transform.Position = place + behind;
        Transform.LookAt(place + ahead);
    }
}
