using System;

namespace ZentrikFootball;

// New leagues and new years.
public sealed partial class SGD_FranchiseData
{
    const int Tiers = 3;

    /// <summary>Facilities that a new club doesn't have.</summary>
    internal static readonly FacilityItem[] Luxuries =
        [FacilityItem.POOL_ROOM, FacilityItem.SPA, FacilityItem.MASSAGE_ROOM, FacilityItem.SAUNA];

    /// <summary>A new league around a club. Schedules, tiers, draft and awards are filled by others.</summary>
    public void SetDefaultValues(int _userTeamIndex)
    {
        teamsInFranchise = TeamAssetManager.NUMBER_OF_BASE_TEAMS;
        teamsPerTier = teamsInFranchise / Tiers;
        weeksInSeason = 16;
        numberOfDraftRounds = 7;
        quarterPref = 1;
        difficultyPref = "PRO";
        userTeamIndex = _userTeamIndex;
        availableFunds = 25_000_000;
        currentTier = 3;
        teamMoraleValue = .6f;
        seasonNumber = seasonWins = seasonLosses = 0;
        waitingOnDemotionGame = seasonOverForUser = scoutingReportPurchased = false;
        ClearHistory();
        practiceStrategy_Current = [2, 1, 1, 2, 2, 1, 1, 1, 1, 1, 2, 1];
        practiceStrategy_Total = new int[practiceStrategy_Current.Length];
        practiceStrategy_Index = 2;
        retiringPlayerList = [];
        tradedDraftPicksYear1 = MakePicks();
        tradedDraftPicksYear2 = MakePicks();
        tradedDraftPicksYear3 = MakePicks();
        facilitiesConditions = Array.ConvertAll(Enum.GetValues<FacilityItem>(), static item => (int)(Luxuries.Contains(item)
            ? FacilityConditions.NOT_INSTALLED
            : (FacilityConditions)World.Current.Random.Between((int)FacilityConditions.POOR, (int)FacilityConditions.EXCELLENT)));
        foreach (var finances in Finances)
            Array.Clear(finances);
        scoutingPointsAvailable = [3, 3, 3, 3];
        scoutingFocusList =
        [
            [Position.QB, Position.DL, Position.WR],
            [Position.RB, Position.LB, Position.QB],
            [Position.WR, Position.DB, Position.K],
            [Position.OL, Position.TE, Position.P],
        ];
    }

    /// <summary>Deals the clubs out. The user's own stands first in its tier; tier 1 gets those that are left, in their order.</summary>
    public void AssignTeamsToTiers()
    {
        teamsInTier1 = new int[teamsPerTier];
        teamsInTier2 = new int[teamsPerTier];
        teamsInTier3 = new int[teamsPerTier];
        var left = Enumerable.Range(0, teamsInFranchise).Where(team => team != userTeamIndex).ToList();
        GetTeamsInUsersTier()[0] = userTeamIndex;
        foreach (var tier in new[] { teamsInTier3, teamsInTier2, teamsInTier1 })
        {
            for (var slot = tier == GetTeamsInUsersTier() ? 1 : 0; slot < tier.Length; slot++)
            {
                var place = tier == teamsInTier1 ? 0 : World.Current.Random.Int(0, left.Count);
                tier[slot] = left[place];
                left.RemoveAt(place);
            }
        }
    }

    /// <summary>Opens a new draft; picks that were traded move a year closer.</summary>
    public void ClearDraftData()
    {
        draftPicks = MakePicks();
        draftStarted = draftCompleted = false;
        userDraftPicks = [];
        draftOrder = MakePicks();
        for (var place = 0; place < teamsInFranchise; place++)
            for (var round = 0; round < numberOfDraftRounds; round++)
                draftOrder[place, round] = place;
        tradedDraftPicksYear1 = tradedDraftPicksYear2;
        tradedDraftPicksYear2 = tradedDraftPicksYear3;
        tradedDraftPicksYear3 = MakePicks();
    }

