namespace Engine;

/// <summary>A finger on the screen, or the left mouse button, which counts as finger 0.</summary>
/// <param name="Position">Pixels from the lower left corner.</param>
/// <param name="Delta">Movement since the last frame.</param>
public readonly record struct Touch(long Finger, TouchPhase Phase, Vector2 Position, Vector2 Delta);
