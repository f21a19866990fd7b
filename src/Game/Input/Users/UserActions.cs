using System;

namespace ControllerSupport;

/// <summary>The actions of one user with their default bindings. The keyboard's set has only the move stick and the wheel.</summary>
public sealed class UserActions
{
    public readonly UserAction? Action1, Action2, Action3, Action4;
    public readonly UserAction Left, Right, Up, Down;
    public readonly UserAction? Start, Options, Menu, Back, View;
    public readonly UserAction? LeftBumper, RightBumper, LeftTrigger, RightTrigger, RightStickButton, LeftStickButton;
    public readonly UserAction? RightStickUp, RightStickDown, RightStickLeft, RightStickRight;

    /// <summary>The move stick.</summary>
    public readonly StickAction RotateLeft;

    /// <summary>The right stick.</summary>
    public readonly StickAction? RotateRight;

    public readonly UserAction? DPadButtonLeft, DPadButtonRight, DPadButtonUp, DPadButtonDown;
    public readonly UserAction? ScrollWheel;

    UserActions(bool joystick)
    {
        Left = Move(nameof(Left), GamepadButton.Left, static pad => -pad.LeftStick.X, Key.Left, Key.A);
        Right = Move(nameof(Right), GamepadButton.Right, static pad => pad.LeftStick.X, Key.Right, Key.D);
        Up = Move(nameof(Up), GamepadButton.Up, static pad => pad.LeftStick.Y, Key.Up, Key.W);
        Down = Move(nameof(Down), GamepadButton.Down, static pad => -pad.LeftStick.Y, Key.Down, Key.S);
        RotateLeft = new(Left, Right, Down, Up);
        if (!joystick)
        {
            ScrollWheel = new(this, nameof(ScrollWheel));
            return;
        }

        Action1 = Bind(nameof(Action1), GamepadButton.South);
        Action2 = Bind(nameof(Action2), GamepadButton.East);
        Action3 = Bind(nameof(Action3), GamepadButton.West);
        Action4 = Bind(nameof(Action4), GamepadButton.North);

        // Makers have different names for the same two system buttons.
        Start = Bind(nameof(Start), GamepadButton.Start);
        Options = Bind(nameof(Options), GamepadButton.Start);
        Menu = Bind(nameof(Menu), GamepadButton.Start);
        Back = Bind(nameof(Back), GamepadButton.Back);
        View = Bind(nameof(View), GamepadButton.Back);

        LeftBumper = Bind(nameof(LeftBumper), GamepadButton.LeftShoulder);
        RightBumper = Bind(nameof(RightBumper), GamepadButton.RightShoulder);
        LeftTrigger = Bind(nameof(LeftTrigger), GamepadButton.LeftTrigger);
        RightTrigger = Bind(nameof(RightTrigger), GamepadButton.RightTrigger);
        RightStickButton = Bind(nameof(RightStickButton), GamepadButton.RightStick);
        LeftStickButton = Bind(nameof(LeftStickButton), GamepadButton.LeftStick);
        DPadButtonLeft = Bind(nameof(DPadButtonLeft), GamepadButton.Left);
        DPadButtonRight = Bind(nameof(DPadButtonRight), GamepadButton.Right);
        DPadButtonUp = Bind(nameof(DPadButtonUp), GamepadButton.Up);
        DPadButtonDown = Bind(nameof(DPadButtonDown), GamepadButton.Down);

        RightStickUp = new(this, nameof(RightStickUp)) { Axis = static pad => pad.RightStick.Y };
        RightStickDown = new(this, nameof(RightStickDown)) { Axis = static pad => -pad.RightStick.Y };
        RightStickLeft = new(this, nameof(RightStickLeft)) { Axis = static pad => -pad.RightStick.X };
        RightStickRight = new(this, nameof(RightStickRight)) { Axis = static pad => pad.RightStick.X };
        RotateRight = new(RightStickLeft, RightStickRight, RightStickDown, RightStickUp);

        UserAction Bind(string name, GamepadButton button) => new(this, name) { Button = button };

        UserAction Move(string name, GamepadButton button, Func<Gamepad, float> axis, params Key[] keys) =>
            joystick ? new(this, name) { Button = button, Axis = axis } : new(this, name) { Keys = keys };
    }

    /// <summary>The controller that the set reads; null for the keyboard's.</summary>
    public Gamepad? Device { get; set; }

    public static UserActions CreateWithJoystickBindings() => new(joystick: true);

    public static UserActions CreateWithKeyboardBindings() => new(joystick: false);
}
