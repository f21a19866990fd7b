namespace ZentrikFootball.Tests;

public sealed class RulingTests : IDisposable
{
    const float Near = .4f;

    readonly StagedMatch match = new(QuickMatchType.PlayerVsPlayer);

    public void Dispose() => match.Dispose();

    static PlayerAI Back => Game.Offense.Eleven[10];
    static PlayerAI Safety => Game.Defense.Eleven[9];
    static string DownAndDistance => GUIManager.instance.downAndDistTxt.Text;

    string NextDown => DownText.Next(
        match.Director.down, DownText.ToGo(match.Director.ballOn, match.Director.firstDown), match.Director.ballOn);

    void Flag(Foul foul)
    {
        var side = foul.ByOffense ? Game.Offense : Game.Defense;
        match.Penalties.SetPenaltyOnPlay(foul.By(side, side.RecordOf(3)));
    }

    [Fact]
    public void After_a_two_minute_warning_at_the_line_both_players_pick_again()
    {
        match.Situation(userHasBall: true, 20);
        match.Play.SetPlay(match.Run, flip: false, audible: false, offensivePlay: true);
        match.Play.SetPlay(match.Defense, flip: false, audible: false, offensivePlay: false);
        TimeManager.quarter = 2;
        TimeManager.SetClockTimer(match.Director.gameLength - 121);
        match.Director.SetRunGameClock(true);
        PopupStats.self.ShowWindow();
        match.Until(static () => Game.IsPlaybookVisible);
        Assert.False(PopupStats.self.psw_window.IsActive);

        match.Play.SetPlay(match.Defense, flip: false, audible: false, offensivePlay: false);

        Assert.True(Game.Offense.PlayCalling.mainWindow.IsActive);
    }

    [Fact]
    public void A_ball_that_falls_over_the_goal_line_scores_at_once_wherever_it_rolls_to()
    {
        match.Situation(userHasBall: true, 46);
        match.Snap(match.Run);
        match.Down(Back, 47);
        MoveBall(48.1f);
        match.World.Run(.1f);
        Assert.Equal("TOUCHDOWN", ShowMessageScript.self.staticText.Text);

        MoveBall(47);
        match.AwaitRuling();
        Assert.Equal((6, 0), match.Score);

        void MoveBall(float depth) => match.Director.ballScript.trans.Position = new(0, 0, depth);
    }

    [Fact]
    public void A_touchdown_is_followed_by_the_try_and_the_scorers_kickoff()
    {
        match.Situation(userHasBall: true, 46, down: 3);
        match.Snap(match.Run);
        match.Down(Back, 49);
        // A second whistle for the same play must not rule on it twice.
        match.Director.EndPlay(PlayEndType.Touchdown);
        match.World.Run(6);
        Assert.Equal(((6, 0), 40.8f, "PAT"), (match.Score, match.Director.ballOn, DownAndDistance));
        Assert.Equal((1, 1), (MatchSide.User.TeamStats.thirdDownAtt, MatchSide.User.TeamStats.thirdDownSuc));

        match.Snap(match.Run);
        match.Down(Back, 49);
        match.AwaitRuling();
        Assert.Equal(((8, 0), 16.8f, true), (match.Score, match.Director.ballOn, Game.IsPlayerOneOnOffense));
        Assert.Equal("KICKOFF", DownAndDistance);
        Assert.Same(Plays.self.kickoffPlays, match.Director.playsSelection.formation);
    }

    [Fact]
    public void A_defender_who_changes_his_play_or_strategy_holds_up_no_snap()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        match.Play.SetPlay(match.Defense, flip: false, audible: true, offensivePlay: false);
        Assert.True(Game.AllowSnap && match.Director.IsFieldInputOpen);
        GUIManager.instance.prePlayWindowP2.gui_TeamStrategyDefense.ApplyCurrentStrategy();
        Assert.True(Game.AllowSnap);

