namespace Engine;

/// <summary>The one of several players whose own an open window is.</summary>
/// <param name="Controller">Null when he plays without one.</param>
/// <param name="HasKeyboard">Keyboard and mouse are his.</param>
public readonly record struct WindowOwner(SceneObject Window, Gamepad? Controller, bool HasKeyboard);
