using System;
using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

// The snapshot before a play, and the enforcement of penalties from it.
public sealed partial class MatchManager
{
    const float TwoPointSpot = 47;

    public SavedMatchState beforePlay { get; private set; }

    /// <summary>The yards of each penalty on the current try, whose spot depends on the play that is picked.</summary>
    readonly List<int> tryPenalties = [];

    /// <summary>A runner who is fouled as he goes down keeps what he has gained, and the yards are added to it.</summary>
    bool IsPenaltyAddedToGain => penaltyManager.GetPenaltyOnPlay().type == PenaltyType.Facemask && !turnover && !runningPat
        && tempBallPos > beforePlay.YardLine && tempBallPos < GOAL_LINE;

    /// <summary>A kick is tried from further back, and from the middle.</summary>
    public void SpotTry(bool isKick)
    {
        var usualSpot = isKick ? PersistentData.homeTeam.GetTeamPATLocation() : TwoPointSpot;
        PlaceBall(tryPenalties.Aggregate(usualSpot, WalkOff), isKick ? 0 : ballOnHash);
        ballScript.trans.Position = new(ballOnHash + .1f, 0, ballOn);
    }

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
        if (penalty.penaltyResult == PenaltyDownResult.FirstDown || ReachesLineToGain(ballOn, firstDown))
        {
            SetFirstDown();
            Stats.driveFirstDowns += runningPat ? 0 : 1;
        }
        CountPenalty(penalty);
    }

    /// <summary>Books the play up to where the runner went down. The penalty is then enforced from there.</summary>
    /// <param name="ownEndType">How the play itself ended.</param>
    void KeepGain(PlayEndType ownEndType)
    {
        Play.playEndType = ownEndType;
        if (beforePlay.Down == 3) // it is a first down in any case
            Game.Offense.TeamStats.thirdDownSuc++;
        SpotBall();
        beforePlay = beforePlay with { Hash = ballOnHash };
    }

    public void MoveBall(int yards)
    {
        ballOn = savedLineOfScrim = WalkOff(savedLineOfScrim, yards);
        ballScript.trans.Position = new(ballOnHash, BallScript.BALL_ON_FIELD_HEIGHT, ballOn - BallScript.BALL_LENGTH);
        Gridiron.markers.ShowLineOfScrimmage(ballOn);
    }

    float EnforcementSpot => IsPenaltyAddedToGain ? tempBallPos : beforePlay.YardLine;

    public float FindAcceptPenaltyFieldPosition(int penaltyYards) => WalkOff(EnforcementSpot, penaltyYards);

    /// <summary>The penalty on the play costs less than its full yards.</summary>
    public bool IsHalfTheDistance(int penaltyYards) =>
        FindAcceptPenaltyFieldPosition(penaltyYards) != EnforcementSpot + ONE_YARD_LENGTH * penaltyYards;

    public float FindDeclinePenaltyFieldPosition() =>
        penaltyManager.IsPrePlayPenalty ? savedLineOfScrim : tempBallPos;

    public string GetAcceptPenaltyDownAndDistance(int penaltyYards, int newDown)
    {
        var penalty = penaltyManager.GetPenaltyOnPlay();
        if (penalty.type == PenaltyType.KickoffOutOfBounds)
            return DownText.NewSeries(KICKOFF_OOB_LOCATION);
        var spot = FindAcceptPenaltyFieldPosition(penaltyYards);
        if (runningPat)
            return DownText.Try(spot);
        if (ReachesLineToGain(spot, firstDown) || penalty.penaltyResult == PenaltyDownResult.FirstDown)
            return DownText.NewSeries(spot);
        return newDown > DownText.LastDown ? "Turnover on Downs" : DownText.Next(newDown, DownText.ToGo(spot, firstDown), spot);
    }

    public string GetDeclinePenaltyDownAndDistance()
    {
        var spot = FindDeclinePenaltyFieldPosition();
        var wasSnapped = !penaltyManager.IsPrePlayPenalty;
        if (wasSnapped && DescribeOutcome(spot) is { } outcome)
            return outcome;
        if (runningPat)
            return DownText.Try(spot);
        if (ReachesLineToGain(spot, firstDown))
            return DownText.NewSeries(spot);
        var nextDown = beforePlay.Down + (wasSnapped ? 1 : 0);
        return nextDown > DownText.LastDown
            ? "Turnover on downs"
            : DownText.Next(nextDown, DownText.ToGo(spot, firstDown).ToLowerInvariant(), spot);
    }

    /// <summary>What a play has come to, unless another down follows.</summary>
    string? DescribeOutcome(float spot)
    {
        if (Game.PET_IsMadeFG)
            return "Field Goal is Good";
        if (Game.PET_IsTouchdown)
            return $"{(turnover ? Game.Defense : Game.Offense).Abbreviation} {(runningPat ? "2PT GOOD" : "Touchdown")}";
        if (runningPat)
            return "NO GOOD";
        if (!turnover)
            return spot < 0 ? "Safety" : null;
        return Game.IsKickoff ? DownText.NewSeries(FindNewSpot(ChangePosType.KickedOff, MIDFIELD)) : "Turnover";
    }

    /// <summary>No penalty costs more than half the distance to the goal line.</summary>
    static float WalkOff(float from, int yards)
    {
        var spot = from + ONE_YARD_LENGTH * yards;
        return yards < 0 ? MathF.Max(spot, from / 2) : MathF.Min(spot, (from + GOAL_LINE) / 2);
    }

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
