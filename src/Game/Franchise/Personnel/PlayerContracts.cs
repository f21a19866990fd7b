using System;

namespace ZentrikFootball;

/// <summary>
/// Signing and releasing the user's own players and draft picks. A contract costs its first salary when it is signed, and the
/// others at the end of each season.
/// </summary>
public sealed class PlayerContracts(FranchiseLeague league)
{
    /// <summary>A signed pick stays in the draft class as a copy with his contract; a released one leaves an open slot.</summary>
    public IEnumerable<RosterPlayer> UnsignedDraftPicks => league.Data.userDraftPicks
        .Where(prospect => prospect >= 0 && league.DraftClass.yearsOnContract[prospect] == 0)
        .Select(prospect => new RosterPlayer(league.DraftClass, prospect));

    /// <summary>The user's players and unsigned picks at a position, those whose contract ends soonest first.</summary>
    public List<RosterPlayer> FindPlayers(Position position) => RosterPlayer.AllOf(league.UserRoster)
        .Concat(UnsignedDraftPicks)
        .Concat(RosterPlayer.AllOf(league.PracticeSquad))
        .Where(player => player.Position == position)
        .SelectionSortDescending(static player => -player.YearsRemaining);

    public List<RosterPlayer> FindUnsignedPlayers() =>
        [.. league.Moves.UserPlayers.Where(static player => player.NeedsContract), .. UnsignedDraftPicks];

    public bool IsContractSigningComplete() => FindUnsignedPlayers().Count == 0;

    /// <summary>How many unsigned picks would find a place only there.</summary>
    public int PicksForPracticeSquad =>
        Math.Max(0, Math.Min(UnsignedDraftPicks.Count(), league.Moves.FreePlaces) - league.UserRoster.FindNumberOfOpenRosterSpots());

    public bool IsDraftPick(RosterPlayer player) => player.Roster == league.DraftClass;

    /// <returns>Null when he has signed.</returns>
    public Refusal? OfferContract(RosterPlayer player, ContractOffer offer)
    {
        if (offer.Evaluate(league.Finances.Funds) is { } refusal)
            return refusal;
        if (IsDraftPick(player) && league.Moves.FreePlaces == 0)
            return Refusal.NoRosterSpot;
        Sign(player, offer.Salary, offer.Years);
        return null;
    }

    /// <summary>Signs every unsigned player at his asked terms, or nobody.</summary>
    /// <returns>Why nobody was signed; null when all were.</returns>
    public string? SignAllPlayers()
    {
        var contracts = FindUnsignedPlayers().ConvertAll(AskedContract.Of);
        if (contracts.Sum(static contract => (long)contract.Salary) > league.Finances.Funds)
            return "INSUFFICIENT FUNDS TO SIGN ALL PLAYERS. RETURN TO THE PREVIOUS MENU AND MANUALLY RELEASE UNWANTED PLAYERS.";
        var surplus = UnsignedDraftPicks.Count() - league.Moves.FreePlaces;
        if (surplus > 0)
            return $"YOUR NEW DRAFT PICKS ARE {surplus} TOO MANY FOR YOUR ROSTER SPOTS. YOU CAN CLEAR ROSTER SPOTS BY RELEASING PLAYERS.";
        foreach (var (player, salary, years) in contracts)
            Sign(player, salary, years);
        return null;
    }

    /// <returns>Why he was not released; null when he was.</returns>
    public string? ReleasePlayer(RosterPlayer player)
    {
        if (!league.Finances.CanBear(ReleaseCost.Of(player).Net))
            return "YOU HAVE INSUFFICIENT FUNDS TO RELEASE THIS PLAYER AT THIS TIME";
        Release(player);
        return null;
    }

    /// <summary>Releases every unsigned player, which costs nothing.</summary>
    public void ReleaseAllPlayers() => FindUnsignedPlayers().ForEach(Release);

    void Sign(RosterPlayer player, int salary, int years)
    {
        player.SetContract(salary, years);
        league.Finances.ChangeFunds(-salary, FinancialCategory.PlayerSalaries);
        if (!IsDraftPick(player))
            return;
        league.Moves.AddNewPlayerToUsersRoster(player);
        league.Moves.SetBestStarters(league.UserTeam);
    }

    void Release(RosterPlayer player)
    {
        league.Finances.ChangeFunds(ReleaseCost.Of(player).Net, FinancialCategory.PlayerSalaries);
        league.Moves.PrepareDeparture(player);
        league.FreeAgency.AddPlayerToFreeAgency(player);
    }
}
