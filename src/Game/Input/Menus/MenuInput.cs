namespace ZentrikFootball;

/// <summary>
/// One player's commands on a menu that moves its own selection: those of his controller, and for player one also those of the
/// keyboard, so that keys alone reach everything.
/// </summary>
public readonly struct MenuInput(Player player)
{
    /// <summary>A stick counts once it is strictly beyond this.</summary>
    public const float StickThreshold = .4f;

    public static readonly MenuInput One = new(Player.One);

    static readonly Key[] commandKeys =
    [
        Key.Left, Key.Right, Key.Up, Key.Down, Key.A, Key.D, Key.W, Key.S,
        Key.Enter, Key.KeypadEnter, Key.Space, Key.Q, Key.E, Key.PageUp, Key.PageDown,
    ];

    static UserManager Users => UserManager.instance;

    bool IsConfirmPressed => Users.Action1WasPressed(player) || Pressed(Key.Enter) || Pressed(Key.KeypadEnter) || Pressed(Key.Space);

    /// <summary>-1 for the left bumper or Q, 1 for the right bumper or E, else 0.</summary>
    public int Bumper =>
        StepOf(Users.LeftBumperWasPressed(player) || Pressed(Key.Q), Users.RightBumperWasPressed(player) || Pressed(Key.E));

    /// <summary>-1 for the left trigger or Page Up, 1 for the right trigger or Page Down, else 0.</summary>
    public int Trigger =>
        StepOf(Users.LeftTriggerWasPressed(player) || Pressed(Key.PageUp), Users.RightTriggerWasPressed(player) || Pressed(Key.PageDown));

    /// <summary>-1, 0 or 1 for the move stick or the direction keys; right is positive.</summary>
    public int X => StepOf(Stick.X) is not 0 and var step ? step : (int)KeyboardDirection.X;

    /// <summary>-1, 0 or 1; up is positive.</summary>
    public int Y => StepOf(Stick.Y) is not 0 and var step ? step : (int)KeyboardDirection.Y;

    /// <summary>A key was struck. That is always a step of its own, so it need not wait for a stick lock to run out.</summary>
    public bool IsKeystroke => commandKeys.Any(Pressed);

    /// <summary>The confirm button was pressed, and not for a control that the mouse points at.</summary>
    public bool IsConfirmed => IsConfirmPressed && !WidgetHost.Current.HasPressedControl;

    /// <summary>The same, and it was meant for this window, not for what stood there before.</summary>
    public bool Confirms(SceneObject window) => IsConfirmed && !WidgetHost.Current.HasJustOpened(window);

    /// <summary>-1, 0 or 1 for one axis of a stick.</summary>
    public static int StepOf(float axis, float threshold = StickThreshold) => StepOf(axis < -threshold, axis > threshold);

    public bool Pressed(Key key) => HasKeyboard && World.Current.Devices.Keys.WasPressed(key);

    static int StepOf(bool negative, bool positive) => negative ? -1 : positive ? 1 : 0;

    bool HasKeyboard => player == Player.One && !World.Current.Devices.WantsText;

    /// <summary>One step at a time: nobody pushes it quite straight.</summary>
    Vector2 Stick => Users.LeftStick(player).AlongLongerAxis();

    Vector2 KeyboardDirection => HasKeyboard ? StickRepeater.KeyboardDirection : Vector2.Zero;
}
