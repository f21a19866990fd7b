namespace ZentrikFootball.Tests;

/// <summary>What the computer's players make of a play, with nothing but their own decisions, clips and contacts.</summary>
public sealed class LivePlayTests : IDisposable
{
    readonly StagedMatch match = new(QuickMatchType.AIVsAI);

    public LivePlayTests() => match.Situation(userHasBall: true, 20);

    static Vector3 Ball => MatchManager.instance.ballScript.trans.Position;

    static T FindPlay<T>(string name) where T : PlayData => Plays.self.playbook_AllOffPlays.Concat(Plays.self.playbook_AllDefPlays)
        .SelectMany(static set => set.GetPlays()).OfType<T>().First(play => play.playName == name);

    public void Dispose() => match.Dispose();

    void WatchUntil(Func<bool> condition)
    {
        var watch = new PlayObserver();
        match.Until(() =>
        {
            watch.CheckFrame();
            return condition();
        });
        Assert.Empty(watch.Findings);
    }

    [Fact]
    public void Each_side_wears_its_own_uniform()
    {
        match.LineUp(match.Run);
        foreach (var (side, set) in new[]
            { (MatchSide.User, PersistentData.instance.userUniform!), (MatchSide.Comp, PersistentData.instance.compUniform!) })
        {
            var pants = set.GetPantTexture(set.GetLockedInUniformPiece(UniformPiece.Pants));
            Assert.All(side.Eleven, player => Assert.Same(pants, player.uniManager.lowerBodyRenderer.Material.MainTexture));
        }
    }

    [Fact]
    public void Every_kind_of_handoff_reaches_the_back()
    {
        var runs = Plays.self.GetPlayCategory_ShortRun(true).Concat(Plays.self.GetPlayCategory_MidRun(true))
            .Where(static play => play.playType == PlayType.Run).DistinctBy(static play => play.handoffType).ToList();
        Assert.True(runs.Count >= 4);
        match.World.System<RenderSystem>().IsRendered = true;
        foreach (var run in runs)
        {
            match.Situation(userHasBall: true, 20);
            match.Snap(run);
            WatchUntil(() => match.Players.ballThrown);
            if (!Game.IsPitchPlay)
                Assert.InRange(Vector3.Distance(Game.OffensiveQB.trans.Position, Game.HandoffTarget.trans.Position), .3f, .65f);
            match.Until(() => match.Players.Carrier == Game.HandoffTarget);
            match.World.Run(1);
            Assert.InRange(Stance(Game.OffensiveQB.anim), .25f, .45f);
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
        }
    }

    [Fact]
    public void Who_is_hit_as_he_throws_goes_down_and_his_pass_counts()
    {
        match.Snap(match.Pass);
        match.Until(() => match.Players.throwStarted);
        var passer = Game.OffensiveQB;
        Game.Defense.Eleven[^1].SetPosition(passer.trans.Position - Vector3.UnitZ); // behind him nobody blocks
        match.Until(() => passer.isTackled);
        Assert.True(Game.IsPlayActive && Game.BS_IsInAirPass);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(.1f, false)]
    public void A_tackle_takes_hold_of_a_passer_only_until_his_arm_comes_forward(float intoThrow, bool takesHold)
    {
        match.Snap(match.Pass);
        var passer = Game.OffensiveQB;
        match.Until(() => passer.anim.State() == PlayerState.Throw && passer.anim.StateTime() >= intoThrow);
        var rusher = Game.Defense.Eleven[^1];
        rusher.SetPosition(passer.trans.Position - Vector3.UnitZ * .5f);

        Assert.True(rusher.CheckForBeginTackle());
        Assert.Equal(takesHold, rusher.CheckForApplyTackle());
    }

    /// <summary>Metres between his feet.</summary>
    static float Stance(Animator animator)
    {
        var pose = new SkeletonPose();
        animator.SamplePose(1, pose);
        var figure = new ModelPose(pose);
        return Vector3.Distance(figure.At(Bone.LeftFoot), figure.At(Bone.RightFoot));
    }

