namespace Engine;

/// <summary>Says how a stack treats this child of it.</summary>
public sealed class StackItem : Component
{
    /// <summary>Stays where it is and takes no room.</summary>
    public bool IsIgnored { get; set; }

    /// <summary>Its share of the room that is left.</summary>
    public float Grow { get; set; }
}
