namespace ZentrikFootball;

/// <summary>The order of the teams: by record, or by one of their season statistics.</summary>
public sealed class Standings(FranchiseLeague league)
{
    /// <summary>As a tier: all teams of the league.</summary>
    public const int WholeLeague = 0;

    /// <summary>The whole league by wins, then by point difference.</summary>
    public List<int> SortTeams() =>
        league.Teams.SelectionSortDescending(team => (league.SeasonOf(team).wins, league.SeasonOf(team).teamPlusMinus));

    /// <summary>The best team first.</summary>
    public int[] GetSortedTeamInTier(int tier) => [.. SortTeams().Where(team => IsTeamInTier(team, tier))];

    public bool IsTeamInTier(int teamIndex, int tier) => league.Data.GetTeamsInTier(tier).Contains(teamIndex);

    public List<int> OrderTeamsByStat(TeamStatCategory category, bool sortInDescOrder, int filterByTier)
    {
        var teams = filterByTier == WholeLeague ? league.Teams : league.Data.GetTeamsInTier(filterByTier);
        return teams.SelectionSortDescending(team => league.SeasonOf(team).GetCategoryValue(category) * (sortInDescOrder ? 1 : -1));
    }

    /// <summary>
    /// By game, because whoever plays for a title has played more of them. Counted from 0, the best first; -1 before the team's first game.
    /// </summary>
    public int GetTeamRankInCategory(int teamIndex, TeamStatCategory category)
    {
        var sign = IsMoreBetter(category) ? 1 : -1;
        return league.Teams.Where(team => league.SeasonOf(team).Games > 0)
            .SelectionSortDescending(team => sign * league.SeasonOf(team).GetCategoryValue(category) / (float)league.SeasonOf(team).Games)
            .IndexOf(teamIndex);
    }

    /// <summary>The tier's table of the regular season, the best team first. Playoff games don't move it.</summary>
    public List<(int Team, TeamSeasonStats Season)> GetRegularSeasonTable(int tier)
    {
        var records = league.Data.GetTeamsInTier(tier).ToDictionary(static team => team, league.SeasonOf);
        if (!league.Calendar.InRegularSeason())
            records = RepeatRegularSeason(tier);
        return [.. SortTeams().Where(records.ContainsKey).Select(team => (team, records[team]))
            .OrderByDescending(static line => (line.Item2.wins, line.Item2.teamPlusMinus))];
    }

    public static bool IsMoreBetter(TeamStatCategory category) => category is not (TeamStatCategory.Total_Yards_Allowed
        or TeamStatCategory.Pass_Yards_Allowed or TeamStatCategory.Rush_Yards_Allowed or TeamStatCategory.Points_Allowed);

    Dictionary<int, TeamSeasonStats> RepeatRegularSeason(int tier)
    {
        var records = league.Data.GetTeamsInTier(tier).ToDictionary(static team => team, static _ => new TeamSeasonStats());
        var games = Enumerable.Range(1, league.Data.weeksInSeason).SelectMany(week => league.Schedule.GetFixtures(tier, week));
        foreach (var game in games)
        {
            var (home, away) = (game.HomeSummary!.TeamGameStats!, game.AwaySummary!.TeamGameStats!);
            records[game.Home].AddStatsFromGame(home, away);
            records[game.Away].AddStatsFromGame(away, home);
        }
        return records;
    }
}
