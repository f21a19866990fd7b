namespace ZentrikFootball;

// The rings and name plates that follow the controlled players and the ball carrier.
public sealed partial class MatchUIManager
{
    /// <summary>The part of the circle that a full fatigue or sprint arc takes.</summary>
    public const float FullArc = .4f;

    static readonly Color playerOneRing = Color.Of(0, 0, 125, 210);
    static readonly Color playerTwoRing = Color.Of(125, 0, 0, 210);
    static readonly Color computerRing = Color.Of(195, 200, 205, 210), computerRingOnSnow = Palette.DarkBlue.WithAlpha(.82f);

    public PlayerStatusManager playerStatus = null!, playerStatusP2 = null!;

    public static void UpdatePlayerNameAndStatus(PlayerAI player, PlayerStatusManager status)
    {
        status.Player = player;
        status.trans.Position = player.playerTrans.Position + new Vector3(0, TurfMarker.Height, 0);
        status.trans.EulerAngles = new(90, MatchManager.instance.cameraScript.GetYRotation(), 0);
        status.fatigueCircle.FillAmount = player.fatigue / FatigueManager.Fresh * FullArc;
        status.sprintCircle.FillAmount = player.sprint / PlayerAI.SprintTicks * FullArc;
    }

    public void UpdatePlayerNamesAndStatuses(bool userOnOffense)
    {
        if (Game.IsPlaybookVisible)
            return;
        var players = PlayersManager.instance;
        var isBeforeKick = (Game.IsKickoff || Game.IsFG) && !Game.BallIsThrown;
        if (isBeforeKick && userOnOffense)
        {
            UpdatePlayerNameAndStatus(MatchSide.User.Eleven[Slot.Kicker], playerStatus);
            return;
        }
        if (players.userPlayer)
            UpdatePlayerNameAndStatus(players.userPlayerScript!, playerStatus);
        if (isBeforeKick)
            UpdatePlayerNameAndStatus(MatchSide.Comp.Eleven[Slot.Kicker], playerStatusP2);
        else if (players.ballHolder && userOnOffense == Game.IsTurnover)
            UpdatePlayerNameAndStatus(players.ballHolderScript!, playerStatusP2);
        else if (Game.IsPlayerVsPlayer && players.userPlayerP2)
            UpdatePlayerNameAndStatus(players.userPlayerScriptP2!, playerStatusP2);
    }

    public void ShowActivePlayerNameAndStatus(PlayerAI player) => ShowStatus(player, playerStatus, Game.IsNotAIvsAI, Game.HasHumanControl);

    public void ShowActivePlayerNameAndStatusP2(PlayerAI player) =>
        ShowStatus(player, playerStatusP2, Game.IsPlayerVsPlayer, Game.IsPlayerVsPlayer);

    public void HideActivePlayerNameAndStatus() => playerStatus.mainGO.SetActive(false);

    public void HideActivePlayerNameAndStatusP2() => playerStatusP2.mainGO.SetActive(false);

    static void ShowStatus(PlayerAI player, PlayerStatusManager status, bool showsFatigue, bool showsSprint)
    {
        UpdatePlayerNameAndStatus(player, status);
        status.fatigueGO.SetActive(showsFatigue);
        status.sprintGO.SetActive(showsSprint);
        status.mainGO.SetActive(true);
    }

    void ColorStatusRings()
    {
        var computer = MatchWeather.IsSnow ? computerRingOnSnow : computerRing;
        playerStatus.mainCircle.Color = Game.HasHumanControl ? playerOneRing : computer;
        playerStatusP2.mainCircle.Color = Game.IsPlayerVsPlayer ? playerTwoRing : computer;
        playerStatus.namePlate.SetColor(Game.HasHumanControl ? NamePlate.ColorOf(MatchSide.User) : Palette.DarkBlue);
        playerStatusP2.namePlate.SetColor(Game.IsPlayerVsPlayer ? NamePlate.ColorOf(MatchSide.Comp) : Palette.DarkBlue);
    }
}
