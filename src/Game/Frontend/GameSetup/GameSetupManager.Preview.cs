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
        userCard.Show(userIndex, RosterOf(userIndex), DepthChartManager.self.userDepthChart.GetStartingQB(), isUser: true);
        compCard.Show(compIndex, RosterOf(compIndex), DepthChartManager.self.compDepthChart.GetStartingQB(), isUser: false);
    }

    void FillExpertPicks()
    {
        var homeIndex = PersistentData.GetHomeTeamIndex();
        var awayIndex = PersistentData.GetAwayTeamIndex();
        var homeRoster = RosterOf(homeIndex);
        var awayRoster = RosterOf(awayIndex);
        var homeChart = DepthChartOf(homeIndex, PersistentData.userIsHome);
        var awayChart = DepthChartOf(awayIndex, !PersistentData.userIsHome);
        var homeName = $"{PersistentData.homeTeamCity} {PersistentData.homeTeamName}";
        header.Text = $"{homeName} vs {PersistentData.awayTeamCity} {PersistentData.awayTeamName}".ToUpperInvariant();
        foreach (var pick in picks)
        {
            var result = SimulationManager.SimulateGame(homeIndex, awayIndex, homeRoster, awayRoster, homeChart, awayChart);
            var homeWins = result.WinningTeam == homeIndex;
            pick.logo.Sprite = homeWins ? PersistentData.homeLogo_small : PersistentData.awayLogo_small;
            pick.background.Color = homeWins ? PersistentData.homeBackgroundColor : PersistentData.awayBackgroundColor;
            pick.winner.Text = homeWins ? PersistentData.homeTeamAbbrev : PersistentData.awayTeamAbbrev;
            pick.score.Text = $"{result.HomeGameSummary.TeamGameStats!.score} - {result.AwayGameSummary.TeamGameStats!.score}";
        }
    }

    static TeamAttributes RosterOf(int teamIndex)
    {
        if (Game.IsSeasonMode)
            return FranchiseManager.self.teamRosters.GetTeamRoster(teamIndex);
        var roster = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
        roster.CopyTeamDataFromTeamCharacteristics(SavedGameManager.self.LoadTeamCharacteristics(teamIndex));
        return roster;
    }

    static DepthChart DepthChartOf(int teamIndex, bool isUser)
    {
        if (Game.IsSeasonMode)
            return FranchiseManager.self.depthCharts.GetDepthChartForTeam(teamIndex);
        return isUser ? DepthChartManager.self.userDepthChart : DepthChartManager.self.compDepthChart;
    }
}
