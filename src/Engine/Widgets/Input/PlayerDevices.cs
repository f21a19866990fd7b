namespace Engine;

/// <summary>What one of several players holds in his hands.</summary>
public readonly record struct PlayerDevices(Gamepad? Controller, bool HasKeyboard);
