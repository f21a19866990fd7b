namespace Engine;

/// <summary>Kinds of device that a player can steer with.</summary>
public enum ActiveDevice { Keyboard, Pointer, Touch, Gamepad }
