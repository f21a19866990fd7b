namespace Engine;

/// <summary>Says how a stack treats this child of it.</summary>
public sealed class StackItem : Component
{
    /// <summary>Excluded from the stack's layout.</summary>
    public bool IsIgnored { get; set; }

    /// <summary>Its weight when leftover space is distributed.</summary>
    public float Grow { get; set; }
}
