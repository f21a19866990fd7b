namespace Engine;

/// <summary>Buttons by their place, since every maker letters them in another way.</summary>
public enum GamepadButton
{
    South, East, West, North,
    Back, Guide, Start,
    LeftStick, RightStick, LeftShoulder, RightShoulder,
    Up, Down, Left, Right,
}
