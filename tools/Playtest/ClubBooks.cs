namespace ZentrikFootball.Playtest;

/// <summary>What the manager of a franchise can't take back: money, players and weeks.</summary>
readonly record struct ClubBooks(long Funds, int Week, int Roster, int PracticeSquad, int Contracts, int ScoutingPoints)
{
    public static ClubBooks Of(FranchiseLeague league)
    {
        return new(league.Finances.Funds, league.Calendar.SeasonYear * 100 + league.Calendar.Week,
            league.UserRoster.FindNumberOfFilledRosterSpots(), league.PracticeSquad.FindNumberOfFilledRosterSpots(),
            league.Moves.UserPlayers.Count(static player => !player.NeedsContract),
            Enum.GetValues<ScoutingRegion>().Sum(league.Scouting.PointsOf));
    }

    public string DescribeChange(ClubBooks before)
    {
        var changes = new List<string>();
        if (Week != before.Week)
            changes.Add($"week {before.Week % 100} became {Week % 100}");
        if (Funds != before.Funds)
            changes.Add($"funds {(Funds - before.Funds) / 1e6:+0.0;-0.0}M");
        if (Roster != before.Roster)
            changes.Add($"{Roster - before.Roster:+0;-0} on the roster");
        if (PracticeSquad != before.PracticeSquad)
            changes.Add($"{PracticeSquad - before.PracticeSquad:+0;-0} on the practice squad");
        if (Contracts != before.Contracts)
            changes.Add($"{Contracts - before.Contracts:+0;-0} contracts");
        if (ScoutingPoints != before.ScoutingPoints)
            changes.Add($"{ScoutingPoints - before.ScoutingPoints:+0;-0} scouting points");
        return string.Join(", ", changes);
    }
}
