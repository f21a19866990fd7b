namespace Engine;

/// <summary>Strides, of two steps each, in a second, and the share of a stride that a foot stands.</summary>
readonly record struct StrideRhythm(float CyclesPerSecond, float Contact)
{
    public static StrideRhythm Mix(StrideRhythm from, StrideRhythm to, float share) =>
        new(float.Lerp(from.CyclesPerSecond, to.CyclesPerSecond, share), float.Lerp(from.Contact, to.Contact, share));
}
