namespace ZentrikFootball.Playtest;

/// <summary>
/// Plays player one's side of a match with keyboard and mouse alone. He sees what the screen shows, knows nobody's assignment or
/// ratings, and takes a fresh look five times a second.
/// </summary>
public sealed class ScriptedPlayer(World world, bool isPatient = false)
{
    const int MenuFrames = 30;

    /// <summary>A person stops the bar a little short of its top.</summary>
    const float KickAt = .9f;

    /// <summary>What he clicks when it is on offer, the first that he finds.</summary>
    static readonly string[] menuChoices =
    [
        "Heads", "Receive", "Accept", "Start second half", "Continue", "Got it", "Kickoff mid", "Return mid", "Suggested", "Back",
    ];

    readonly InputDriver input = new(world);
    readonly FieldPlayer field = new(isPatient);
    int clickIn;

    /// <summary>Before every frame.</summary>
    public void Act()
    {
        var match = MatchManager.instance;
        if (Game.IsPlayActive)
            field.Act(input, match.playTimer);
        else if (match.IsKick())
            Kick(match.kickScript);
        else if (--clickIn == 0)
            input.HoldButton();
        else if (world.Clock.Frame % MenuFrames == 0)
            WorkMenus();
        input.Flush();
    }

    /// <summary>Turns the arrow towards the middle of the goal, then waits for the bar.</summary>
    void Kick(KickControlScript meter)
    {
        const float SpreadOfAim = 10, CloseEnough = .5f;
        var miss = Game.IsFG ? meter.kickArrow.Transform.Position.X + meter.GetKickDirection() * SpreadOfAim : 0;
        if (MathF.Abs(miss) > CloseEnough)
            input.Steer(new(-miss, 0));
        else if (meter.powerBar.FillAmount >= KickAt && world.Clock.Frame % 2 == 0)
            input.Hold(Key.Space);
    }

    void WorkMenus()
    {
        var controls = new ScreenReader(world).ReadTexts().FindAll(static text => text.Control is { IsInteractable: true });
        var choice = menuChoices.Select(caption => controls.Find(text => text.Text.Equals(caption, StringComparison.OrdinalIgnoreCase)))
            .FirstOrDefault(static found => found is not null);
        if (choice is not null)
        {
            input.Point(choice.Position);
            clickIn = 2;
        }
        else if (Game.IsPlayerOneOnOffense)
        {
            input.Hold(Key.Space);
        }
    }
}
