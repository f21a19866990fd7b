namespace ZentrikFootball.Tests;

/// <summary>Whether the better player wins his duel.</summary>
public sealed class RatingTests : IDisposable
{
    readonly StagedMatch match = new(QuickMatchType.AIVsAI);

    public void Dispose() => match.Dispose();

    static PlayerAI Back => Game.Offense.Eleven[10];

    [Theory]
    [InlineData(99, 30, 4, 5)]
    [InlineData(30, 99, 0, 2)]
    public void A_strong_runner_breaks_the_tackles_of_a_weak_tackler(int tackleBreaking, int tackling, int min, int max)
    {
        var broken = 0;
        for (var i = 0; i < 5; i++)
            broken += Tackle(tackleBreaking, tackling, fumbling: int.MaxValue).Broken;
        Assert.InRange(broken, min, max);
    }

    [Fact]
    public void A_strong_line_holds_its_blocks_longer()
    {
        PersistentData.quickMatchType = QuickMatchType.PlayerVsPlayer; // nobody throws the ball away
        double HoldTime(int blocking, int blockBreaking)
        {
            match.Situation(userHasBall: true, 20);
            match.LineUp(match.Pass);
            foreach (var player in match.Players.Everyone)
                (player.blocking, player.blockBreaking) = (blocking, blockBreaking);
            match.Director.SnapBall(default);
            var firstBlocks = new Dictionary<PlayerAI, (int Frames, bool IsOver)>();
            match.Until(() =>
            {
                foreach (var player in Game.Offense.Eleven)
                    if (firstBlocks.GetValueOrDefault(player) is { IsOver: false } block && (player.isEngagedInBlock || block.Frames > 0))
                        firstBlocks[player] = (block.Frames + 1, !player.isEngagedInBlock);
                return match.Director.playTimer >= 400 || Game.IsPlayOver;
            });
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
            return firstBlocks.Values.Average(static block => block.Frames);
        }
        var (strong, weak) = (HoldTime(99, 30), HoldTime(30, 99));

        Assert.True(strong > 1.2 * weak, $"{strong} and {weak} frames");
    }

    [Fact]
    public void A_carrier_with_bad_hands_soon_loses_the_ball()
    {
        var tackles = 1;
        while (!Tackle(tackleBreaking: 0, tackling: 200, fumbling: 2).IsFumble)
            Assert.True(++tackles < 30);
    }

    [Fact]
    public void The_passer_throws_to_the_receiver_who_is_open()
    {
        for (var open = Slot.FirstEligible; open < Slot.Count; open++)
        {
            match.Situation(userHasBall: true, 20);
            match.Snap(match.Pass);
            Game.OffensiveQB.awareness = 130; // he sees everybody
            match.Until(() =>
            {
                SpreadReceivers(open);
                return match.Players.throwStarted;
            });
            Assert.Equal(open, match.Players.recTarget!.indexInFormation);

            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
        }
    }

    [Fact]
    public void Alert_defenders_go_for_a_pass_sooner()
    {
        int CountGoing(int awareness)
        {
            match.Situation(userHasBall: true, 20);
            match.Snap(match.Pass);
            foreach (var defender in Game.Defense.Eleven)
                defender.awareness = awareness;
            match.Players.recTarget = Back;
            Back.SetPosition(new(0, 0, 35));
            match.Players.ExecuteThrow();
            match.World.Run(.35f);
            var going = Game.Defense.Eleven.Count(static defender => defender.isGoingForThrownBall);
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
            return going;
        }
        var (alert, unaware) = (CountGoing(99), CountGoing(10));

        Assert.True(alert > unaware, $"{alert} and {unaware} defenders");
    }

    [Fact]
    public void Man_coverage_stays_with_its_receivers()
    {
        var defense = Plays.self.playbook_AllDefPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataDef>()
            .MaxBy(static play => play.routes.Count(static route => route.GetAssignmentType() == (int)DefenseType.ManCoverage))!;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Pass, defense);
        match.Director.SnapBall(default);
        match.Until(() => match.Director.playTimer > 150);

