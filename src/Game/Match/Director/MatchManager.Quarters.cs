using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The end of a quarter, halftime, overtime and the final whistle.
public sealed partial class MatchManager
{
    const int LockdownYards = 199;

    /// <summary>The next play has been offered, and it is no try, so the quarter may end.</summary>
    public bool checkForEnd => Play.playIsCleanedUp && !runningPat;

    bool HasQuarterRunOut => checkForEnd && !extendTime && SecondsLeft < 1 && !Game.GameIsOver;

    /// <summary>The last play has been ruled on, and somebody leads. Only the final whistle is missing.</summary>
    public bool IsDecided => HasQuarterRunOut && !penaltyManager.isPenaltyOnPlay
        && TimeManager.isFourthQuarter && MatchSide.User.Lead != 0;

    /// <summary>Whoever leaves a match that is decided has played it to its end.</summary>
    public void FinishIfDecided()
    {
        if (IsDecided)
            EndQuarter();
    }

    void EndQuarter()
    {
        Players.DeactivatePlayers();
        Players.ReleaseUserPlayers();
        HidePreSnapControls();
        DisallowSnap();
        Play.Abandon();
        Devices.Pointer.IsVisible = true;
        runClock = false;
        playclockTimeManager.runPlayClock = false;
        if (TimeManager.isFourthQuarter && MatchSide.User.Lead != 0)
        {
            TimeManager.EndOfRegulation();
            return;
        }
        if (TimeManager.isFourthQuarter)
        {
            TimeManager.EndOfFourthQuarter();
            // The next play was called with no time left.
            Play.CallForComputersOffense();
            ShowQuarterCard("Overtime", 4);
            return;
        }
        switch (TimeManager.quarter)
        {
            case 1:
                TimeManager.EndOfFirstQuarter();
                ShowQuarterCard("End of the first quarter", 1);
                break;
            case 2:
                TimeManager.EndOfSecondQuarter();
                break;
            default:
                TimeManager.EndOfThirdQuarter();
                ShowQuarterCard("End of the third quarter", 3);
                break;
        }
    }

    static void ShowQuarterCard(string announcement, int quarter)
    {
        PlayCallingScreens.Hide();
        PopupStats.self.HideWindow();
        Gui.quarterWindow.ShowWindow(Stats.userTeamStats.score, Stats.compTeamStats.score, announcement, quarter);
    }

    void UpdateQuater(QuarterObject change)
    {
        playclockTimeManager.StopAndReset();
        kickScript.Deactivate();
        SetWindValue();
        Players.StopAISnapBallRoutine();
        if (change.quarterState != QuarterState.End)
            return;
        if (change.quarter == Quarter.Second)
            BeginHalftime();
        else if (change.quarter == Quarter.Fourth)
            FinishMatch();
        else
            PlayCallingScreens.Show();
    }

    void BeginHalftime()
    {
        twoMinWarnDone = false;
        Stats.EndDrive();
        cameraScript.BeginHalfTimePan();
        Gui.ShowHalftime();
        PlaceBall(KICKOFF_LOCATION, 0);
        ballScript.trans.Position = kickoffLocation;
        SetFirstDown();
        Gridiron.markers.HideLines();
        Gui.downAndDistTxt.Text = "1st & 10";
    }

    void FinishMatch()
    {
        cameraScript.BeginIntroPan();
        Gui.gameIsOver = true;
        Commentary.ClearQueue();
        if (Stats.compTeamStats.passYards + Stats.compTeamStats.rushYards <= LockdownYards)
            AchievementManager.self.EarnAchievement(AchievementName.Lockdown);
        var winner = new MatchSide(IsUser: MatchSide.User.Lead > 0);
        Commentary.PlayPlayerOfGame(winner.IsUser, winner.PlayerStats.GetOverallMVP(PlayerStats.Nobody));
        Announcer.PlayEndOfGame();
        Gui.ShowEndOfGame();
    }
}