    [Fact]
    public void The_line_holds_a_pocket_and_the_passer_turns_into_his_throw()
    {
        match.Snap(match.Pass);
        WatchUntil(() => match.Director.playTimer >= 90);

        var blockers = Game.Offense.Eleven.FindAll(static player => player.isEngagedInBlock);
        Assert.InRange(blockers.Count, 2, 7);
        Assert.All(blockers, static player =>
            Assert.InRange(Vector3.Distance(player.trans.Position, player.inBlockWithScript!.trans.Position), .3f, .7f));

        WatchUntil(static () => Game.IsPlayInactive);
        Assert.True(match.Players.ballThrown);
    }

    [Theory]
    [InlineData(.3f)]
    [InlineData(.65f)]
    [InlineData(1.2f)]
    public void The_line_gives_a_passer_time_but_not_for_ever(float gameSpeed)
    {
        PersistentData.quickMatchType = QuickMatchType.PlayerVsPlayer; // nobody throws the ball away
        PersistentData.globalTimeScale = match.World.Clock.TimeScale = gameSpeed;
        match.Snap(match.Pass);
        var snap = match.World.Clock.Time;
        match.Until(static () => Game.IsPlayInactive);

        Assert.InRange(match.World.Clock.Time - snap, 2.4, 5.2);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void A_runner_cuts_away_from_the_tackler_ahead(int side)
    {
        match.Snap(match.Pass);
        var runner = Game.Offense.Eleven[10];
        runner.SetPosition(new(0, 0, 24));
        foreach (var defender in Game.Defense.Eleven)
            defender.SetPosition(defender.indexInFormation == 9 ? new(side, 0, 26) : new(defender.indexInFormation, 0, 45));
        match.Players.SetBallHolder(runner.indexInFormation, runner.onUserTeam);
        match.World.Run(.15f);

        Assert.Equal(-side, MathF.Sign(runner.target.X - runner.trans.Position.X));
    }

    [Fact]
    public void A_runner_keeps_his_speed_and_whoever_can_still_stop_him_runs_harder()
    {
        match.Snap(match.Pass);
        var runner = Game.Offense.Eleven[10];
        runner.SetPosition(new(0, 0, 26));
        foreach (var defender in Game.Defense.Eleven)
            defender.SetPosition(new(defender.indexInFormation - 5, 0, 24));
        var (beaten, ahead) = (Game.Defense.Eleven[9], Game.Defense.Eleven[10]);
        ahead.SetPosition(new(12, 0, 34));
        match.Players.SetBallHolder(runner.indexInFormation, runner.onUserTeam);
        match.World.Run(.8f);
        var speed = runner.rigidbd.Velocity.Length();
        match.World.Run(.8f);

        Assert.True(runner.rigidbd.Velocity.Length() > .95f * speed);
        Assert.True(ahead.anim.GetFloat(Parameter.Effort) > beaten.anim.GetFloat(Parameter.Effort));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void The_passer_steps_away_from_the_rush(int side)
    {
        match.Snap(match.Pass);
        match.Until(() => match.Director.playTimer > 60);
        var passer = Game.OffensiveQB;
        foreach (var defender in Game.Defense.Eleven)
            defender.SetPosition(new(defender.indexInFormation, 0, 45));
        Game.Defense.Eleven[9].SetPosition(passer.trans.Position + new Vector3(1.6f * side, 0, 0));
        match.World.Run(.08f);

        Assert.Equal(-side, MathF.Sign(passer.target.X - passer.trans.Position.X));
    }

    [Fact]
    public void Somebody_blocks_the_man_whom_a_pulling_guard_leaves()
    {
        const int Guard = Slot.Center - 1;
        var counters = Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataOff>()
            .Where(static play => play.GetPlayConcept() == PlayConcept.Misdirection_With_Pulling_OL && play.GetRoute(Guard).Length > 4).ToList();
        var defense = Plays.self.playbook_AllDefPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataDef>()
            .First(static play => play.formation.GetBaseFormation() == BaseFormation.Four_Three);
        var blocked = 0;
        foreach (var counter in counters.Take(6))
        {
            match.Situation(userHasBall: true, 20);
            match.LineUp(counter, defense);
            var left = Game.Defense.Eleven.MinBy(static player =>
                Vector3.Distance(player.trans.Position, Game.Offense.Eleven[Guard].trans.Position))!;
            match.Director.SnapBall(default);
            match.Until(() => left.isEngagedInBlock || match.Players.Carrier == Game.HandoffTarget);
            blocked += left.isEngagedInBlock ? 1 : 0;
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
        }
        Assert.InRange(blocked, 5, 6);
    }

    [Fact]
    public void A_tackle_who_lines_up_in_a_gap_is_blocked_before_the_handoff()
    {
        match.LineUp(match.Run, Plays.self.playbook_AllDefPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataDef>()
            .First(static play => play.formation.GetBaseFormation() == BaseFormation.Six_Two));
        match.Director.SnapBall(default);
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);

        Assert.True(Game.Defense.Eleven[2].isEngagedInBlock);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_defender_runs_to_a_pass_in_front_of_him(bool receiverWaits)
    {
        match.Snap(match.Pass);
        match.Until(static () => Game.IsPassInAir);
        var landing = match.Players.passDestination with { Y = 0 };
        var defender = Game.Defense.Eleven[9];
        defender.SetPosition(landing + new Vector3(landing.X > 0 ? -7 : 7, 0, 3));
        if (receiverWaits)
            match.Players.recTarget!.SetPosition(landing);
        defender.GotoCatchPos(landing.X, 0, landing.Z);
        defender.hasReactedToPass = true;
        match.World.Run(.4f);

        Assert.True(defender.rigidbd.Velocity.Length() > 3.5f, $"He shuffles at {defender.rigidbd.Velocity.Length()}.");
    }

    [Fact]
    public void A_defender_runs_on_with_his_receiver_until_he_reacts_to_a_pass()
    {
        match.Snap(match.Pass);
        var defender = Game.Defense.Eleven[9];
        var receiver = Game.Offense.Eleven[10];
        defender.SetManDefense(10);
        match.Until(defender.IsInLocomotion);
        defender.SetPosition(new(-6, 0, 25));
        receiver.SetRotation(new Vector3(0, -60, 0));
        defender.StartRoutine(defender.GotoCatchPosDelay(0, 0, 40));

        var course = Vector3.Normalize(defender.target - defender.trans.Position);
        Assert.InRange(Vector3.Dot(course, receiver.trans.Forward), .9f, 1);
        Assert.True(Vector3.Distance(defender.target, defender.trans.Position) > 5, "He stops before he reacts.");
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void Only_his_own_man_goes_for_a_screen_pass_until_it_has_often_gained(int gains, bool isSurprise)
    {
        var screen = FindPlay<PlayDataOff>("HB SCREEN");
        match.Snap(screen, FindPlay<PlayDataDef>("BASE MAN"));
        match.World.Run(1.2f);
        var receiver = match.Players.recTarget = Game.Offense.Eleven[screen.GetPrimaryReceiver()];
        for (var i = 0; i < gains; i++)
            match.Players.Memory.Remember(screen, receiver);
        match.Players.ExecuteThrow();
        match.World.Run(.5f);

        Assert.True(Game.IsPassInAir);
        var chasers = Game.Defense.Eleven.Where(static defender => defender.isGoingForThrownBall).ToList();
        Assert.Contains(receiver.coveringPlayerScript, chasers);
        Assert.Equal(isSurprise, chasers.Count == 1);
    }

    [Fact]
    public void A_beaten_blocker_takes_his_hands_down_for_a_moment()
    {
        match.Snap(match.Pass);
        var blocker = Game.Offense.Eleven[Slot.Center];
        var hand = blocker.rig.ShownIK.LeftHand;
        match.Until(() => blocker.isEngagedInBlock);
        blocker.inBlockWithScript!.DisengageBlock();
        foreach (var rusher in Game.Defense.Eleven)
            rusher.SetPosition(new(0, 0, 45)); // or the next block would clear his hands too
        Assert.NotNull(hand.Target);
        match.World.Run(1.2f);
        Assert.Null(hand.Target);
    }

    /// <summary>Their zones overlap in the middle.</summary>
    [Fact]
    public void Two_zone_defenders_do_not_cover_the_same_receiver()
    {
        match.Snap(match.Pass);
        var receiver = Game.Offense.Eleven[10];
        var (near, far) = (Game.Defense.Eleven[4], Game.Defense.Eleven[5]);
        foreach (var other in Game.Offense.Eleven.Skip(6).Except([receiver]))
            other.SetPosition(new(0, 0, 10));
        receiver.SetPosition(new(0, 0, 25));
        far.SetPosition(new(2, 0, 25));
        near.SetPosition(new(1, 0, 25));
        foreach (var defender in new[] { far, near })
        {
            defender.SetZoneDefense(Plays.self.midZone2of3.GetRoutePoints());
            defender.coverageOn = receiver;
        }

        Assert.Equal((-1, 10), (far.FindReceiverInZone(), near.FindReceiverInZone()));

        PersistentData.quickMatchType = QuickMatchType.PlayerVsPlayer;
        Game.Defense.Control.Take(near.indexInFormation);
        Assert.Equal(10, far.FindReceiverInZone()); // a person may run anywhere with him
    }

    [Theory]
    [InlineData(false, 30, 60)]
    [InlineData(true, 5, 25)] // he is steered, and would seem to refuse
    public void An_interceptor_is_tackled_but_not_at_once(bool isUser, int fewestTicks, int mostTicks)
    {
        PersistentData.quickMatchType = QuickMatchType.PlayerVsAI;
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.Players.recTarget = Game.Offense.Eleven[9];
        match.Players.ExecuteThrow();
        var thief = Game.Defense.Eleven[9];
        var tackler = Game.Offense.Eleven[10];
        match.Players.SetBallHolder(9, thief.onUserTeam);
        Game.Offense.Control.Take(isUser ? 10 : UserControl.Nobody);
        tackler.SetPosition(thief.trans.Position + Vector3.UnitZ);
        var caughtAt = match.Director.playTimer;
        while (!tackler.CheckForBeginTackle() && match.Director.playTimer < caughtAt + mostTicks)
            match.Director.playTimer++;

        Assert.InRange(match.Director.playTimer - caughtAt, fewestTicks, mostTicks - 1);
    }

    [Fact]
    public void A_defender_who_has_not_read_the_run_yet_watches_the_runner_go_by()
    {
        match.Snap(match.Run);
        var defender = Game.Defense.Eleven[9];
        defender.awareness = -300; // he takes his time
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        var runner = Game.HandoffTarget;
        defender.SetPosition(runner.trans.Position + new Vector3(3, 0, -1));
        defender.SetTarget(defender.trans.Position);
        match.World.Run(.5f);

        var direction = Vector3.Normalize(runner.trans.Position - defender.trans.Position);
        Assert.InRange(Vector3.Dot(defender.trans.Forward, direction), .8f, 1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false, 2, 3)]
    [InlineData(false, 9, 1)] // the runner has passed him
    public void A_defender_goes_after_a_runner_whom_he_meets_however_slowly_he_reads_the_run(
        bool hasComeThroughHisGap, float across = 0, float depth = 0)
    {
        match.Snap(match.Run);
        var defender = Game.Defense.Eleven[9];
        defender.awareness = -300;
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        if (hasComeThroughHisGap)
        {
            defender.SetBlitzDefense(Plays.self.blitzHole0.GetRoutePoints());
            defender.SetPosition(defender.target);
        }
        else
        {
            Game.HandoffTarget.SetPosition(new(0, 0, match.Director.ballOn + 2));
            defender.SetPosition(new(across, 0, match.Director.ballOn + depth));
        }
        match.World.Run(.2f);

        Assert.True(defender.killBH);
    }

    [Theory]
    [InlineData(QuickMatchType.AIVsAI)]
    [InlineData(QuickMatchType.CoachMode)]
    public void A_string_of_passes_costs_a_defender_half_a_second_until_he_reads_a_run(QuickMatchType type)
    {
        PersistentData.quickMatchType = type;
        match.Snap(match.Run);
        var safety = Game.Defense.Eleven.First(static defender => defender.HasDeepZone);
        safety.awareness = 100;
        Game.Offense.TeamStats.conseqPassPlays = 10;
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        var handoff = match.World.Clock.Time;
        match.Until(() => safety.killBH);

        Assert.InRange(match.World.Clock.Time - handoff, .45, .57);
    }

    [Fact]
    public void A_run_that_keeps_gaining_ground_is_read_sooner()
    {
        var first = PlayRun();
        for (var i = 0; i < 4; i++)
            PlayRun();
        Assert.InRange(PlayRun(), 1, first / 2);

        int PlayRun()
        {
            match.Situation(userHasBall: true, 20);
            match.Snap(match.Run);
            match.Until(() => match.Players.Carrier == Game.HandoffTarget);
            Game.HandoffTarget.SetPosition(new(0, 0, 5)); // so far back he passes nobody
            var start = match.Director.playTimer;
            match.Until(static () => Game.Defense.Eleven.Count(static defender => defender.killBH) >= 9);
            var ticks = match.Director.playTimer - start;
            match.Down(Game.HandoffTarget, 30);
            match.AwaitRuling();
            return ticks;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // aimed with the pass circle
    public void Whoever_has_been_beaten_by_a_pass_breaks_for_it_as_the_arm_goes_back(bool isButtonPassing)
    {
        match.Snap(match.Pass);
        match.Until(() => match.Director.playTimer > 60);
        var defender = Game.Defense.Eleven.First(static defender => defender.coverageOn is { blockType: BlockType.None });
        var receiver = defender.coverageOn!;
        match.Players.Memory.Remember(match.Pass, receiver);
        match.Players.recTarget = isButtonPassing ? receiver : null;
        match.Players.passDestination = receiver.trans.Position;
        match.Players.throwStarted = true;
        match.World.Run(.1f);

        Assert.InRange(Vector3.Distance(defender.target, match.Players.GetPassLocation(receiver.trans) with { Y = 0 }), 0, 1);
    }

    /// <summary>A snap is too fast for hands that follow it.</summary>
    [Fact]
    public void A_punters_hands_do_not_jump_while_the_snap_comes()
    {
        match.World.System<RenderSystem>().IsRendered = true;
        match.LineUp(Plays.self.spc_puntLeft);
        match.Director.SnapBall(default);
        var animator = Game.Punter.anim;
        var pose = new SkeletonPose();
        Vector3? last = null;
        match.Until(() =>
        {
            animator.SamplePose(1, pose);
            var figure = new ModelPose(pose);
            var hand = figure.At(Bone.RightHand);
            Assert.InRange(Vector3.Distance(hand, last ?? hand), 0, .13f);
            Assert.InRange(Vector3.Distance(hand, figure.At(Bone.Head)), .3f, 1);
            last = hand;
            return Game.BallHolderIsNotNull;
        });
    }

    [Theory]
    [InlineData(CameraType.Normal)]
    [InlineData(CameraType.Coach)]
    public void The_camera_follows_a_punt_all_the_way(CameraType camera)
    {
        match.Director.cameraScript.SetCameraType(camera);
        match.Snap(Plays.self.spc_puntLeft);
        // The returner is put under the ball at the kick.
        match.Until(static () => Game.BS_IsKick && Ball.Y > 2);
        WatchUntil(static () => !Game.BS_IsKick);
    }

    [Fact]
    public void Only_the_returner_stands_under_a_punt()
    {
        const float TwoYards = 2 * FieldObjectsManager.ONE_YARD_LENGTH;
        match.Situation(userHasBall: true, 10);
        match.Snap(Plays.self.spc_puntLeft);
        match.Until(static () => Game.BS_IsKick);
        match.Until(static () => !Game.BS_IsKick);

        var landing = match.Players.passDestination with { Y = 0 };
        var waiting = Game.Defense.Eleven.FindAll(player => Vector3.Distance(player.trans.Position, landing) < TwoYards);
        Assert.Equal(Game.Defense.Eleven[Slot.Returner], Assert.Single(waiting));
    }

    [Fact]
    public void A_shotgun_toss_finds_the_back_running()
    {
        var runs = Plays.self.GetPlayCategory_MidRun(true);
        match.Snap(runs.First(static play => play.handoffType is HandoffType.GunTossLeft or HandoffType.GunTossRight));
        var back = Game.HandoffTarget;
        match.Until(() =>
        {
            Assert.True(back.trans.Forward.Z > -.7f, "He has turned his back on the line.");
            return match.Players.Carrier == back;
        });
        Assert.InRange(back.rigidbd.Velocity.Length(), 2.5f, 5);
    }

    [Fact]
    public void A_place_kicker_strikes_the_ball_where_it_is_held()
    {
        match.Situation(userHasBall: true, 40);
        match.Snap(Plays.self.spc_fieldGoal);
        var held = Ball;
        match.Until(() =>
        {
            held = match.Players.ballThrown ? held : Ball;
            return match.Players.ballThrown;
        });

        var kicker = Game.Offense.Eleven[Slot.Kicker].anim;
        Assert.InRange(held.Y, 0, .2f);
        var foot = BoneSocket.Joint(Bone.RightFoot).GetTransform(kicker.Figure, kicker.Place).Position;
        Assert.InRange(Vector3.Distance(foot, held), 0, .25f);
        Assert.All(Game.Offense.Eleven, static protector => Assert.InRange(protector.trans.Position.Z, 0, MatchManager.instance.ballOn));
    }

    [Fact]
    public void A_standing_player_falls_about_where_he_is_hit()
    {
        match.Snap(match.Pass);
        // Or the rush may make him throw before he has dropped back.
        foreach (var rusher in Game.Defense.Eleven)
            rusher.SetPosition(rusher.trans.Position + Vector3.UnitZ * 15);
        match.Until(static () => Game.OffensiveQB.anim.State() == PlayerState.Pocket);
        match.World.Run(.3f);
        var passer = Game.OffensiveQB;
        var hit = passer.trans.Position;

        passer.SetTackleType(TackleType.TackledFromBehind);
        match.Director.EndPlay(PlayEndType.Tackle);
        match.World.Run(1.5f);

        Assert.InRange(passer.ragdoll.HipsPosition.Y, .05f, .35f);
        Assert.InRange(passer.trans.Position.Z - hit.Z, 0, .7f);
    }

    [Fact]
    public void A_quarterback_who_has_handed_off_picks_up_a_fumble_behind_him()
    {
        match.Snap(match.Run);
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        match.World.Run(.7f);
        var passer = Game.OffensiveQB;

        match.Players.LoseBall();
        match.Director.ReportFumble(passer.trans.Position.Z);
        match.Director.ballScript.DropAt(passer.trans.Position - passer.trans.Forward * .8f);
        match.World.Run(1.5f);

        Assert.Equal(passer, match.Players.Carrier);
    }

    [Fact]
    public void A_tackled_man_does_not_fall_on_his_own_fumble()
    {
        match.Snap(match.Run);
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        var back = Game.HandoffTarget;
        Fumble(back);
        match.Director.fumbleTimer = 60; // so that the loose ball can be taken at once
        back.isTackled = true;
        match.World.Run(.5f);

        Assert.NotEqual(back, match.Players.Carrier);
    }

    [Fact]
    public void A_play_ends_although_a_tackled_man_has_kept_the_ball()
    {
        match.Snap(match.Run);
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        Game.HandoffTarget.isTackled = true;
        match.World.Run(4);

        Assert.True(Game.IsPlayOver);
        Assert.Contains("after a tackle", Assert.Single(match.Errors));
        match.Errors.Clear();
    }

    void Fumble(PlayerAI carrier)
    {
        match.Players.LoseBall();
        match.Director.ReportFumble(carrier.trans.Position.Z);
        match.Director.ballScript.DropAt(carrier.trans.Position);
    }

    [Fact]
    public void Nobody_stands_in_a_pile_or_pushes_it()
    {
        var alone = TackleCarrier(othersRunOn: false);
        Assert.InRange(Vector3.Distance(alone, TackleCarrier(othersRunOn: true)), 0, .05f);
    }

    /// <returns>Where his head comes to rest.</returns>
    static Vector3 TackleCarrier(bool othersRunOn)
    {
        using var match = new StagedMatch(QuickMatchType.AIVsAI);
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Run);
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        match.Until(static () => Game.IsPlayInactive);
        match.World.Run(.8f);
        PlayerAI[] pile = [match.Players.Carrier!, match.Players.tackler!];
        var spots = pile.Select(static player => player.rig.Head.Position with { Y = 0 }).ToList();
        var others = Game.Offense.Eleven.Except(pile).Take(2).ToList();
        for (var i = 0; i < others.Count && othersRunOn; i++)
            others[i].SetPosition(spots[i] + Vector3.UnitZ * .05f);
        match.World.Run(.4f);

        foreach (var lying in pile)
            Assert.All(others, player =>
                Assert.True(Vector3.Distance(player.trans.Position, lying.rig.Head.Position with { Y = 0 }) > .15f));
        return pile[0].rig.Head.Position with { Y = 0 };
    }

    [Fact]
    public void Kneel_and_spike_end_by_their_clips()
    {
        foreach (var play in Plays.self.clockManagementPlays.GetPlays().Cast<PlayDataOff>())
        {
            match.Situation(userHasBall: true, 20);
            match.Snap(play);
            WatchUntil(static () => Game.IsPlayInactive);

            Assert.False(Game.OffensiveQB.isTackled);
            Assert.Equal(play.playTypeSpecific == PlayTypeSpecific.QB_Kneel, Game.BallHolderIsNotNull);
            match.AwaitRuling();
        }
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void A_runner_who_breaks_a_tackle_cuts_away_from_it(int side)
    {
        match.Snap(match.Pass);
        var runner = Game.Offense.Eleven[10];
        var tackler = Game.Defense.Eleven[9];
        runner.SetPosition(new(0, 0, 22));
        foreach (var defender in Game.Defense.Eleven)
            defender.SetPosition(new(defender.indexInFormation, 0, 45));
        match.Players.SetBallHolder(runner.indexInFormation, runner.onUserTeam);
        match.World.Run(.5f);
        (runner.tackleBreaking, tackler.tackling) = (200, 0);
        tackler.SetPosition(runner.trans.Position + runner.trans.Right * (.4f * side));
        Assert.True(tackler.CheckForBeginTackle() && tackler.CheckForApplyTackle());

        Assert.Equal(side < 0 ? RunnerAction.CutRight : RunnerAction.CutLeft, (RunnerAction)runner.anim.GetInteger(Parameter.RunnerAction));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Receivers_block_for_a_quarterback_who_scrambles(bool isUser)
    {
        match.Situation(isUser, 20);
        match.Snap(match.Pass);
        match.World.Run(.5f);
        Game.OffensiveQB.SetPosition(new(0, 0, 21));
        match.World.Run(.2f);

        Assert.All(Game.Offense.Eleven, static player => Assert.True(player.lookForBlockers || player.IsQB));
    }

    [Fact]
    public void The_intended_receiver_blocks_once_another_has_caught_the_pass()
    {
        match.Snap(match.Pass);
        match.Until(static () => Game.IsPassInAir);
        var intended = match.Players.passTargetScript!;
        match.Until(() => intended.isGoingForThrownBall);
        var other = Game.Offense.Receivers.First(player => player != intended);
        match.Players.SetBallHolder(other.indexInFormation, other.onUserTeam);
        match.World.Run(.1f);

        Assert.True(intended is { isGoingForThrownBall: false, lookForBlockers: true });
    }

    [Theory]
    [InlineData("SHORT FADES", Field.HashOffset)]
    [InlineData("X FLY", -Field.HashOffset)]
    [InlineData("SHORT FADES", 2.5f)] // a college field
    public void A_fade_from_a_hash_mark_goes_up_the_near_sideline(string name, float hash)
    {
        PersistentData.quickMatchType = QuickMatchType.PlayerVsPlayer; // nobody throws the ball away
        match.Situation(userHasBall: true, 20, hash: hash);
        match.Snap(FindPlay<PlayDataOff>(name));
        match.World.Run(3);

        var receiver = Game.Offense.Receivers.MaxBy(player => player.startingPos.X * hash)!;
        Assert.InRange(MathF.Abs(receiver.trans.Position.X), 11, Field.HalfWidth);
        Assert.True(receiver.trans.Position.Z > 25, $"He is {receiver.trans.Position.Z - 20} from the line.");
    }

    [Fact]
    public void A_zone_defender_returns_to_his_spot()
    {
        var defense = Plays.self.playbook_AllDefPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataDef>()
            .MaxBy(static play => play.routes.Count(static route => route.GetAssignmentType() == (int)DefenseType.ZoneCoverage))!;
        PersistentData.quickMatchType = QuickMatchType.PlayerVsPlayer; // nobody throws the ball away
        match.LineUp(match.Pass, defense);
        match.Director.SnapBall(default);
        match.World.Run(.2f);
        var defender = Game.Defense.Eleven.Last(static player => player.defType == DefenseType.ZoneCoverage);
        void Hide()
        {
            foreach (var player in Game.Offense.Eleven.Skip(Slot.FirstEligible))
                player.SetPosition(new(0, 0, 15));
            foreach (var rusher in Game.Defense.Eleven.Where(player => player != defender))
                rusher.SetPosition(new(rusher.indexInFormation, 0, 50));
        }
        defender.SetPosition(defender.homePos);
        for (var frame = 0; frame < 60; frame++)
        {
            Hide();
            match.World.Step();
        }
        Assert.Equal(defender.homePos, defender.target);
        var receiver = Game.Offense.Eleven[8];
        for (var frame = 0; frame < 60; frame++)
        {
            Hide();
            receiver.SetPosition(defender.trans.Position + new Vector3(1, 0, 1));
            match.World.Step();
        }
        Assert.True(Vector3.Distance(defender.trans.Position, defender.homePos) > 1);
        Assert.True(defender.HasDeepZone && defender.target.Z > receiver.trans.Position.Z); // over the top
        for (var frame = 0; frame < 150; frame++)
        {
            Hide();
            match.World.Step();
        }
        Assert.InRange(Vector3.Distance(defender.trans.Position, defender.homePos), 0, .3f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Linemen_fan_outward(bool flip)
    {
        var defenses = Plays.self.playbook_AllDefPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataDef>().ToList();
        var turned = 0;
        foreach (var defense in defenses.Take(12))
        {
            match.Situation(userHasBall: true, 20);
            match.Play.SetupPlay(match.Run, defense, flip, false, 0);
            PlayCallingScreens.Hide();
            match.Until(static () => Game.AllowSnap);
            match.Director.SnapBall(default);
            match.Until(() =>
            {
                foreach (var lineman in Game.Offense.Eleven.Take(Slot.Quarterback))
                {
                    if (!lineman.disableRotation || lineman.isEngagedInBlock)
                        continue;
                    var outward = lineman.trans.Forward.X * MathF.Sign(lineman.startingPos.X - match.Director.ballOnHash);
                    Assert.True(outward > -.1f);
                    turned += outward > .1f ? 1 : 0;
                }
                return match.Director.playTimer > 50;
            });
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
        }
        Assert.True(turned > 0);
    }

    [Fact]
    public void A_quick_snap_leaves_the_quarterback_in_his_pocket()
    {
        match.Play.SetupPlay(Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).Cast<PlayDataOff>()
            .First(static play => play is { playType: PlayType.Pass } && play.GetDropbackType() == DropbackType.Shotgun),
            match.Defense, false, false, 0);
        PlayCallingScreens.Hide();
        match.Director.SnapBall(default);
        match.World.Run(1);

        Assert.True(Game.OffensiveQB.IsQBInPocket);
    }
}
