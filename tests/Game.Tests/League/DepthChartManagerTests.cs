namespace ZentrikFootball.Tests;

public sealed class DepthChartManagerTests : IDisposable
{
    readonly World world = new();
    readonly DepthChart chart = new();
    readonly TeamAttributes roster = TestRoster.Create();

    static IEnumerable<StartingPosition> Jobs => Enum.GetValues<StartingPosition>().Where(job => job != StartingPosition.None);

    IEnumerable<int> Slots => Enumerable.Range(0, roster.playersOnRoster);

    public void Dispose() => world.Dispose();

    void Injure(int slot) => roster.injury[slot] = new(InjuryType.Hamstring, "LEG INJURY", 1, "1-6 WEEKS", 3, 10000);

    Position PositionOf(StartingPosition job) => roster.pos[DepthChartManager.GetPlayerIndexOfStarter(job, chart)];

    [Fact]
    public void Every_starter_of_a_new_roster_fits_his_job()
    {
        foreach (var job in Jobs.Except([StartingPosition.KR, StartingPosition.PR]))
        {
            var slot = DepthChartManager.GetPlayerIndexOfStarter(job, chart);
            Assert.Equal((job, PositionOf(job)),
                (DepthChartManager.GetStartingPosition_Specific(chart, slot), DepthChartManager.GetStartingPosition_Generic(chart, slot)));
        }
        Assert.Equal((Position.WR, Position.DB), (PositionOf(StartingPosition.KR), PositionOf(StartingPosition.PR)));
    }

    [Fact]
    public void The_best_linemen_protect_the_edges_first()
    {
        DepthChartManager.SetBestStartersForPosition(Position.OL, chart, roster, true);

        var best = Slots.Where(slot => roster.pos[slot] == Position.OL).Select(roster.GetOverall).OrderDescending()
            .Take(5);
        int[] starters = [chart.GetStartingLT(), chart.GetStartingRT(), chart.GetStartingC(), chart.GetStartingLG(), chart.GetStartingRG()];
        Assert.Equal(best, starters.Select(roster.GetOverall));
        Assert.Equal(starters[0], chart.shotgunPlayers_Trips[0]);
    }

    [Fact]
    public void Equals_are_ordered_by_exchange()
    {
        var four = new TeamAttributes(4);
        foreach (var (slot, rating) in new[] { 60, 50, 60, 70 }.Index())
            TestRoster.SetAllRatings(four, slot, rating);

        Assert.Equal([3, 2, 0, 1], DepthChartManager.OrderPlayersByOverall(Position.LB, four));
    }

    // Up to 45 of 53 players are hurt, so whole groups run out.
    [Fact]
    public void No_job_stays_with_a_hurt_player_while_a_healthy_one_is_free()
    {
        for (var injuries = 0; injuries <= 45; injuries++)
        {
            Array.Clear(roster.injury);
            for (var i = 0; i < injuries; i++)
                Injure(world.Random.Int(0, roster.playersOnRoster));
            roster.pos[40] = injuries % 2 == 0 ? Position.None : Position.OL;

            DepthChartManager.SetBestStartersForAllPositions(chart, roster, true);

            var starters = Jobs.Select(job => DepthChartManager.GetPlayerIndexOfStarter(job, chart)).ToList();
            var idle = Slots.Except(starters)
                .Where(slot => roster.injury[slot] is null && roster.pos[slot] != Position.None).ToList();
            Assert.True(idle.Count == 0 || starters.TrueForAll(slot => roster.injury[slot] is null && roster.pos[slot] != Position.None));
            // Whoever is healthy and not good enough for his own group's jobs may help elsewhere; all others play where they belong.
            foreach (var group in PositionGroup.All)
            {
                var healthy = Slots.Count(slot => roster.pos[slot] == group.Position && roster.injury[slot] is null);
                Assert.Equal(Math.Min(healthy, group.Jobs.Length), group.Jobs.Count(job => PositionOf(job) == group.Position
                    && roster.injury[DepthChartManager.GetPlayerIndexOfStarter(job, chart)] is null));
            }
        }
    }

    // Slots 18 to 21 start as linebackers; 43 stands in for 18.
    [Theory]
    [InlineData(70, 60, 43)]
    [InlineData(70, 70, 43)]
    [InlineData(70, 90, 21)]
    [InlineData(60, 90, 18)]
    public void A_recovered_starter_gets_his_job_back_unless_a_better_man_has_it(int rating, int standIn, int benched)
    {
        foreach (var (slot, value) in new[] { (18, rating), (19, 80), (20, 80), (21, 65), (43, standIn) })
            TestRoster.SetAllRatings(roster, slot, value);
        DepthChartManager.SubstitutePlayers(chart, 18, 43, true);

        DepthChartManager.ReturnToJob(chart, roster, 18, StartingPosition.LOLB, true);

        Assert.Equal([benched], new[] { 18, 19, 20, 21, 43 }
            .Where(slot => DepthChartManager.GetStartingPosition_Generic(chart, slot) == Position.None));
    }

