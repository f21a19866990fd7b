namespace ZentrikFootball.Playtest;

/// <summary>A step of a script is malformed, or what it needs is not on the screen.</summary>
public sealed class ScriptException(string message) : Exception(message);
