using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Anything that can be destroyed. A reference to a destroyed one equals null and is false in a condition, so stale
/// references are harmless. The runtime's own <c>?.</c>, <c>??</c> and <c>is null</c> do not know this: don't use them here.
/// </summary>
public abstract class LiveObject
{
    /// <summary>Unique within the world.</summary>
    public int InstanceId { get; } = World.Current.NextInstanceId();

    internal bool IsDestroyed { get; private protected set; }

    public static bool operator ==(LiveObject? a, LiveObject? b)
    {
        var isMissing = a is null || a.IsDestroyed;
        return isMissing || b is null || b.IsDestroyed ? isMissing && (b is null || b.IsDestroyed) : ReferenceEquals(a, b);
    }

    public static bool operator !=(LiveObject? a, LiveObject? b) => !(a == b);

    public static implicit operator bool([NotNullWhen(true)] LiveObject? value) => value is { IsDestroyed: false };

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => InstanceId;
}
