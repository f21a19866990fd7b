namespace ZentrikFootball.Tests;

/// <summary>What the men on the field do once the ball is loose, and whoever picks it up.</summary>
public sealed class LooseBallTests : IDisposable
{
    readonly StagedMatch match = new(QuickMatchType.AIVsAI);

    public LooseBallTests() => match.Situation(userHasBall: true, 20);

    public void Dispose() => match.Dispose();

    void Fumble(Vector3 spot)
    {
        match.Players.LoseBall();
        match.Director.ReportFumble(spot.Z);
        match.Director.ballScript.DropAt(spot);
    }

    [Fact]
    public void A_defender_in_coverage_picks_up_a_fumble()
    {
        match.Snap(match.Pass);
        match.World.Run(.5f);
        var defender = Game.Defense.Eleven.Find(static player => player.IsStrafing)!;
        foreach (var player in match.Players.Everyone.Where(player => player != defender))
            player.SetPosition(new(player.indexInFormation - 5, 0, player.onOffense ? 5 : 8));
        Fumble(defender.trans.Position - Vector3.UnitZ * 2);
        match.World.Run(2);

        Assert.Equal(defender, match.Players.Carrier);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_quarterback_runs_with_a_fumble_that_he_has_picked_up(bool isRun)
    {
        match.Snap(isRun ? match.Run : match.Pass);
        match.Until(() => match.Players.ballThrown && (!isRun || match.Players.Carrier == Game.HandoffTarget));
        match.World.Run(.7f);
        foreach (var defender in Game.Defense.Eleven)
            defender.SetPosition(new(defender.indexInFormation, 0, 40));
        var passer = Game.OffensiveQB;
        Fumble(passer.trans.Position - passer.trans.Forward * .8f);
        match.Until(() => match.Players.Carrier == passer);
        var start = passer.trans.Position;
        match.World.Run(3);

        Assert.True(Vector3.Distance(passer.trans.Position, start) > 4);
        Assert.Contains(Game.Defense.Eleven, static defender => defender.killBH);
    }

    [Fact]
    public void A_man_on_the_ground_neither_tackles_nor_is_blocked()
    {
        match.Snap(match.Run);
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        var back = Game.HandoffTarget;
        foreach (var player in match.Players.Everyone.Where(player => player != back))
            player.SetPosition(new(player.indexInFormation - 5, 0, player.onOffense ? 5 : 45));
        var finder = Game.Defense.Eleven[9];
        match.World.Run(.3f);
        back.isTackled = true;
        back.SetTackleType(TackleType.TackledFromBehind);
        Fumble(back.trans.Position + new Vector3(1, 0, 0));
        match.World.Run(1.5f);
        finder.SetPosition(back.trans.Position + new Vector3(.3f, 0, .3f));
        match.Players.SetBallHolder(9, finder.onUserTeam);
        match.Until(() => match.World.Clock.TimeScale > 0); // the camera turns round
        for (var frame = 0; frame < 30; frame++)
        {
            match.World.Step();
            Assert.False(finder.isTackled);
            Assert.DoesNotContain(Game.Defense.Eleven, player => player.blockTarget == back);
        }
    }
}