        match.Play.SetPlay(match.Run, flip: false, audible: true, offensivePlay: true);
        Assert.False(Game.AllowSnap);
    }

    [Fact]
    public void A_foul_before_the_snap_stops_the_clock_short_of_the_two_minute_warning()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        TimeManager.quarter = 2;
        TimeManager.SetClockTimer(match.Director.gameLength - 122);
        match.Director.SetRunGameClock(true);
        Flag(Foul.Encroachment);
        match.Penalties.StopPlayBeforeSnap();
        match.World.Run(10);

        Assert.False(Game.IsPlaybookVisible);
        Assert.Equal(122, match.Director.SecondsLeft);
    }

    [Fact]
    public void Both_elevens_stay_on_the_field_until_a_foul_before_the_snap_is_settled()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        Flag(Foul.Encroachment);
        match.Penalties.StopPlayBeforeSnap();
        match.World.Run(1);
        Assert.All(match.Players.Everyone, static player => Assert.True(player.mainGO.IsActive));

        var answered = match.World.Clock.RealTime;
        match.AnswerFlag(accept: true);
        Assert.All(match.Players.Everyone, static player => Assert.False(player.mainGO.IsActive));
        Assert.InRange(match.World.Clock.RealTime - answered, 0, .5);
    }

    [Theory]
    [InlineData(4, 3, true)]
    [InlineData(4, 0, false)]
    [InlineData(2, 3, false)]
    public void A_defenders_foul_before_the_snap_is_no_timeout_against_a_late_lead(int quarter, int lead, bool runsOn)
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        TimeManager.quarter = quarter;
        MatchSide.User.TeamStats.score = lead;
        match.Director.SetRunGameClock(true);
        Flag(Foul.Encroachment);
        match.Penalties.StopPlayBeforeSnap();
        match.AnswerFlag(accept: false);

        Assert.Equal(runsOn, match.Director.runClock);
    }

    [Fact]
    public void A_safety_gives_the_defense_two_points_and_a_free_kick()
    {
        match.Situation(userHasBall: true, 1);
        match.Snap(match.Run);
        match.Down(Back, -1);
        match.AwaitRuling();

        Assert.Equal(((0, 2), 12, true), (match.Score, match.Director.ballOn, Game.IsPlayerOneOnOffense));
    }

    [Theory]
    [InlineData(26, 25, true, 25)]
    [InlineData(26, 28, true, 26)] // A fumble gains no ground.
    [InlineData(47, 49, false, 9.6f)] // a touchback
    [InlineData(1, -1, true, 12, 2)] // a safety
    public void A_fumble_out_of_bounds_leaves_the_gain(float lostAt, float outAt, bool userKeepsBall, float spot, int points = 0)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Run);
        match.Players.ReleaseBall();
        match.Director.ReportFumble(lostAt);
        match.Director.ballScript.DropAt(new(13, 0, outAt));
        match.Until(static () => Game.IsPlayOver);
        match.AwaitRuling();

        Assert.Equal((userKeepsBall, (0, points)), (Game.IsPlayerOneOnOffense, match.Score));
        Assert.Equal(spot, match.Director.ballOn, .001f);
    }

    [Theory]
    [InlineData(false, 1, 25, nameof(PlayOutcome.IsFirstDown))]
    [InlineData(false, 4, 24, nameof(PlayOutcome.IsStoppedOnDowns))]
    [InlineData(true, 2, 18, nameof(PlayOutcome.IsSack))]
    [InlineData(false, 2, -1, nameof(PlayOutcome.IsSafety))]
    public void A_play_is_remembered_for_what_it_came_to(bool isPass, int down, float deadAt, string expected)
    {
        match.Situation(userHasBall: true, 20, down);
        match.Snap(isPass ? match.Pass : match.Run);
        var carrier = isPass ? Game.OffensiveQB : Back;
        AudioManager.self.commentary.defPlayerReference = Back; // he defended on the last drive
        match.Down(carrier, deadAt);
        match.AwaitRuling();

        var play = match.Director.LastPlay;
        var isTrue = new Dictionary<string, bool>
        {
            [nameof(play.IsFirstDown)] = play.IsFirstDown,
            [nameof(play.IsStoppedOnDowns)] = play.IsStoppedOnDowns,
            [nameof(play.IsSack)] = play.IsSack,
            [nameof(play.IsSafety)] = play.IsSafety,
        };
        Assert.Equal([expected], isTrue.Keys.Where(name => isTrue[name]));
        Assert.Equal((deadAt - 20) / Field.Yard, play.Yards, tolerance: 1f); // he holds the ball ahead of him
        Assert.Equal((carrier.indexOnTeam, PlayOutcome.Nobody), (play.Attacker, play.Defender));
    }

    [Theory]
    [InlineData(12, 17, 21.8f, 1)]
    [InlineData(20, 26, 30.8f, -1)]
    public void A_first_down_moves_the_line_to_gain_and_the_arrow_shows_whose_half_it_is(
        float from, float deadAt, float lineToGain, int arrow)
    {
        match.Situation(userHasBall: true, from);
        match.Snap(match.Run);
        match.Down(Back, deadAt);
        match.AwaitRuling();

        Assert.Equal(lineToGain, FieldObjectsManager.instance.firstDownLine.Transform.Position.Z, Near);
        Assert.Equal(arrow, GUIManager.instance.ballOnArrow.LocalScale.Y);
    }

    [Theory]
    [InlineData(-9, -1.7f)]
    [InlineData(1, 1)]
    public void The_next_play_starts_where_the_ball_died_but_between_the_hash_marks(float diedAt, float startsAt)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Run);
        match.Down(Back, 24, across: diedAt);
        match.AwaitRuling();

        Assert.Equal(startsAt, match.Director.ballOnHash, Near);
    }

    [Theory]
    [InlineData(false, 5)]
    [InlineData(true, 5)]
    [InlineData(false, 50)]
    public void A_dive_counts_to_where_the_ball_lands_and_no_further(bool isReturn, int framesToWhistle)
    {
        match.Situation(userHasBall: !isReturn, 20);
        match.Snap(match.Pass);
        var runner = isReturn ? Safety : Back;
        runner.SetPosition(new(8, 0, 24));
        match.Players.SetBallHolder(runner.indexInFormation, runner.onUserTeam);
        match.Until(() => runner.IsInLocomotion() || runner.IsInIdle);
        runner.Side.Control.Swipe(RunnerAction.Dive);
        for (var frame = 0; frame < framesToWhistle; frame++)
            match.World.Step();
        match.Director.EndPlay(PlayEndType.Tackle);
        match.Until(() => !runner.isAirborne);
        var landed = match.Director.ballScript.trans.Position.Z;
        match.AwaitRuling();

        Assert.Equal(isReturn ? FieldObjectsManager.GOAL_LINE - landed : landed, match.Director.ballOn, .1f);
    }

    [Fact]
    public void An_incomplete_pass_is_a_pass_play_of_the_drive_and_gains_nothing()
    {
        match.Situation(userHasBall: true, 20);
        match.Director.LastPlay = new() { Spot = -5 };
        match.Snap(match.Pass);
        match.Players.ReleaseBall();
        match.Director.EndPlay(PlayEndType.Incomplete);
        match.AwaitRuling();

        var drive = MatchStatsManager.instance;
        Assert.Equal((1, 1, 0), (drive.currentDrivePlays, drive.drivePassPlays, match.Director.lastPlayYardsGained));
    }

    [Theory]
    [InlineData(12.6f, 30, true)]
    [InlineData(12.9f, 30, false)]
    [InlineData(0, 52.8f, true)]
    [InlineData(0, 53.2f, false)]
    public void A_pass_can_be_caught_by_whoever_stands_in_bounds(float x, float z, bool isCaught)
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Pass);
        foreach (var player in match.Players.Everyone.Where(static player => !player.IsQB && player != Back))
            player.SetPosition(new(0, 0, 10));
        Back.SetPosition(new(0, 0, 40));
        match.Players.ExecuteThrow();
        match.World.Run(.3f);
        Back.catching = Back.awareness = 100;
        Back.SetPosition(new(x, 0, z));
        match.Director.ballScript.trans.Position = new(x, .8f, z);
        match.Director.ballScript.Stop();
        match.Until(static () => !Game.BS_IsInAirPass);

        Assert.Equal(isCaught, match.Players.Carrier == Back);
        Assert.Equal(0, MatchSide.User.TeamStats.droppedPasses);
    }

    [Fact]
    public void A_drive_lasts_from_the_change_of_possession()
    {
        match.Situation(userHasBall: true, 20);
        TimeManager.SetClockTimer(30);
        match.Director.ChangePossession(ChangePosType.Punted);
        TimeManager.SetClockTimer(34);
        TimeManager.PlayFinished();

        Assert.Equal(4, MatchStatsManager.instance.driveTimeInSeconds);
    }

    [Fact]
    public void An_incomplete_fourth_down_hands_the_ball_over_at_the_line_of_scrimmage()
    {
        match.Situation(userHasBall: true, 12, down: 4);
        match.SpotDeadBall(36f);
        match.Snap(match.Pass);
        match.Players.ReleaseBall();
        match.Director.EndPlay(PlayEndType.Incomplete);
        match.AwaitRuling();

        Assert.Equal((false, 36, "1st & 10"), (Game.IsPlayerOneOnOffense, match.Director.ballOn, DownAndDistance));
        Assert.Equal(MatchSide.Comp.IsHome, GUIManager.instance.homePossession.ActiveSelf);
    }

    [Theory]
    [InlineData(true, true, 27.2f)]
    [InlineData(false, false, 18)]
    public void A_flag_on_an_interception_wipes_it_out_or_lets_it_stand(bool accept, bool userKeepsBall, float spot)
    {
        match.Situation(userHasBall: true, 20, down: 3, toGo: 9);
        match.Snap(match.Pass);
        MatchSide.User.PlayerStats.qbInts[0]++;
        Flag(Foul.DefensiveInterference);
        match.Down(Safety, 30);
        match.AnswerFlag(accept);
        match.World.Run(4);

        Assert.Equal((userKeepsBall, "1st & 10"), (Game.IsPlayerOneOnOffense, DownAndDistance));
        Assert.Equal(spot, match.Director.ballOn, Near);
        Assert.Equal(accept ? 0 : 1, MatchSide.User.PlayerStats.qbInts[0]);
        Assert.Equal(accept ? 15 : 0, MatchSide.Comp.TeamStats.penaltyYards);
    }

    [Theory]
    [InlineData(2, true, 2.64f)] // half the distance
    [InlineData(4, false, 45.36f)]
    public void Grounding_costs_the_down(int down, bool userKeepsBall, float spot)
    {
        match.Situation(userHasBall: true, 5.28f, down);
        match.Snap(match.Pass);
        Flag(Foul.IntentionalGrounding);
        match.Players.ReleaseBall();
        match.Director.EndPlay(PlayEndType.Incomplete);
        match.AnswerFlag(accept: true);

        Assert.Equal((userKeepsBall, userKeepsBall ? down + 1 : 1), (Game.IsPlayerOneOnOffense, match.Director.down));
        Assert.Equal(spot, match.Director.ballOn, .001f);
    }

    [Theory]
    [InlineData(24, 31.2f, 8)]
    [InlineData(18, 27.2f, 0)] // a loss is wiped out
    public void A_facemask_is_added_to_what_the_runner_has_gained(float tackledAt, float spot, int yards)
    {
        match.Situation(userHasBall: true, 20, down: 3, toGo: 9);
        match.Snap(match.Run);
        Flag(Foul.Facemask);
        match.Down(Back, tackledAt);
        match.AnswerFlag(accept: true);

        Assert.Equal("1st & 10", DownAndDistance);
        Assert.Equal(spot, match.Director.ballOn, Near);
        Assert.Equal(yards, MatchSide.User.PlayerStats.rushYards[Back.indexOnTeam], tolerance: 1);
        Assert.Equal((15, 1), (MatchSide.Comp.TeamStats.penaltyYards, MatchStatsManager.instance.driveFirstDowns));
    }

    /// <summary>The carrier is pushed on for ten yards while the window is open.</summary>
    [Theory]
    [InlineData(true, 20, 3, 22, "3rd & 20 from OWN 32")]
    [InlineData(false, 20, 2, 24, "3rd & 1 from OPP 50")]
    [InlineData(false, 20, 4, 25.2f, "1st & 10 from OPP 47")]
    [InlineData(false, 43.3f, 2, 44, "3rd & goal from OPP 8")]
    [InlineData(false, 43.3f, 4, 44, "Turnover on downs")]
    public void The_penalty_windows_promise_is_kept(bool accept, float spot, int down, float tackledAt, string promise)
    {
        match.Situation(userHasBall: true, spot, down);
        match.Snap(match.Run);
        Flag(Foul.Holding);
        match.Down(Back, tackledAt);
        var window = GUIManager.instance.penaltyGUI;
        match.Until(() => window.penaltyInformation.IsActive);
        match.Director.ballScript.trans.Position += new Vector3(0, 0, 4.8f);
        match.AnswerFlag(accept);

        Assert.Equal(promise, (accept ? window.penaltyAcceptDownAndDistance : window.penaltyDeclineDownAndDistance).Text);
        Assert.Equal(promise, Game.IsPlayerOneOnOffense ? NextDown : "Turnover on downs", ignoreCase: true);
    }

    [Theory]
    [InlineData(true, "1st & 10 from OWN 35")]
    [InlineData(false, "1st & 10 from OWN 17")]
    public void A_kickoff_out_of_bounds_may_be_declined(bool accept, string promise)
    {
        match.Situation(userHasBall: true, 12);
        match.LineUp(Plays.self.spc_kickoffMid);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BallIsThrown);
        Flag(Foul.KickoffOutOfBounds);
        match.Director.ballScript.trans.Position = new(13, 1, 40);
        match.AnswerFlag(accept);

        var window = GUIManager.instance.penaltyGUI;
        Assert.Equal(promise, (accept ? window.penaltyAcceptDownAndDistance : window.penaltyDeclineDownAndDistance).Text);
        Assert.Equal((false, promise), (Game.IsPlayerOneOnOffense, NextDown));
    }

    [Theory]
    [InlineData(13.5f, 45, true)]
    [InlineData(13.5f, 18, true)]
    [InlineData(13.5f, 49, false)] // a touchback
    [InlineData(13.5f, 30, false, true)]
    public void A_kickoff_that_leaves_the_field_between_the_goal_lines_is_a_foul(float x, float z, bool isFoul, bool isMuffed = false)
    {
        match.Situation(userHasBall: true, 16.8f);
        match.LineUp(Plays.self.spc_kickoffMid);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BallIsThrown);
        match.Director.ballScript.isMuffed = isMuffed;
        match.Director.ballScript.trans.Position = new(x, 1, z);
        match.Until(static () => Game.IsPlayOver);

        Assert.Equal(isFoul, match.Penalties.GetPenaltyOnPlay().type == PenaltyType.KickoffOutOfBounds);
    }

    [Fact]
    public void The_penalty_window_says_what_either_answer_leads_to()
    {
        match.Situation(userHasBall: true, 14.4f, down: 2);
        match.Snap(match.Run);
        match.Down(Back, 15);
        match.SpotDeadBall(15.84f);

        Assert.Equal("3rd & 7 from OWN 33", match.Director.GetDeclinePenaltyDownAndDistance());
        Assert.Equal("2nd & 20 from OWN 20", match.Director.GetAcceptPenaltyDownAndDistance(-10, 2));
        Assert.Equal("1st & 10 from OPP 35", match.Director.GetAcceptPenaltyDownAndDistance(62, 2));
        Assert.Equal("Turnover on Downs", match.Director.GetAcceptPenaltyDownAndDistance(-10, 5));

        match.Situation(userHasBall: true, 41.76f, down: 2, toGo: 2);
        match.Snap(match.Run);
        Assert.Equal("1st & GOAL from OPP 8", match.Director.GetAcceptPenaltyDownAndDistance(5, 2));
    }

    [Fact]
    public void A_delay_of_game_on_the_play_calling_screen_keeps_the_last_plays_result()
    {
        match.Situation(userHasBall: true, 20);
        match.Snap(match.Run);
        match.Down(Back, 30);
        match.AwaitRuling();
        var spot = match.Director.ballOn;
        match.AnswerFlag(accept: true);

        Assert.Equal("1st & 15", DownAndDistance);
        Assert.Equal(spot - 2.4f, match.Director.ballOn, .001f);
        Assert.True(Game.IsPlaybookVisible);
    }

    [Theory]
    [InlineData(true, 22)]
    [InlineData(false, 26)]
    public void Whoever_recovers_an_onside_kick_has_the_ball(bool kickersRecover, float spot)
    {
        match.Situation(userHasBall: true, 16.8f);
        match.LineUp(Plays.self.spc_onsideKick);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BallIsThrown);
        match.World.Step();
        match.Down(kickersRecover ? Back : Safety, 22);
        match.AwaitRuling();

        Assert.Equal((kickersRecover, "1st & 10"), (Game.IsPlayerOneOnOffense, DownAndDistance));
        Assert.Equal(spot, match.Director.ballOn, Near);
    }

    [Fact]
    public void A_kickoff_on_the_ground_in_the_end_zone_is_a_touchback()
    {
        match.Situation(userHasBall: true, 16.8f);
        match.LineUp(Plays.self.spc_kickoffMid);
        match.Director.SnapBall(default);
        match.Until(static () => Game.BallIsThrown);
        match.Director.ballScript.trans.Position = new(10, .15f, 49);
        match.Until(static () => Game.IsPlayOver);
        match.AwaitRuling();

        Assert.Equal((false, 12, (0, 0)), (Game.IsPlayerOneOnOffense, match.Director.ballOn, match.Score));
    }

    [Theory]
    [InlineData(0, "OT", false)]
    [InlineData(3, "4th", true)]
    public void A_level_match_goes_into_overtime(int lead, string quarterText, bool isOver)
    {
        match.Situation(userHasBall: true, 20);
        TimeManager.EndOfThirdQuarter();
        MatchSide.User.TeamStats.score = lead;
        match.Snap(match.Run);
        TimeManager.SetClockTimer(match.Director.gameLength);
        match.Down(Back, 21);
        match.AwaitRuling();
        match.LineUp(match.Run);
        match.Director.SnapBall(default);
        Assert.False(Game.IsPlayActive, "A play begins with no time left.");
        match.World.Run(5);

        Assert.Equal((quarterText, isOver), (GUIManager.instance.quarterTxt.Text, Game.GameIsOver));
        Assert.Equal(isOver ? "0:00" : "0:59", GUIManager.instance.clockTxt.Text);
        Assert.True(isOver || match.Director.SecondsLeft == 59);
    }

    [Fact]
    public void Special_teams_are_still_on_offer_when_a_quarter_ends_before_fourth_down()
    {
        match.Situation(userHasBall: true, 20, down: 3);
        match.Snap(match.Run);
        TimeManager.SetClockTimer(match.Director.gameLength);
        match.Down(Back, 21);
        match.Until(() => GUIManager.instance.quarterWindow.mainWindow.IsActive);
        match.Until(static () => Game.IsPlaybookVisible);

        Assert.True(Game.Offense.PlayCalling.playSelectWindow.IsActive);
        Assert.Same(Plays.self.specialOffPlays, Game.Offense.PlayCalling.formation);
        Assert.Same(Plays.self.specialDefPlays, Game.Defense.PlayCalling.formation);
    }

    [Fact]
    public void The_clock_runs_in_real_time_and_each_user_gets_one_timeout_a_break()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        match.Director.playclockTimeManager.runPlayClock = false;
        match.Director.SetRunGameClock(true);
        match.World.Run(30);
        Assert.Equal(30, TimeManager.ClockTimer(), .1f);

        foreach (var team in (Team[])[Team.Player1, Team.Player1, Team.Computer, Team.Player2, Team.Player2])
            TimeoutManager.CallTimeOut(team);
        Assert.Equal((2, 2), (TimeoutManager.instance.userTimeouts, TimeoutManager.instance.compTimeouts));
        Assert.True(Game.IsPlaybookVisible && !match.Director.runClock);
    }

    [Fact]
    public void A_timeout_does_not_open_the_playbook_behind_the_quarter_card()
    {
        match.Situation(userHasBall: true, 20);
        match.LineUp(match.Run);
        (MatchSide.User.TeamStats.score, MatchSide.Comp.TeamStats.score) = (7, 3);
        TimeManager.AddToTimer(match.Director.gameLength);
        match.Director.SetRunGameClock(true);
        match.World.Run(1);
        var card = GUIManager.instance.quarterWindow;
        Assert.True(card.mainWindow.IsActive);
        Assert.Equal(("7", MatchSide.User.Color), (card.homeScore.Text, card.homeBackground.Color));

        TimeoutManager.CallTimeOut(Team.Player1);
        Assert.False(Game.IsPlaybookVisible);
        Assert.Equal(3, TimeoutManager.instance.userTimeouts);
    }
}
