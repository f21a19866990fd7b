namespace ZentrikFootball.Tests;

/// <summary>A defending player with a controller, before the snap and during the play.</summary>
public sealed class DefenderControlTests : IDisposable
{
    readonly StagedMatch match;
    readonly ControllerInput input;

    public DefenderControlTests()
    {
        var pad = new Gamepad("pad");
        match = new(controllers: pad);
        input = new(match.World, pad);
    }

    public void Dispose() => match.Dispose();

    static UserControl Control => MatchSide.User.Control;

    static PlayerAI Mine => Control.Current!;

    void CallDefense()
    {
        match.Situation(userHasBall: false, 20);
        match.Play.savedOffPlay = match.Pass;
        match.Play.SetPlay(match.Defense, flip: false, audible: false, offensivePlay: false);
        match.Players.StopAISnapBallRoutine();
        match.Until(() => Game.AllowSnap && match.Director.IsFieldInputOpen);
        Control.Take(8);
    }

    /// <summary>A receiver runs free, and everybody else is far from him.</summary>
    PlayerAI GiveBallAway(float depth)
    {
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Pass);
        match.World.Run(.5f);
        foreach (var player in match.Players.Everyone)
            player.SetPosition(new(player.indexInFormation * 2 - 10, 0, player.onOffense ? 4 : 46));
        var carrier = MatchSide.Comp.Eleven[10];
        carrier.SetPosition(new(0, 0, depth));
        match.Players.SetBallHolder(10, onUserTeam: false);
        return carrier;
    }

    void Press(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            input.Press(button);
            match.World.Run(.1f);
        }
    }

    [Fact]
    public void Before_the_snap_he_keeps_the_man_whom_he_has_chosen()
    {
        CallDefense();
        var window = Game.Defense.PrePlayWindow;

        match.Play.SetPlay(match.Defense, flip: false, audible: true, offensivePlay: false);
        Assert.Equal(8, Control.Index);
        match.Until(() => Game.AllowSnap);

        window.ToggleWindowCollapse();
        Press("North", "North", "South", "West", "South"); // the left back covers the left receiver
        Assert.True(window.defensiveControls.IsActive);
        Assert.Equal(8, Control.Index);

        Press("Start");
        match.World.Run(1);
        Press("South");
        Assert.False(Game.HasScreenOverlay);
        Assert.Equal(8, Control.Index);
    }

    [Fact]
    public void An_audible_that_he_opens_as_the_quarter_ends_does_not_freeze_the_match()
    {
        CallDefense();
        Game.Defense.PrePlayWindow.ToggleWindowCollapse();
        match.World.Run(.5f);
        TimeManager.SetClockTimer(match.Director.gameLength);
        Press("LB");
        var card = GUIManager.instance.quarterWindow.mainWindow;
        Assert.True(card.IsActive);

        match.Until(() => !card.IsActive);
    }

    [Theory]
    [InlineData("RB", false)]
    [InlineData("West", false)]
    [InlineData("East", true)]
    public void He_stands_still_while_the_stick_does_something_else(string button, bool isHeld)
    {
        CallDefense();
        Game.Defense.PrePlayWindow.ToggleWindowCollapse();
        match.World.Run(.1f);
        if (isHeld)
            input.Hold(button);
        else
            Press(button);
        var start = Mine.trans.Position;
        input.Steer(-Vector2.UnitX);
        match.World.Run(1);

        Assert.Equal(0, Vector3.Distance(start, Mine.trans.Position), tolerance: .1f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Before_the_snap_he_faces_the_ball_again_where_he_has_been_moved(bool opensShifts)
    {
        CallDefense();
        Game.Defense.PrePlayWindow.ToggleWindowCollapse();
        input.Steer(Vector2.UnitY);
        match.World.Run(.7f);
        if (opensShifts)
            Press("West"); // the stick then shifts a group
        else
            input.Steer(Vector2.Zero);
        match.World.Run(.4f);

        Assert.InRange(Mine.trans.Forward.Z, -1, -.99f);
    }

    [Fact]
    public void Moved_to_and_fro_before_the_snap_he_neither_nears_the_ball_nor_pushes_teammates_along()
    {
        CallDefense();
        Control.Take(1);
        var start = Mine.trans.Position.Z;
        var places = MatchSide.User.Eleven.Select(static player => player.trans.Position).ToArray();
        for (var turn = 0; turn < 12; turn++)
        {
            input.Steer(new(turn < 8 ? turn % 2 * 2 - 1 : 1, 0));
            match.World.Run(.4f);
            Assert.InRange(Mine.trans.Position.Z - start, -.01f, .8f);
        }

        Assert.All(MatchSide.User.Eleven.Where(static player => player != Mine),
            player => Assert.InRange(Vector3.Distance(places[player.indexInFormation], player.trans.Position), 0, .25f));
    }

    [Fact]
    public void Left_on_the_run_before_the_snap_he_stops_at_once()
    {
        CallDefense();
        var left = Mine;
        input.Steer(Vector2.UnitX);
        match.World.Run(.8f);
        var start = left.trans.Position;
        Control.Take(7);
        match.World.Run(1);

        Assert.InRange(Vector3.Distance(start, left.trans.Position), 0, .5f);
    }

    /// <summary>Many push towards the passer, where the ball is, and no thumb pushes quite straight.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(8, .1f)]
    [InlineData(8, 1)]
    public void Whoever_goes_on_pushing_over_the_line_is_flagged_only_once(int slot, float aside)
    {
        var flags = 0;
        for (var lineUp = 0; lineUp < 4; lineUp++)
        {
            LineUpAndPush(slot, new(aside, -1));
            flags += match.Penalties.isPenaltyOnPlay ? 1 : 0;
            match.Until(() => !match.Penalties.isPenaltyOnPlay);
        }
        Assert.Equal(1, flags);
        Assert.InRange(Mine.trans.Position.Z - match.Director.ballOn, .5f, 1.2f);

        match.Penalties.optEncroachment = false;
        LineUpAndPush(slot, new(0, -1));
        Assert.InRange(Mine.trans.Position.Z - match.Director.ballOn, -8, 0);
    }

    void LineUpAndPush(int slot, Vector2 direction)
    {
        CallDefense();
        Control.Take(slot);
        input.Steer(direction);
        match.World.Run(4);
        input.Steer(Vector2.Zero);
    }

    [Theory]
    [InlineData(.24f, 0, 0)] // a worn stick at rest
    [InlineData(.5f, 1.5f, 4)]
    public void Before_the_snap_half_a_push_moves_him_as_a_whole_one_does(float push, float least, float most)
    {
        CallDefense();
        var start = Mine.trans.Position.X;
        input.Steer(new(push, 0));
        match.World.Run(1.2f);

        Assert.InRange(Mine.trans.Position.X - start, least, most);
    }

    [Fact]
    public void A_push_that_is_not_quite_straight_shifts_the_line_and_does_not_spread_it()
    {
        CallDefense();
        Game.Defense.PrePlayWindow.ToggleWindowCollapse();
        Press("West");
        input.Hold("South");
        input.Steer(new(.9f, .4f));

        Assert.All(Game.Defense.At(Position.DE, Position.DT, Position.NT),
            static player => Assert.Equal((int)DefensiveShift.DLShiftRight, player.anim.GetInteger(Parameter.Shift)));
    }

    [Fact]
    public void He_sets_off_at_a_right_angle_to_where_he_looks()
    {
        CallDefense();
        match.Director.SnapBall(default);
        match.World.Run(.4f);
        var start = Mine.trans.Position.X;
        input.Steer(-Vector2.UnitX);
        match.World.Run(1);

        Assert.InRange(start - Mine.trans.Position.X, .7f, 4);
    }

    [Fact]
    public void Held_against_the_sideline_he_stays_on_his_side_of_the_ball()
    {
        CallDefense();
        input.Steer(Vector2.UnitX);
        match.World.Run(8);

        Assert.Equal((false, 14), (match.Penalties.isPenaltyOnPlay, MathF.Round(Mine.trans.Position.X)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_d_pad_picks_the_neighbour_on_its_side(bool isMirrored)
    {
        match.Situation(userHasBall: false, 20);
        match.Play.SetupPlay(match.Pass, match.Defense, isMirrored, false, 0);
        PlayCallingScreens.Hide();
        MatchUIManager.instance.SetVisibleTimer(1);
        match.Players.StopAISnapBallRoutine();
        match.Until(static () => Game.AllowSnap);
        input.Hold("East");
        Control.Take(2);
        var start = Mine.trans.Position.X;

        input.Press("Left");
        Assert.True(Mine.trans.Position.X < start);
    }

    [Fact]
    public void A_blitzer_whom_he_only_passes_over_keeps_his_gap()
    {
        CallDefense();
        var blitzer = Game.Defense.Eleven.Last(static player => player.defType == DefenseType.Blitz);
        var gap = blitzer.target;

        Control.Take(blitzer.indexInFormation);
        match.World.Run(.2f);
        Control.Take(8);

        Assert.Equal(gap, blitzer.target);
    }

    [Fact]
    public void A_returner_who_waits_under_the_kick_can_be_steered_aside()
    {
        match.Situation(userHasBall: false, 16.8f);
        match.LineUp(Plays.self.spc_kickoffMid, Plays.self.dspc_kickRetMid);
        match.Until(static () => Game.BallIsThrown);
        Control.Take(Slot.Returner);
        Mine.SetPosition(match.Players.passDestination with { Y = 0 });
        match.World.Run(1);
        var (start, aside) = (Mine.trans.Position, Mine.trans.Right);
        input.Steer(new(aside.X, aside.Z));
        match.World.Run(.7f);

        Assert.InRange(Vector3.Dot(Mine.trans.Position - start, aside), .2f, 3);
    }

    [Fact]
    public void Who_lies_on_the_ground_neither_jumps_nor_is_switched_to()
    {
        var carrier = GiveBallAway(25);
        carrier.tackleBreaking = 1_000_000;
        Control.Take(6);
        Mine.SetPosition(new(0, 0, 27));
        input.Steer(-Vector2.UnitY);
        match.Until(() => match.Director.brokenTackles > 0);
        match.World.Run(.2f);
        Assert.False(Mine.IsOnHisFeet);

        Press("North");
        Assert.Equal((int)RunnerAction.None, Mine.anim.GetInteger(Parameter.RunnerAction));
        Press("South");
        Assert.NotEqual(6, Control.Index);
    }

    /// <summary>Many hammer the button that switches, and steer nobody.</summary>
    [Fact]
    public void After_each_press_that_switches_he_runs_on_for_a_second()
    {
        GiveBallAway(5);
        Control.Take(6);
        MatchSide.User.Eleven[7].SetPosition(new(3, 0, 34));
        for (var press = 0; press < 2; press++)
        {
            Press("South");
            Assert.Equal(7, Control.Index);
            Assert.InRange(DistanceWithin(.5f), .5f, 4);
            Press("South", "South"); // too early to count
            match.World.Run(.6f);
            Assert.InRange(DistanceWithin(.2f), 0, .1f);
        }

        Press("South");
        // The AI has brought him to where he was to stand.
        Mine.ResetSpeedFloat();
        Mine.Halt();
        input.Steer(Vector2.UnitX);
        Assert.InRange(DistanceWithin(.7f), .5f, 4);
        input.Steer(Vector2.Zero);
        Press("South", "North");
        Assert.Equal((int)RunnerAction.Jump, Mine.anim.GetInteger(Parameter.RunnerAction));
    }

    float DistanceWithin(float seconds)
    {
        var start = Mine.trans.Position;
        match.World.Run(seconds);
        return Vector3.Distance(start, Mine.trans.Position);
    }

    [Fact]
    public void Who_pulls_back_from_a_block_stands_until_he_may_turn()
    {
        PersistentData.defDifficulty = 1;
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Pass);
        match.Until(static () => MatchSide.User.Eleven.Exists(static player => player.isEngagedInBlock));
        Control.Take(MatchSide.User.Eleven.FindIndex(static player => player.isEngagedInBlock));
        var start = Mine.trans.Position;
        input.Steer(Vector2.UnitY);
        match.Until(static () => !Mine.isEngagedInBlock);
        match.World.Run(.7f);

        Assert.InRange(Mine.trans.Position.Z - start.Z, 0, 1);
    }

    [Fact]
    public void A_sprint_into_a_blocker_costs_no_breath()
    {
        match.Situation(userHasBall: false, 20);
        match.Snap(match.Pass);
        match.Until(static () => MatchSide.User.Eleven.Exists(static player => player.isEngagedInBlock));
        Control.Take(MatchSide.User.Eleven.FindIndex(static player => player.isEngagedInBlock));
        var breath = Mine.sprint;
        input.Hold("RT");
        match.World.Run(.5f);

        Assert.Equal((true, true, breath), (Mine.isEngagedInBlock, Mine.IsSprinting, Mine.sprint));
        var left = Mine;
        Control.Take(10);
        Assert.False(left.IsSprinting);
    }

    [Theory]
    [InlineData(-1.4f)]
    [InlineData(.4f)]
    [InlineData(1.4f)]
    [InlineData(1.8f)]
    public void A_linebacker_who_rushes_late_through_a_gap_is_blocked(float gap)
    {
        CallDefense();
        Control.Take(6);
        Mine.SetPosition(new(gap, 0, 20.55f));
        match.Director.SnapBall(default);
        match.World.Run(.4f);
        input.Hold("RT");
        Vector3 ToPasser() => Game.OffensiveQB.trans.Position - Mine.trans.Position;
        while (!Mine.isEngagedInBlock && ToPasser().Length() > 1)
            input.Steer(Vector2.Normalize(new(ToPasser().X, ToPasser().Z)));

        Assert.True(Mine.isEngagedInBlock);
    }

    [Fact]
    public void The_passer_gets_rid_of_the_ball_when_he_has_come_through()
    {
        const int Plays = 5;
        var hurried = 0;
        for (var play = 0; play < Plays; play++)
        {
            match.Situation(userHasBall: false, 20 + play);
            match.Snap(match.Pass);
            foreach (var player in match.Players.Everyone.Where(static player => !player.IsQB))
                player.SetPosition(player.trans.Position + Vector3.UnitZ * 10);
            Control.Take(6);
            match.Until(() =>
            {
                Mine.SetPosition(Game.OffensiveQB.trans.Position + Vector3.UnitX * 1.6f);
                return match.Players.throwStarted || !match.Director.qbWaitToThrow;
            });
            if (match.Director.qbWaitToThrow)
                hurried++;
            match.Director.EndPlay(PlayEndType.Incomplete);
            match.AwaitRuling();
        }

        Assert.InRange(hurried, 3, Plays);
    }

    [Theory]
    [InlineData(QuickMatchType.PlayerVsAI)]
    [InlineData(QuickMatchType.PlayerVsPlayer)]
    public void After_his_own_turnover_he_gets_the_nearest_man_who_can_run(QuickMatchType type)
    {
        PersistentData.quickMatchType = type;
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        match.World.Run(.5f);
        Control.Take(UserControl.Nobody);
        var interceptor = MatchSide.Comp.Eleven[9];
        interceptor.SetPosition(new(0, 0, 36));
        MatchSide.User.Eleven[7].SetPosition(new(0, 0, 38));

        match.Players.SetBallHolder(9, onUserTeam: false);

        Assert.Equal(7, Control.Index);
    }
}
