using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Points, changes of possession, and what the next play starts from.
public sealed partial class MatchManager
{
    public const int TouchdownPoints = 6, FieldGoalPoints = 3, ConversionPoints = 2, ExtraPoint = 1;

    /// <summary>Passed to <see cref="AddScore"/>: two points for the defense.</summary>
    public const int Safety = -2;

    /// <summary>A dead ball is never spotted on a goal line or beyond.</summary>
    const float GoalLineClearance = .1f;

    public Difficulty Difficulty { get; private set; } = null!;

    /// <summary>A new series of downs begins where the ball is.</summary>
    public void SetFirstDown()
    {
        down = 1;
        firstDown = ballOn + FieldMarkers.Series;
        Gridiron.markers.ShowFirstDown(firstDown);
    }

    /// <summary>After a touchdown.</summary>
    public void BeginTry()
    {
        runningPat = true;
        PlaceBall(PersistentData.homeTeam.GetTeamPATLocation(), 0);
        down = 1;
        firstDown = GOAL_LINE;
    }

    /// <summary>Puts the ball down for the next snap.</summary>
    public void PlaceBall(float depth, float across)
    {
        ballOn = savedLineOfScrim = depth;
        ballOnHash = across;
    }

    public void AddScore(int amt)
    {
        var isSafety = amt == Safety;
        var points = Math.Abs(amt);
        (isSafety ? Game.Defense : Game.Offense).TeamStats.score += points;
        ShowScores();
        if (points <= FieldGoalPoints)
        {
            Announcer.PlayScoreUpdate(isSafety, amt);
            Analyst.PlayScoreUpdate(amt);
        }
        if (Game.IsNotPlayerVsPlayer)
            Difficulty.FollowScore(amt);
    }

    /// <param name="ballLocation">The new spot; only for <see cref="ChangePosType.Location"/>.</param>
    public void ChangePossession(ChangePosType type, float ballLocation = MIDFIELD)
    {
        Difficulty.ChangeDifficultyDynamically();
        Stats.EndDrive();
        FatigueManager.ResetAllFatigueVales();
        runClock = runningPat = extendTime = false;
        tryPenalties.Clear();
        ballOn = savedLineOfScrim = FindNewSpot(type, ballLocation);
        if (type != ChangePosType.Location)
            ballOnHash = type == ChangePosType.TeamScored ? .1f : 0;
        cameraScript.resetCamera();
        SetFirstDown();
        PopupStats.self.UpdateDriveStats();
        if (type == ChangePosType.TeamScored)
        {
            // The ball changes hands with the kickoff.
            PlayCallingScreens.ForceKickoff();
            return;
        }
        SetOffense(Game.Defense);
        Announcer.ExpectDrive();
        if (TimeManager.quarter <= 2 && SceneObject.World.EffectsRandom.Chance(50))
            Commentary.PlayWeatherReportSequence();
        Analyst.PlayChangeOfPossession();
    }

    /// <summary>Gives the ball to a side.</summary>
    public void SetOffense(MatchSide offense)
    {
        currentMatchState = offense.IsUser ? MatchState.UserOnOffense : MatchState.UserOnDefense;
        PlayCallingScreens.FollowPossession();
    }

    static void ShowScores()
    {
        Gui.homeScoreTxt.Text = $"{MatchSide.Home.TeamStats.score}";
        Gui.awayScoreTxt.Text = $"{MatchSide.Away.TeamStats.score}";
    }

    /// <summary>Measured from the goal line of the team that snaps or kicks next.</summary>
    float FindNewSpot(ChangePosType type, float ballLocation)
    {
        if (type == ChangePosType.TeamScored)
            return Game.PET_IsSafety ? SAFETY_KICKOFF_LOCATION : KICKOFF_LOCATION;
        if (type == ChangePosType.Location)
            return ballLocation;
        var depth = tempBallPos;
        var isTouchback = turnover && depth > GOAL_LINE || type != ChangePosType.AtPos && Game.PET_IsOOB_In_Endzone;
        if (isTouchback)
            return type == ChangePosType.KickedOff ? TWENTYFIVE_YARD_LINE : TWENTY_YARD_LINE;
        // A field goal missed from close range mustn't pin the opponent.
        var nearest = Game.PET_IsMissedFG ? TWENTY_YARD_LINE : GoalLineClearance;
        return Math.Clamp(GOAL_LINE - depth, nearest, GOAL_LINE - GoalLineClearance);
    }
}
