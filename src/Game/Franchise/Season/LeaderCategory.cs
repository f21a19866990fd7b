using System;
using System.Globalization;
using static ZentrikFootball.StatCategory;

namespace ZentrikFootball;

/// <summary>One way to rank the players of the league by their season.</summary>
/// <param name="Total">Of a player by his slot.</param>
public sealed record LeaderCategory(StatCategory Tab, string Title, Func<PlayerStats, int, int> Total)
{
    public static readonly LeaderCategory PassYards =
        new(Passing, "TOTAL PASS YARDS (YDS)", static (s, i) => s.qbPassYards[i]) { PopupTitle = "TOTAL PASS YARDS (YRD)" };

    public static readonly LeaderCategory RushYards = new(Rushing, "RUSH YARDS (YDS)", static (s, i) => s.rushYards[i]);

    public static readonly LeaderCategory ReceivingYards = new(Receiving, "RECEIVING YARDS (YDS)", static (s, i) => s.recYards[i]);

    static readonly LeaderCategory[] all =
    [
        new(Passing, "QB RATING (RAT)", static (s, i) => s.GetQBRating(i)),
        PassYards,
        new(Passing, "PASS TOUCHDOWNS (TDS)", static (s, i) => s.qbTds[i]),
        new(Passing, "COMPLETION PERCENTAGE (PER)", static (s, i) => 100 * s.qbComp[i]) { Per = static s => s.qbAtt, Unit = "%" },
        new(Passing, "PASS YARDS PER GAME (YPG)", PassYards.Total) { IsPerGame = true },
        new(Passing, "YARDS PER COMPLETION (YPC)", PassYards.Total) { Per = static s => s.qbComp },
        new(Passing, "INTERCEPTIONS (INT)", static (s, i) => s.qbInts[i])
        {
            FewestAmong = (static s => s.qbAtt, 30),
            BlockTitle = "INTERCEPTIONS (INT)      <size=14>*MIN 30 ATTEMPTS</size>",
        },
        new(Passing, "PASS COMPLETIONS (COM)", static (s, i) => s.qbComp[i]),
        new(Passing, "PASS ATTEMPTS (ATT)", static (s, i) => s.qbAtt[i]),

        RushYards,
        new(Rushing, "TOUCHDOWNS (TDS)", static (s, i) => s.tds[i]),
        new(Rushing, "YARDS PER CARRY (YPC)", RushYards.Total) { Per = static s => s.rushes },
        new(Rushing, "YARDS PER GAME (YPG)", RushYards.Total) { IsPerGame = true },
        new(Rushing, "CARRIES (CAR)", static (s, i) => s.rushes[i]),
        new(Rushing, "FUMBLES (FUM)", static (s, i) => s.fumbles[i])
        {
            FewestAmong = (static s => s.rushes, 30),
            BlockTitle = "FUMBLES (FUM)                   <size=14>*MIN 30 CARRIES</size>",
        },

        ReceivingYards,
        new(Receiving, "TOUCHDOWNS (TDS)", static (s, i) => s.tds[i]),
        new(Receiving, "YARDS PER CATCH (YPC)", ReceivingYards.Total) { Per = static s => s.receptions },
        new(Receiving, "YARDS PER GAME (YPG)", ReceivingYards.Total) { IsPerGame = true },
        new(Receiving, "RECEPTIONS (REC)", static (s, i) => s.receptions[i]),
        new(Receiving, "DROPS (DRP)", static (s, i) => s.drops[i])
        {
            FewestAmong = (static s => s.receptions, 20),
            BlockTitle = "DROPS (DRP)                     <size=14>*MIN 20 RECEPTIONS</size>",
        },

        new(Defense, "TACKLES (TKL)", static (s, i) => s.tackles[i]),
        new(Defense, "SACKS (SCK)", static (s, i) => s.sacks[i]),
        new(Defense, "INTERCEPTIONS (INT)", static (s, i) => s.ints[i]),
        new(Defense, "DEFLECTED PASSES (DP)", static (s, i) => s.knockDowns[i]),
        new(Defense, "FORCED FUMBLES (FF)", static (s, i) => s.forcedFumbles[i]),
        new(Defense, "FUMBLE RECOVERIES (REC)", static (s, i) => s.fumRec[i]) { PopupTitle = "FUMBLE RECOVERIRES (REC)" },
    ];

    public string BlockTitle { get; init; } = Title;

    public string PopupTitle { get; init; } = Title;

    /// <summary>The counter by which the total is divided.</summary>
    Func<PlayerStats, int[]>? Per { get; init; }

    bool IsPerGame { get; init; }

    /// <summary>For a count of mistakes: the fewest lead, among the players whose counter reaches the minimum.</summary>
    (Func<PlayerStats, int[]> Counter, int Minimum)? FewestAmong { get; init; }

    string Unit { get; init; } = "";

    public static LeaderCategory[] In(StatCategory tab) => Array.FindAll(all, category => category.Tab == tab);

    public string TextOf(LeagueLeader leader) => leader.Value.ToString("0.#", CultureInfo.InvariantCulture) + Unit;

    /// <summary>Of equal players the one of the lower team and slot stays ahead. Nobody leads with nothing.</summary>
    public List<LeagueLeader> FindTop(FranchiseLeague league, int count) =>
        [.. FindQualified(league).Where(leader => FewestAmong is not null || leader.Value > 0).OrderByDescending(Merit).Take(count)];

    /// <summary>The long list, in which equal players may come in another order than in <see cref="FindTop"/>.</summary>
    public List<LeagueLeader> FindRanking(FranchiseLeague league, int count) =>
        [.. FindQualified(league).SelectionSortDescending(Merit).Take(count)];

    float Merit(LeagueLeader leader) => FewestAmong is null ? leader.Value : -leader.Value;

    IEnumerable<LeagueLeader> FindQualified(FranchiseLeague league)
    {
        var games = IsPerGame ? Math.Max(1, league.Calendar.Week - 1) : 1;
        foreach (var team in league.Teams)
        {
            var stats = league.PlayerStatsOf(team);
            foreach (var (slot, position) in league.RosterOf(team).pos.Index())
                if (TabOf(position) == Tab && Qualifies(stats, slot))
                    yield return new(team, slot, Total(stats, slot) / (float)(Per?.Invoke(stats)[slot] ?? games));
        }
    }

    bool Qualifies(PlayerStats stats, int slot)
    {
        if (FewestAmong is var (counter, minimum))
            return counter(stats)[slot] >= minimum;
        return Per is null ? Total(stats, slot) != 0 : Per(stats)[slot] > 0;
    }

    static StatCategory? TabOf(Position position) => position switch
    {
        Position.QB => Passing,
        Position.RB or Position.FB => Rushing,
        Position.WR or Position.TE => Receiving,
        Position.DL or Position.LB or Position.DB => Defense,
        _ => null,
    };
}
