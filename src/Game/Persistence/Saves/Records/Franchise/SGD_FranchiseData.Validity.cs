using System;

namespace ZentrikFootball;

// What must hold of a franchise that is read or written.
public sealed partial class SGD_FranchiseData
{
    const int PlayoffRounds = 3;

    internal override bool IsValid() => HasLeagueShape() && Enumerable.Range(1, Tiers).All(IsTierValid) && IsDraftValid() && IsClubValid();

    bool HasLeagueShape() => teamsInFranchise == TeamAssetManager.NUMBER_OF_BASE_TEAMS && teamsPerTier == teamsInFranchise / Tiers
        && currentTier is >= 1 and <= Tiers && GetTeamsInUsersTier().Contains(userTeamIndex)
        && currentWeek >= 1 && currentWeek <= weeksInSeason + PlayoffRounds + 1
        && teamsInTier1.Concat(teamsInTier2).Concat(teamsInTier3).Order().SequenceEqual(Enumerable.Range(0, teamsInFranchise))
        && offPlayersOfTheWeek.Length == weeksInSeason && defPlayersOfTheWeek.Length == weeksInSeason;

    bool IsTierValid(int tier) => GetTeamsInTier(tier).Length == teamsPerTier
        && HasSize(GetScheduleByTier(tier), weeksInSeason, teamsPerTier)
        && HasSize(GetTierScoresByWeek(tier), weeksInSeason, teamsPerTier)
        && GetScheduleByTier(tier).Cast<int>().All(GetTeamsInTier(tier).Contains)
        && IsRoundValid(GetPlayoffScheduleByTier_R1(tier), GetPlayoffScoresByTier_R1(tier))
        && IsRoundValid(GetPlayoffScheduleByTier_R2(tier), GetPlayoffScoresByTier_R2(tier))
        && IsRoundValid(GetPlayoffScheduleByTier_R3(tier), GetPlayoffScoresByTier_R3(tier));

    bool IsRoundValid(int[] teams, GameSummary?[] scores) =>
        teams.Length == scores.Length && (teams.Length > 0 || currentWeek <= weeksInSeason) && AreIndexesOrOpen(teams, teamsInFranchise);

    bool IsDraftValid()
    {
        int[][,] teamGrids = [draftOrder, tradedDraftPicksYear1, tradedDraftPicksYear2, tradedDraftPicksYear3];
        return teamGrids.Append(draftPicks).All(grid => HasSize(grid, teamsInFranchise, numberOfDraftRounds))
            && teamGrids.All(grid => AreIndexesOrOpen(grid.Cast<int>(), teamsInFranchise))
            && AreIndexesOrOpen(draftPicks.Cast<int>().Concat(userDraftPicks), TeamAssetManager.NUMBER_OF_PLAYERS_IN_DRAFT);
    }

    bool IsClubValid() => facilitiesConditions.Length == Enum.GetValues<FacilityItem>().Length
        && Array.TrueForAll(facilitiesConditions, static condition => Enum.IsDefined((FacilityConditions)condition))
        && practiceStrategy_Current.Length == practiceStrategy_Total.Length
        && scoutingPointsAvailable.Length == scoutingFocusList.Length
        && Array.TrueForAll(Finances, static years => years.Length == 3);

    static bool HasSize(Array grid, int rows, int columns) => grid.GetLength(0) == rows && grid.GetLength(1) == columns;

    /// <summary>-1 stands for an open entry.</summary>
    static bool AreIndexesOrOpen(IEnumerable<int> values, int count) => values.All(value => value >= -1 && value < count);
}
