using System;
using System.Globalization;
using static ZentrikFootball.StatCategory;

namespace ZentrikFootball;

/// <summary>One way to rank the players of the league by their season.</summary>
/// <param name="Total">Of a player by his slot.</param>
public sealed record LeaderCategory(StatCategory Tab, string Title, Func<PlayerStats, int, int> Total)
{
    public static readonly LeaderCategory PassYards = new(Passing, "TOTAL PASS YARDS (YDS)", static (s, i) => s.qbPassYards[i]);

    public static readonly LeaderCategory RushYards = new(Rushing, "RUSH YARDS (YDS)", static (s, i) => s.rushYards[i]);

    public static readonly LeaderCategory ReceivingYards = new(Receiving, "RECEIVING YARDS (YDS)", static (s, i) => s.recYards[i]);

    // So few don't count in a list of averages or of mistakes.
    static readonly Minimum attempts = new(static s => s.qbAtt, 30, "ATTEMPTS");
    static readonly Minimum carries = new(static s => s.rushes, 30, "CARRIES");
    static readonly Minimum receptions = new(static s => s.receptions, 20, "RECEPTIONS");

    static readonly LeaderCategory[] all =
    [
        new(Passing, "QB RATING (RAT)", static (s, i) => s.GetQBRating(i)) { Among = attempts },
        PassYards,
        new(Passing, "PASS TOUCHDOWNS (TDS)", static (s, i) => s.qbTds[i]),
        new(Passing, "COMPLETION PERCENTAGE (PER)", static (s, i) => 100 * s.qbComp[i])
        {
            Per = static s => s.qbAtt,
            Unit = "%",
            Among = attempts,
        },
        new(Passing, "PASS YARDS PER GAME (YPG)", PassYards.Total) { IsPerGame = true },
        new(Passing, "YARDS PER COMPLETION (YPC)", PassYards.Total) { Per = static s => s.qbComp, Among = attempts },
        new(Passing, "INTERCEPTIONS (INT)", static (s, i) => s.qbInts[i]) { FewestLead = true, Among = attempts },
        new(Passing, "PASS COMPLETIONS (COM)", static (s, i) => s.qbComp[i]),
        new(Passing, "PASS ATTEMPTS (ATT)", static (s, i) => s.qbAtt[i]),

        RushYards,
        new(Rushing, "TOUCHDOWNS (TDS)", static (s, i) => s.tds[i]),
        new(Rushing, "YARDS PER CARRY (YPC)", RushYards.Total) { Per = static s => s.rushes, Among = carries },
        new(Rushing, "YARDS PER GAME (YPG)", RushYards.Total) { IsPerGame = true },
        new(Rushing, "CARRIES (CAR)", static (s, i) => s.rushes[i]),
        new(Rushing, "FUMBLES (FUM)", static (s, i) => s.fumbles[i]) { FewestLead = true, Among = carries },

        ReceivingYards,
        new(Receiving, "TOUCHDOWNS (TDS)", static (s, i) => s.tds[i]),
        new(Receiving, "YARDS PER CATCH (YPC)", ReceivingYards.Total) { Per = static s => s.receptions, Among = receptions },
        new(Receiving, "YARDS PER GAME (YPG)", ReceivingYards.Total) { IsPerGame = true },
        new(Receiving, "RECEPTIONS (REC)", static (s, i) => s.receptions[i]),
        new(Receiving, "DROPS (DRP)", static (s, i) => s.drops[i]) { FewestLead = true, Among = receptions },

        new(Defense, "TACKLES (TKL)", static (s, i) => s.tackles[i]),
        new(Defense, "SACKS (SCK)", static (s, i) => s.sacks[i]),
        new(Defense, "INTERCEPTIONS (INT)", static (s, i) => s.ints[i]),
        new(Defense, "DEFLECTED PASSES (DP)", static (s, i) => s.knockDowns[i]),
        new(Defense, "FORCED FUMBLES (FF)", static (s, i) => s.forcedFumbles[i]),
        new(Defense, "FUMBLE RECOVERIES (REC)", static (s, i) => s.fumRec[i]),
    ];

    /// <summary>With markup. It names the minimum, if there is one.</summary>
    public string Heading => Among is null ? Title : $"{Title}   <size=14>*MIN {Among.Least} {Among.Name}</size>";

    /// <summary>The counter by which the total is divided.</summary>
    Func<PlayerStats, int[]>? Per { get; init; }

    bool IsPerGame { get; init; }

    /// <summary>For a count of mistakes.</summary>
    bool FewestLead { get; init; }

    /// <summary>Null: everybody with something to show.</summary>
    Minimum? Among { get; init; }

    string Unit { get; init; } = "";

    public static LeaderCategory[] In(StatCategory tab) => Array.FindAll(all, category => category.Tab == tab);

    public string TextOf(LeagueLeader leader) => leader.Value.ToString("0.#", CultureInfo.InvariantCulture) + Unit;

    /// <summary>Of equal players the one of the lower team and slot stays ahead. Nobody leads with nothing.</summary>
    public List<LeagueLeader> FindTop(FranchiseLeague league, int count) =>
        [.. FindQualified(league).Where(leader => FewestLead || leader.Value > 0).OrderByDescending(Merit).Take(count)];

    /// <summary>The long list, in which equal players may come in another order than in <see cref="FindTop"/>.</summary>
    public List<LeagueLeader> FindRanking(FranchiseLeague league, int count) =>
        [.. FindQualified(league).SelectionSortDescending(Merit).Take(count)];

    float Merit(LeagueLeader leader) => FewestLead ? -leader.Value : leader.Value;

    IEnumerable<LeagueLeader> FindQualified(FranchiseLeague league)
    {
        foreach (var team in league.Teams)
        {
            var stats = league.PlayerStatsOf(team);
            var games = IsPerGame ? Math.Max(1, league.SeasonOf(team).Games) : 1;
            foreach (var (slot, position) in league.RosterOf(team).pos.Index())
                if (TabOf(position) == Tab && Qualifies(stats, slot))
                    yield return new(team, slot, Total(stats, slot) / (float)(Per?.Invoke(stats)[slot] ?? games));
        }
    }

    bool Qualifies(PlayerStats stats, int slot)
    {
        if (Among is not null)
            return Among.Counter(stats)[slot] >= Among.Least && (Per is null || Per(stats)[slot] > 0);
        return Total(stats, slot) != 0;
    }

    static StatCategory? TabOf(Position position) => position switch
    {
        Position.QB => Passing,
        Position.RB or Position.FB => Rushing,
        Position.WR or Position.TE => Receiving,
        Position.DL or Position.LB or Position.DB => Defense,
        _ => null,
    };

    /// <param name="Counter">What has to reach it.</param>
    sealed record Minimum(Func<PlayerStats, int[]> Counter, int Least, string Name);
}
