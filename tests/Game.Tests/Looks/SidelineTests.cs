namespace ZentrikFootball.Tests;

public sealed class SidelineTests : IDisposable
{
    readonly World world = new();

    public SidelineTests() => GameStart.Prepare(world);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Players_beside_the_field_leave_it_free_and_watch_it(int side)
    {
        var area = TeamArea.Build(null, side, Color.White, Color.Black);
        world.Step();
        Assert.All(area.players, player =>
        {
            var place = player.trans.Position;
            // Between the white border and the nearest wall.
            Assert.InRange(place.X * side, FieldObjectsManager.RIGHT_OUT_OF_BOUNDS + .9f, 15.7f);
            Assert.True(player.trans.Forward.X * side < 0);
        });
        Assert.Contains(area.players, static player => player.sitting);
    }

    [Fact]
    public void Nobody_waits_there_who_starts_the_match()
    {
        using var match = new StagedMatch();
        match.Players.homeSideline = TeamArea.Build(null, 1, Color.White, Color.Black);
        match.Players.awaySideline = TeamArea.Build(null, -1, Color.White, Color.Black);
        match.Players.DressSidelines();
        foreach (var side in (MatchSide[])[MatchSide.User, MatchSide.Comp])
        {
            var bench = side.IsHome ? match.Players.homeSideline : match.Players.awaySideline;
            var jerseys = bench.players.Select(static player => ((Picture)player.uniManager.upperBodyRenderer.Material.MainTexture!).Name).ToList();
            Assert.Distinct(jerseys);
            Assert.All([.. side.DepthChart.singleBackPlayers_Slot, .. side.DepthChart.fourThreePlayers], starter =>
                Assert.DoesNotContain(jerseys, jersey => jersey.EndsWith($"{side.Roster.lastName[starter]}{side.Roster.number[starter]}")));
        }
    }

    [Fact]
    public void Each_wears_the_match_uniform_as_a_player_of_the_roster()
    {
        var roster = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
        roster.CopyTeamDataFromTeamCharacteristics(new(0));
        roster.sleeves[0] = 1;
        roster.bands[0] = 1;
        roster.sleeves[1] = 0;
        roster.bands[1] = 1;
        var area = TeamArea.Build(null, 1, Color.White, Color.Black);
        area.Init(roster, UniformAssetManager.GetUniformSet(0), isUserTeam: true);
        area.SetBaseUniforms();
        var bodies = area.players.Select(static player => player.uniManager).ToArray();
        bodies[0].HideArmBands();
        area.SetCustomUniform(0, 0);
        area.SetCustomUniform(1, 1);

        Assert.All(bodies, static body => Assert.NotNull(body.lowerBodyRenderer.Material.MainTexture));
        Assert.NotSame(bodies[0].upperBodyRenderer.Material.MainTexture, bodies[1].upperBodyRenderer.Material.MainTexture);
        Assert.True(bodies[0].armSleevesRenderer.Enabled && !bodies[0].armBandsRenderer.Enabled); // sleeves leave bands as they were
        Assert.True(!bodies[1].armSleevesRenderer.Enabled && bodies[1].armBandsRenderer.Enabled);
    }
}
