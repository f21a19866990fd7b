using System;

namespace ZentrikFootball;

// What must hold of a franchise that is read or written.
public sealed partial class SGD_FranchiseData
{
    const int PlayoffRounds = 3;
    const int PracticeIntensities = 5;

    /// <summary>Far above what any rule allows, and low enough for sums.</summary>
    const int HighestCount = 1_000_000, HighestPoints = 100;

    internal override bool IsValid() => HasLeagueShape() && Enumerable.Range(1, Tiers).All(IsTierValid) && IsDraftValid() && IsClubValid()
        && AreCountsValid() && AreAwardsValid();

    bool HasLeagueShape() => teamsInFranchise == TeamAssetManager.NUMBER_OF_BASE_TEAMS && teamsPerTier == teamsInFranchise / Tiers
        && currentTier is >= 1 and <= Tiers && GetTeamsInUsersTier().Contains(userTeamIndex)
        && currentWeek >= 1 && currentWeek <= weeksInSeason + PlayoffRounds + 1
        && teamsInTier1.Concat(teamsInTier2).Concat(teamsInTier3).Order().SequenceEqual(Enumerable.Range(0, teamsInFranchise))
        && offPlayersOfTheWeek.Length == weeksInSeason && defPlayersOfTheWeek.Length == weeksInSeason;

    bool IsTierValid(int tier) => GetTeamsInTier(tier).Length == teamsPerTier
        && HasSize(GetScheduleByTier(tier), weeksInSeason, teamsPerTier)
        && HasSize(GetTierScoresByWeek(tier), weeksInSeason, teamsPerTier)
        && GetTierScoresByWeek(tier).Cast<GameSummary?>().All(IsValid)
        && GetScheduleByTier(tier).Cast<int>().All(GetTeamsInTier(tier).Contains)
        && IsRoundValid(GetPlayoffScheduleByTier_R1(tier), GetPlayoffScoresByTier_R1(tier))
        && IsRoundValid(GetPlayoffScheduleByTier_R2(tier), GetPlayoffScoresByTier_R2(tier))
        && IsRoundValid(GetPlayoffScheduleByTier_R3(tier), GetPlayoffScoresByTier_R3(tier));

    bool IsRoundValid(int[] teams, GameSummary?[] scores) =>
        teams.Length == scores.Length && (teams.Length > 0 || currentWeek <= weeksInSeason) && AreIndexesOrOpen(teams, teamsInFranchise)
        && scores.All(IsValid);

    bool IsDraftValid()
    {
        int[][,] teamGrids = [draftOrder, tradedDraftPicksYear1, tradedDraftPicksYear2, tradedDraftPicksYear3];
        return teamGrids.Append(draftPicks).All(grid => HasSize(grid, teamsInFranchise, numberOfDraftRounds))
            && teamGrids.All(grid => AreIndexesOrOpen(grid.Cast<int>(), teamsInFranchise))
            && AreIndexesOrOpen(draftPicks.Cast<int>().Concat(userDraftPicks), TeamAssetManager.NUMBER_OF_PLAYERS_IN_DRAFT)
            && draftRound >= 0 && draftRound <= numberOfDraftRounds
            && currentPickIndexInRound >= 0 && currentPickIndexInRound < teamsInFranchise;
    }

    bool IsClubValid() => facilitiesConditions.Length == Enum.GetValues<FacilityItem>().Length
        && Array.TrueForAll(facilitiesConditions, static condition => Enum.IsDefined((FacilityConditions)condition))
        && practiceStrategy_Current.Length == practiceStrategy_Total.Length
        && practiceStrategy_Index is >= 0 and < PracticeIntensities
        && scoutingPointsAvailable.Length == scoutingFocusList.Length
        && practiceStrategy_Current.Concat(scoutingPointsAvailable).All(static points => points is >= 0 and <= HighestPoints)
        && Array.TrueForAll(Finances, static years => years.Length == 3) && signedFreeAgents.Length == 5;

    bool AreCountsValid() => AreIndexesOrOpen(
            [champion_tier1, champion_tier2, champion_tier3, winner_tier12Game, winner_tier23Game], teamsInFranchise)
        && RecordField.Of(typeof(SGD_FranchiseData)).Select(field => field.Info.GetValue(this)).OfType<int>()
            .All(static count => count is >= -HighestCount and <= HighestCount);

    bool AreAwardsValid()
    {
        Award?[] yearAwards =
        [
            offPlayerOfTheYear, defPlayerOfTheYear, rookieOfTheYear, mvp, quarterbackOfTheYear, runningBackOfTheYear, receiverOfTheYear,
            defensiveLinemanOfTheYear, linebackerOfTheYear, defensiveBackOfTheYear,
        ];
        return yearAwards.Concat(offPlayersOfTheWeek).Concat(defPlayersOfTheWeek).All(IsValid);
    }

    bool IsValid(GameSummary? side) => side is null || side.TeamGameStats is not null && IsTeam(side.TeamIndex)
        && IsValid(side.QBStatSummary) && IsValid(side.RBStatSummary) && IsValid(side.WRStatSummary);

    bool IsValid(Award? award) => award is null || IsTeam(award.teamIndex) && award.playerPortrait >= 0;

    bool IsTeam(int index) => index >= 0 && index < teamsInFranchise;

    static bool HasSize(Array grid, int rows, int columns) => grid.GetLength(0) == rows && grid.GetLength(1) == columns;

    /// <summary>-1 stands for an open entry.</summary>
    static bool AreIndexesOrOpen(IEnumerable<int> values, int count) => values.All(value => value >= -1 && value < count);
}
