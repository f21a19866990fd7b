namespace ZentrikFootball;

// The look at both teams: their quarterbacks, and four simulated results.
public sealed partial class GameSetupManager
{
    public QuarterbackCard userCard = null!, compCard = null!;
    public Label header = null!;
    [Length(4)] public ExpertPick[] picks = [];

    void SetQBComparisonInfo()
    {
        PortraitManager.self.ClearTeamPlayerPortraits();
        userIndex = PersistentData.userTeamIndex;
        compIndex = PersistentData.compTeamIndex;
        Show(userCard, MatchSide.User);
        Show(compCard, MatchSide.Comp);

        static void Show(QuarterbackCard card, MatchSide side) =>
            card.Show(side.TeamIndex, PlayersManager.LoadRoster(side.TeamIndex), side.DepthChart.GetStartingQB(), side.IsUser);
    }

    void FillExpertPicks()
    {
        var homeIndex = PersistentData.GetHomeTeamIndex();
        var awayIndex = PersistentData.GetAwayTeamIndex();
        var homeRoster = PlayersManager.LoadRoster(homeIndex);
        var awayRoster = PlayersManager.LoadRoster(awayIndex);
        var homeChart = DepthChartOf(MatchSide.Home);
        var awayChart = DepthChartOf(MatchSide.Away);
        var homeName = $"{PersistentData.homeTeamCity} {PersistentData.homeTeamName}";
        header.Text = $"{homeName} vs {PersistentData.awayTeamCity} {PersistentData.awayTeamName}".ToUpperInvariant();
        foreach (var pick in picks)
        {
            var result = SimulationManager.SimulateGame(homeIndex, awayIndex, homeRoster, awayRoster, homeChart, awayChart);
            var winner = result.IsHomeWin ? MatchSide.Home : MatchSide.Away;
            pick.logo.Sprite = winner.SmallLogo;
            pick.background.Color = winner.Color;
            pick.winner.Text = winner.Abbreviation;
            pick.score.Text = $"{result.HomeGameSummary.TeamGameStats!.score} - {result.AwayGameSummary.TeamGameStats!.score}";
        }
    }

    static DepthChart DepthChartOf(MatchSide side) =>
        Game.IsSeasonMode ? FranchiseManager.self.depthCharts.GetDepthChartForTeam(side.TeamIndex) : side.DepthChart;
}
