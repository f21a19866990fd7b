namespace ZentrikFootball;

// Stick, wheel and controller buttons. Keys and clicks reach the screen through its buttons.
public sealed partial class PlaybookManager
{
    /// <summary>Real seconds. A touchpad reports one stroke over many frames, which would run through all pages.</summary>
    const float WheelPause = .2f;

    readonly StickRepeater stick = new();

    /// <summary>Of the bottom button, begun in a menu.</summary>
    readonly PressSeries menuPresses = new();

    double nextWheelTime;

    /// <summary>The press that opened the screen must not also act on it.</summary>
    bool wasOpen;

    static UserManager Users => UserManager.instance;

    protected override void OnFrame()
    {
        if (Users.Action1WasPressed(player) && IsMeantForMenu() || !wasOpen || !mainWindow.IsActive || !GUIManager.instance.AcceptsMatchInput)
            return;
        var wheel = player == Player.One ? Math.Sign(SceneObject.World.Devices.Pointer.WheelNotches) : 0;
        if (formationSelectWindow.IsActive)
            ReadFormationInput(stick.ReadStep(player), wheel);
        else if (playSelectWindow.IsActive)
            ReadPageInput(stick.ReadStep(player) ?? TakeWheelStep(wheel));
        if (mainWindow.IsActive && !audible && Users.RightBumperWasPressed(player))
            OpenSubstitutions();
    }

    protected override void OnLateFrame()
    {
        wasOpen = mainWindow.IsActive;
        if (wasOpen)
            roleText.Text = IsKickSet ? "" : audible ? "Audible" : onOffense ? "Offense" : "Defense";
    }

    /// <summary>The rest of a double press that has closed a menu would call a play that nobody has seen.</summary>
    bool IsMeantForMenu()
    {
        if (GUIManager.instance.AcceptsMatchInput)
            return menuPresses.TryRepeat();
        menuPresses.Start();
        return true;
    }

    void ReadFormationInput(Direction? step, int wheel)
    {
        if (wheel != 0)
            ScrollListTo(formationListStartIndex - wheel);
        if (step is Direction.Up or Direction.Down)
            Preview(baseFormationIndex + (step == Direction.Up ? -1 : 1));
        else if (step is not null)
            StepSubFormation(step == Direction.Left ? -1 : 1);
        if (Users.Action1WasPressed(player))
            SelectFormation();
        else if (Users.Action3WasPressed(player))
            PickSuggestedPlay();
    }

    Direction? TakeWheelStep(int wheel)
    {
        var now = SceneObject.World.Clock.RealTime;
        if (wheel == 0 || now < nextWheelTime)
            return null;
        nextWheelTime = now + WheelPause;
        return wheel > 0 ? Direction.Up : Direction.Down;
    }

    void ReadPageInput(Direction? step)
    {
        if (step == Direction.Up)
            ScrollPlaySelectUp();
        else if (step == Direction.Down)
            ScrollPlaySelectDown();
        if (flipPlayBtn.IsActive && Users.LeftBumperWasPressed(player))
            ToggleFlip();
        if (FindPressedCard() is { } card && PlayOn(card) is not null)
            SelectPlay(card);
        else if (Users.Action2WasPressed(player))
            ReturnToFormationSelect();
    }

    int? FindPressedCard()
    {
        if (Users.Action4WasPressed(player))
            return 0;
        if (Users.Action3WasPressed(player))
            return 1;
        return Users.Action1WasPressed(player) ? 2 : null;
    }
}
