namespace Engine;

/// <summary>Buttons by position, since every maker labels them differently.</summary>
public enum GamepadButton
{
    South, East, West, North,
    Back, Guide, Start,
    LeftStick, RightStick, LeftShoulder, RightShoulder,
    Up, Down, Left, Right,

    // The analog triggers, pressed while they are pulled far enough.
    LeftTrigger, RightTrigger,
}
