using System;

namespace ZentrikFootball;

/// <summary>The end of one season and the start of the next.</summary>
public sealed class SeasonChange(FranchiseLeague league)
{
    const int RosterSize = TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER;

    SGD_FranchiseData Data => league.Data;

    /// <summary>What the user still has to do before the next season; null when it can start.</summary>
    public string? FindUnfinishedBusiness()
    {
        if (!Data.draftCompleted)
            return "THE DRAFT IS NOT DONE";
        if (league.Contracts.FindUnsignedPlayers().Count is > 0 and var players)
            return $"{players} PLAYER {(players == 1 ? "CONTRACT" : "CONTRACTS")} UNSIGNED";
        var coaches = league.Staff.GetNumberOfExpiredContracts();
        return coaches > 0 ? $"{coaches} COACH {(coaches == 1 ? "CONTRACT" : "CONTRACTS")} EXPIRED" : null;
    }

    public void StartNextSeason()
    {
        SwapTeamsThatWerePromoted();
        league.Morale.CalculateBeginningOfSeasonMorale();
        Retirements.ReplaceOldestOfCompTeams(league);
        CreateNewSeason();
        league.FreeAgency.ReplaceWeakStarters();
    }

    /// <summary>
    /// Runs once, right after the last playoff game. The draft comes last: whoever is drafted at once must not be a year older already.
    /// </summary>
    internal void EndSeason()
    {
        WeeklyInjuries.UpdateInjuries(league, clearAllInjuries: true);
        UpdateBestSeason();
        Retirements.DetermineRetirees(league);
        league.Finances.CalculateEndOfYearFinancialData();
        DoProgressions();
        league.Draft.SetDraftPickOrder();
    }

    internal void CreateNewSeason()
    {
        Data.waitingOnDemotionGame = false;
        Data.seasonOverForUser = false;
        Data.playerProgressionDone = false;
        Data.seasonState = SeasonState.RegularSeason;
        Data.seasonWins = 0;
        Data.seasonLosses = 0;
        Data.retiringPlayerList.Clear();
        Data.ClearDraftData();
        Data.ResetAwards();
        ref var seasons = ref Data.currentTier == 1 ? ref Data.seasonsInTier1
            : ref Data.currentTier == 2 ? ref Data.seasonsInTier2 : ref Data.seasonsInTier3;
        seasons++;
        league.Calendar.SetCurrentWeek(1);
        league.Scouting.StartSeason();
        league.Practice.StartSeason();
        CreatePlayerClasses();
        ResetSeasonStats();
        league.Schedule.SetSchedule();
    }

    /// <summary>
    /// With equal wins, fewer losses are better. An older version noted the season after each of its games, so its save may hold one that
    /// was still going on, at worst without the defeat that ended its playoffs.
    /// </summary>
    void UpdateBestSeason()
    {
        var (wins, losses) = (Data.seasonWins, Data.seasonLosses);
        var best = (Wins: Data.bestSeason_Wins, Losses: Data.bestSeason_Losses);
        var isBestUnfinished = best.Wins + best.Losses < Data.weeksInSeason
            || best == (wins, losses - 1) && league.Records.Rosters.IsLastYearOfOlderVersion();
        if (isBestUnfinished || (wins, -losses).CompareTo((best.Wins, -best.Losses)) > 0)
            (Data.bestSeason_Wins, Data.bestSeason_Losses) = (wins, losses);
    }

    void DoProgressions()
    {
        var rosters = league.Records.Rosters;
        rosters.SetPreviousYearAttributes(SGD_TeamRosters.DuplicateCurrentAttributes(league.UserRoster));
        rosters.SetPreviousYearAttributes_PracticeSquad(SGD_TeamRosters.DuplicateCurrentAttributes(league.PracticeSquad));
        PlayerProgressionManager.DoPlayerProgressions(league);
        PlayerProgressionManager.DoCoachProgressions(league);
        league.Facilities.SimulateDegrading();
    }

    void SwapTeamsThatWerePromoted()
    {
        foreach (var tier in LeagueSchedule.Tiers[1..].Where(league.Playoffs.IsChampionPromoted))
        {
            var promoted = league.Playoffs.ChampionOf(tier);
            var relegated = league.Playoffs.DefenderAgainst(tier);
            Data.GetTeamsInTier(tier - 1).AsSpan().Replace(relegated, promoted);
            Data.GetTeamsInTier(tier).AsSpan().Replace(promoted, relegated);
        }
        Data.currentTier = Array.Find(LeagueSchedule.Tiers, tier => league.Standings.IsTeamInTier(league.UserTeam, tier));
    }

    /// <summary>Last season's free agents are gone, released players and coaches included.</summary>
    void CreatePlayerClasses()
    {
        var draftClass = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_IN_DRAFT);
        draftClass.CopyTeamDataFromTeamCharacteristics(TeamAssetManager.LoadDraftClass(Data.seasonNumber));
        draftClass.SetDraftClassData();
        league.Records.Rosters.SetDraftClassData(draftClass);

        var freeAgents = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_IN_FREE_AGENCY);
        freeAgents.CopyTeamDataFromTeamCharacteristics(TeamAssetManager.LoadFreeAgentClass(Data.seasonNumber));
        league.Records.Rosters.SaveFreeAgency(freeAgents);
        Data.signedFreeAgents = [[], .. Data.signedFreeAgents[..^1]];
    }

    void ResetSeasonStats()
    {
        league.Records.TeamStats.SaveAllTeamSeasonStats([.. league.Teams.Select(static _ => new TeamSeasonStats())]);
        league.Records.PlayerStats.SaveAllPlayerStats([.. league.Teams.Select(static _ => new PlayerStats(RosterSize))]);
        league.Records.PlayerStats.SavePSquadPlayerStats(new(RosterSize));
    }
}
