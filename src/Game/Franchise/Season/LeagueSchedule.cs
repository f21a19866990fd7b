namespace ZentrikFootball;

/// <summary>
/// All games of a season, regular or playoff, by tier and week. In the record a week is a row of teams in which each home team is
/// followed by its guest, and a row of their summaries.
/// </summary>
public sealed class LeagueSchedule(SGD_FranchiseData data)
{
    public static readonly int[] Tiers = [1, 2, 3];

    /// <summary>For each week, places in a tier counted from 1. Every place has eight home and eight away games.</summary>
    static readonly short[][] template = [.. RuleTable.Read("schedule").Select(static row => row.Shorts("games"))];

    /// <summary>Draws a new regular season without results.</summary>
    public void SetSchedule()
    {
        data.schedule_tier1 = DrawSchedule(data.teamsInTier1);
        data.schedule_tier2 = DrawSchedule(data.teamsInTier2);
        data.schedule_tier3 = DrawSchedule(data.teamsInTier3);
        data.scoresByWeek_tier1 = new GameSummary?[data.weeksInSeason, data.teamsPerTier];
        data.scoresByWeek_tier2 = new GameSummary?[data.weeksInSeason, data.teamsPerTier];
        data.scoresByWeek_tier3 = new GameSummary?[data.weeksInSeason, data.teamsPerTier];
    }

    /// <summary>Playoff weeks hold last year's games until the regular season is over; the offseason has none.</summary>
    public List<Fixture> GetFixtures(int tier, int week)
    {
        var (teams, summaries) = week <= data.weeksInSeason
            ? (RowOf(data.GetScheduleByTier(tier), week), RowOf(data.GetTierScoresByWeek(tier), week))
            : GetPlayoffRound(tier, week - data.weeksInSeason);
        List<Fixture> fixtures = [];
        for (var home = 0; home < teams.Length; home += 2)
            fixtures.Add(new(tier, week, home / 2, teams[home], teams[home + 1], summaries[home], summaries[home + 1]));
        return fixtures;
    }

    public IEnumerable<Fixture> GetFixtures(int week) => Tiers.SelectMany(tier => GetFixtures(tier, week));

    /// <summary>Null when the team has no game in that week. A relegation game lies in the tier below the team's own.</summary>
    public Fixture? FindFixture(int team, int week) => GetFixtures(week).FirstOrDefault(fixture => fixture.Involves(team));

    /// <summary>The user's game of the current week.</summary>
    public Fixture? FindUserFixture() => FindFixture(data.userTeamIndex, data.currentWeek);

    /// <summary>Writes the fixture's summaries into the record.</summary>
    public void StoreResult(Fixture fixture)
    {
        Store(2 * fixture.Game, fixture.HomeSummary);
        Store(2 * fixture.Game + 1, fixture.AwaySummary);

        void Store(int slot, GameSummary? summary)
        {
            if (fixture.Week <= data.weeksInSeason)
                data.GetTierScoresByWeek(fixture.Tier)[fixture.Week - 1, slot] = summary;
            else
                GetPlayoffRound(fixture.Tier, fixture.Week - data.weeksInSeason).Summaries[slot] = summary;
        }
    }

    /// <summary>The record's own arrays.</summary>
    public (int[] Teams, GameSummary?[] Summaries) GetPlayoffRound(int tier, int round) => round switch
    {
        1 => (data.GetPlayoffScheduleByTier_R1(tier), data.GetPlayoffScoresByTier_R1(tier)),
        2 => (data.GetPlayoffScheduleByTier_R2(tier), data.GetPlayoffScoresByTier_R2(tier)),
        3 => (data.GetPlayoffScheduleByTier_R3(tier), data.GetPlayoffScoresByTier_R3(tier)),
        _ => ([], []),
    };

    static T[] RowOf<T>(T[,] grid, int week) => [.. Enumerable.Range(0, grid.GetLength(1)).Select(slot => grid[week - 1, slot])];

    int[,] DrawSchedule(int[] tierTeams)
    {
        int[] teams = [.. tierTeams];
        for (var i = 0; i < teams.Length; i++)
        {
            var other = World.Current.Random.Int(i, teams.Length);
            (teams[i], teams[other]) = (teams[other], teams[i]);
        }
        var schedule = new int[data.weeksInSeason, teams.Length];
        for (var week = 0; week < data.weeksInSeason; week++)
            for (var slot = 0; slot < teams.Length; slot++)
                schedule[week, slot] = teams[template[week][slot] - 1];
        return schedule;
    }
}
