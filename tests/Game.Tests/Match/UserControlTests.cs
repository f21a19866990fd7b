namespace ZentrikFootball.Tests;

public sealed class UserControlTests : IDisposable
{
    readonly StagedMatch match = new();

    public void Dispose() => match.Dispose();

    void Hold(Key key, bool isDown = true) => match.World.Devices.PostKey(key, isDown);

    [Theory]
    [InlineData(Key.D, 1, 0, false)]
    [InlineData(Key.Up, 0, 1, false)]
    [InlineData(Key.D, 1, 0, true)]
    [InlineData(Key.Up, 0, 1, true)]
    public void The_carrier_runs_the_way_the_key_points_on_the_screen(Key key, float right, float up, bool afterTurnover)
    {
        match.Situation(userHasBall: !afterTurnover, 20);
        match.Snap(match.Pass);
        var carrier = MatchSide.User.Eleven[10];
        carrier.SetPosition(new(0, 0, afterTurnover ? 36 : 15));
        match.Players.SetBallHolder(10, onUserTeam: true);
        match.Until(() => match.World.Clock.TimeScale > 0);
        var view = MathF.Sign(match.Director.cameraScript.trans.Forward.Z);
        Assert.Equal(afterTurnover ? -1 : 1, view);
        var start = carrier.trans.Position;

        Hold(key);
        match.World.Step();
        Assert.NotEqual(0, Vector3.Distance(carrier.GetTarget(), carrier.trans.Position), .5f);
        match.World.Run(1.3f);

        var moved = Vector3.Normalize(carrier.trans.Position - start);
        var pointed = new Vector3(right, 0, up) * view;
        Assert.True(Vector3.Dot(moved, pointed) > .85f, $"He ran {moved}, the key points {pointed}.");
    }

    [Theory]
    [InlineData(.95f, false, true)]
    [InlineData(1.7f, false, false)]
    [InlineData(.45f, true, false)] // in his end zone, where he may want a touchback
    public void The_carrier_runs_on_until_his_user_has_had_time_to_push(float seconds, bool afterTurnover, bool isRunning)
    {
        PersistentData.globalTimeScale = 1.2f; // the fastest game, in which nobody reacts any sooner
        match.Situation(userHasBall: !afterTurnover, 20);
        match.Snap(match.Pass);
        var carrier = MatchSide.User.Eleven[10];
        carrier.SetPosition(new(0, 0, afterTurnover ? 50 : 12));
        Hold(Key.Up); // from before, when somebody else had the ball
        match.Players.SetBallHolder(10, onUserTeam: true);
        match.Until(() => match.World.Clock.TimeScale > 0);
        match.World.Run(.05f);
        Hold(Key.Up, false);
        match.World.Run(seconds - .05f);

        Assert.Equal((isRunning, false), (carrier.rigidbd.Velocity.Length() > 1, carrier.isTackled));
    }

    [Theory]
    [InlineData(Key.Q, -1, true)]
    [InlineData(Key.E, 1, true)]
    [InlineData(Key.E, 1, false)]
    public void A_cut_takes_the_carrier_to_the_side_of_its_key(Key key, int side, bool isRunning)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        var carrier = MatchSide.User.Eleven[10];
        carrier.SetPosition(new(0, 0, 12));
        match.Players.SetBallHolder(10, onUserTeam: true);
        Hold(Key.Up, isRunning);
        match.World.Run(.5f);
        var start = carrier.trans.Position.X;

        Hold(key);
        match.World.Run(.4f);

