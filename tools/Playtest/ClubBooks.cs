namespace ZentrikFootball.Playtest;

/// <summary>What the manager of a franchise can't take back: money, players and weeks.</summary>
readonly record struct ClubBooks(long Funds, int Week, int Players, int Contracts)
{
    public static ClubBooks Of(FranchiseLeague league)
    {
        var players = league.Moves.UserPlayers.ToList();
        return new(league.Finances.Funds, league.Calendar.SeasonYear * 100 + league.Calendar.Week, players.Count,
            players.Count(static player => !player.NeedsContract));
    }

    public string DescribeChange(ClubBooks before)
    {
        var changes = new List<string>();
        if (Week != before.Week)
            changes.Add($"week {before.Week % 100} became {Week % 100}");
        if (Funds != before.Funds)
            changes.Add($"funds {(Funds - before.Funds) / 1e6:+0.0;-0.0}M");
        if (Players != before.Players)
            changes.Add($"{Players - before.Players:+0;-0} players");
        if (Contracts != before.Contracts)
            changes.Add($"{Contracts - before.Contracts:+0;-0} contracts");
        return string.Join(", ", changes);
    }
}
