/*
 * Builds the records of a new franchise in dependency order: empty records, league and tiers,
 * depth charts, rosters, line-ups, money and at last the season. Later steps read what earlier
 * ones stored, so the order matters.
 */
namespace ZentrikFootball;

/// <summary>Founds a franchise in the records that the saved-game store holds.</summary>
public static class NewFranchise
{
    const int StartingFunds = 275_000_000;

    /// <summary>It stands at week 1 of its first season and is not saved yet.</summary>
    public static FranchiseLeague Create(int userTeam)
    {
        // The store must hold fresh records first, since the league is built on store.Franchise
        // and the steps below fill its depth charts and rosters.
        var store = SavedGameManager.self;
        store.CreateNewFranchiseData();
        store.CreateNewDepthCharts();
        store.CreateNewTeamRosters();
        store.CreateNewSeasonStats();
        store.CreateNewPlayerStats();

        var league = new FranchiseLeague(store.Franchise);
        league.Data.SetDefaultValues(userTeam);
        league.Data.AssignTeamsToTiers();
        store.depthCharts.CreateInitialTeamDepthCharts(league.Data.teamsInFranchise);
        store.teamRosters.SaveAllTeamRosters([.. league.Teams.Select(team => CreateRoster(store.LoadTeamCharacteristics(team)))]);
        // Lining up needs both the depth chart and the roster of the team, so it follows the two
        // steps above.
        foreach (var team in league.Teams)
            DepthChartManager.LineUpEditedClub(team, league.DepthChartOf(team), league.RosterOf(team), isUser: team == userTeam);
        store.teamRosters.SavePracticeSquad(new(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER));

        // A plain assignment, so it must precede the charges below or it would wipe them out. It
        // enters no category total, while each charge lowers the funds and is booked in this
        // year's total.
        league.Data.availableFunds = StartingFunds;
        league.Finances.ChangeFunds(-league.UserRoster.GetTotalPlayerSalariesForTeam(), FinancialCategory.PlayerSalaries);
        league.Finances.ChangeFunds(-league.UserRoster.GetTotalCoachSalariesForTeam(), FinancialCategory.CoachSalaries);
        league.Finances.ChangeFunds(-league.Facilities.GetTotalOperatingCosts(), FinancialCategory.Facilities);
        league.Seasons.CreateNewSeason();
        return league;
    }

    /// <summary>A club's players and coaches with their first contracts.</summary>
    public static TeamAttributes CreateRoster(TeamCharacteristics team)
    {
        var roster = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
        roster.CopyTeamDataFromTeamCharacteristics(team);
        roster.SetInitialContracts();
        roster.SetInitialCoachInformation();
        return roster;
    }
}