    [Fact]
    public void Whoever_is_hurt_or_recovers_no_better_man_sits_while_a_weaker_one_plays()
    {
        DepthChartManager.SetBestStartersForAllPositions(chart, roster, true);
        for (var i = 0; i < 2000; i++)
        {
            var slot = world.Random.Int(0, roster.playersOnRoster);
            if (roster.injury[slot] is { } injury)
            {
                roster.injury[slot] = null;
                DepthChartManager.ReturnToJob(chart, roster, slot, (StartingPosition)injury.startingPosition, true);
            }
            else if (roster.injury.Count(static one => one is not null) < 20)
            {
                InjuryManager.CreateAndSetPlayerInjury(roster, chart, slot, allowMildGameInjures: false);
                DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(chart, roster, slot, true);
            }
            else
            {
                DepthChartManager.SetBestStartersForAllPositions(chart, roster, true);
            }
            foreach (var group in PositionGroup.All)
            {
                var starters = group.Jobs.Select(job => DepthChartManager.GetPlayerIndexOfStarter(job, chart));
                var weakest = starters.Min(slot => roster.pos[slot] == group.Position ? roster.GetOverall(slot) : 0);
                Assert.DoesNotContain(Slots, slot => roster.pos[slot] == group.Position && roster.injury[slot] is null
                    && DepthChartManager.GetStartingPosition_Generic(chart, slot) == Position.None && roster.GetOverall(slot) > weakest);
            }
        }
    }

    [Fact]
    public void A_substitute_is_of_the_same_position_while_there_is_one()
    {
        Injure(3);
        DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(chart, roster, 3, true);
        Assert.Equal(Position.WR, PositionOf(StartingPosition.WRX));

        foreach (var slot in Slots.Where(slot => roster.pos[slot] == Position.K))
            Injure(slot);
        DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(chart, roster, chart.GetStartingKicker(), true);
        Assert.NotEqual(Position.K, PositionOf(StartingPosition.K));

        var before = chart.GetStartingQB();
        DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(chart, roster, 52, true);
        Assert.Equal(before, chart.GetStartingQB());
    }

    [Fact]
    public void Needs_follow_the_distance_to_the_targets()
    {
        Assert.Equal(Position.None, DepthChartManager.FindAnyMissingPositionsOnRoster(roster));
        roster.pos[30] = Position.WR;

        Assert.Equal(Position.QB, DepthChartManager.FindMostNeededBackupPosition(roster));
        Assert.Equal(Position.QB, DepthChartManager.FindAnyMissingPositionsOnRoster(roster));
        Assert.Equal((3, 0), (DepthChartManager.GetTargetNumberOfPlayersForPosition(Position.QB),
            DepthChartManager.GetTargetNumberOfPlayersForPosition(Position.RET)));
    }

    [Fact]
    public void Nobody_is_let_go_who_must_stay()
    {
        var receivers = Slots.Where(slot => roster.pos[slot] == Position.WR).ToList();
        roster.pos[40] = roster.pos[41] = Position.WR;
        Assert.Equal(Position.WR, DepthChartManager.FindLeastNeededBackupPosition(roster));

        var answer = DepthChartManager.FindLeastNeededPlayerOnTeam(roster, 0, [.. receivers, 40, 41]);

        Assert.NotEqual(0, answer);
        Assert.NotEqual(Position.WR, roster.pos[answer]);
        Assert.Equal(-1, DepthChartManager.FindLeastNeededPlayerOnTeam(roster, 99, null));
    }

    [Fact]
    public void A_chart_by_position_lists_the_best_first()
    {
        List<PlayerCharacteristics> team =
            [.. new[] { "QB", "TE", "QB" }.Select(position => PlayerCreator.instance.CreatePlayer(position, PlayerCreateType.DRAFT))];
        for (var i = 0; i < team.Count; i++)
            team[i].SetPlayerIndex(i);
        foreach (var (player, rating) in new[] { (team[0], 50), (team[2], 90) })
            for (var rated = PlayerCharacteristic.SPEED; rated <= PlayerCharacteristic.ENDUR; rated++)
                player.Set(rated, rating);
        var byPosition = new TeamDepthChart(team);

        Assert.Equal([2, 0], byPosition.GetPositionalDepthChart("QB")!);
        Assert.Empty(byPosition.GetPositionalDepthChart("K")!);
        Assert.Null(byPosition.GetPositionalDepthChart("TE"));
    }
}
