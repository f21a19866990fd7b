using System;

namespace ZentrikFootball;

/// <summary>An offer of the user to one computer team. Once accepted it is spent: its players have left their slots.</summary>
public sealed class Trade(FranchiseLeague league, TradeSide user, TradeSide comp)
{
    public TradeSide User => user;

    public TradeSide Comp => comp;

    /// <summary>What is left of this season's salaries of the user's players.</summary>
    public long Refund => RestOfSeasonSalaries(user);

    /// <summary>For the later years of their contracts.</summary>
    public long Payout => user.Players.Sum(static player => ReleaseCost.Of(player).Payout);

    /// <summary>What is left of this season's salaries of the players who come.</summary>
    public long Cost => RestOfSeasonSalaries(comp);

    public long Net => Refund - Payout - Cost;

    /// <summary>How many of the players who come find no place on the main roster.</summary>
    public int PlayersForPracticeSquad => Math.Max(0, PlayersGained - league.UserRoster.FindNumberOfOpenRosterSpots());

    /// <summary>How many more players the user gets than he gives.</summary>
    int PlayersGained => comp.Players.Count - user.Players.Count;

    /// <returns>Null when the trade has been made.</returns>
    public Refusal? OfferTrade()
    {
        if (FindObstacle() is { } obstacle)
            return new(obstacle);
        var valuation = new TradeValuation(user, comp);
        if (!valuation.IsAccepted)
            return new("TRADE REJECTED", valuation.Reasons);
        league.Finances.ChangeFunds(Net, FinancialCategory.PlayerSalaries);
        ExchangePlayers();
        ExchangePicks();
        return null;
    }

    string? FindObstacle()
    {
        if (user.IsEmpty)
            return "YOU MUST OFFER AT LEAST ONE PLAYER OR DRAFT PICK.";
        if (comp.IsEmpty)
            return "YOU MUST SELECT AT LEAST ONE PLAYER OR DRAFT PICK FROM ANOTHER TEAM.";
        if (!league.Finances.CanBear(Net))
            return "YOU HAVE INSUFFICIENT FUNDS TO PERFORM THIS TRADE.";
        if (PlayersGained > league.Moves.FreePlaces)
            return "YOU DO NOT HAVE ENOUGH ROSTER SPOTS FOR THESE PLAYERS.";
        var canRefill = PlayersGained <= league.FreeAgents.FindNumberOfFilledRosterSpots();
        var canMakeRoom = -PlayersGained <= comp.Roster.FindNumberOfFilledRosterSpots() - comp.Players.Count;
        return canRefill && canMakeRoom ? null : "THE OTHER TEAM COULD NOT FILL ITS ROSTER AFTER THIS TRADE.";
    }

    long RestOfSeasonSalaries(TradeSide side)
    {
        var restOfSeason = Math.Max(0, 1 - league.Data.currentWeek / (float)league.Data.weeksInSeason);
        return side.Players.Sum(player => (long)MathF.Round(restOfSeason * player.Salary));
    }

    void ExchangePlayers()
    {
        var moves = league.Moves;
        for (var i = 0; i < -PlayersGained; i++)
            CutLeastNeededPlayer();

        // The user's players wait aside, so that their slots and numbers are free for those who come.
        var waiting = new TeamAttributes(TradeSide.Slots);
        var waitingStats = new PlayerStats(TradeSide.Slots);
        foreach (var (place, (roster, slot)) in user.Players.Index())
        {
            moves.StatsOf(roster).SendPlayerToAnotherRoster(slot, waitingStats, place);
            roster.SendPlayerToAnotherRoster(slot, waiting, place);
        }
        foreach (var player in comp.Players)
            FinishMove(player, moves.StatsOf(comp.Roster), moves.AddNewPlayerToUsersRoster(player));
        foreach (var player in RosterPlayer.AllOf(waiting))
            FinishMove(player, waitingStats, moves.AddNewPlayerToCompRoster(player, comp.Team));

        for (var i = 0; i < PlayersGained; i++)
            league.FreeAgency.SignFreeAgentForCompTeam(comp.Team);
        moves.SetBestStarters(comp.Team);
        moves.SetBestStarters(user.Team);
    }

    /// <summary>He leaves the league. <see cref="FindObstacle"/> has made sure that there is such a player.</summary>
    void CutLeastNeededPlayer()
    {
        var slot = DepthChartManager.FindLeastNeededPlayerOnTeam(comp.Roster, 0, comp.Players.ConvertAll(static player => player.Slot));
        league.PlayerStatsOf(comp.Team).RemovePlayerFromTeam(slot);
        comp.Roster.RemovePlayerFromTeam(slot);
    }

    void FinishMove(RosterPlayer from, PlayerStats stats, RosterPlayer to)
    {
        stats.SendPlayerToAnotherRoster(from.Slot, league.Moves.StatsOf(to.Roster), to.Slot);
        from.Roster.RemovePlayerFromTeam(from.Slot);
    }

    /// <summary>All picks are identified before any moves, or a team could hand back the very pick that it has just received.</summary>
    void ExchangePicks()
    {
        var given = FindPicksToTrade(user);
        var received = FindPicksToTrade(comp);
        foreach (var (issuer, pick) in given)
            league.Draft.TransferPick(issuer, pick, comp.Team);
        foreach (var (issuer, pick) in received)
            league.Draft.TransferPick(issuer, pick, user.Team);
    }

    List<(int Issuer, DraftPick Pick)> FindPicksToTrade(TradeSide side) =>
    [
        .. side.Picks.CountBy(static pick => pick).SelectMany(
            offered => league.Draft.FindIssuersOfHeldPicks(side.Team, offered.Key).Take(offered.Value),
            static (offered, issuer) => (issuer, offered.Key)),
    ];
}