        Assert.InRange((carrier.trans.Position.X - start) * side, .1f, 3);
    }

    [Theory]
    [InlineData(1, 1, false, RunnerAction.Dive)]
    [InlineData(-1, -1, true, RunnerAction.Dive)] // natural scrolling
    [InlineData(-1, -1, false, RunnerAction.Spin)]
    [InlineData(.02f, 0, false, RunnerAction.None)] // a finger that brushes the mouse
    public void The_carrier_moves_as_the_finger_turns_the_wheel(float lines, int notches, bool isFlipped, RunnerAction move)
    {
        var carrier = StartRun();

        match.World.Devices.PostWheel(lines, notches, isFlipped);
        match.World.Step();

        Assert.Equal((int)move, carrier.anim.GetInteger(Parameter.RunnerAction));
        match.World.Devices.PostWheel(lines, notches, isFlipped); // the same turn goes on
        match.World.Step();
        match.Until(() => carrier.anim.GetInteger(Parameter.RunnerAction) == 0);
        match.World.Run(.2f);
        Assert.Equal(0, carrier.anim.GetInteger(Parameter.RunnerAction));
    }

    [Fact]
    public void A_move_pressed_in_a_turn_starts_when_the_carrier_runs_again()
    {
        var carrier = StartRun();
        Hold(Key.Up, isDown: false);
        Hold(Key.Left);
        match.Until(() => carrier.IsInPivot);
        Hold(Key.E);
        match.World.Step();
        Assert.True(carrier.IsInPivot);
        match.Until(() => !carrier.IsInPivot);
        match.World.Step();

        Assert.Equal((int)RunnerAction.CutRight, carrier.anim.GetInteger(Parameter.RunnerAction));
    }

    [Fact]
    public void Presses_during_a_cut_add_one_more_after_it()
    {
        var carrier = StartRun();
        var (cuts, wasCutting) = (0, false);
        for (var frame = 0; frame < 2 * Clock.FramesPerSecond; frame++)
        {
            Hold(Key.E, isDown: (cuts == 0 || cuts == 1 && wasCutting) && frame % 4 == 0);
            match.World.Step();
            var isCutting = carrier.anim.GetInteger(Parameter.RunnerAction) == (int)RunnerAction.CutRight;
            cuts += isCutting && !wasCutting ? 1 : 0;
            wasCutting = isCutting;
        }

        Assert.Equal(2, cuts);
    }

    [Theory]
    [InlineData(Key.Q)]
    [InlineData(null)] // a swipe
    public void A_cut_while_the_camera_swings_round_counts_as_the_picture_is_afterwards(Key? key)
    {
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Pass);
        var returner = MatchSide.User.Eleven[10];
        returner.SetPosition(new(0, 0, 36));
        returner.SetRotation(new Vector3(0, 180, 0));
        match.Players.SetBallHolder(10, onUserTeam: true);

        if (key is { } pressed)
            Hold(pressed);
        else
            new TouchInput(match.World).Press("Swipe left");
        match.World.Step();
        Assert.Equal(0, match.World.Clock.TimeScale);
        match.Until(() => returner.anim.GetInteger(Parameter.RunnerAction) != 0);

        Assert.Equal((int)RunnerAction.CutLeft, returner.anim.GetInteger(Parameter.RunnerAction));
    }

    [Fact]
    public void A_diving_carrier_cannot_be_steered()
    {
        var carrier = StartRun();
        match.World.Devices.PostWheel(1);
        match.Until(() => carrier.isDiving);
        var start = carrier.trans.Position.X;
        Hold(Key.Up, isDown: false);
        Hold(Key.Left);
        match.World.Run(1);

        Assert.Equal(start, carrier.trans.Position.X, tolerance: .1f);
    }

    [Fact]
    public void The_switch_key_takes_the_defender_nearest_to_the_carrier()
    {
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Pass);
        MatchSide.Comp.Eleven[10].SetPosition(new(0, 0, 36));
        match.Players.SetBallHolder(10, onUserTeam: false);
        foreach (var slot in (int[])[7, 3])
        {
            foreach (var defender in MatchSide.User.Eleven)
                defender.SetPosition(new(defender.indexInFormation - 5, 0, defender.indexInFormation == slot ? 39 : 46));
            Hold(Key.F);
            match.World.Step();
            Hold(Key.F, isDown: false);
            match.World.Step();
            Assert.Equal(slot, match.Players.userPlayerIndex);
        }
    }

    [Theory]
    [InlineData(false, 2, 0)]
    [InlineData(true, 1.5f, .4f)]
    public void A_blocked_rusher_moves_only_while_his_user_pushes(bool pushes, float seconds, float distance)
    {
        PersistentData.quickMatchType = QuickMatchType.PlayerVsPlayer; // nobody throws the ball away
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Pass);
        match.Until(() => match.Director.playTimer >= 90);
        var rusher = MatchSide.User.Eleven.Find(static player => player.isEngagedInBlock)!;
        MatchSide.User.Control.Take(rusher.indexInFormation);
        var start = rusher.trans.Position;
        Hold(Key.S, pushes);
        match.World.Run(seconds);

        Assert.True(rusher.isEngagedInBlock);
        Assert.Equal(distance, Vector3.Distance(start, rusher.trans.Position), tolerance: .15f);
    }

    [Theory]
    [InlineData(Key.Q, "swim-held")]
    [InlineData(Key.E, "rip-held")]
    public void A_failed_try_to_shed_a_block_is_seen(Key key, string clip)
    {
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Pass);
        match.Until(static () => MatchSide.User.Eleven.Any(static player => player.isEngagedInBlock));
        var rusher = MatchSide.User.Eleven.Find(static player => player.isEngagedInBlock)!;
        MatchSide.User.Control.Take(rusher.indexInFormation);
        (rusher.agility, rusher.blockBreaking, rusher.inBlockWithScript!.blocking) = (1, 1, 99);
        Hold(key);
        match.World.Run(.1f);

        Assert.StartsWith(clip, rusher.anim.Clip()!.Name);
        Assert.Equal((true, true), (rusher.isEngagedInBlock, rusher.capCollider.Enabled));

        // However strong he is, hammering the key gives him no second try at once.
        (rusher.agility, rusher.blockBreaking, rusher.inBlockWithScript!.blocking) = (10000, 10000, 1);
        Hold(key, isDown: false);
        match.World.Step();
        Hold(key);
        match.World.Run(.1f);
        Assert.True(rusher.isEngagedInBlock);
    }

    [Fact]
    public void Who_is_blocked_while_his_punt_flies_can_pull_back()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(Plays.self.spc_puntLeft, Plays.self.dspc_puntReturnLeft);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BS_IsKick && MatchSide.User.Eleven.Any(static player => player.isEngagedInBlock));
        var coverer = MatchSide.User.Eleven.Find(static player => player.isEngagedInBlock)!;
        MatchSide.User.Control.Take(coverer.indexInFormation);
        Hold(coverer.trans.Forward.X > 0 ? Key.A : Key.D);
        match.World.Run(.1f);

        Assert.Equal((true, false), (Game.BS_IsKick, coverer.isEngagedInBlock));
    }

    [Theory]
    [InlineData(60, true)]
    [InlineData(3, false)]
    [InlineData(0, false)]
    public void A_digit_throws_to_its_receiver_and_a_tap_makes_it_a_lob(int framesHeld, bool isBullet)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.World.Run(.6f);
        var second = MatchUIManager.instance.receiverButtons[1];
        var first = MatchUIManager.instance.receiverButtons[0];
        Assert.True(first.assignedRec!.trans.Position.X < second.assignedRec!.trans.Position.X);
        var onScreen = match.Director.mainCamera.ToScreen(second.assignedRec.trans.Position).X - match.World.Display.Size.X / 2;
        Assert.Equal(Math.Sign(onScreen), Math.Sign(second.Transform.LocalPosition.X));

        Hold(Key.Digit2);
        var release = match.World.Clock.Frame + framesHeld;
        match.Until(() => Game.BallIsThrown || match.World.Clock.Frame == release);
        Hold(Key.Digit2, isDown: false);
        match.Until(static () => Game.BallIsThrown);

        Assert.Equal((second.assignedRec, isBullet), (match.Players.passTargetScript, match.Players.bulletPass));
    }

    [Fact]
    public void The_tip_on_passing_waits_until_the_receivers_are_marked()
    {
        match.Situation(userHasBall: true, 20);
        SavedGameManager.self.gameSettings.TutorialEnabled = true;
        match.LineUp(match.PlayAction);
        match.Director.SnapBall(default);
        match.Until(static () => MobileTutorialManager.instance.IsHoldingMatch);

        Assert.True(MatchUIManager.instance.receiverButtons[0].mainGO.IsActive);
    }

    [Fact]
    public void A_click_throws_to_the_nearest_of_the_receivers_under_it()
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.World.Run(.6f);
        var (near, far) = (MatchUIManager.instance.receiverButtons[2], MatchUIManager.instance.receiverButtons[0]);
        far.assignedRec!.SetPosition(near.assignedRec!.trans.Position - Vector3.UnitX * .4f);
        match.World.Step();

        var window = match.World.Display.Size;
        var scale = near.mainGO.InParents<ScreenLayer>()!.ScaleIn(window);
        match.World.Devices.PostPointer(window / 2 + near.Transform.Position.AsVector2() * scale);
        match.World.Devices.PostPointer(PointerButton.Left, true);
        match.Until(static () => Game.BallIsThrown);

        Assert.Equal(near.assignedRec, match.Players.passTargetScript);
    }

    [Theory]
    [InlineData(Key.A, -1)]
    [InlineData(Key.D, 1)]
    [InlineData(null, 0)] // the key that snapped the ball is still held
    public void A_passer_leaves_his_drop_only_when_he_sprints_somewhere(Key? key, int side)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(Plays.self.playbook_AllOffPlays.SelectMany(static set => set.GetPlays()).OfType<PlayDataOff>()
            .First(static play => play.playTypeSpecific == PlayTypeSpecific.NormalPass && play.GetDropbackType() == DropbackType.FiveStep));
        var shuffle = key == Key.A ? Key.D : Key.A;
        Hold(shuffle);
        match.World.Run(.3f);
        Hold(shuffle, isDown: false);
        var start = Game.OffensiveQB.trans.Position;
        Hold(Key.Space);
        if (key is { } direction)
            Hold(direction);
        match.World.Run(.4f);

        var moved = Game.OffensiveQB.trans.Position - start;
        Assert.Equal((side, side == 0), (MathF.Round(moved.X), moved.Z < -.5f));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // he gets the passer later than a drop would end
    public void A_passer_drops_back_first_though_the_key_that_snapped_is_still_held(bool fakes)
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(fakes ? match.PlayAction : match.Pass);
        Hold(Key.A);
        Hold(Key.Space);
        match.Until(() => Game.IsPlayActive && PlayerAI.finishPAHandoff == fakes);
        match.World.Run(.4f);
        Assert.False(Game.OffensiveQB.IsSprinting);
        match.World.Run(.7f);
        Assert.True(Game.OffensiveQB.IsSprinting);
        Assert.InRange(Game.OffensiveQB.trans.Position.Z, 15, 18);
    }

    [Fact]
    public void Who_has_begun_to_throw_stays_a_passer_past_the_line()
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.World.Run(.6f);
        Game.OffensiveQB.SetPosition(new(0, 0, 19.7f));
        Hold(Key.Digit2);
        match.Until(() => match.Players.throwStarted);
        Game.OffensiveQB.SetPosition(new(0, 0, 20.3f));
        match.Until(static () => Game.BallIsThrown);

        Assert.Equal((false, 0), (match.Players.convergeOnBall, MatchSide.User.PlayerStats.rushes[Game.OffensiveQB.indexOnTeam]));
    }

    [Fact]
    public void A_defender_who_crosses_the_line_is_flagged_and_the_computer_keeps_its_drive()
    {
        match.Situation(userHasBall: false, 20, down: 4, toGo: 1);
        match.LineUp(Plays.self.spc_puntLeft);
        Hold(Key.S);
        match.Until(() => match.Penalties.isPenaltyOnPlay);
        Hold(Key.S, isDown: false);
        match.Until(static () => Game.IsPlaybookVisible);

        Assert.Equal((22.4f, 1, 1), (match.Director.ballOn, match.Director.down, MatchSide.User.TeamStats.penalties));
        Assert.NotEqual(PlayType.Punt, match.Play.savedOffPlay.playType);
    }

    [Theory]
    [InlineData(100, 3)]
    [InlineData(5, 0)]
    public void The_space_bar_stops_the_kick_meter_and_kicks_as_hard_as_it_says(float power, int points)
    {
        match.Situation(userHasBall: true, 40);
        match.LineUp(Plays.self.spc_fieldGoal);
        match.Until(() => match.Director.kickScript.GetKickPower() == power);
        Hold(Key.Space);
        match.Until(() => match.Director.IsRulingOnPlay);

        Assert.Equal(power, match.Director.kickScript.GetKickPower(), tolerance: 3);
        Assert.Equal((points, 0), match.Score);
    }

    [Fact]
    public void The_kick_meter_starts_when_a_press_counts()
    {
        match.Situation(userHasBall: true, 40);
        match.Play.SetPlay(Plays.self.spc_fieldGoal, flip: false, audible: false, offensivePlay: true);
        var meter = match.Director.kickScript;
        var power = meter.GetKickPower();
        TapSpace(3); // since before the teams have lined up
        Assert.Equal((true, false, power), (Game.AllowSnap, meter.kickButton.Get<Button>()!.IsInteractable, meter.GetKickPower()));
        match.Until(() => meter.GetKickPower() != power);
        Hold(Key.Space);
        match.World.Run(.1f);

        Assert.True(Game.IsPlayActive);
    }

    [Fact]
    public void Whoever_taps_on_and_on_kicks_at_last()
    {
        match.Situation(userHasBall: true, 40);
        match.Play.SetPlay(Plays.self.spc_fieldGoal, flip: false, audible: false, offensivePlay: true);
        TapSpace(8);

        Assert.True(Game.IsPlayActive);
    }

    void TapSpace(int seconds)
    {
        for (var frame = 0; frame < seconds * Clock.FramesPerSecond && !Game.IsPlayActive; frame++)
        {
            Hold(Key.Space, isDown: frame % 12 < 3);
            match.World.Step();
        }
    }

    [Theory]
    [InlineData(-1.7f)]
    [InlineData(0)]
    [InlineData(1.7f)]
    public void A_field_goal_flies_where_its_arrow_points_on_the_screen(float hash)
    {
        match.Situation(userHasBall: true, 36, hash: hash);
        match.Director.windSpeed = default;
        match.LineUp(Plays.self.spc_fieldGoal);
        match.World.Run(1);
        var meter = match.Director.kickScript;
        var arrow = meter.kickArrow.Transform;
        float MissOnScreen()
        {
            var camera = match.Director.mainCamera;
            var (tail, tip) = (camera.ToScreen(arrow.Position), camera.ToScreen(arrow.Position + arrow.Up));
            var goal = camera.ToScreen(new(0, Field.CrossbarHeight, FieldObjectsManager.BACK_OF_ENDZONE_NORTH));
            return goal.X - float.Lerp(tail.X, tip.X, (goal.Y - tail.Y) / (tip.Y - tail.Y));
        }
        Hold(hash > 0 ? Key.A : Key.D, hash != 0);
        match.Until(() => MissOnScreen() * MathF.Sign(hash) >= 0);
        Hold(hash > 0 ? Key.A : Key.D, isDown: false);
        match.Until(() => meter.GetKickPower() > 95);
        Hold(Key.Space);
        match.Until(() => match.Director.ballScript.trans.Position.Z >= FieldObjectsManager.BACK_OF_ENDZONE_NORTH);

        Assert.Equal(0, match.Director.ballScript.trans.Position.X, tolerance: .7f);
    }

    [Fact]
    public void An_onside_kick_stays_short_and_on_the_field_in_any_wind()
    {
        foreach (var wind in (Vector3[])[new(13, 0, 7), new(13, 0, -7), new(-13, 0, 7), new(-13, 0, -7)])
        {
            match.Situation(userHasBall: true, 16.8f);
            match.Director.windSpeed = wind;
            match.LineUp(Plays.self.spc_onsideKick);
            match.Until(() => match.Director.kickScript.GetKickPower() > 95);
            Hold(Key.Space);
            match.Until(static () => Game.BallIsThrown);
            Hold(Key.Space, isDown: false);

            var landing = match.Players.passDestination;
            Assert.True(landing is { X: > -2 and < 12, Z: > 19 and < 26 }, $"Wind {wind}: it lands at {landing}.");
            match.Director.EndPlay(PlayEndType.OOB);
            match.AwaitRuling();
        }
    }

    [Fact]
    public void A_pause_holds_the_play_and_the_quarterbacks_patience()
    {
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Pass);
        GUIManager.instance.pauseWindow.ShowPauseWindow();
        match.World.Step();
        var frame = match.Director.playTimer;
        match.World.Run(10);

        Assert.Equal((frame, true, false), (match.Director.playTimer, match.Director.qbWaitToThrow, match.Director.forceQBScamble));
    }

    [Fact]
    public void A_defender_goes_on_reading_the_run_while_he_is_steered()
    {
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Run);
        var defender = MatchSide.User.Eleven[10];
        defender.awareness = 99;
        MatchSide.User.Control.Take(10);
        match.Until(() => match.Players.Carrier == Game.HandoffTarget);
        match.World.Run(.9f);

        Assert.True(defender.killBH);
    }

    [Fact]
    public void A_passer_who_runs_laps_behind_his_line_is_soon_caught()
    {
        match.Situation(userHasBall: true, 24);
        match.Snap(match.Pass);
        match.World.Run(.75f);
        Hold(Key.Space);
        Key[] lap = [Key.A, Key.S, Key.D, Key.W];
        for (var leg = 0; Game.IsPlayActive; leg++)
        {
            var key = lap[leg % lap.Length];
            Hold(key);
            match.World.Run(key is Key.A or Key.D ? 3 : 1);
            Hold(key, isDown: false);
        }

        Assert.InRange(match.Director.playTimer, 0, 12 * Clock.FramesPerSecond);
    }

    /// <summary>The user steers a receiver upfield with the ball.</summary>
    PlayerAI StartRun()
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        var carrier = MatchSide.User.Eleven[10];
        carrier.SetPosition(new(0, 0, 12));
        match.Players.SetBallHolder(10, onUserTeam: true);
        Hold(Key.Up);
        match.World.Run(.5f);
        return carrier;
    }
}
