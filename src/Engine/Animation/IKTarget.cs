namespace Engine;

/// <summary>The target and weight of a hand or of the head's look-at.</summary>
public sealed class IKTarget
{
    /// <summary>The applied weight changes by at most this much a second, so that limbs don't snap.</summary>
    const float WeightSpeed = 6;

    /// <summary>Seconds for which a moving target is extrapolated.</summary>
    const float PredictionTime = .18f;

    Vector3 point, lastPoint, speed;
    float weight;
    bool isNew;

    public Transform? Target { get; set; }

    /// <summary>Added to the target's position, in world space.</summary>
    public Vector3 Offset { get; set; }

    public float Weight { get; set; }

    /// <summary>Changes to another target without taking the way between the two for its velocity.</summary>
    public void Follow(Transform? target, Vector3 offset)
    {
        isNew |= target != Target;
        Target = target;
        Offset = offset;
        Weight = 1;
    }

    public void Clear()
    {
        Target = null;
        Offset = default;
        Weight = 0;
    }

    internal void Reset()
    {
        Clear();
        weight = 0;
    }

    /// <summary>Advances the weight; returns it with the target's position in model space.</summary>
    internal (Vector3 Point, float Weight) Advance(in ModelTransform place, float seconds)
    {
        if (Target)
            point = place.FromWorld(Target.Position + Offset);
        // A cleared target keeps its last position while the weight fades out.
        weight += Math.Clamp((Target ? Weight : 0) - weight, -WeightSpeed * seconds, WeightSpeed * seconds);
        return (point, weight);
    }

    /// <summary>The same for a hand, which meets a moving target at its closest approach to the chest.</summary>
    internal (Vector3 Point, float Weight) Intercept(Vector3 chest, in ModelTransform place, float seconds)
    {
        var before = weight;
        Advance(place, seconds);
        if (!Target)
            return (point, weight);
        // A new target has no velocity yet.
        speed = before <= 0 || seconds <= 0 || isNew ? default : Vector3.Lerp(speed, (point - lastPoint) / seconds, .5f);
        isNew = false;
        lastPoint = point;
        point += speed * Math.Clamp(Vector3.Dot(chest - point, speed) / (speed.LengthSquared() + 1), 0, PredictionTime);
        return (point, weight);
    }
}
