namespace Engine;

/// <summary>How many entries the layout gives an array field of a window.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LengthAttribute(int length) : Attribute
{
    public int Length { get; } = length;
}
