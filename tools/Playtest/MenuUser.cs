namespace ZentrikFootball.Playtest;

/// <summary>Works menus with one device alone: a controller where the session allows controllers, else the mouse.</summary>
public sealed class MenuUser(GameSession session)
{
    const int Pad = 1, MaxFocusSteps = 60;

    /// <summary>Longer than a double click, and than the popup of a week step.</summary>
    const int PauseFrames = 24;

    static readonly (GamepadButton Button, Vector2 Direction)[] directions =
    [
        (GamepadButton.Up, Vector2.UnitY), (GamepadButton.Down, -Vector2.UnitY),
        (GamepadButton.Left, -Vector2.UnitX), (GamepadButton.Right, Vector2.UnitX),
    ];

    /// <summary>Clicks a control, or moves the focus to it and presses the confirm button.</summary>
    public void Use(string caption, int ordinal = 1)
    {
        if (session.AllowsControllers)
            MoveFocusTo(caption, ordinal);
        Use($"{caption} #{ordinal}", $"{GamepadButton.South}");
    }

    /// <summary>For what a controller reaches by buttons of its own, not by the focus.</summary>
    public void Use(string caption, string padButtons)
    {
        new ScriptRunner(session).Run(session.AllowsControllers ? $"pad {Pad} {padButtons}" : $"click {caption}");
        session.Step(PauseFrames);
    }

    /// <summary>From the splash screen to the franchise slots.</summary>
    public void OpenSlots()
    {
        new ScriptRunner(session).Run($"until Press any key\n{(session.AllowsControllers ? $"pad {Pad} South" : "point 800 450")}");
        Use("Franchise");
    }

    /// <summary>Ends the program and continues the first franchise, which must be as it was left.</summary>
    public void Reopen()
    {
        var before = FranchiseManager.self.League;
        session.Restart();
        OpenSlots();
        Use("Continue");
        var after = FranchiseManager.self.League;
        if (StateComparer.FindDifference(before, after) is { } difference)
            throw new ScriptException($"The franchise is not as it was left: league{difference}.");
        if (LeagueInvariants.Check(after) is [_, ..] faults)
            throw new ScriptException(string.Join(' ', faults));
    }

    /// <summary>Steps towards the control, and tries other directions where that leads in a circle.</summary>
    void MoveFocusTo(string caption, int ordinal)
    {
        var target = session.ReadTexts()
            .Where(text => text.Control is { CanTakeFocus: true } && text.Text.Contains(caption, StringComparison.OrdinalIgnoreCase))
            .OrderBy(text => text.Text.Length > caption.Length)
            .DistinctBy(static text => text.Control)
            .ElementAtOrDefault(ordinal - 1) ?? throw new ScriptException($"\"{caption}\" can't take the focus.");
        Dictionary<(Control?, GamepadButton), int> tries = [];
        for (var step = 0; !target.Control!.IsFocused; step++)
        {
            if (step == MaxFocusSteps)
                throw new ScriptException($"The focus doesn't reach \"{caption}\".");
            var focused = session.ReadTexts().Find(static text => text.Control is { IsFocused: true });
            var offset = target.Position - (focused?.Position ?? Vector2.Zero);
            var button = directions
                .MinBy(next => (tries.GetValueOrDefault((focused?.Control, next.Button)), -Vector2.Dot(next.Direction, offset)))
                .Button;
            tries[(focused?.Control, button)] = tries.GetValueOrDefault((focused?.Control, button)) + 1;
            session.Press(Pad, button);
        }
    }
}
