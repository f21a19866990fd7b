namespace ZentrikFootball.Tests;

public sealed class PlayMemoryTests : IDisposable
{
    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    [Fact]
    public void A_pass_that_gains_ground_is_remembered()
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        var receiver = Game.Offense.Eleven[10];
        match.Down(receiver, 30);
        match.AwaitRuling();

        Assert.Equal(1, match.Players.Memory.CountGains(match.Pass, receiver));
    }

    [Theory]
    [InlineData(PlayType.Pass, false, 1)]
    [InlineData(PlayType.Pass, true, 1)]
    [InlineData(PlayType.Run, false, 0)]
    public void After_five_gains_a_route_is_known_from_other_passes_but_not_from_other_runs(PlayType type, bool isHot, int known)
    {
        const int Gains = 5;
        var slot = type == PlayType.Run ? Slot.FirstEligible : Slot.Count - 1;
        var route = (type == PlayType.Run ? match.Run : match.Pass).GetRoute(slot);
        var library = Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).OfType<PlayDataOff>()
            .Where(play => play.playType == type);
        var plays = (isHot ? library.DistinctBy(play => play.GetRoute(slot)) : library.Where(play => play.GetRoute(slot) == route))
            .Take(Gains + 1).ToList();
        foreach (var play in plays)
        {
            var runner = LineUp(play, userHasBall: true);
            if (isHot)
                GiveHotRoute(runner);
            Assert.Equal(play == plays[Gains] ? known : 0, match.Players.Memory.CountGains(play, runner));
            match.Players.Memory.Remember(play, runner);
        }
        // The other side has a defense of its own to beat.
        Assert.Equal(0, match.Players.Memory.CountGains(plays[0], LineUp(plays[0], userHasBall: false)));

        PlayerAI LineUp(PlayDataOff play, bool userHasBall)
        {
            match.Situation(userHasBall, 20);
            match.LineUp(play);
            return Game.Offense.Eleven[slot];
        }
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(2, false, true)] // that is for a teammate
    public void A_defender_who_was_beaten_twice_does_not_wait_for_the_arm_to_go_back(int gains, bool isAhead, bool isOutsideHisZone = false)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        static bool CoversManAtLastCut(PlayerAI defender) => defender.coverageOn?.FindLastLeg() is not null;
        match.Until(static () => Game.Defense.Eleven.Exists(CoversManAtLastCut));
        var defender = Game.Defense.Eleven.First(CoversManAtLastCut);
        var receiver = defender.coverageOn!;
        if (!isOutsideHisZone)
            defender.SetManDefense(receiver.indexInFormation);
        for (var i = 0; i < gains; i++)
            match.Players.Memory.Remember(match.Pass, receiver);
        match.World.Run(.1f);

        var (start, direction) = receiver.FindLastLeg()!.Value;
        var landing = PassLead.Find(Game.OffensiveQB.trans.Position, start, direction, isBullet: false) with { Y = 0 };
        Assert.Equal(isAhead, Vector3.Distance(defender.target, landing) < 1);
    }

    static void GiveHotRoute(PlayerAI receiver)
    {
        const int Fly = 4;
        var hotRoutes = MatchUIManager.instance.hotRouteScript;
        hotRoutes.ToggleRecSelect();
        hotRoutes.ShowRoutesOnRec(Game.Offense.Receivers.Count(other => other.trans.Position.X < receiver.trans.Position.X));
        hotRoutes.SelectHotRoute(Fly);
    }
}
