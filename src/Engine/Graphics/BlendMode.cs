namespace Engine;

/// <summary>What happens to that which is on screen already.</summary>
public enum BlendMode
{
    /// <summary>It is covered.</summary>
    None,

    /// <summary>It shines through as far as alpha lets it.</summary>
    Alpha,

    /// <summary>Light is added, but never beyond white.</summary>
    Add,

    /// <summary>It is darkened.</summary>
    Multiply,
}
