namespace Engine;

/// <summary>Strides, of two steps each, in a second, and the share of a stride that a foot stands.</summary>
readonly record struct StrideTiming(float CyclesPerSecond, float Contact)
{
    public static StrideTiming Lerp(StrideTiming from, StrideTiming to, float share) =>
        new(float.Lerp(from.CyclesPerSecond, to.CyclesPerSecond, share), float.Lerp(from.Contact, to.Contact, share));
}
