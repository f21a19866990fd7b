using static ZentrikFootball.StartingPosition;

namespace ZentrikFootball;

/// <summary>The order in which the depth chart lists a roster under each of its tabs.</summary>
public static class DepthChartOrder
{
    public sealed record Tab(Position Position, StartingPosition[] Starters);

    public static readonly Tab[] Tabs =
    [
        new(Position.QB, [QB]),
        new(Position.RB, [RB, FB]),
        new(Position.WR, [WRX, WRZ, WRY, WRA, WRB]),
        new(Position.TE, [TE, TE2]),
        new(Position.OL, [LT, LG, C, RG, RT]),
        new(Position.DL, [LDE, LDT, RDT, RDE]),
        new(Position.LB, [LOLB, LILB, RILB, ROLB]),
        new(Position.DB, [LCB, FS, SS, RCB, NB, DB]),
        new(Position.K, [K]),
        new(Position.P, [P]),
    ];

    /// <summary>Roster slots: the tab's starters, then the bench of its position, then everybody else, the best first.</summary>
    public static List<int> Sort(TeamAttributes roster, DepthChart chart, Tab tab)
    {
        var slots = Enumerable.Range(0, PlayerListWindow.Lines).Where(slot => roster.pos[slot] != Position.None).ToList();
        var starters = Math.Min(tab.Starters.Length, slots.Count);
        for (var place = 0; place < starters; place++)
            Swap(slots, place, Math.Max(0, slots.IndexOf(DepthChartManager.GetPlayerIndexOfStarter(tab.Starters[place], chart))));

        var bench = slots.Skip(starters).SelectionSortDescending(Overall);
        var specialists = 0;
        for (var place = 0; place < bench.Count; place++)
            if (roster.pos[bench[place]] == tab.Position)
                Swap(bench, specialists++, place);
        return [.. slots.Take(starters), .. bench.Take(specialists), .. bench.Skip(specialists).SelectionSortDescending(Overall)];

        int Overall(int slot) => roster.GetOverall(slot, tab.Position);
    }

    static void Swap(List<int> list, int a, int b) => (list[a], list[b]) = (list[b], list[a]);
}
