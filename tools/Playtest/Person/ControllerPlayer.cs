namespace ZentrikFootball.Playtest;

/// <summary>One of two people with a controller each. He always takes the suggested play.</summary>
public sealed class ControllerPlayer(World world, MatchSide side, Gamepad controller, bool isPatient)
    : ScriptedPlayer(world, side, isPatient)
{
    readonly ControllerDriver pad = new(world, controller);

    private protected override InputDriver Input => pad;

    protected override void WorkMenus()
    {
        if (!IsReadingMenus)
            return;
        var playCalling = Side.PlayCalling;
        if (FindDecider() is { } decider)
        {
            if (decider == Side)
                pad.Hold(GamepadButton.South);
        }
        else if (playCalling.mainWindow.IsActive)
        {
            // West takes the suggested play, or the middle card of a kickoff. From any other page East leads back to the suggestion.
            var offersSuggestion = playCalling.formationSelectWindow.IsActive || playCalling.IsKickSet;
            pad.Hold(offersSuggestion ? GamepadButton.West : GamepadButton.East);
        }
        else if (Side.IsOnOffense)
        {
            pad.Hold(Binding.Snap);
        }
    }

    /// <summary>Whose answer the window over the match waits for, if there is one.</summary>
    static MatchSide? FindDecider()
    {
        var gui = GUIManager.instance;
        if (gui.matchupWindow.mainWindow.IsActive)
            return gui.matchupWindow.Chooser;
        if (gui.penaltyGUI.penaltyInformation.IsActive)
            return PenaltyManager.instance.GetPenaltyOnPlay().side.Opponent;
        return gui.IsAtBreak ? MatchSide.User : null;
    }
}
