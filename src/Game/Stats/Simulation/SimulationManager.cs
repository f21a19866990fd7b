using System;
using static ZentrikFootball.StartingPosition;

namespace ZentrikFootball;

/// <summary>Decides a whole game from the ratings of the starters, without playing it.</summary>
public static class SimulationManager
{
    /// <summary>What each starter counts in pass offense, run offense, pass defense, run defense and special teams.</summary>
    static readonly (float Weight, StartingPosition[] Starters)[][] units =
    [
        [(.35f, [QB]), (.16f, [WRX, WRZ]), (.1f, [TE]), (.08f, [WRY]), (.05f, [RB]), (.02f, [LT, LG, C, RG, RT])],
        [(.4f, [RB]), (.09f, [LT, LG, C, RG, RT]), (.08f, [TE]), (.07f, [FB])],
        [(.19f, [LCB, RCB]), (.17f, [FS, SS]), (.05f, [LOLB, LILB, RILB, ROLB]), (.04f, [NB, DB])],
        [(.15f, [LDE, LDT, RDT, RDE]), (.1f, [LOLB, LILB, RILB, ROLB])],
        [(.3f, [K, P]), (.2f, [PR, KR])],
    ];

    /// <summary>With the quarter length of the match set-up.</summary>
    public static GameResults SimulateGame(
        int homeTeamIndex, int awayTeamIndex, TeamAttributes homeTeamAttributes, TeamAttributes awayTeamAttributes,
        DepthChart homeTeamDepthChart, DepthChart awayTeamDepthChart)
    {
        var home = new SimulatedTeam(homeTeamIndex, homeTeamAttributes, homeTeamDepthChart);
        var away = new SimulatedTeam(awayTeamIndex, awayTeamAttributes, awayTeamDepthChart);
        return new SimulatedGame(home, away, PersistentData.quarterLength).Play();
    }

    /// <summary>Pass offense, run offense, pass defense, run defense and special teams.</summary>
    public static int[] GetTeamRating(TeamAttributes teamAttributes, DepthChart teamDepthChart) => Array.ConvertAll(units, unit =>
    {
        var sum = 0f;
        foreach (var (weight, starters) in unit)
            foreach (var starter in starters)
                sum += weight * RateStarter(teamAttributes, teamDepthChart, starter);
        return (int)MathF.Round(sum);
    });

    /// <summary>At the job that he holds, whatever he has learned. Kicks are returned by players of any position.</summary>
    internal static int RateStarter(TeamAttributes teamAttributes, DepthChart teamDepthChart, StartingPosition job)
    {
        var slot = DepthChartManager.GetPlayerIndexOfStarter(job, teamDepthChart);
        return teamAttributes.GetOverall(slot, PositionGroup.WithJob(job)?.Position ?? teamAttributes.pos[slot]);
    }

    // Roster slots, each as often as its share of the plays.
    public static List<int> BuildRunnerList(DepthChart chart) => Weighted(chart, (25, [RB]), (4, [FB]), (1, [WRZ, QB]));

    public static List<int> BuildReceiverList(DepthChart chart) =>
        Weighted(chart, (10, [WRX]), (7, [WRZ]), (4, [WRY]), (2, [TE, RB]), (1, [WRA, WRB, FB]));

    public static List<int> BuildRushDefList(DepthChart chart) => Weighted(chart, (2, [LDE, LDT, RDT, RDE, LOLB, LILB, RILB, ROLB]));

    public static List<int> BuildPassDefList(DepthChart chart) =>
        Weighted(chart, (2, [LCB, SS, FS, RCB]), (1, [NB, DB, LOLB, LILB, RILB, ROLB]));

    public static List<int> BuildLinemenList(DepthChart chart) => Weighted(chart, (1, [LT, LG, C, RG, RT]));

    static List<int> Weighted(DepthChart chart, params (int Times, StartingPosition[] Starters)[] weights)
    {
        List<int> slots = [];
        foreach (var (times, starters) in weights)
            foreach (var starter in starters)
                slots.AddRange(Enumerable.Repeat(DepthChartManager.GetPlayerIndexOfStarter(starter, chart), times));
        return slots;
    }
}
