namespace ZentrikFootball;

/// <summary>Taps and swipes on the field, by finger or mouse, and player one's direction from whichever device gives one.</summary>
public sealed class MobileControllerManager : GestureDetector<MobileControllerManager>
{
    /// <summary>Clock seconds that one press of the button runs off.</summary>
    const float RunClockStep = 1;

    /// <summary>The fraction of the screen's height below which new touches are ignored.</summary>
    public float yThreshholdPercent;

    /// <summary>Pixels: the least movement of a swipe and the most of a tap. A hand on a mouse slips a few during a click.</summary>
    public float sensitivity = 40;

    public OnScreenControl? onScreenJoystick;

    /// <summary>Log every phase of a touch, swipes and taps, and the direction of the stick.</summary>
    public bool printTouchDebugStatements, printSwipeTouchDebugStatements, printJoyStickTouchDebugStatements;

    bool enableTouch;
    Vector2 lastPosition;

    /// <summary>The on-screen stick and buttons are wanted. They only appear while a touch screen is in use.</summary>
    public bool ShowsOnScreenControls { get; private set; }

    protected override bool IsEnabled => enableTouch;

    public void ShowOnScreenControls(bool show)
    {
        if (Game.HasHumanControl)
            ShowsOnScreenControls = enableTouch = show;
    }

    public void ToggleOnScreenControls() => ShowOnScreenControls(!ShowsOnScreenControls);

    public void EnableTouches(bool enable) => enableTouch = enable;

    public void ToggleEnableTouches() => enableTouch = !enableTouch;

    public Vector2 GetAnologInput()
    {
        if (onScreenJoystick && onScreenJoystick.IsHeld)
            return onScreenJoystick.Direction;
        var keys = StickRepeater.KeyboardDirection;
        return keys != Vector2.Zero ? Vector2.Normalize(keys) : UserManager.instance.LeftStick(Player.One);
    }

    public void PlayerRunClock() => TimeManager.RunClockIfAllowed(RunClockStep);

    public bool IsAboveThreshhold(Touch touch) => touch.Position.Y >= yThreshholdPercent * SceneObject.World.Display.Size.Y;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (printJoyStickTouchDebugStatements)
            LogPositive("joyStickDirection", GetAnologInput());
    }

    protected override void LogTouch(Touch touch)
    {
        if (printTouchDebugStatements)
            Log.Info($"{touch.Finger} TouchPhase.{touch.Phase}");
    }

    /// <summary>A second finger counts only while the first one steers. Touches on the interface are not meant for the field.</summary>
    protected override bool Accepts(Touch touch, int index)
    {
        if (!GUIManager.instance || !GUIManager.instance.AcceptsMatchInput || !IsAboveThreshhold(touch))
            return false;
        return !WidgetHost.Current.IsTouchable(touch.Position) && (index == 0 || onScreenJoystick && onScreenJoystick.IsHeld);
    }

    protected override bool IsTaken(long finger) => OnScreenControl.IsHolding(finger);

    protected override void TouchBegan(Touch touch)
    {
        lastPosition = touch.Position;
        base.TouchBegan(touch);
        // During a play the touch has just switched to the defender nearest the ball; cycling on would undo that.
        if (Game.IsPlayActive)
            return;
        var isRightHalf = touch.Position.X > SceneObject.World.Display.Size.X / 2;
        NotificationCenter.Broadcast(isRightHalf ? NotificationIDs.cycleDefensePlayerRight : NotificationIDs.cycleDefensePlayerLeft);
    }

    protected override void TouchMoved(Touch touch)
    {
        var movement = touch.Position - lastPosition;
        if (movement.Length() < sensitivity || !CanDoSwipeAction())
            return;
        lastPosition = touch.Position;
        var direction = SnapToDirection(movement);
        if (printSwipeTouchDebugStatements)
            Log.Info($"Swipe {direction}");
        SendSwipe(direction);
    }

    protected override void TouchEnded(Touch touch)
    {
        if (Vector2.Distance(beganPosition, touch.Position) >= sensitivity)
            return;
        if (printSwipeTouchDebugStatements)
            LogPositive("tapPosition", touch.Position);
        SendTap(touch);
    }

    static void LogPositive(string name, Vector2 value)
    {
        if (value.X > 0)
            Log.Info($"{name}.x: {value.X}");
        if (value.Y > 0)
            Log.Info($"{name}.y: {value.Y}");
    }
}
