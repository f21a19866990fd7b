using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The snapshot before a play, and the enforcement of penalties from it.
public sealed partial class MatchManager
{
    public SavedMatchState beforePlay;

    /// <summary>The yards of each penalty on the current try, whose spot depends on the play that is picked.</summary>
    readonly List<int> tryPenalties = [];

    public float FindTrySpot(float usualSpot) => tryPenalties.Aggregate(usualSpot, WalkOff);

    public void SaveMatchStateBeforePlay() => beforePlay = new(
        savedLineOfScrim, firstDown, ballOnHash, down, Stats.userTeamStats.score, Stats.compTeamStats.score, runClock, runningPat);

    /// <summary>Spot, down and possession need no restoring: they only change once a play is known to stand.</summary>
    public void RestoreMatchState()
    {
        ballOnHash = beforePlay.Hash;
        Stats.userTeamStats.score = beforePlay.PlayerScore;
        Stats.compTeamStats.score = beforePlay.CompScore;
        ShowScores();
        runClock = beforePlay.RunClock;
        runningPat = beforePlay.RunningPAT;
        DisallowSnap();
        playclockTimeManager.ResetPlayClock();
    }

    public void ApplyPenalty()
    {
        var penalty = penaltyManager.GetPenaltyOnPlay();
        if (!penalty.side.IsOnOffense)
            turnover = false;
        if (penalty.penaltyResult == PenaltyDownResult.LossOfDown)
            down++;
        if (runningPat)
            tryPenalties.Add(penalty.yards);
        MoveBall(penalty.yards);
        if (penalty.penaltyResult == PenaltyDownResult.FirstDown)
            Gridiron.SetFirstDown();
        CountPenalty(penalty);
    }

    public void MoveBall(int yards)
    {
        ballOn = savedLineOfScrim = WalkOff(savedLineOfScrim, yards);
        ballScript.trans.Position = new(ballOnHash, BallScript.BALL_ON_FIELD_HEIGHT, ballOn - BallScript.BALL_LENGTH);
        if (ballOn > firstDown)
            Gridiron.SetFirstDown();
        Gridiron.markers.ShowLineOfScrimmage(ballOn);
    }

    public float FindAcceptPenaltyFieldPosition(int penaltyYards) => WalkOff(beforePlay.YardLine, penaltyYards);

    public float FindDeclinePenaltyFieldPosition()
    {
        if (!HasCarrierBeenStopped)
            return savedLineOfScrim;
        var ball = ballScript.trans.Position.Z;
        return turnover ? MathF.Min(ball, Gridiron.tempBallPos) : MathF.Max(ball, Gridiron.tempBallPos);
    }

    public string GetAcceptPenaltyDownAndDistance(int penaltyYards, int newDown)
    {
        var spot = FindAcceptPenaltyFieldPosition(penaltyYards);
        if (runningPat)
            return DownText.Try(spot);
        if (spot >= firstDown || penaltyManager.GetPenaltyOnPlay().penaltyResult == PenaltyDownResult.FirstDown)
            return DownText.Next(1, DownText.NewSeries(spot), spot);
        return newDown > DownText.LastDown ? "Turnover on Downs" : DownText.Next(newDown, DownText.Distance(spot, firstDown), spot);
    }

    public string GetDeclinePenaltyDownAndDistance()
    {
        var spot = FindDeclinePenaltyFieldPosition();
        if (runningPat)
            return DownText.Try(spot);
        var wasSnapped = !penaltyManager.IsPrePlayPenalty;
        if (wasSnapped && DescribeOutcome() is { } outcome)
            return outcome;
        var nextDown = beforePlay.Down + (wasSnapped && (HasCarrierBeenStopped || Game.PET_IsIncomplete) ? 1 : 0);
        if (spot >= firstDown)
            nextDown = 1;
        if (nextDown > DownText.LastDown)
            return "Turnover on downs";
        var distance = spot >= firstDown || DownText.IsGoalToGo(spot) ? DownText.NewSeries(spot) : DownText.Distance(spot, firstDown);
        return DownText.Next(nextDown, distance.ToLowerInvariant(), spot);
    }

    /// <summary>Before a snap the end type is still the previous play's, and says nothing.</summary>
    bool HasCarrierBeenStopped => !penaltyManager.IsPrePlayPenalty && (Game.PET_IsTackle || Game.PET_IsOOB);

    string? DescribeOutcome()
    {
        if (Game.PET_IsIncomplete)
            return null;
        if (Game.PET_IsMadeFG)
            return "Field Goal is Good";
        if (Game.PET_IsTouchdown)
            return "Touchdown";
        if (Game.PET_IsSafety || !turnover && ballScript.trans.Position.Z < 0)
            return "Safety";
        return turnover && HasCarrierBeenStopped ? "Turnover" : null;
    }

    /// <summary>A penalty that would reach an end zone is half the distance to that goal line.</summary>
    static float WalkOff(float from, int yards) => (from + ONE_YARD_LENGTH * yards) switch
    {
        < GoalLineClearance => from / 2,
        > GOAL_LINE - GoalLineClearance => (from + GOAL_LINE) / 2,
        var spot => spot,
    };

    static void CountPenalty(Penalty penalty)
    {
        var side = penalty.side;
        var yards = Math.Abs(penalty.yards);
        side.PlayerStats.penalties[penalty.GetPlayerIndex()]++;
        side.PlayerStats.penaltyYards[penalty.GetPlayerIndex()] += yards;
        side.TeamStats.penalties++;
        side.TeamStats.penaltyYards += yards;
    }
}
