namespace Engine;

/// <summary>A word to the rules of the game at a moment of a clip, with at most one argument.</summary>
public readonly record struct ClipEvent(float Time, string Name, string Argument);
