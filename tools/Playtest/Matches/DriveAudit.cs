namespace ZentrikFootball.Playtest;

/// <summary>Compares what the statistics say of each drive with its plays and with the clock.</summary>
static class DriveAudit
{
    /// <summary>Seconds that rounding the clock at both ends can cost.</summary>
    const int Rounding = 2;

    /// <summary>Seconds at most that pass during a ruling. After a timeout the clock gets them back, and the drive has them until then.</summary>
    const int LongestRuling = 10;

    /// <returns>One sentence for each figure that can't be true.</returns>
    public static IEnumerable<string> Check(IReadOnlyList<PlayRecord> plays)
    {
        var (first, count) = (0, 0);
        var isOvertime = false;
        for (var i = 0; i < plays.Count; i++)
        {
            var play = plays[i];
            if (i > 0 && BeginsDrive(plays[i - 1], play))
                (first, count) = (i, 0);
            if (play is { Type: PlayKind.Run or PlayKind.Pass or PlayKind.TwoPoint, Frames: > 0, Counts: true })
                count++;
            if (play.DrivePlays != count)
                yield return $"Play {i + 1}: the drive has {play.DrivePlays} plays in the statistics and {count} in the log.";
            // Overtime turns the clock back. What passes before a false start is booked with the next play, and a turnover ends the drive.
            isOvertime |= i > 0 && play.Quarter == plays[i - 1].Quarter && play.Clock > plays[i - 1].Clock;
            if (isOvertime || play.Turnover || play is { End: PlayEndType.Penalty, Frames: 0 })
                continue;
            var shortest = TimeOf(play) - TimeOf(plays[first]) - Rounding;
            var next = i + 1 < plays.Count ? TimeOf(plays[i + 1]) : 0;
            var isTooLong = next >= TimeOf(play) && play.DriveSeconds > next - TimeOf(plays[Math.Max(first - 1, 0)]) + Rounding + LongestRuling;
            if (isTooLong || play.DriveSeconds < Math.Max(shortest, 0))
                yield return $"Play {i + 1}: the drive can't have lasted {play.DriveSeconds} seconds.";
        }

        int TimeOf(PlayRecord play) => play.Quarter * plays[0].Clock - play.Clock;
    }

    static bool BeginsDrive(PlayRecord before, PlayRecord play) =>
        before.Type == PlayKind.Kickoff || play.Type == PlayKind.Kickoff || play.Offense != before.Offense || before.Quarter == 2 && play.Quarter == 3;
}
