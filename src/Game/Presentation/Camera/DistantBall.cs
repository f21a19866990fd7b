using System;

namespace ZentrikFootball;

/// <summary>Enlarges the model of a ball that is high in the air and far from the camera, or it would be lost against the crowd.</summary>
public sealed class DistantBall : Component
{
    /// <summary>Field units from the camera beyond which it gets no smaller in the picture.</summary>
    const float FullSizeDistance = 5;

    /// <summary>Field units above the turf: life size within a player's reach, and fully enlarged from the second on.</summary>
    const float ReachHeight = 1.3f, FullEffectHeight = 3.5f;

    Vector3 lifeSize;

    protected override void OnCreated() => lifeSize = Transform.LocalScale;

    protected override void OnLateFrame()
    {
        var distance = Vector3.Distance(MatchManager.instance.mainCamera.Transform.Position, Transform.Position);
        var t = Math.Clamp((Transform.Position.Y - ReachHeight) / (FullEffectHeight - ReachHeight), 0, 1);
        Transform.LocalScale = lifeSize * float.Lerp(1, MathF.Max(distance / FullSizeDistance, 1), t);
    }
}
