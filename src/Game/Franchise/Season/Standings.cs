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

    /// <summary>Counted from 0, the best first.</summary>
    public int GetTeamRankInCategory(int teamIndex, TeamStatCategory category) =>
        OrderTeamsByStat(category, IsMoreBetter(category), WholeLeague).IndexOf(teamIndex);

    public static bool IsMoreBetter(TeamStatCategory category) => category is not (TeamStatCategory.Total_Yards_Allowed
        or TeamStatCategory.Pass_Yards_Allowed or TeamStatCategory.Rush_Yards_Allowed or TeamStatCategory.Points_Allowed);
}
