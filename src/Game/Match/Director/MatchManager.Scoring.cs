using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// Points, changes of possession, and the difficulty that follows the score.
public sealed partial class MatchManager
{
    public const int TouchdownPoints = 6, FieldGoalPoints = 3, ConversionPoints = 2, ExtraPoint = 1;

    /// <summary>Passed to <see cref="AddScore"/>: two points for the defense.</summary>
    public const int Safety = -2;

    const int MaxRubberBand = 5, RubberBandLead = 7, BlowoutLead = 15;

    /// <summary>A dead ball is never spotted on a goal line or beyond.</summary>
    const float GoalLineClearance = .1f;

    /// <summary>What the score adds to both difficulties.</summary>
    public int dynamicDif;

    /// <summary>Widens the aim of the computer's field goals.</summary>
    public int userDifficulty;

    /// <summary>The two rows of the set-up, as they were at the kickoff.</summary>
    int kickoffOffense, kickoffDefense;

    /// <summary>What the user's own attackers and pass circle owe to the difficulty. Higher values favour him.</summary>
    public int OffenseAdvantage => kickoffOffense + dynamicDif;

    /// <summary>The same for his own defenders, and against the computer's punts.</summary>
    public int DefenseAdvantage => kickoffDefense + dynamicDif;

    /// <summary>The one of the two that counts in this play.</summary>
    public int UserAdvantage => Game.IsPlayerOneOnOffense ? OffenseAdvantage : DefenseAdvantage;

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
            ApplyRubberBand(amt);
    }

    /// <param name="ballLocation">The new spot; only for <see cref="ChangePosType.Location"/>.</param>
    public void ChangePossession(ChangePosType type, float ballLocation = MIDFIELD)
    {
        ChangeDifficultyDynamically();
        Stats.EndDrive();
        FatigueManager.ResetAllFatigueVales();
        runClock = runningPat = extendTime = false;
        tryPenalties.Clear();
        ballOn = savedLineOfScrim = FindNewSpot(type, ballLocation);
        if (type != ChangePosType.Location)
            ballOnHash = type == ChangePosType.TeamScored ? .1f : 0;
        cameraScript.resetCamera();
        Gridiron.SetFirstDown();
        PopupStats.self.UpdateDriveStats();
        if (type == ChangePosType.TeamScored)
        {
            // The ball changes hands with the kickoff.
            PlayCallingScreens.ForceKickoff();
            return;
        }
        PlayCallingScreens.SetOffense(Game.Defense);
        Announcer.ExpectDrive();
        if (TimeManager.quarter <= 2 && SceneObject.World.EffectsRandom.Chance(50))
            Commentary.PlayWeatherReportSequence();
        Analyst.PlayChangeOfPossession();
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
        var depth = Gridiron.tempBallPos;
        var isTouchback = turnover && depth > GOAL_LINE || type != ChangePosType.AtPos && Game.PET_IsOOB_In_Endzone;
        if (isTouchback)
            return type == ChangePosType.KickedOff ? TWENTYFIVE_YARD_LINE : TWENTY_YARD_LINE;
        // A field goal missed from close range mustn't pin the opponent.
        var nearest = Game.PET_IsMissedFG ? TWENTY_YARD_LINE : GoalLineClearance;
        return Math.Clamp(GOAL_LINE - depth, nearest, GOAL_LINE - GoalLineClearance);
    }

    void ApplyRubberBand(int amt)
    {
        var userLead = MatchSide.User.Lead;
        if (dynamicDif > 0 && userLead > 0 || dynamicDif < 0 && UserAdvantage > 1 && userLead < 0)
            dynamicDif = 0;
        var change = Game.IsPlayerOneOnOffense ? -1 : 1;
        var isPullingAway = amt >= FieldGoalPoints && Game.Offense.Lead > RubberBandLead;
        if (isPullingAway && UserAdvantage >= 1 && Math.Abs(dynamicDif + change) <= MaxRubberBand)
            dynamicDif += change;
    }

    static void ChangeDifficultyDynamically()
    {
        var userLead = MatchSide.User.Lead;
        if (!Game.IsAgainstComputer || Math.Abs(userLead) < BlowoutLead)
            return;
        PersistentData.offDifficulty -= Math.Sign(userLead);
        PersistentData.defDifficulty -= Math.Sign(userLead);
    }
}
