namespace Engine;

/// <summary>An event at a time of a clip, with at most one argument.
/// One marked Always is raised even when the clip is interrupted before it.</summary>
public readonly record struct ClipEvent(float Time, string Name, string Argument, bool Always = false);
