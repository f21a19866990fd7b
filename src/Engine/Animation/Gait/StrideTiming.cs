namespace Engine;

/// <summary>Strides (of two steps) a second, and the fraction of a stride that a foot is planted.</summary>
readonly record struct StrideTiming(float CyclesPerSecond, float Contact)
{
    public static StrideTiming Lerp(StrideTiming from, StrideTiming to, float t) =>
        new(float.Lerp(from.CyclesPerSecond, to.CyclesPerSecond, t), float.Lerp(from.Contact, to.Contact, t));
}
