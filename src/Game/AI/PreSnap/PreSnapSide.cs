namespace ZentrikFootball;

/// <summary>The offense or the defense of the coming play, with the user who runs it and his pre-play window.</summary>
readonly record struct PreSnapSide(bool IsPlayerOne)
{
    public static PreSnapSide Offense => new(Game.IsPlayerOneOnOffense);

    public static PreSnapSide Defense => new(Game.IsPlayerOneOnDefense);

    public bool HasUser => IsPlayerOne || Game.IsPlayerVsPlayer;

    public Player User => IsPlayerOne ? Player.One : Player.Two;

    public List<PlayerAI> Players => IsPlayerOne ? PlayersManager.instance.curUserScriptRef : PlayersManager.instance.curCompScriptRef;

    public IEnumerable<PlayerAI> Receivers => Players.Skip(PlayerAI.FirstReceiverSlot);

    public TeamAttributes Roster => IsPlayerOne ? PlayersManager.instance.userTeamAtt : PlayersManager.instance.compTeamAtt;

    public GUI_PrePlayWindow Window => IsPlayerOne ? GUIManager.instance.prePlayWindow : GUIManager.instance.prePlayWindowP2;

    /// <summary>The players whose place in the formation is one of these positions, in slot order.</summary>
    public List<PlayerAI> At(params Position[] positions) => Players.FindAll(player => positions.Contains(player.formationPosition));
}
