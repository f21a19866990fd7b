using System.Collections;
using static ZentrikFootball.FieldObjectsManager;

namespace ZentrikFootball;

/// <summary>The flag in the score bar, and the window in which the side that did not foul accepts or declines.</summary>
public sealed class GUI_Penalties : Component
{
    // Game seconds until the computer marks its choice, and until it applies it.
    const float DecideDelay = 2.5f;
    const float ApplyDelay = 1;

    public SceneObject scorebarIndicator = null!, downAndDistance = null!, penaltyDecision = null!, penaltyInformation = null!;
    public Label playerNumberAndName = null!, playerPosition = null!, penaltyAgainst = null!, penaltyText = null!;
    public Label penaltyYardsText = null!, penaltyDecisionText = null!;
    public Label penaltyAcceptDownAndDistance = null!, penaltyDeclineDownAndDistance = null!;
    public Button penaltyAccept = null!, penaltyDecline = null!;
    public Image penaltyPlayerImage = null!, teamLogoImage_Accept = null!, teamLogoImage_Info = null!;
    public Image teamLogoBG_Accept = null!, teamLogoBG_Info = null!;

    Penalty penalty;

    MatchSide PenalizedSide => penalty.side;

    /// <summary>The side that accepts or declines.</summary>
    public MatchSide Decider => PenalizedSide.Opponent;

    /// <summary>Abandons the pending play for a flag before the snap. The after-play routine shows all other flags.</summary>
    public IEnumerator ShowPenalty(float showInBarWaitTime)
    {
        PopupStats.self.HideWindow();
        penalty = PenaltyManager.instance.GetPenaltyOnPlay();
        if (penalty.GetPenaltyType() == PenaltyType.None)
            yield break;
        MatchManager.instance.ResetPlay();
        if (penalty.GetPenaltyTime() != PenaltyTime.PrePlay)
            yield break;
        ShowPenaltyInScoreClock();
        yield return RoutineUtil.WaitAtDefaultSpeed(showInBarWaitTime);
        ShowPenaltyDecision(penalty, Game.IsPlayerVsPlayer || Game.IsNotAIvsAI && !PenalizedSide.IsUser);
    }

    public void ShowPenaltyDecision(Penalty penaltyOnPlay, bool userCanDecide)
    {
        penalty = penaltyOnPlay;
        MatchManager.instance.playclockTimeManager.StopAndReset();
        ShowPenaltyInScoreClock();
        ClearScreen();
        ShowFoul();
        ShowChoices();
        penaltyAccept.IsInteractable = penaltyDecline.IsInteractable = userCanDecide;
        penaltyDecision.SetActive(true);
        penaltyInformation.SetActive(true);
        StopRoutines();
        if (userCanDecide)
            SceneObject.World.Devices.Pointer.IsVisible = true;
        else
            StartRoutine(ShowPenaltyAndDecideForAI(Decider));
    }

    public void AcceptPenalty()
    {
        var commentary = AudioManager.self.commentary;
        commentary.announcer.PlayAcceptPenalty();
        PenaltyManager.instance.isPenaltyAccepted = true;
        commentary.analyst.PlayCommentOnPlay_Penalty(penalty);
        EndPlay();
    }

    public void DeclinePenalty()
    {
        AudioManager.self.commentary.announcer.PlayDeclinePenalty();
        PenaltyManager.instance.isPenaltyAccepted = false;
        EndPlay();
    }

    public void HidePenalty()
    {
        penaltyDecision.SetActive(false);
        penaltyInformation.SetActive(false);
        penaltyAccept.Fill = penaltyDecline.Fill = null;
        HidePenaltyInScoreClock();
        MatchUIManager.instance.ResetPlayClock();
    }

    public void ShowPenaltyInScoreClock() => ShowFlag(true);

    public void HidePenaltyInScoreClock() => ShowFlag(false);

    protected override void OnFrame()
    {
        if (!penaltyInformation.IsActive || !penaltyAccept.IsInteractable || !GUIManager.instance.AcceptsMatchInput
            || WidgetHost.Current.HasJustOpened(penaltyDecision))
            return;
        var decider = Decider.Control.User;
        if (UserManager.instance.Action1WasPressed(decider))
            AcceptPenalty();
        else if (UserManager.instance.Action2WasPressed(decider))
            DeclinePenalty();
    }

    /// <summary>A delay of game can be called while a play is still being chosen or adjusted.</summary>
    static void ClearScreen()
    {
        MatchUIManager.instance.HideOnScreenButtons();
        PopupStats.self.HideWindow();
        PlayCallingScreens.Hide();
    }

    void ShowFlag(bool isShown)
    {
        scorebarIndicator.SetActive(isShown);
        downAndDistance.SetActive(!isShown);
    }

    void ShowFoul()
    {
        var side = PenalizedSide;
        var player = penalty.GetPenalizedPlayer();
        penaltyPlayerImage.Sprite =
            PortraitManager.self.GetPlayerPortrait(player.GetSkin(), player.GetPortrait(), player.GetPlayerIndex(), side.IsUser);
        playerNumberAndName.Text = $"{player.GetJerseyNumber()} | {player.FIRSTNAME} {player.LASTNAME} ({side.Abbreviation})";
        playerPosition.Text = PlayerCharacteristics.GetLongPositionName(player.GetPosition()) ?? "";
        penaltyAgainst.Text = "AGAINST THE " + penalty.GetOffenseOrDefense().ToUpperInvariant();
        penaltyYardsText.Text = DescribeCost();
        penaltyText.Text = $"{penalty.GetPenaltyText()}: {penaltyYardsText.Text}";
        side.Show(teamLogoImage_Info, teamLogoBG_Info);
    }

    string DescribeCost()
    {
        var yards = penalty.GetPenaltyYards();
        // The new spot names the receivers: beside the kicker, "own" would be his.
        if (penalty.GetPenaltyType() == PenaltyType.KickoffOutOfBounds)
            return $"{Decider.Abbreviation} {GetYardLineByFieldLocation(KICKOFF_OOB_LOCATION)}";
        return MatchManager.instance.IsHalfTheDistance(yards) ? "Half the distance" : $"{Math.Abs(yards)} YDS";
    }

    void ShowChoices()
    {
        var match = MatchManager.instance;
        var downIfAccepted = penalty.GetPenaltyDownResult() switch
        {
            PenaltyDownResult.LossOfDown => match.beforePlay.Down + 1,
            PenaltyDownResult.FirstDown => 1,
            _ => match.beforePlay.Down,
        };
        penaltyAcceptDownAndDistance.Text = match.GetAcceptPenaltyDownAndDistance(penalty.GetPenaltyYards(), downIfAccepted);
        penaltyDeclineDownAndDistance.Text = match.GetDeclinePenaltyDownAndDistance();
        penaltyDecisionText.Text = Decider.Abbreviation + " CHOOSE";
        Decider.Show(teamLogoImage_Accept, teamLogoBG_Accept);
    }

    IEnumerator ShowPenaltyAndDecideForAI(MatchSide decider)
    {
        yield return RoutineUtil.WaitAtDefaultSpeed(DecideDelay);
        var chosen = PenaltyManager.instance.DecidePenaltyForAI(decider) ? penaltyAccept : penaltyDecline;
        chosen.Fill = Palette.BrightBlue;
        yield return RoutineUtil.WaitAtDefaultSpeed(ApplyDelay);
        chosen.Action!();
    }

    void EndPlay()
    {
        HidePenalty();
        MatchManager.instance.EndPlay(PlayEndType.Penalty);
    }
}
