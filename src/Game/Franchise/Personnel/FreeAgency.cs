namespace ZentrikFootball;

/// <summary>The players without a club. The pool is made anew for every season.</summary>
public sealed class FreeAgency(FranchiseLeague league)
{
    /// <summary>
    /// What a club without money may still pay a newcomer, and owe, while its roster isn't full. Without its 53 players it can't play, and
    /// so would never earn any money again.
    /// </summary>
    public const int Credit = 1_000_000;

    TeamAttributes Pool => league.FreeAgents;

    /// <summary>The best first.</summary>
    public List<RosterPlayer> FindPlayers(Position position) =>
        RosterPlayer.AllOf(Pool).Where(player => player.Position == position).SelectionSortDescending(static player => player.Overall);

    /// <summary>
    /// Whether the user's club signed him in this season or the two before. With fewer seasons it would pay to sign a bench of young
    /// players only to sell them later.
    /// </summary>
    public bool WasFreeAgent(RosterPlayer player) => league.Data.signedFreeAgents[..3].Any(season => season.Contains(player.FullName));

    /// <returns>Null when he has signed with the user's club.</returns>
    public Refusal? OfferContract(RosterPlayer player, ContractOffer offer)
    {
        var funds = league.Finances.Funds;
        var isOnCredit = funds < Credit && !league.Moves.IsRosterFull;
        if (isOnCredit && offer.Salary > Credit)
            return Refusal.TooDearForCredit;
        if (offer.Evaluate(isOnCredit ? Credit : funds) is { } refusal)
            return refusal;
        if (league.Moves.FreePlaces == 0)
            return Refusal.NoRosterSpot;
        player.SetContract(offer.Salary, offer.Years);
        league.Data.signedFreeAgents[0].Add(player.FullName);
        league.Moves.AddNewPlayerToUsersRoster(player);
        Pool.RemovePlayerFromTeam(player.Slot);
        league.Finances.ChangeFunds(-offer.Salary, FinancialCategory.PlayerSalaries);
        league.Moves.SetBestStarters(league.UserTeam);
        return null;
    }

    /// <summary>In a full pool he takes the place of its worst player at his position.</summary>
    internal void AddPlayerToFreeAgency(RosterPlayer player)
    {
        var open = Pool.FindNextOpenRosterIndex();
        player.Roster.SendPlayerToAnotherRoster(player.Slot, Pool,
            open >= 0 ? open : Pool.FindWorstPlayerAtPosition(player.Position, 0, null));
    }

    /// <summary>
    /// Between two seasons, the computer teams replace their weakest starters by far better free agents. Otherwise only the user would
    /// profit from these, whom he could also trade on.
    /// </summary>
    internal void ReplaceWeakStarters()
    {
        const int LeastGain = 12;
        var needs = league.Teams.Where(team => team != league.UserTeam).Select(team => (Team: team, Starter: FindWeakestStarter(team)));
        foreach (var (team, starter) in needs.OrderBy(static need => need.Starter.Overall))
        {
            if (FindPlayers(starter.Position) is not [var best, ..] || best.Overall < starter.Overall + LeastGain)
                continue;
            var worst = starter.Roster.FindWorstPlayerAtPosition(starter.Position, 0, null);
            Replace(new(starter.Roster, worst), best, team);
        }
    }

    /// <summary>A player of a computer team leaves the league, and a free agent takes his place.</summary>
    internal void Replace(RosterPlayer player, RosterPlayer agent, int team)
    {
        player.Roster.RemovePlayerFromTeam(player.Slot);
        SignForCompTeam(agent, team);
        league.Moves.SetBestStarters(team);
    }

    /// <summary>Fills an open slot with the best free agent for the team's thinnest position. The pool must not be empty.</summary>
    internal void SignFreeAgentForCompTeam(int team)
    {
        var need = DepthChartManager.FindMostNeededBackupPosition(league.RosterOf(team));
        SignForCompTeam(new(Pool, Pool.FindBestPlayerAtPosition(need, null, isDraftClass: false)), team);
    }

    RosterPlayer FindWeakestStarter(int team)
    {
        var roster = league.RosterOf(team);
        return new(roster, roster.FindWorstStarter(league.DepthChartOf(team), null));
    }

    void SignForCompTeam(RosterPlayer player, int team)
    {
        player.SetContract(
            ContractCalculator.GetDesiredYearlySalary(Pool, player.Slot, addVariance: false),
            ContractCalculator.GetDesiredYearsOnContract(player.Age, addVariance: true));
        league.Moves.AddNewPlayerToCompRoster(player, team);
        Pool.RemovePlayerFromTeam(player.Slot);
    }
}
