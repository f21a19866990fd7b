namespace ZentrikFootball;

/// <summary>What a player's buttons do in a match: the one place that says so. Outside a match they always do the same.</summary>
static class MatchMoment
{
    enum Activity { None, PlayCall, Snap, Play, Ruling }

    public static PressMoment Of(Player player)
    {
        if (!GUIManager.instance || !MatchManager.Exists())
            return default;
        var side = MatchSide.Of(Game.IsPlayerVsPlayer ? player : Player.One); // one person may use any controller
        var (depth, panel) = FindPanel(side);
        var activity = FindActivity(side);
        return new((int)activity, depth, panel, NeedsLook: activity == Activity.PlayCall);
    }

    /// <summary>A defender moves and switches before the snap as after it, so that the other side's snap spends none of his presses.</summary>
    static Activity FindActivity(MatchSide side)
    {
        if (side.PlayCalling is { audible: false, mainWindow.IsActive: true })
            return Activity.PlayCall;
        if (Game.IsPlayOver)
            return Activity.Ruling;
        return Game.IsPlayInactive && side.IsOnOffense ? Activity.Snap : Activity.Play;
    }

    static (int Depth, object? Panel) FindPanel(MatchSide side)
    {
        var gui = GUIManager.instance;
        if (!gui.AcceptsMatchInput || gui.penaltyGUI.penaltyDecision.IsActive)
            return (2, gui);
        var calls = side.PlayCalling;
        if (calls.mainWindow.IsActive)
            return (calls.audible ? 1 : 0, calls.formationSelectWindow.IsActive ? calls.formationSelectWindow : calls.playSelectWindow);
        var panel = side.PrePlayWindow.OpenPanel;
        return (panel is null ? 0 : 1, panel);
    }
}
