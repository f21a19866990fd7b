namespace ZentrikFootball;

// Stick, wheel and controller buttons. Keys and clicks reach the screen through its buttons.
public sealed partial class PlaybookManager
{
    /// <summary>Real seconds. A touchpad reports one stroke over many frames, which would run through all pages.</summary>
    const float WheelPause = .2f;

    /// <summary>One for each panel: a direction that is still held when a panel opens doesn't work it.</summary>
    readonly StickRepeater formationStick = new(), pageStick = new();

    double nextWheelTime;

    static UserManager Users => UserManager.instance;

    protected override void OnFrame()
    {
        if (!mainWindow.IsActive || !GUIManager.instance.AcceptsMatchInput)
            return;
        var wheel = player == Player.One ? Math.Sign(SceneObject.World.Devices.Pointer.WheelNotches) : 0;
        if (formationSelectWindow.IsActive)
            ReadFormationInput(formationStick.ReadStep(player), wheel);
        else if (playSelectWindow.IsActive)
            ReadPageInput(pageStick.ReadStep(player) ?? TakeWheelStep(wheel));
        if (mainWindow.IsActive && !audible && Users.RightBumperWasPressed(player))
            OpenSubstitutions();
    }

    protected override void OnLateFrame()
    {
        if (mainWindow.IsActive)
            roleText.Text = IsKickSet ? "" : audible ? "Audible" : onOffense ? "Offense" : "Defense";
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
        if (suggestedPlayBtn.IsActive && Users.LeftBumperWasPressed(player))
            PickSuggestedPlay();
        else if (FindPressedCard() is { } card && PlayOn(card) is not null)
            SelectPlay(card);
        else if (Users.Action2WasPressed(player))
            ReturnToFormationSelect();
    }

    /// <summary>A play that stands alone answers to each button, or whoever presses only one would never get past a try.</summary>
    int? FindPressedCard()
    {
        int? pressed = Users.Action4WasPressed(player) ? 0
            : Users.Action3WasPressed(player) ? 1
            : Users.Action1WasPressed(player) ? 2
            : null;
        return pressed is not null && offered.Count == 1 ? 0 : pressed;
    }
}
