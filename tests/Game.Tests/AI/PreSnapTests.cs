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
        match.World.Run(.1f);
        Assert.Equal("point-right", Game.OffensiveQB.anim.Clip(PlayerAnimatorRules.UpperBody)?.Name);
        var start = receiver.path[1];
        Assert.Equal(isPass ? [0, start, 5, -1, (short)(start - 20), 5, -1] : called, receiver.path);
    }

    [Theory]
    [InlineData(-1.7f)]
    [InlineData(1.7f)]
    public void A_back_runs_the_way_of_the_button_wherever_the_ball_lies(float hash)
    {
        match.Situation(userHasBall: true, 20, hash: hash);
        match.LineUp(match.Pass);
        var hotRoutes = MatchUIManager.instance.hotRouteScript;
        foreach (var x in (float[])[-2, 0, 2])
        {
            var back = Game.Offense.Eleven[Slot.FirstEligible];
            back.SetPosition(new(hash + x, 0, 17));
            hotRoutes.ToggleRecSelect();
            hotRoutes.ShowRoutesOnRec(Game.Offense.Receivers.Count(other => other.trans.Position.X < back.trans.Position.X));
            hotRoutes.SelectHotRoute(0);
            Assert.True(back.path[4] < back.path[1], $"{x} from the ball he runs {string.Join(' ', back.path)}.");
        }
    }

    [Fact]
    public void The_name_beside_the_hot_routes_points_at_the_man_who_gets_one()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Pass);
        var receiver = Game.Offense.Receivers.MinBy(static player => player.trans.Position.X)!;
        receiver.SetPosition(receiver.trans.Position with { X = -7 });
        receiver.playerName = "SOMEBODY WHO STANDS CLOSE TO THE PANEL";
        MatchUIManager.instance.hotRouteScript.ToggleRecSelect();
        MatchUIManager.instance.hotRouteScript.ShowRoutesOnRec(0);
        match.World.Run(1); // The camera makes room for the panel.

        var tail = Game.Offense.PrePlayWindow.pickedPlate.marker.tail;
        var layer = tail.SceneObject.InParents<ScreenLayer>()!;
        var pixel = match.Director.mainCamera.ToScreen(receiver.trans.Position);
        Assert.Equal(layer.ToLayout(new(pixel.X, pixel.Y)).X, layer.Transform.ToLocal(tail.Transform.Position).X, tolerance: 8);
    }

    [Fact]
    public void A_held_direction_key_picks_no_hot_route()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Pass);
        match.World.Devices.PostKey(Key.S, true);
        MatchUIManager.instance.hotRouteScript.ToggleRecSelect();
        match.World.Run(.1f);
        MatchUIManager.instance.hotRouteScript.ShowRoutesOnRec(0);
        match.World.Run(.2f);

        Assert.True(Game.Offense.PrePlayWindow.hotRouteControls.IsActive);
    }

    [Fact]
    public void A_late_hot_route_costs_no_delay_of_game()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Pass);
        match.Director.playclockTimeManager.runPlayClock = true;
        match.Director.playclockTimeManager.AddToPlayClock(PlayclockTimeManager.PLAY_CLOCK_LENGTH - 2);
        var hotRoutes = MatchUIManager.instance.hotRouteScript;
        hotRoutes.ToggleRecSelect();
        hotRoutes.ShowRoutesOnRec(0);
        hotRoutes.SelectHotRoute(0);
        match.World.Run(.1f);

        Assert.True(Game.AllowSnap);
    }

    [Theory]
    [InlineData(QuickMatchType.PlayerVsPlayer)]
    [InlineData(QuickMatchType.PlayerVsAI)]
    public void An_audible_changes_the_callers_eleven_alone(QuickMatchType type)
    {
        PersistentData.quickMatchType = type;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Pass);
        var receiver = Game.Offense.Eleven[10];
        var defenders = Game.Defense.Eleven;
        receiver.SetRecPath([0, 0, 5, 0, -20, 5, 0]);
        short[] route = [.. receiver.path];
        defenders[8].SetBlitzDefense(Plays.self.blitzHole0.GetRoutePoints());
        var jobs = defenders.ConvertAll(static defender => (defender.defType, defender.coverageOn));

        if (type == QuickMatchType.PlayerVsPlayer)
            match.Play.SetPlay(match.Defense, flip: false, audible: true, offensivePlay: false);
        Assert.Equal(route, receiver.path);

        match.Play.SetPlay(match.Run, flip: false, audible: true, offensivePlay: true);
        if (type == QuickMatchType.PlayerVsAI)
            Assert.Equal(jobs, defenders.ConvertAll(static defender => (defender.defType, defender.coverageOn)));
        Assert.All(match.Players.Everyone, static player => Assert.Equal(PlayType.Run, player.anim.PlayType));
    }

    [Theory]
    [InlineData(DefensiveHotRoutes.DeepZone)]
    [InlineData(DefensiveHotRoutes.FlatZone)]
    public void A_defender_in_the_middle_drops_into_the_middle(int zone)
    {
        match.Situation(userHasBall: false, 20);
        match.LineUp(match.Pass);
        match.Players.StopAISnapBallRoutine();
        var safety = Game.Defense.At(Position.FS)[0];
        safety.SetPosition(new(match.Director.ballOnHash, 0, 30));

        Reassign(safety, zone);

        Assert.Equal(match.Director.ballOnHash, safety.homePos.X, tolerance: 1.5f);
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

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_spread_line_stands_wider_and_stays_on_its_side_of_the_ball(bool isMirrored)
    {
        match.Situation(userHasBall: false, 20);
        match.Play.SetupPlay(match.Pass, match.Defense, isMirrored, false, 0);
        match.Until(static () => Game.AllowSnap);
        match.Players.StopAISnapBallRoutine();
        var line = Game.Defense.At(Position.DE, Position.DT, Position.NT);
        float Width() => line.Max(static player => player.trans.Position.X) - line.Min(static player => player.trans.Position.X);
        var before = Width();

        DefensiveShiftsManager.self.DLs_Scatter();
        match.World.Run(2);

        Assert.InRange(Width(), before + .3f, before + 3);
        Assert.All(line, static player => Assert.True(player.trans.Position.Z > 20));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_play_art_key_shows_the_users_own_side_while_it_is_held(bool userHasBall)
    {
        match.Situation(userHasBall, 20);
        match.LineUp(match.Pass);
        match.Players.StopAISnapBallRoutine();
        var art = PlayArtManager.self;

        match.World.Devices.PostKey(Key.LeftShift, true);
        match.World.Step();
        Assert.Equal((userHasBall, !userHasBall), (art.showingOffense, art.showingDefense));
        match.World.Devices.PostKey(Key.LeftShift, false);
        match.World.Step();
        Assert.False(art.showingOffense || art.showingDefense);
    }

    [Fact]
    public void Each_shift_moves_its_group_the_way_it_says()
    {
        var shifts = DefensiveShiftsManager.self;
        (string Name, Action Shift, Position[] Group, Vector3 Direction)[] rows =
        [
            ("line left", shifts.DLs_ShiftLeft, [Position.DE, Position.DT, Position.NT], -Vector3.UnitX),
            ("line right", shifts.DLs_ShiftRight, [Position.DE, Position.DT, Position.NT], Vector3.UnitX),
            ("linebackers left", shifts.LBs_ShiftLeft, [Position.OLB, Position.MLB, Position.ILB], -Vector3.UnitX),
            ("linebackers right", shifts.LBs_ShiftRight, [Position.OLB, Position.MLB, Position.ILB], Vector3.UnitX),
            ("safeties left", shifts.DBs_ShiftLeft, [Position.SS, Position.FS], -Vector3.UnitX),
            ("safeties right", shifts.DBs_ShiftRight, [Position.SS, Position.FS], Vector3.UnitX),
            ("backs press", shifts.DBs_Press, [Position.CB, Position.SS, Position.FS], -Vector3.UnitZ),
            ("backs drop", shifts.DBs_Drop, [Position.CB, Position.SS, Position.FS], Vector3.UnitZ),
        ];
        foreach (var (name, shift, positions, direction) in rows)
        {
            match.Situation(userHasBall: false, 20);
            match.LineUp(match.Pass);
            match.Players.StopAISnapBallRoutine();
            match.Until(() => shifts.allowShifts);
            var group = Game.Defense.At(positions);
            Vector3 Center() => group.Aggregate(Vector3.Zero, static (sum, player) => sum + player.trans.Position) / group.Count;
            var before = Center();

            shift();
            match.World.Run(1.2f);

            var moved = Vector3.Dot(Center() - before, direction);
            Assert.True(moved > .1f, $"{name}: {moved}");
        }
    }

    [Fact]
    public void All_backs_drop_equally_far()
    {
        for (var drop = 0; drop < 8; drop++)
        {
            match.Situation(userHasBall: false, 20);
            match.LineUp(match.Pass);
            match.Players.StopAISnapBallRoutine();
            var backs = Game.Defense.At(Position.CB, Position.SS, Position.FS);
            var depths = backs.ConvertAll(static back => back.trans.Position.Z);

            DefensiveShiftsManager.self.DBs_Drop();
            match.World.Run(3);

            Assert.All(backs.Zip(depths), static back => Assert.InRange(back.First.trans.Position.Z - back.Second, 2, 2.5f));
        }
    }

    [Fact]
    public void Zones_are_as_deep_as_their_names()
    {
        match.Situation(userHasBall: false, 20);
        match.LineUp(match.Pass);
        match.Players.StopAISnapBallRoutine();
        var safety = Game.Defense.At(Position.FS)[0];
        var depths = new[] { DefensiveHotRoutes.FlatZone, DefensiveHotRoutes.MiddleZone, DefensiveHotRoutes.DeepZone }.Select(zone =>
        {
            Reassign(safety, zone);
            return safety.target.Z;
        }).ToList();

        Assert.True(depths[0] < depths[1] && depths[1] < depths[2], string.Join(' ', depths));
    }

    [Fact]
    public void A_coached_quarterback_waits_for_the_strategy_and_snaps_soon_after_it()
    {
        PersistentData.quickMatchType = QuickMatchType.CoachMode;
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Pass);
        var window = Game.Offense.PrePlayWindow;
        window.ShowStrategy();
        match.World.Run(8);
        Assert.False(Game.IsPlayActive);

        window.CancelAdjustment();
        match.World.Run(.3f);
        Assert.False(Game.IsPlayActive);
        match.World.Run(.7f); // in real seconds, and the game runs slower
        Assert.True(Game.IsPlayActive);
    }

    [Theory]
    [InlineData(30, 60, 0, false)]
    [InlineData(4, 60, 0, true)]
    [InlineData(30, 5, 0, true)]
    [InlineData(30, 5, 3, false)]
    public void A_coached_quarterback_hurries_when_a_clock_runs_out_unless_he_leads_late(int playClock, int secondsLeft, int lead, bool hurries)
    {
        PersistentData.quickMatchType = QuickMatchType.CoachMode;
        match.Situation(userHasBall: true, 20);
        TimeManager.quarter = 4;
        TimeManager.SetClockTimer(match.Director.gameLength - secondsLeft);
        Game.Offense.TeamStats.score = lead;
        match.Director.SetRunGameClock(true);
        match.Director.playclockTimeManager.runPlayClock = true;
        match.Director.playclockTimeManager.AddToPlayClock(PlayclockTimeManager.PLAY_CLOCK_LENGTH - playClock);

        match.Play.SetPlay(match.Pass, flip: false, audible: false, offensivePlay: true);
        match.World.Run(2.5f);

        Assert.Equal(hurries, Game.IsPlayActive);
    }

    [Fact]
    public void From_the_sideline_no_button_hides_the_number_of_another()
    {
        PersistentData.quickMatchType = QuickMatchType.CoachMode;
        match.Director.cameraScript.SetCameraType(CameraType.Coach);
        match.Situation(userHasBall: false, 20);
        match.LineUp(match.Pass);
        match.Players.StopAISnapBallRoutine();
        match.World.Run(2);
        var assignments = MatchUIManager.instance.defensiveHotRoutes;
        assignments.ShowAvailablePlayers_DL();
        match.World.Step();

        var boxes = assignments.playerSelectButtons.Where(static button => button.SceneObject.IsActive).Select(static button => button.Box).ToList();
        Assert.True(boxes.Count >= 3);
        foreach (var (place, box) in boxes.Index())
            Assert.DoesNotContain(boxes.Skip(place + 1), other =>
                Vector2.LessThanAll(Vector2.Abs((other.Position - box.Position).AsVector2()), box.Size / 2));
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
        var roster = Game.Offense.Roster;
        var defenders = Enumerable.Range(0, roster.pos.Length).Where(i => roster.pos[i] is Position.DL or Position.LB or Position.DB).ToList();
        var defendersSpeed = defenders.ConvertAll(i => roster.speed[i]);

        strategy.SetOffensiveStrategy(1);
        Assert.Equal((before.Catching + 3, before.Blocking - 3), Ratings());
        Assert.Equal(defendersSpeed, defenders.ConvertAll(i => roster.speed[i]));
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
