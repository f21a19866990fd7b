namespace ZentrikFootball.Playtest;

/// <summary>Checks a match's log against the rules of football, without asking the match engine.</summary>
public static class Referee
{
    const float KickoffSpot = 35, SafetyKickSpot = 25, KickoffTouchback = 25, Touchback = 20;

    /// <summary>Yards by which a spot may differ from where the ball was at the whistle: a carrier gains by falling, or by the rest of a dive.</summary>
    const float Fall = 3.8f;

    /// <summary>More yards than a team loses on a play without a fumble.</summary>
    const float FreakLoss = 20;

    const float Exact = .03f, OnGoalLine = .208f, Inches = .1f;

    /// <param name="Slack">Yards by which the spot may differ.</param>
    /// <param name="LineToGain">Null for a new series.</param>
    sealed record Next(string Offense, PlayKind[] Kinds, float? Spot, float Slack = Exact, int Down = 1, float? LineToGain = null);

    static readonly PlayKind[] kickoff = [PlayKind.Kickoff], tries = [PlayKind.ExtraPoint, PlayKind.TwoPoint];
    static readonly PlayKind[] scrimmage = [PlayKind.Run, PlayKind.Pass, PlayKind.Punt, PlayKind.FieldGoal];

    /// <returns>One sentence for each thing that is wrong.</returns>
    public static IEnumerable<string> Check(IReadOnlyList<PlayRecord> plays)
    {
        for (var i = 0; i < plays.Count; i++)
        {
            var play = plays[i];
            var faults = CheckScore(i == 0 ? new() : plays[i - 1], play).Concat(CheckSpot(play));
            if (i + 1 < plays.Count)
                faults = faults.Concat(CheckSequence(play, plays[i + 1], plays[0]));
            else if (play.HomeScore == play.AwayScore || play.Quarter != 4)
                faults = faults.Append("the match ends undecided");
            foreach (var fault in faults)
                yield return $"Play {i + 1}: {fault}.\n  {play}\n  {plays.ElementAtOrDefault(i + 1)}";
        }
    }

    static string Other(string team) => team == "home" ? "away" : "home";

    static bool IsTry(PlayRecord play) => tries.Contains(play.Type);

    static IEnumerable<string> CheckScore(PlayRecord before, PlayRecord play)
    {
        var points = play.End switch
        {
            PlayEndType.Touchdown => IsTry(play) ? 2 : 6,
            PlayEndType.MadeFG => IsTry(play) ? 1 : 3,
            PlayEndType.Safety => 2,
            _ => 0,
        };
        var scorer = play.Turnover || play.End == PlayEndType.Safety ? Other(play.Offense) : play.Offense;
        var expected = scorer == "home" ? (points, 0) : (0, points);
        if ((play.HomeScore - before.HomeScore, play.AwayScore - before.AwayScore) != expected)
            yield return $"{scorer} should have scored {points}";
        if (play.End == PlayEndType.Touchdown && (play.Turnover ? play.DeadBall > Fall : play.DeadBall < 100 - Fall))
            yield return "a touchdown outside the end zone";
    }

    static IEnumerable<string> CheckSpot(PlayRecord play)
    {
        var isDeadWhereItLies = play is { Type: PlayKind.Run or PlayKind.Pass or PlayKind.TwoPoint, Turnover: false }
            && play.End is not (PlayEndType.Penalty or PlayEndType.Incomplete);
        if (!isDeadWhereItLies)
            yield break;
        if (MathF.Abs(play.GainedTo - play.DeadBall) > Fall)
            yield return $"the ball was dead at {play.DeadBall} and is spotted at {play.GainedTo}";
        if (play.Spot - play.GainedTo > FreakLoss && !play.Fumble)
            yield return $"a loss of {play.Spot - play.GainedTo:0} yards without a fumble";
    }

