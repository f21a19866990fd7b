namespace ZentrikFootball;

/// <summary>What one team puts into a trade: four slots, each empty or with a player or a draft pick.</summary>
public sealed class TradeSide(FranchiseLeague league, int team)
{
    public const int Slots = 4;

    readonly RosterPlayer?[] players = new RosterPlayer?[Slots];
    readonly DraftPick?[] picks = new DraftPick?[Slots];

    public int Team => team;

    public TeamAttributes Roster => league.RosterOf(team);

    public FreeAgency FreeAgency => league.FreeAgency;

    public List<RosterPlayer> Players => [.. players.OfType<RosterPlayer>()];

    public List<DraftPick> Picks => [.. picks.OfType<DraftPick>()];

    public bool IsEmpty => Players.Count + Picks.Count == 0;

    public RosterPlayer? PlayerAt(int slot) => players[slot];

    public DraftPick? PickAt(int slot) => picks[slot];

    public bool IsFree(int slot) => players[slot] is null && picks[slot] is null;

    /// <summary>Healthy players under contract who are not in the offer yet.</summary>
    public List<RosterPlayer> FindTradablePlayers(Position position) =>
    [
        .. RosterPlayer.AllOf(Roster)
            .Where(player => player.Position == position && !player.NeedsContract && !player.IsInjured && !players.Contains(player)),
    ];

    /// <summary>How many such picks the team holds that are not in the offer yet.</summary>
    public int FindNumberOfDraftPicksInRound(DraftPick pick) =>
        league.Draft.FindIssuersOfHeldPicks(team, pick).Count - picks.Count(offered => offered == pick);

    public void Set(int slot, RosterPlayer player)
    {
        Clear(slot);
        players[slot] = player;
    }

    public void Set(int slot, DraftPick pick)
    {
        Clear(slot);
        picks[slot] = pick;
    }

    public void Clear(int slot)
    {
        players[slot] = null;
        picks[slot] = null;
    }
}
