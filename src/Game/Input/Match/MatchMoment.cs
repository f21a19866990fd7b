namespace ZentrikFootball;

/// <summary>What a player's buttons do in a match: the one place that says so. Outside a match that never changes.</summary>
static class MatchMoment
{
    /// <summary>
    /// A defender moves and switches before the snap as after it, so he plays already: the other's snap spends none of his presses.
    /// </summary>
    enum Activity { None, PlayCall, Snap, Play, Ruling }

    public static PressMoment Of(Player player)
    {
        if (!GUIManager.instance || !MatchManager.Exists())
            return default;
        var side = MatchSide.Of(Game.IsPlayerVsPlayer ? player : Player.One); // one person may use any controller
        var isCalling = side.PlayCalling is { audible: false, mainWindow.IsActive: true };
        var activity = isCalling ? Activity.PlayCall
            : Game.IsPlayOver ? Activity.Ruling
            : Game.IsPlayInactive && side.IsOnOffense ? Activity.Snap
            : Activity.Play;
        var (depth, panel) = FindPanel(side);
        return new((int)activity, depth, panel, NeedsLook: isCalling);
    }

    static (int Depth, SceneObject? Panel) FindPanel(MatchSide side)
    {
        if (!GUIManager.instance.AcceptsMatchInput || GUIManager.instance.penaltyGUI.penaltyDecision.IsActive)
            return (2, null);
        var calls = side.PlayCalling;
        if (calls.mainWindow.IsActive)
            return (calls.audible ? 1 : 0, calls.formationSelectWindow.IsActive ? calls.formationSelectWindow : calls.playSelectWindow);
        var panel = side.PrePlayWindow.OpenPanel;
        return (panel is null ? 0 : 1, panel);
    }
}
