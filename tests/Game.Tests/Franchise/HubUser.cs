using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>Works the real game's franchise with the mouse alone, or with a controller alone.</summary>
sealed class HubUser : IDisposable
{
    const int Pad = 1, MaxFocusSteps = 60;

    /// <summary>Longer than a double click, and than the popup of a week step.</summary>
    const int PauseFrames = 24;

    static readonly (GamepadButton Button, Vector2 Way)[] directions =
    [
        (GamepadButton.Up, Vector2.UnitY), (GamepadButton.Down, -Vector2.UnitY),
        (GamepadButton.Left, -Vector2.UnitX), (GamepadButton.Right, Vector2.UnitX),
    ];

    public HubUser(bool usesPad = false)
    {
        UsesPad = usesPad;
        Session = new(new() { AllowsControllers = usesPad });
    }

    public GameSession Session { get; }
    public bool UsesPad { get; }

    public void Dispose() => Session.Dispose();

    public void OpenSlots()
    {
        Session.Play($"until Press any key\n{(UsesPad ? "pad 1 South" : "point 800 450")}");
        Press("Franchise");
    }

    public void CreateFranchise()
    {
        OpenSlots();
        Press("Start", "Start franchise");
    }

    public void Press(params string[] captions)
    {
        foreach (var caption in captions)
            Press(caption, ordinal: 1);
    }

    public void Press(string caption, int ordinal)
    {
        if (UsesPad)
            MoveFocusTo(caption, ordinal);
        Use($"{caption} #{ordinal}", "South");
    }

    /// <summary>For what a controller reaches by buttons of its own, not by the focus.</summary>
    public void Use(string caption, string padButtons)
    {
        Session.Play(UsesPad ? $"pad {Pad} {padButtons}" : $"click {caption}");
        Session.Step(PauseFrames);
    }

    public void Back() => Use("Back", "East");

    public void Sees(string text) => Assert.True(Session.Shows(text), $"No \"{text}\" among:\n{Session.Describe()}");

    /// <summary>Ends the program and continues the franchise, which must be as it was left.</summary>
    public void Restart()
    {
        var before = SeasonRun.HashOf(FranchiseManager.self.League);
        Session.Restart();
        OpenSlots();
        Press("Continue");
        Assert.Equal(before, SeasonRun.HashOf(FranchiseManager.self.League));
        Assert.Empty(LeagueInvariants.Check(FranchiseManager.self.League));
    }

    void MoveFocusTo(string caption, int ordinal)
    {
        var target = Session.ReadTexts()
            .Where(text => text.Control is { CanTakeFocus: true } && text.Text.Contains(caption, StringComparison.OrdinalIgnoreCase))
            .OrderBy(text => text.Text.Length > caption.Length)
            .DistinctBy(static text => text.Control)
            .ElementAtOrDefault(ordinal - 1);
        Assert.True(target is not null, $"\"{caption}\" can't take the focus among:\n{Session.Describe()}");
        Dictionary<(Control?, GamepadButton), int> tries = [];
        for (var step = 0; step < MaxFocusSteps && !target.Control!.IsFocused; step++)
        {
            var focused = Session.ReadTexts().Find(static text => text.Control is { IsFocused: true });
            var offset = target.Position - (focused?.Position ?? Vector2.Zero);
            var button = directions
                .MinBy(direction => (tries.GetValueOrDefault((focused?.Control, direction.Button)), -Vector2.Dot(direction.Way, offset)))
                .Button;
            tries[(focused?.Control, button)] = tries.GetValueOrDefault((focused?.Control, button)) + 1;
            Session.Press(Pad, button);
        }
        Assert.True(target.Control!.IsFocused, $"The focus doesn't reach \"{caption}\" among:\n{Session.Describe()}");
    }
}
