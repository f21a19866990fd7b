namespace Engine;

/// <summary>Something that a part of the body turns to.</summary>
public sealed class IKTarget
{
    /// <summary>How fast a body follows a change of mind: weight a second. Nobody drops his arms within a frame.</summary>
    const float WeightSpeed = 6;

    /// <summary>Seconds over which he can tell where a ball will be.</summary>
    const float PredictionTime = .18f;

    Vector3 point, seen, speed;
    float weight;

    public Transform? Target { get; set; }

    /// <summary>Field units from the target, along the axes of the world.</summary>
    public Vector3 Offset { get; set; }

    public float Weight { get; set; }

    public void Clear() => (Target, Offset, Weight) = (null, default, 0);

    internal void Reset()
    {
        Clear();
        weight = 0;
    }

    /// <summary>Where it is, as seen from the body, and how much he turns to it by now.</summary>
    internal (Vector3 Point, float Weight) Follow(in ModelTransform place, float seconds)
    {
        if (Target)
            point = place.FromWorld(Target.Position + Offset);
        // What has been given up is remembered until he has let go.
        weight += Math.Clamp((Target ? Weight : 0) - weight, -WeightSpeed * seconds, WeightSpeed * seconds);
        return (point, weight);
    }

    /// <summary>The same for a hand: what flies past he meets where it comes nearest to his breast.</summary>
    internal (Vector3 Point, float Weight) Meet(Vector3 breast, in ModelTransform place, float seconds)
    {
        var before = weight;
        Follow(place, seconds);
        if (!Target)
            return (point, weight);
        // Whatever he has only just turned to seems to stand still.
        speed = before <= 0 || seconds <= 0 ? default : Vector3.Lerp(speed, (point - seen) / seconds, .5f);
        seen = point;
        point += speed * Math.Clamp(Vector3.Dot(breast - point, speed) / (speed.LengthSquared() + 1), 0, PredictionTime);
        return (point, weight);
    }
}
