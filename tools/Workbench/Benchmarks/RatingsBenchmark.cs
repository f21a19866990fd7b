namespace ZentrikFootball.Workbench;

sealed class RatingsBenchmark : IBenchmark
{
    public string Name => "ratings of a league";

    public string Budget => "under 1 ms: a simulated week rates every team";

    public Action Prepare()
    {
        var roster = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
        roster.CopyTeamDataFromTeamCharacteristics(new(0));
        var chart = new DepthChart();
        return () =>
        {
            for (var team = 0; team < TeamAssetManager.NUMBER_OF_BASE_TEAMS; team++)
                roster.GetTeamRatings(chart);
        };
    }
}
