namespace Engine;

/// <summary>A word to the rules of the game at a moment of a clip, with at most one argument.
/// One that has to come always is told even when the clip is cut short before it.</summary>
public readonly record struct ClipEvent(float Time, string Name, string Argument, bool Always = false);
