namespace ZentrikFootball;

/// <summary>
/// Full-sized records for a franchise that lost a file: the league goes on with the clubs' own men and empty books instead of
/// falling over what is missing.
/// </summary>
static class FreshFranchise
{
    const int Teams = TeamAssetManager.NUMBER_OF_BASE_TEAMS;
    const int RosterSize = TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER;

    public static SGD_FranchiseData Data()
    {
        var data = new SGD_FranchiseData();
        data.SetDefaultValues(0);
        data.AssignTeamsToTiers();
        data.ClearDraftData();
        data.ResetAwards();
        return data;
    }

    public static SGD_DepthChart DepthCharts()
    {
        var charts = new SGD_DepthChart();
        charts.CreateInitialTeamDepthCharts(Teams);
        return charts;
    }

    public static SGD_TeamRosters Rosters() => new()
    {
        teamAttributes = [.. Enumerable.Range(0, Teams).Select(RosterOf)],
        practiceSquad = new(RosterSize),
        draftClass = new(TeamAssetManager.NUMBER_OF_PLAYERS_IN_DRAFT),
        freeAgencyClass = new(TeamAssetManager.NUMBER_OF_PLAYERS_IN_FREE_AGENCY) { coachingStaff = [] },
    };

    public static SGD_TeamSeasonStats SeasonStats() => new() { teamSeasonStats = [.. Enumerable.Range(0, Teams).Select(static _ => new TeamSeasonStats())] };

    public static SGD_PlayerStats PlayerStats() => new()
    {
        playerStats = [.. Enumerable.Range(0, Teams).Select(static _ => new PlayerStats(RosterSize))],
        practiceSquad = new(RosterSize),
    };

    static TeamAttributes RosterOf(int team)
    {
        var roster = new TeamAttributes(RosterSize);
        roster.CopyTeamDataFromTeamCharacteristics(SavedGameManager.self.LoadTeamCharacteristics(team));
        roster.SetInitialContracts();
        roster.SetInitialCoachInformation();
        return roster;
    }
}
