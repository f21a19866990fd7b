namespace ZentrikFootball.Tests;

public sealed class PlayerListTests : MatchFixture
{
    [Fact]
    public void The_depth_chart_lists_starters_then_the_positions_bench_and_swaps_only_healthy_players()
    {
        StartDown();
        var roster = MatchSide.User.Roster;
        var chart = MatchSide.User.DepthChart;
        var receivers = DepthChartOrder.Sort(roster, chart, DepthChartOrder.Tabs[2]);
        Assert.Equal([chart.GetStartingWRX(), chart.GetStartingWRZ(), chart.GetStartingWRY()], receivers[..3]);
        Assert.Equal(receivers[5..].OrderByDescending(Rank).Select(Rank), receivers[5..].Select(Rank));

        var listed = DepthChartOrder.Sort(roster, chart, DepthChartOrder.Tabs[0]);
        InjuryManager.CreateAndSetPlayerInjury(roster, chart, listed[1], true);
        Play("key B Enter Down Enter");
        Assert.Equal(listed[0], chart.GetStartingQB());
        Play("key Up Enter Down Down Enter Escape");
        Assert.Equal(listed[2], chart.GetStartingQB());
        Play("key Enter 1");
        Assert.Equal(listed[2], Game.OffensiveQB.indexOnTeam);

        (bool, int) Rank(int slot) => (roster.pos[slot] == Position.WR, roster.GetOverall(slot, Position.WR));
    }

    [Fact]
    public void Statistics_sort_by_the_numbers_as_shown_in_both_directions()
    {
        StartDown();
        var stats = MatchSide.User.PlayerStats;
        var starter = MatchSide.User.DepthChart.GetStartingQB();
        (int Slot, int Completions, int Attempts, int Yards)[] passers = [(starter, 5, 8, 45), (50, 1, 1, 40), (51, 1, 11, -2)];
        foreach (var (slot, completions, attempts, yards) in passers)
            (stats.qbComp[slot], stats.qbAtt[slot], stats.qbPassYards[slot]) = (completions, attempts, yards);

        Play("key Escape;click Player statistics;key Right Right Right");
        Assert.Equal(["100%", "62%", "9%"], Column(3));
        Assert.Equal(MatchSide.User.City, Gui.playerStatsWindow.currentTeam_Txt.Text, ignoreCase: true);
        Play("key R");
        Assert.Equal(["-2", "9", "40"], Column(7));
        Play("key E");
        Assert.Equal(["0%"], Column(3));

        static IEnumerable<string> Column(int column) =>
            Gui.playerStatsWindow.playerLines.Where(static line => line.SceneObject.IsActive).Select(line => line.categories[column].Text);
    }
}
