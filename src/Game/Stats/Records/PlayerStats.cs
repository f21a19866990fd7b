namespace ZentrikFootball;

/// <summary>What the players of one team did, by roster slot. A player who left has -1 everywhere.</summary>
public sealed partial class PlayerStats
{
    // A new counter goes last, or older saved games would be misread. It also belongs in Totals or Longest. To be shown, it needs an
    // abbreviation, which goes last too, and a place in GetStatOrder and PlayerStatLine.GetValues. The table has nine columns, which
    // passing fills.
    public int[] qbComp;
    public int[] qbAtt;
    public int[] qbPassYards;
    public int[] qbTds;
    public int[] qbInts;
    public int[] qbLongestPass;
    public int[] rushes;
    public int[] rushYards;
    public int[] longestRun;
    public int[] receptions;
    public int[] recYards;
    public int[] longestRec;
    public int[] drops;
    public int[] targeted;
    public int[] tds;
    public int[] fumbles;
    public int[] tackles;
    public int[] sacks;
    public int[] ints;
    public int[] knockDowns;
    public int[] forcedFumbles;
    public int[] fumRec;
    public int[] penalties;
    public int[] penaltyYards;

    public PlayerStats(int playersOnRoster)
    {
        qbComp = new int[playersOnRoster];
        qbAtt = new int[playersOnRoster];
        qbPassYards = new int[playersOnRoster];
        qbTds = new int[playersOnRoster];
        qbInts = new int[playersOnRoster];
        qbLongestPass = new int[playersOnRoster];
        rushes = new int[playersOnRoster];
        rushYards = new int[playersOnRoster];
        longestRun = new int[playersOnRoster];
        receptions = new int[playersOnRoster];
        recYards = new int[playersOnRoster];
        longestRec = new int[playersOnRoster];
        drops = new int[playersOnRoster];
        targeted = new int[playersOnRoster];
        tds = new int[playersOnRoster];
        fumbles = new int[playersOnRoster];
        tackles = new int[playersOnRoster];
        sacks = new int[playersOnRoster];
        ints = new int[playersOnRoster];
        knockDowns = new int[playersOnRoster];
        forcedFumbles = new int[playersOnRoster];
        fumRec = new int[playersOnRoster];
        penalties = new int[playersOnRoster];
        penaltyYards = new int[playersOnRoster];
    }

    /// <summary>Counters that add up over a season. Penalties are not carried into it.</summary>
    int[][] Totals =>
    [
        qbComp, qbAtt, qbPassYards, qbTds, qbInts, rushes, rushYards, receptions, recYards, drops, targeted, tds, fumbles,
        tackles, sacks, ints, knockDowns, forcedFumbles, fumRec,
    ];

    int[][] Longest => [qbLongestPass, longestRun, longestRec];

    int[][] Counters => [.. Totals, .. Longest, penalties, penaltyYards];

    public void AddStatsFromGame(PlayerStats statsFromGame)
    {
        foreach (var (season, game) in Totals.Zip(statsFromGame.Totals))
            for (var slot = 0; slot < season.Length; slot++)
                season[slot] += game[slot];
        foreach (var (season, game) in Longest.Zip(statsFromGame.Longest))
            for (var slot = 0; slot < season.Length; slot++)
                season[slot] = Math.Max(season[slot], game[slot]);
    }

    public void SendPlayerToAnotherRoster(int playerIndex, PlayerStats newRoster, int newIndex)
    {
        foreach (var (from, to) in Counters.Zip(newRoster.Counters))
            to[newIndex] = from[playerIndex];
        RemovePlayerFromTeam(playerIndex);
    }

    public void RemovePlayerFromTeam(int playerIndex) => SetAllCounters(playerIndex, -1);

    /// <summary>A player who joins without statistics starts from 0, whoever left the slot.</summary>
    public void AddNewPlayer(int playerIndex) => SetAllCounters(playerIndex, 0);

    /// <summary>Overwrites a record of the same size.</summary>
    public void CopyTo(PlayerStats other)
    {
        foreach (var (from, to) in Counters.Zip(other.Counters))
            from.CopyTo(to, 0);
    }

    void SetAllCounters(int slot, int value)
    {
        foreach (var counter in Counters)
            counter[slot] = value;
    }
}