        var gaps = Game.Defense.Eleven.Where(static defender => defender.defType == DefenseType.ManCoverage)
            .Select(static defender => Vector3.Distance(defender.trans.Position, defender.coverageOn!.trans.Position)).Order().ToList();
        Assert.InRange(gaps[gaps.Count / 2], 0, 4);
    }

    [Fact]
    public void No_receiver_runs_past_a_deep_zone()
    {
        PersistentData.quickMatchType = QuickMatchType.PlayerVsPlayer; // nobody throws the ball away
        static bool IsDeep(RouteData route) => route.GetRoutePoints() is [(short)DefenseType.ZoneCoverage, .., >= 5];
        var defense = Plays.self.playbook_AllDefPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataDef>()
            .First(static play => play.routes.Count(IsDeep) == 4);
        match.Situation(userHasBall: true, 5);
        match.LineUp(match.Pass, defense);
        foreach (var receiver in Game.Offense.Receivers)
            receiver.SetRecPath([0, 0, 80, 0]);
        match.Director.SnapBall(default);
        foreach (var rusher in Game.Defense.Eleven.Where(static defender => defender.defType == DefenseType.Blitz))
            rusher.SetPosition(new(10, 0, -4));
        match.Until(() => match.Director.playTimer > 180);

        var covering = Game.Defense.Eleven.FindAll(static defender => defender.defType == DefenseType.ZoneCoverage && defender.coverageOn);
        Assert.True(covering.Count >= 2);
        Assert.All(covering, static defender => Assert.True(defender.trans.Position.Z > defender.coverageOn!.trans.Position.Z + 1));
    }

    [Theory]
    [InlineData(QuickMatchType.PlayerVsAI, true)]
    [InlineData(QuickMatchType.PlayerVsPlayer, false)]
    public void Only_the_computer_gets_faster_at_a_harder_difficulty_and_makes_receivers_drop_more(QuickMatchType type, bool counts)
    {
        PersistentData.quickMatchType = type;
        (float Speed, int Drops) Measure(int offense, int defense)
        {
            (PersistentData.offDifficulty, PersistentData.defDifficulty) = (offense, defense);
            match.Situation(userHasBall: true, 20);
            match.Snap(match.Pass);
            match.World.Run(.5f);
            var (receiver, defender) = (MatchSide.User.Eleven[9], MatchSide.Comp.Eleven[9]);
            // The difficulty counts against a good defender who is near.
            defender.coverage = 90;
            receiver.SetPosition(new(0, 0, 45));
            defender.SetPosition(new(2, 0, 45));
            var result = (defender.anim.PlaybackSpeed, match.Director.ballScript.DropChance(receiver));
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
            return result;
        }
        var (easy, hard) = (Measure(offense: 10, defense: 1), Measure(offense: 1, defense: 10));

        Assert.Equal((counts, counts), (hard.Speed > easy.Speed, hard.Drops > easy.Drops));
    }

    /// <summary>In the open field, by one defender.</summary>
    (int Broken, bool IsFumble) Tackle(int tackleBreaking, int tackling, int fumbling)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        Back.SetPosition(new(0, 0, 22));
        foreach (var defender in Game.Defense.Eleven)
            defender.SetPosition(new(defender.indexInFormation, 0, 45));
        match.Players.SetBallHolder(Back.indexInFormation, Back.onUserTeam);
        match.World.Run(.5f);
        var tackler = Game.Defense.Eleven[9];
        (Back.tackleBreaking, Back.fumbling, tackler.tackling) = (tackleBreaking, fumbling, tackling);
        tackler.SetPosition(Back.trans.Position + new Vector3(.3f, 0, .3f));
        Assert.True(tackler.CheckForBeginTackle() && tackler.CheckForApplyTackle());
        var result = (match.Director.brokenTackles, match.Director.fumbleOccured);
        match.Director.EndPlay(PlayEndType.Incomplete);
        match.AwaitRuling();
        return result;
    }

    /// <summary>All stand at one depth, each but one with a defender beside him.</summary>
    static void SpreadReceivers(int open)
    {
        foreach (var rusher in Game.Defense.Eleven.Take(Slot.FirstEligible))
            rusher.SetPosition(new(rusher.indexInFormation, 0, 50));
        for (var slot = Slot.FirstEligible; slot < Slot.Count; slot++)
        {
            var spot = new Vector3((slot - 8) * 5, 0, 25);
            Game.Offense.Eleven[slot].blockType = BlockType.None;
            Game.Offense.Eleven[slot].SetPosition(spot);
            Game.Defense.Eleven[slot].SetPosition(slot == open ? new(0, 0, 50) : spot + new Vector3(.5f, 0, 0));
        }
    }
}