    public void ResetAwards()
    {
        offPlayersOfTheWeek = new Award?[weeksInSeason];
        defPlayersOfTheWeek = new Award?[weeksInSeason];
        offPlayerOfTheYear = defPlayerOfTheYear = rookieOfTheYear = mvp = null;
        quarterbackOfTheYear = runningBackOfTheYear = receiverOfTheYear = null;
        defensiveLinemanOfTheYear = linebackerOfTheYear = defensiveBackOfTheYear = null;
    }

    public void CycleFinancialReportsYear()
    {
        foreach (var finances in Finances)
            (finances[2], finances[1], finances[0]) = (finances[1], finances[0], 0);
    }

    // Any other number means tier 3.
    public int[,] GetScheduleByTier(int _tier) => OfTier(_tier, schedule_tier1, schedule_tier2, schedule_tier3);
    public GameSummary?[,] GetTierScoresByWeek(int _tier) => OfTier(_tier, scoresByWeek_tier1, scoresByWeek_tier2, scoresByWeek_tier3);
    public int[] GetTeamsInTier(int tier) => OfTier(tier, teamsInTier1, teamsInTier2, teamsInTier3);
    public int[] GetTeamsInUsersTier() => GetTeamsInTier(currentTier);
    public int[] GetPlayoffScheduleByTier_R1(int _tier) => OfTier(_tier, playoffR1_tier1, playoffR1_tier2, playoffR1_tier3);
    public int[] GetPlayoffScheduleByTier_R2(int _tier) => OfTier(_tier, playoffR2_tier1, playoffR2_tier2, playoffR2_tier3);
    public int[] GetPlayoffScheduleByTier_R3(int _tier) => OfTier(_tier, playoffR3_tier1, playoffR3_tier2, playoffR3_tier3);
    public GameSummary?[] GetPlayoffScoresByTier_R1(int _tier) =>
        OfTier(_tier, scoresPlayoffR1_tier1, scoresPlayoffR1_tier2, scoresPlayoffR1_tier3);
    public GameSummary?[] GetPlayoffScoresByTier_R2(int _tier) =>
        OfTier(_tier, scoresPlayoffR2_tier1, scoresPlayoffR2_tier2, scoresPlayoffR2_tier3);
    public GameSummary?[] GetPlayoffScoresByTier_R3(int _tier) =>
        OfTier(_tier, scoresPlayoffR3_tier1, scoresPlayoffR3_tier2, scoresPlayoffR3_tier3);

    public void SetEndOfYearText(string s) => endOfSeasonText = s;

    /// <summary>In the order of the financial categories.</summary>
    internal int[][] Finances =>
    [
        financialData_TicketSales, financialData_Merchansie, financialData_FoodAndBeverage, financialData_PlayoffBonus,
            financialData_LeagueShare,
        financialData_PlayerSalaries, financialData_CoachSalaries, financialData_Facilities, financialData_Scouting,
    ];

    static T OfTier<T>(int tier, T first, T second, T third) => tier switch { 1 => first, 2 => second, _ => third };

    /// <summary>For each team and round, -1.</summary>
    int[,] MakePicks()
    {
        var picks = new int[teamsInFranchise, numberOfDraftRounds];
        for (var team = 0; team < teamsInFranchise; team++)
            for (var round = 0; round < numberOfDraftRounds; round++)
                picks[team, round] = -1;
        return picks;
    }

    void ClearHistory()
    {
        allTimeWins = allTimeLosses = seasonsInTier1 = seasonsInTier2 = seasonsInTier3 = 0;
        tier1Championships = tier2Championships = tier3Championships = 0;
        bestSeason_Wins = bestSeason_Losses = timesInPlayoffs = largestWin = 0;
        mostPassYards = mostRushYards = mostTotalYards = 0;
        lowestPassYards = lowestRushYards = lowestTotalYards = 999;
    }
}
