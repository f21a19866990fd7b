namespace Engine;

/// <summary>What a camera sees where nothing stands.</summary>
public enum Background
{
    Sky,
    Color,

    /// <summary>What was drawn before stays.</summary>
    None,
}
