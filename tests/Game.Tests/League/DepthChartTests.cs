namespace ZentrikFootball.Tests;

public sealed class DepthChartTests
{
    [Fact]
    public void A_swap_reaches_every_formation_that_holds_either_player()
    {
        var chart = new DepthChart();
        chart.Swap(0, 40);
        chart.Swap(3, 4);
        chart.SetAllFormationReferences();

        var formations = chart.GetPlaybookFormations();
        Assert.Equal(63, formations.Count);
        Assert.All(formations, formation => Assert.Equal(11, formation.Distinct().Count()));
        Assert.Equal(40, chart.GetStartingQB());
        Assert.Equal(50, formations.Count(formation => formation[5] == 40));
        Assert.Equal(1, chart.puntPlayers[5]);
        Assert.Equal(4, chart.GetStartingWRX());
        Assert.Equal(4, chart.GetStartingKickReturner());
    }
}
