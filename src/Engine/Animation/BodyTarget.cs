namespace Engine;

/// <summary>Something that a part of the body turns to.</summary>
public sealed class BodyTarget
{
    /// <summary>How fast a body follows a change of mind: weight a second. Nobody drops his arms within a frame.</summary>
    const float Haste = 9;

    Vector3 point;
    float weight;

    public Transform? Target { get; set; }

    /// <summary>Field units from the target, along the axes of the world.</summary>
    public Vector3 Offset { get; set; }

    public float Weight { get; set; }

    public void Clear() => (Target, Offset, Weight) = (null, default, 0);

    internal void Forget()
    {
        Clear();
        weight = 0;
    }

    /// <summary>Where it is, and how much the body turns to it by now. What has been given up is remembered until he has let go.</summary>
    internal (Vector3 Point, float Weight) Follow(float seconds)
    {
        if (Target)
            point = Target.Position + Offset;
        var wanted = Target ? Weight : 0;
        weight += Math.Clamp(wanted - weight, -Haste * seconds, Haste * seconds);
        return (point, weight);
    }
}