    static IEnumerable<string> CheckSequence(PlayRecord play, PlayRecord next, PlayRecord opening)
    {
        var isOvertime = play.Quarter == 4 && play.HomeScore == play.AwayScore;
        if (next.Quarter < play.Quarter || next.Quarter == play.Quarter && next.Clock > play.Clock && !isOvertime)
            yield return "the clock runs backwards";
        var expected = play.Quarter == 2 && next.Quarter == 3 ? new(Other(opening.Offense), kickoff, KickoffSpot) : Follow(play, next);
        if (play.Quarter == 2 && next.Quarter == 3 && play.End == PlayEndType.Touchdown && !IsTry(play))
            yield return "the try is missing";
        if (next.Offense != expected.Offense)
            yield return $"{expected.Offense} should have the ball";
        // A delay of game may be called before any play has been picked.
        if (!expected.Kinds.Contains(next.Type) && next.Frames > 0)
            yield return $"a {expected.Kinds[0]} should follow";
        if (expected.Spot is { } spot && MathF.Abs(next.Spot - spot) > expected.Slack)
            yield return $"the next spot should be {spot}";
        if (expected.Kinds != scrimmage)
            yield break;
        if (next.Spot is < 0 or > 100)
            yield return "the ball is spotted in an end zone";
        if (next is { Down: 1, ToGo: < Inches } && next.Spot + next.ToGo < 100 - Exact)
            yield return "whoever reaches the line to gain has a new series, and not 1st & IN";
        var hasGainedLine = expected.LineToGain is not { } line || next.Spot > line;
        if (expected.LineToGain is { } close && MathF.Abs(next.Spot - close) < Exact)
            yield break;
        var down = hasGainedLine ? 1 : expected.Down;
        var toGo = (hasGainedLine ? MathF.Min(next.Spot + 10, 100) : expected.LineToGain!.Value) - next.Spot;
        if (next.Down != down || MathF.Abs(next.ToGo - toGo) > Exact)
            yield return $"it should be down {down} with {toGo} to go";
    }

    static Next Follow(PlayRecord play, PlayRecord next)
    {
        var defense = Other(play.Offense);
        if (play.End == PlayEndType.Penalty)
            return Replay(play, next);
        if (IsTry(play) || play.End == PlayEndType.MadeFG)
            return new(play.Offense, kickoff, KickoffSpot);
        if (play.End == PlayEndType.Touchdown)
            return new(play.Turnover ? defense : play.Offense, tries, null);
        if (play.End == PlayEndType.Safety)
            return new(play.Offense, kickoff, SafetyKickSpot);
        if (play.End == PlayEndType.MissedFG)
            return new(defense, scrimmage, MathF.Max(100 - play.Spot, Touchback));
        if (play.Turnover || play.Type == PlayKind.Punt)
            return ChangeHands(play);
        if (play.Type == PlayKind.Kickoff)
            return new(play.Offense, scrimmage, play.DeadBall, Fall);

        var lineToGain = play.Spot + play.ToGo;
        var spot = play.Spot + play.Yards;
        if (play.End == PlayEndType.Incomplete)
            return play.Down < 4
                ? new(play.Offense, scrimmage, play.Spot, Exact, play.Down + 1, lineToGain)
                : new(defense, scrimmage, Math.Clamp(100 - spot, OnGoalLine, 100 - OnGoalLine));
        const float Rounding = .5f + Exact;
        // The log has two decimals, too few to measure a spot on the line itself.
        var isShort = MathF.Abs(play.GainedTo - lineToGain) < Exact ? next.Offense == defense : play.GainedTo < lineToGain;
        return play.Down == 4 && isShort
            ? new(defense, scrimmage, 100 - play.GainedTo, Fall)
            : new(play.Offense, scrimmage, spot, Rounding, play.Down + 1, lineToGain);
    }

    static Next ChangeHands(PlayRecord play)
    {
        var receiver = Other(play.Offense);
        var touchback = play.Type == PlayKind.Kickoff ? KickoffTouchback : Touchback;
        // The log has two decimals, too few to tell on which side of the goal line the ball died. After a tackle or with a runner out of
        // bounds either spot is right then; a kick's whistle says it.
        var isOnLine = MathF.Abs(play.DeadBall - 100) < Exact;
        if (isOnLine && (play.End == PlayEndType.Tackle || play.Type is PlayKind.Run or PlayKind.Pass))
            return new(receiver, scrimmage, null);
        var isInEndZone = isOnLine ? play.End == PlayEndType.OOB_In_Endzone : play.DeadBall > 100;
        return isInEndZone ? new(receiver, scrimmage, touchback) : new(receiver, scrimmage, 100 - play.DeadBall, Fall);
    }

    static Next Replay(PlayRecord play, PlayRecord next)
    {
        if (play.Penalty == "Kickoff Out of Bounds")
            return new(Other(play.Offense), scrimmage, KickoffSpot);
        var from = play.KeptGain ? play.GainedTo : play.Spot;
        var full = from + play.PenaltyYards;
        var spot = play.PenaltyYards < 0 ? MathF.Max(full, from / 2) : MathF.Min(full, (from + 100) / 2);
        // The team may change its mind between kicking and going for two.
        if (IsTry(play))
            return new(play.Offense, tries, next.Type == play.Type ? spot : null);
        if (play.PenaltyYards > 0 && play.Penalty is "Pass Interference" or "Facemask")
            return new(play.Offense, scrimmage, spot);
        var down = play.Down + (play.Penalty == "Intentional Grounding" ? 1 : 0);
        return down > 4
            ? new(Other(play.Offense), scrimmage, 100 - spot)
            : new(play.Offense, scrimmage, spot, Exact, down, play.Spot + play.ToGo);
    }
}
