namespace Engine;

public enum TouchPhase
{
    Began, Moved, Stationary, Ended,

    /// <summary>Over without the player's will, such as when another window came in front. Nothing is clicked by it.</summary>
    Canceled,
}

/// <summary>A finger on the screen, or the left mouse button, which counts as finger 0.</summary>
/// <param name="Position">Pixels from the lower left corner.</param>
/// <param name="Delta">Way since the last frame.</param>
public readonly record struct Touch(long Finger, TouchPhase Phase, Vector2 Position, Vector2 Delta);
