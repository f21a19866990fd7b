using System;

namespace ZentrikFootball;

/// <summary>
/// The yearly draft. The computer teams pick as soon as it is their turn and sign their picks at once, so a running draft always
/// waits for the user. His picks stay in the draft class until he signs them.
/// </summary>
public sealed class Draft(FranchiseLeague league)
{
    /// <summary>In the grids of picks: not made yet, or not traded.</summary>
    public const int None = -1;

    SGD_FranchiseData Data => league.Data;

    TeamAttributes Prospects => league.DraftClass;

    public bool IsUsersTurn => Data.draftStarted && !Data.draftCompleted;

    public bool HasUserPicked => Enumerable.Range(0, Data.numberOfDraftRounds).Any(round =>
        FindDraftPickPositionsInRound(league.UserTeam, round).Exists(pick => Data.draftPicks[pick, round] != None));

    /// <summary>Counted from 1 through all rounds.</summary>
    public int OverallPickOf(int round, int pickInRound) => round * Data.teamsInFranchise + pickInRound + 1;

    /// <summary>The undrafted prospects of a position, the best estimate first.</summary>
    public List<RosterPlayer> FindProspects(Position position) => RosterPlayer.AllOf(Prospects)
        .Where(prospect => prospect.Position == position && Prospects.roundDrafted[prospect.Slot] < 1)
        .SelectionSortDescending(prospect => Prospects.estimatedOverall![prospect.Slot]);

    /// <summary>Once the order is set.</summary>
    public List<int> FindDraftPickPositionsInRound(int teamIndex, int round) =>
        [.. Enumerable.Range(0, Data.teamsInFranchise).Where(pick => Data.draftOrder[pick, round] == teamIndex)];

    /// <summary>The teams whose picks of that round and year a team holds: itself first, as long as it has not traded its own.</summary>
    public List<int> FindIssuersOfHeldPicks(int team, DraftPick pick)
    {
        var holders = HoldersIn(pick.Year);
        var acquired = league.Teams.Where(issuer => holders[issuer, pick.Round] == team);
        return holders[team, pick.Round] == None ? [team, .. acquired] : [.. acquired];
    }

    /// <summary>The user's pick. The computer teams then go on until his next one.</summary>
    public void DraftPlayer_User(int prospect)
    {
        if (!IsUsersTurn || Prospects.roundDrafted[prospect] > 0)
            return;
        SetPlayerAsDrafted(prospect);
        DraftForTeamsUntilUserPick();
    }

    internal void TransferPick(int issuer, DraftPick pick, int newHolder) => HoldersIn(pick.Year)[issuer, pick.Round] = newHolder;

    /// <summary>The worst team of the lowest tier picks first in every round. Starts the draft.</summary>
    internal void SetDraftPickOrder()
    {
        var issuers = Enumerable.Reverse(LeagueSchedule.Tiers.SelectMany(league.Standings.GetSortedTeamInTier)).ToList();
        for (var round = 0; round < Data.numberOfDraftRounds; round++)
        {
            foreach (var (pick, issuer) in issuers.Index())
            {
                var holder = Data.tradedDraftPicksYear1[issuer, round];
                Data.draftOrder[pick, round] = holder == None ? issuer : holder;
            }
        }
        Array.Clear(Prospects.roundDrafted);
        Data.draftRound = 0;
        Data.currentPickIndexInRound = 0;
        Data.draftStarted = true;
        DraftForTeamsUntilUserPick();
    }

    int[,] HoldersIn(int year) => year switch
    {
        0 => Data.tradedDraftPicksYear1,
        1 => Data.tradedDraftPicksYear2,
        _ => Data.tradedDraftPicksYear3,
    };

    void DraftForTeamsUntilUserPick()
    {
        while (Data.draftRound < Data.numberOfDraftRounds)
        {
            var team = Data.draftOrder[Data.currentPickIndexInRound, Data.draftRound];
            if (team == league.UserTeam)
                return;
            FindDraftPickForTeam(team);
        }
        Complete();
    }

    /// <summary>The player whom the prospect replaces leaves the league.</summary>
    void FindDraftPickForTeam(int team)
    {
        var roster = league.RosterOf(team);
        var (slot, replaced) = ComputerDraftChoice.Make(roster, league.DepthChartOf(team), Prospects, Data.draftRound);
        SetPlayerAsDrafted(slot);
        var prospect = new RosterPlayer(Prospects, slot);
        prospect.SetContract(
            ContractCalculator.GetDesiredYearlySalary(Prospects, slot, addVariance: true),
            ContractCalculator.GetDesiredYearsOnContract(prospect.Age, addVariance: true));
        roster.AddPlayerToRoster(replaced, Prospects, slot, null);
        league.PlayerStatsOf(team).AddNewPlayer(replaced);
    }

    void SetPlayerAsDrafted(int prospect)
    {
        Prospects.roundDrafted[prospect] = Data.draftRound + 1;
        Data.draftPicks[Data.currentPickIndexInRound, Data.draftRound] = prospect;
        Data.currentPickIndexInRound++;
        if (Data.currentPickIndexInRound < Data.teamsInFranchise)
            return;
        Data.currentPickIndexInRound = 0;
        Data.draftRound++;
    }

    void Complete()
    {
        Data.draftCompleted = true;
        foreach (var team in league.Teams)
            league.Moves.SetBestStarters(team);
        for (var round = 0; round < Data.numberOfDraftRounds; round++)
            foreach (var pick in FindDraftPickPositionsInRound(league.UserTeam, round))
                Data.userDraftPicks.Add(Data.draftPicks[pick, round]);
    }
}
