namespace ZentrikFootball.Tests;

public sealed class PreSnapTests : IDisposable
{
    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hot_route_goes_the_way_its_button_points_and_is_a_bluff_on_a_run(bool isPass)
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(isPass ? match.Pass : match.Run);
        var receiver = Game.Offense.Receivers.MaxBy(static player => player.trans.Position.X)!;
        short[] called = [.. receiver.path];
        var hotRoutes = MatchUIManager.instance.hotRouteScript;

        hotRoutes.ToggleRecSelect();
        hotRoutes.ShowRoutesOnRec(4);
        Assert.Equal("IN", Game.Offense.PrePlayWindow.hotRouteTextBoxes[0].Text);
        hotRoutes.SelectHotRoute(0);

        Assert.False(Game.AllowSnap);
        var start = receiver.path[1];
        Assert.Equal(isPass ? [0, start, 5, -1, (short)(start - 20), 5, -1] : called, receiver.path);
    }

    [Theory]
    [InlineData(false, DefensiveHotRoutes.FlatZone)]
    [InlineData(true, DefensiveHotRoutes.FlatZone)]
    [InlineData(true, DefensiveHotRoutes.Blitz)]
    public void A_new_assignment_keeps_a_defender_on_his_side_also_against_a_mirrored_play(bool isMirrored, int assignment)
    {
        match.Situation(userHasBall: false, 20);
        match.Play.SetupPlay(match.Pass, match.Defense, isMirrored, false, 0);
        var corner = Game.Defense.Eleven.MaxBy(static player => player.trans.Position.X)!;

        Reassign(corner, assignment);

        Assert.True(corner.target.X > 1, $"He is sent to {corner.target}.");
    }

    [Fact]
    public void A_blitzer_who_is_dropped_into_coverage_runs_at_full_speed()
    {
        match.Situation(userHasBall: false, 20);
        match.LineUp(match.Pass);
        var blitzer = Game.Defense.Eleven.First(static player => player.defType == DefenseType.Blitz);

        Reassign(blitzer, DefensiveHotRoutes.FlatZone);

        Assert.Equal(0, blitzer.speedMod);
    }

    [Fact]
    public void A_spread_line_stands_wider_and_stays_on_its_side_of_the_ball()
    {
        match.Situation(userHasBall: false, 20);
        match.LineUp(match.Pass);
        match.Players.StopAISnapBallRoutine();
        var line = Game.Defense.At(Position.DE, Position.DT, Position.NT);
        float Width() => line.Max(static player => player.trans.Position.X) - line.Min(static player => player.trans.Position.X);
        var before = Width();

        DefensiveShiftsManager.self.DLs_Scatter();
        match.World.Run(2);

        Assert.InRange(Width(), before + .3f, before + 3);
        Assert.All(line, static player => Assert.True(player.trans.Position.Z > 20));
    }

    [Fact]
    public void A_strategy_trades_ratings_until_it_is_replaced()
    {
        match.Situation(userHasBall: true, 20);
        var strategy = Game.Offense.PrePlayWindow.gui_TeamStrategyOffense.strategyScript;
        (int Catching, int Blocking) Ratings()
        {
            match.LineUp(match.Pass);
            return (Game.Offense.Eleven[10].catching, Game.Offense.Eleven[10].blocking);
        }
        var before = Ratings();

        strategy.SetOffensiveStrategy(1);
        Assert.Equal((before.Catching + 3, before.Blocking - 3), Ratings());
        strategy.SetOffensiveStrategy(0);
        Assert.Equal(before, Ratings());
    }

    static void Reassign(PlayerAI defender, int assignment)
    {
        Game.Defense.Control.Take(defender.indexInFormation);
        var assignments = MatchUIManager.instance.defensiveHotRoutes;
        assignments.SelectActivePlayer();
        assignments.SelectHotRoute(assignment);
    }
}
