namespace ZentrikFootball.Playtest;

/// <summary>Player one, with keyboard and mouse.</summary>
public sealed class KeyboardPlayer(World world, bool isPatient = false) : ScriptedPlayer(world, MatchSide.User, isPatient)
{
    /// <summary>What he clicks when it is on offer, the first that he finds.</summary>
    static readonly string[] menuChoices =
    [
        "Heads", "Receive", "Accept", "Start second half", "Continue", "Got it", "Kickoff mid", "Return mid", "Suggested", "Back",
    ];

    int clickIn;

    private protected override InputDriver Input { get; } = new KeyboardDriver(world);

    protected override void WorkMenus()
    {
        if (--clickIn == 0)
            Input.HoldMouse();
        else if (IsReadingMenus)
            AnswerMenu();
    }

    void AnswerMenu()
    {
        var controls = new ScreenReader(World).ReadTexts().FindAll(static text => text.Control is { IsInteractable: true });
        var choice = menuChoices.Select(caption => controls.Find(text => text.Text.Equals(caption, StringComparison.OrdinalIgnoreCase)))
            .FirstOrDefault(static found => found is not null);
        if (choice is not null)
        {
            Input.Point(choice.Position);
            clickIn = 2;
        }
        else if (Game.IsPlayerOneOnOffense)
        {
            Input.Hold(Binding.Snap);
        }
    }
}
