using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// After the ruling: scores the play, hands the ball over, and offers the next call.
public sealed partial class PlayManager
{
    /// <summary>Ends the ruling. Spot and down have been settled by now.</summary>
    public void CleanUpPlay()
    {
        if (Phase != PlayPhase.Ruling)
            return;
        ClearField();
        var isKickoffNext = false;
        if (Game.PET_IsPenalty)
        {
            SettlePenalty();
        }
        else
        {
            isKickoffNext = SettlePlay();
            Match.OfferComputerTimeouts();
        }
        Ball.ResetColliderSize();
        Players.ReleaseBall();
        OfferNextPlay(isKickoffNext);
        Phase = PlayPhase.Calling;
    }

    void ClearField()
    {
        Match.playclockTimeManager.StopAndReset();
        Match.SetBallState(BallState.PlayOver);
        Match.cameraScript.ForceUnflip();
        playSelectedOff = playSelectedDef = savedFlip = false;
        Ball.toss = false;
        if (Game.IsKickoff)
        {
            Gridiron.tee.SetActive(false);
            Gridiron.firstDownLine.SetActive(true);
            Gridiron.lineOfScrimmage.SetActive(true);
        }
        Players.EndPassing();
        Players.passTargetScript = null;
        foreach (var player in Players.Everyone)
            FatigueManager.RunDistance(player);
        FatigueManager.RecoverAllPlayers();
        Players.DeactivatePlayers();
        Players.ReleaseUserPlayers();
    }

    /// <summary>Only a loss of down on fourth down changes possession.</summary>
    static void SettlePenalty()
    {
        if (Match.down <= DownText.LastDown || Game.IsRunningPAT)
            return;
        Match.ChangePossession(ChangePosType.Location, GOAL_LINE - Match.ballOn);
    }

    /// <returns>Whether a kickoff comes next.</returns>
    bool SettlePlay()
    {
        if (LastPlay.IsSafety)
            ScoreSafety();
        else if (LastPlay.IsFirstDown)
            MoveChains();

        if (Game.PET_IsTouchdown && Game.IsNotRunningPAT)
        {
            ScoreTouchdown();
            return false;
        }
        if (Game.PET_IsTouchdown)
            Match.AddScore(Game.IsTurnover ? MatchManager.Safety : MatchManager.ConversionPoints);
        if (LastPlay.IsSafety || Game.IsRunningPAT || Game.PET_IsMadeFG)
        {
            Match.ChangePossession(ChangePosType.TeamScored);
            return true;
        }
        SettlePossession();
        return false;
    }

    void ScoreSafety()
    {
        ShowBanner("SAFETY");
        Match.AddScore(MatchManager.Safety);
        playEndType = PlayEndType.Safety;
    }

    static void MoveChains()
    {
        if (LastPlay.Down == 3)
            Game.Offense.TeamStats.thirdDownSuc++;
        Stats.driveFirstDowns++;
        Match.SetFirstDown();
    }

    static void ScoreTouchdown()
    {
        if (Game.IsTurnover)
            Stats.EndDrive();
        if (Game.IsTurnover || Game.IsKickoff)
            Match.SetOffense(Game.IsTurnover ? Game.Defense : Game.Offense);
        Match.AddScore(MatchManager.TouchdownPoints);
        Gridiron.firstDownLine.SetActive(false);
        Match.BeginTry();
    }

    static void SettlePossession()
    {
        if (Game.IsKickoff && Game.IsNotTurnover)
        {
            // The kicking team has recovered its own kick.
            Announcer.ExpectDrive();
            Match.SetFirstDown();
            Stats.EndDrive();
            Match.SetOffense(Game.Offense);
        }
        else if (Game.IsPuntOrKickoff)
        {
            Match.ChangePossession(Game.IsPunt ? ChangePosType.Punted : ChangePosType.KickedOff);
        }
        else if (Game.IsTurnover || Game.PET_IsMissedFG || Match.down > DownText.LastDown)
        {
            Gui.formationInd.SetActive(false);
            Match.ChangePossession(ChangePosType.AtPos);
        }
    }

    /// <summary>Before player one picks his defense, since he sees the personnel.</summary>
    public void CallForComputersOffense()
    {
        if (!Game.IsPlayerOneOnDefense || !Game.IsAgainstComputer)
            return;
        savedOffPlay = GetOffPlay();
        if (!MatchSide.User.PlayCalling.IsKickSet) // A kickoff comes first.
            Gui.SetFormationText(savedOffPlay.GetFormation().GetPersonnel());
    }

    void OfferNextPlay(bool isKickoffNext)
    {
        CallForComputersOffense(); // The screen offers defenses against it.
        // A kickoff's screens have been opened by the change of possession.
        if (!isKickoffNext && (!Match.IsTimeUp || Match.extendTime))
            PlayCallingScreens.Show();
        Gridiron.markers.ShowLineOfScrimmage(Match.ballOn);
        Gridiron.SetYardLine();
        if (Game.IsKickoff || isKickoffNext)
            Gui.formationInd.SetActive(false);
        if (Game.IsNotAIvsAI)
            Hud.SetVisibleTimer(MatchUIManager.TimerIdle);
        Ball.FreezeAfterPlay();
        Match.cameraScript.resetCamera();
        Hud.HideActivePlayerNameAndStatusP2();
    }
}
