using ControllerSupport;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class TwoControllerTests : MatchFixture
{
    public TwoControllerTests()
    {
        Session.Step(2);
        SavedGameManager.self.gameSettings.ignoreControllers = false;
        Play("pad 1 LeftStick;pad 2 LeftStick");
        Session.StartMatch(QuickMatchType.PlayerVsPlayer);
        Session.SkipToFirstDown(MatchSide.User);
    }

    [Fact]
    public void Losing_one_controller_pauses_a_live_play()
    {
        Play("pad 1 West;pad 2 West;wait 2;pad 1 South;wait .3;unplug 1;wait .1");
        Assert.True(Game.IsPlayActive);
        Assert.Equal(0, TimeScale);
    }

    [Fact]
    public void Who_remains_keeps_his_club_and_the_keyboard_takes_over_player_ones()
    {
        var users = UserManager.instance;
        Play("unplug 1;wait .1;click Resume;wait .1;hold A;stick 2 1 0;wait .1");
        Assert.Equal((-1f, 1f), (users.LeftStickX(Player.One), users.LeftStickX(Player.Two)));
        Play("release A;stick 2 0 0;pad 2 Start");
        Assert.True(Session.Shows($"Paused: {MatchSide.Comp.City}"));
    }

    [Fact]
    public void Player_twos_controller_comes_back_to_him_beside_a_player_with_the_keyboard()
    {
        Play("unplug 1;wait .1;click Resume;wait 1;unplug 2;wait 1;pad 2 LeftStick;wait .5;pad 2 South;wait .1");
        Assert.Equal(Session.GetGamepad(2), UserManager.instance.GetController(Player.Two));
        Assert.NotEqual(0, TimeScale);
    }

    [Fact]
    public void After_the_match_the_controllers_are_numbered_as_they_joined()
    {
        var first = UserManager.instance.GetUser(Player.One);
        UserManager.instance.SwapUsersRealIndex();
        Play("pad 1 Start;click Exit game;wait .5;click Leave;until Quick match");
        Assert.Same(first, UserManager.instance.GetUser(Player.One));
    }

    [Fact]
    public void The_pause_button_names_only_what_pauses()
    {
        string[] Shown() => [.. Session.ReadTexts().Where(static text => text.Text == "Pause").Select(static text => GlyphOf(text.Control!))];

        Assert.Equal(["Start"], Shown());
        Play("pad 1 West;pad 2 West;wait 2;pad 1 South;wait .3");
        Assert.True(Game.IsPlayActive);
        Assert.Empty(Shown());
        Play("move 800 450;wait .1"); // the mouse can still press it
        Assert.Equal(["Esc"], Shown());

        static string GlyphOf(Control button) => button.Get<Label>()!.Glyph?.Text ?? "";
    }

    [Theory]
    [InlineData(true, "Play art, Snap, Prev, Play art, Next")]
    [InlineData(false, "Prev, Play art, Next, Play art, Snap")]
    public void Each_player_has_his_own_buttons_and_hints(bool isPlayerOneOnOffense, string expected)
    {
        Session.SkipToFirstDown(new(isPlayerOneOnOffense));
        Play("pad 1 West;pad 2 West;wait 2");
        string[] captions = ["Play art", "Prev", "Next", "Snap"];
        var fromLeft = Session.ReadTexts().Where(text => captions.Contains(text.Text)).OrderBy(static text => text.Position.X)
            .ThenBy(static text => text.Text).Select(static text => text.Text);
        Assert.Equal(expected, string.Join(", ", fromLeft));

        var defender = Game.Defense.Control.Index;
        Play("click Next");
        Assert.NotEqual(defender, Game.Defense.Control.Index);
        Play("click Snap;wait .8");
        Assert.True(Game.IsPlayActive);
        SavedGameManager.self.gameSettings.TutorialEnabled = true;
        Session.StepUntil(() => Session.Shows("P1") && Session.Shows("P2"));
    }

    [Theory]
    [InlineData(1, "South")]
    [InlineData(2, "South")]
    [InlineData(2, "East")]
    public void The_press_that_closes_the_audibles_leaves_a_defender_his_man(int defending, string button)
    {
        var defense = new MatchSide(defending == 1);
        Session.SkipToFirstDown(defense.Opponent);
        Play($"pad 1 West;pad 2 West;pad {defending} RightStick;wait 1;pad {defending} LeftShoulder");
        Assert.True(Game.IsPlaybookVisible);
        var slot = defense.Control.Index;
        Play($"pad {defending} {button};wait .2");
        Assert.Equal((false, slot), (Game.IsPlaybookVisible, defense.Control.Index));
        Play($"pad {defending} South");
        Assert.NotEqual(slot, defense.Control.Index);
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void A_second_press_does_nothing_if_the_first_has_closed_what_it_was_meant_for(int attacking, int defending)
    {
        var offense = MatchSide.Of(isUser: attacking == 1);
        Session.SkipToFirstDown(offense);
        Play($"pad 1 West;pad 2 West;pad {attacking} RightStick;wait 2;pad {attacking} North;tap pad {attacking} LeftShoulder LeftShoulder");
        Assert.False(Game.IsPlaybookVisible || offense.PrePlayWindow.IsAdjusting);

        Play($"wait .5;tap pad {defending} South;tap pad {attacking} South");
        var defender = Game.Defense.Control.Index;
        Play($"tap pad {defending} South;tap pad {attacking} South;wait .1");
        Assert.True(Game.IsPlayActive && !PlayersManager.instance.mouseDown && !PlayersManager.instance.throwStarted);
        Assert.NotEqual(defender, Game.Defense.Control.Index); // he didn't snap the ball, so that spent none of his presses
    }

    [Theory]
    [InlineData(1, PlayType.FG)]
    [InlineData(2, PlayType.FG)]
    [InlineData(1, PlayType.Punt)]
    [InlineData(2, PlayType.Punt)]
    public void The_kicker_has_the_meter_on_his_side_and_the_other_can_pick_his_man_by_button(int defending, PlayType kick)
    {
        var isPunt = kick == PlayType.Punt;
        var defense = new MatchSide(defending == 1);
        Session.SkipToFirstDown(defense.Opponent);
        PlayManager.instance.SetPlay(isPunt ? Plays.self.spc_puntLeft : Plays.self.spc_fieldGoal, false, false, true);
        PlayManager.instance.SetPlay(isPunt ? Plays.self.dspc_puntReturnLeft : Plays.self.dspc_fgBlock, false, false, false);
        Play("wait 1.5");
        Assert.Equal(defending == 2, Match.kickScript.kickMeter.Transform.Position.X < 0);
        var slot = defense.Control.Index;
        Play("click Next");
        Assert.NotEqual(slot, defense.Control.Index);
        Play($"pad {3 - defending} South;wait .2");
        Assert.False(Session.Shows("Next"));
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void Neither_player_is_held_up_when_he_turns_out_of_a_block(int defending, int attacking)
    {
        var defense = new MatchSide(defending == 1);
        Session.SkipToFirstDown(defense.Opponent);
        Play($"pad 1 West;pad 2 West;wait 2;pad {attacking} South");
        Session.StepUntil(() => defense.Eleven.Exists(static player => player.isEngagedInBlock));
        var defender = defense.Eleven.Find(static player => player.isEngagedInBlock)!;
        defense.Control.Take(defender.indexInFormation);
        Play($"stick {defending} 0 1;wait .1");

        Assert.Equal((false, 0), (defender.isEngagedInBlock, defender.anim.GetInteger(Parameter.RunnerAction)));
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void Both_players_may_use_the_player_statistics(int opening, int other)
    {
        Play($"pad {opening} Start;click Player statistics;wait 1");
        var team = Gui.playerStatsWindow.currentTeam_Txt.Text;
        Play($"pad {other} North");
        Assert.NotEqual(team, Gui.playerStatsWindow.currentTeam_Txt.Text);
        Play($"pad {other} East");
        Assert.False(Gui.playerStatsWindow.IsVisible());
        Assert.True(Gui.pauseWindow.parentPauseWindow.IsActive);
    }

    [Theory]
    [InlineData("pad 1 Left;pad 2 Right;pad 1 South")]
    [InlineData("stick 1 -.8 .6;wait .1;pad 2 Right;pad 1 South")] // no thumb pushes it quite level
    [InlineData("wait 1;pad 1 East")]
    [InlineData("wait 1;pad 2 East")]
    public void The_halftime_screen_is_still_there_after_the_choice_of_sides(string choice)
    {
        Gui.ShowHalftime();
        Play($"unplug 2;wait .1;pad 2 LeftStick;until Choose sides;{choice};click Resume");
        Assert.True(Gui.gameStatsWindow.IsActive);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_double_press_starts_the_second_half_and_calls_no_play(int player)
    {
        var screen = player == 1 ? Match.playsSelection : Match.playsSelectionP2;
        Gui.ShowHalftime();
        Play($"wait 1.5;tap pad {player} South South South");
        Assert.True(screen.mainWindow.IsActive);
        Play($"wait .3;pad {player} South");
        Assert.False(screen.mainWindow.IsActive);
    }

    [Fact]
    public void A_timeout_is_charged_to_whoever_opened_the_menu()
    {
        var timeouts = TimeoutManager.instance;
        Play("pad 2 Start;pad 2 Start;key Escape;click Call timeout");
        Assert.Equal((2, 3), (timeouts.userTimeouts, timeouts.compTimeouts));
        Play("pad 2 Start");
        Assert.True(Session.Shows($"Paused: {MatchSide.Comp.City}"));
        Play("click Call timeout");
        Assert.Equal((2, 2), (timeouts.userTimeouts, timeouts.compTimeouts));
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void A_timeout_in_the_menu_waits_for_the_controller_that_opened_it(int opening, int other)
    {
        var timeouts = TimeoutManager.instance;
        Play($"pad {opening} Start;wait 1;pad {other} Down South");
        Assert.Equal((3, 3), (timeouts.userTimeouts, timeouts.compTimeouts));
        Play($"pad {opening} South");
        Assert.Equal(2, TimeoutManager.CountLeft(opening == 1 ? Team.Player1 : Team.Player2));
    }

    [Theory]
    [InlineData("hold pad 2 LeftShoulder;pad 2 RightShoulder", 2)]
    [InlineData("hold pad 2 LeftShoulder;wait .5;pad 2 RightShoulder", 2)]
    [InlineData("hold pad 2 RightShoulder;pad 2 LeftShoulder", 2)]
    [InlineData("hold pad 2 RightShoulder;wait .5;pad 2 LeftShoulder", 3)]
    public void A_timeout_by_bumpers_is_charged_to_their_player(string bumpers, int left)
    {
        Play("pad 1 West;pad 2 West;pad 2 RightStick;wait 1;" + bumpers);
        Assert.Equal((3, left), (TimeoutManager.instance.userTimeouts, TimeoutManager.instance.compTimeouts));
    }

    [Theory]
    [InlineData("South", 5)]
    [InlineData("East", 0)]
    public void The_side_that_was_fouled_accepts_or_declines(string button, int yards)
    {
        Play("pad 1 West;pad 2 West;wait 1");
        var spot = Match.ballOn;
        var foul = Foul.Encroachment.By(MatchSide.Comp, MatchSide.Comp.RecordOf(20));
        PenaltyManager.instance.SetPenaltyOnPlay(foul);
        PenaltyManager.instance.StopPlayBeforeSnap(0);
        Play("until Accept;wait .1;tap pad 1 South;pad 2 South;pad 2 East");
        Assert.True(Gui.penaltyGUI.penaltyInformation.IsActive);

        Play($"pad 1 {button};until Select a formation");
        Assert.Equal(spot + yards * Field.Yard, Match.ballOn, .01f);
    }

    /// <summary>Mouse and keys are player one's. What player two has to decide waits for his controller.</summary>
    [Theory]
    [InlineData("toss", "key Right;key Enter", "pad 2 South")]
    [InlineData("toss", "click Tails", "pad 2 South")]
    [InlineData("flag", "key Enter", "pad 2 South")]
    [InlineData("flag", "click Accept", "pad 2 South")]
    [InlineData("flag", "key Backspace", "pad 2 East")]
    [InlineData("formations", "wheel -3;move 1000 400;move 1000 500;move 1000 600", "pad 2 Down")]
    [InlineData("plays", "wheel -3", "pad 2 Down")]
    [InlineData("audible", "key Escape;key Escape", "pad 2 East")]
    [InlineData("depth chart", "key Enter;key Down;key Enter;key Escape", "pad 2 South;pad 2 Down;pad 2 South")]
    [InlineData("pass", "point MARK", "pad 2 North")]
    public void Player_ones_mouse_and_keys_leave_player_twos_business_alone(string situation, string input, string ownInput)
    {
        Stage(situation);
        var before = StateOfPlayerTwo();
        var mark = MatchUIManager.instance.receiverButtons[2].Transform.Position;
        Play(input.Replace("MARK", $"{Measures.Width / 2 + mark.X:0} {Measures.Height / 2 - mark.Y:0}"));
        Assert.Equal(before, StateOfPlayerTwo());
        Play(ownInput);
        Assert.NotEqual(before, StateOfPlayerTwo());

        static string StateOfPlayerTwo() => string.Join(", ",
            Gui.matchupWindow.coinTossChoices_GO.IsActive, Gui.penaltyGUI.penaltyDecision.IsActive,
            Match.playsSelectionP2.playsInFormationTxt.Text, Match.playsSelectionP2.page, Match.playsSelectionP2.IsShowingAudibles,
            MatchSide.Comp.DepthChart.GetStartingQB(), PlayersManager.instance.mouseDown || PlayersManager.instance.throwStarted);
    }

    [Fact]
    public void Player_two_does_not_call_the_toss_of_a_player_with_the_keyboard()
    {
        Session.StartMatch(QuickMatchType.PlayerVsPlayer);
        Play("unplug 1;click Resume;wait 1;pad 2 Right;pad 2 South");
        Assert.True(Gui.matchupWindow.coinTossChoices_GO.IsActive);
        Play("key Right;key Enter");
        Assert.False(Gui.matchupWindow.coinTossChoices_GO.IsActive);
    }

    /// <summary>Something that player two has to decide.</summary>
    void Stage(string situation)
    {
        switch (situation)
        {
            case "toss":
                Session.StartMatch(QuickMatchType.PlayerVsPlayer, static () => PersistentData.userIsHome = true);
                Session.Step(90);
                break;
            case "flag":
                Play("pad 1 West;pad 2 West;wait 1");
                PenaltyManager.instance.SetPenaltyOnPlay(Foul.Encroachment.By(MatchSide.User, MatchSide.User.RecordOf(20)));
                PenaltyManager.instance.StopPlayBeforeSnap(0);
                Play("until Accept;wait 1");
                break;
            case "plays":
                Play("pad 2 South");
                break;
            case "audible":
                Play("pad 1 West;pad 2 West;pad 2 RightStick;wait 1;pad 2 LeftShoulder");
                break;
            case "depth chart":
                Play("pad 2 RightShoulder;wait .5");
                break;
            case "pass":
                Session.SkipToFirstDown(MatchSide.Comp);
                PlayManager.instance.SetPlay(Plays.self.GetPlayCategory_MidPass(false)[0], false, false, true);
                Play("pad 1 West;wait 2;pad 2 South;wait 1");
                break;
        }
    }

    /// <summary>The board on the grass names a down, and neither a kick nor a try has one.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, true)]
    [InlineData(1, false)]
    [InlineData(2, false)]
    public void A_tap_for_the_play_art_brings_back_no_old_board(int player, bool isTry)
    {
        Session.SkipToFirstDown(new(player == 1));
        Play("pad 1 West;pad 2 West;wait 1.5");
        var board = MatchUIManager.instance.downAndDistMarker.mainGO;
        Assert.True(board.IsActive);
        Match.ResetPlay();
        if (isTry)
            Match.BeginTry();
        var plays = Plays.self;
        PlayManager.instance.SetupPlay(isTry ? PlayManager.instance.savedOffPlay : plays.spc_puntProtect, plays.dspc_puntReturnLeft, false, false, 0);
        PlayCallingScreens.Hide();
        Play($"wait 1;pad {player} LeftTrigger;wait .2");
        Assert.False(board.IsActive);
    }

    [Fact]
    public void Resetting_the_video_page_keeps_the_controllers()
    {
        Play("click Pause;click Options;click Video;click Reset this page");
        Assert.True(UserManager.instance.IsControllerAttached(Player.Two));
    }

    [Theory]
    [InlineData("pad 1 North;pad 2 LeftShoulder;pad 2 South", "pad 1 South South")]
    [InlineData("pad 1 North;pad 2 LeftShoulder;pad 2 East", "pad 1 South South")]
    [InlineData("pad 1 North South;pad 2 LeftShoulder", "pad 1 South;pad 2 East")]
    [InlineData("pad 2 North South;pad 1 LeftShoulder;pad 1 West", "pad 2 South South")]
    public void An_audible_leaves_the_other_player_what_he_is_picking(string steps, string end)
    {
        Play("pad 1 West;pad 2 West;pad 1 RightStick;pad 2 RightStick;wait 1;" + steps + ";wait .5");
        Assert.True(MatchUIManager.hotRouteScriptSelectingHTRec || MatchUIManager.defensiveHotRoutesIsSelectingPlayer);
        Assert.NotEqual(Gui.prePlayWindow.IsAdjusting, Gui.prePlayWindowP2.IsAdjusting);
        Play(end + ";wait 3;pad 1 South");
        Assert.True(Game.IsPlayActive);
    }

    /// <summary>Both adjust at once: each player's input acts in his own window alone.</summary>
    [Theory]
    [InlineData("pad 2 LeftShoulder", true, false)]
    [InlineData("pad 1 LeftShoulder", false, true)]
    [InlineData("key Escape", false, true)]
    [InlineData("click Substitutions;wait .2;pad 1 East;wait .2", false, true)]
    public void Backing_out_leaves_the_other_player_his_pick(string steps, bool keepsRoute, bool keepsAssignment)
    {
        Play("pad 1 West;pad 2 West;pad 1 RightStick;pad 2 RightStick;wait 1");
        if (steps.Contains("Substitutions"))
            Play("pad 2 North;pad 2 South;wait .1;" + steps);
        else
            Play("pad 2 North;pad 2 South;pad 1 North;wait .1;" + steps);
        Assert.Equal((keepsRoute, keepsAssignment),
            (MatchUIManager.hotRouteScriptSelectingHTRec, MatchUIManager.defensiveHotRoutesIsSelectingPlayer));
        Assert.Equal((keepsRoute, keepsAssignment), (Gui.prePlayWindow.IsAdjusting, Gui.prePlayWindowP2.IsAdjusting));
    }

    [Fact]
    public void A_stick_that_is_still_held_picks_no_hot_route_or_assignment_and_shifts_nobody()
    {
        Play("pad 1 West;pad 2 West;pad 1 RightStick;pad 2 RightStick;wait 1;stick 1 0 -1;pad 1 North;pad 1 South;wait .2");
        Assert.True(Gui.prePlayWindow.hotRouteControls.IsActive);
        Play("stick 1 0 0;stick 1 0 -1;wait .1");
        Assert.False(Gui.prePlayWindow.hotRouteControls.IsActive);

        Play("rightstick 2 0 1;pad 2 North East;wait .2");
        Assert.True(Gui.prePlayWindowP2.defensiveHotRouteControls.IsActive);
        Play("rightstick 2 0 0;rightstick 2 0 1;wait .1");
        Assert.False(Gui.prePlayWindowP2.defensiveHotRouteControls.IsActive);

        bool IsAnybodyShifting() => Game.Defense.Eleven.Exists(static player => player.anim.GetInteger(Parameter.Shift) != 0);
        Play("stick 2 1 0;hold pad 2 West;wait .2");
        Assert.True(Gui.prePlayWindowP2.shiftControls.IsActive && !IsAnybodyShifting());
        Play("stick 2 0 0;stick 2 1 0;wait .1");
        Assert.True(IsAnybodyShifting());
    }

    [Fact]
    public void A_hot_route_hides_only_the_buttons_of_its_player()
    {
        var hud = MatchUIManager.instance;
        Session.SkipToFirstDown(MatchSide.Comp);
        Play("pad 1 West;pad 2 West;pad 2 RightStick;wait 2;pad 2 North;wait .1");
        Assert.True(MatchUIManager.hotRouteScriptSelectingHTRec);
        Assert.True(hud.ins1.IsActive && hud.showDefensivePlayArtButton.IsActive);
        Assert.Single(Session.ReadTexts(), static text => text.Text == "Play art");
        Play("key Digit1;wait .1");
        Assert.False(Gui.prePlayWindowP2.hotRouteControls.IsActive);

        Session.SkipToFirstDown(MatchSide.User);
        Play("pad 1 West;pad 2 West;pad 1 RightStick;wait 2;pad 1 North;wait .1");
        Assert.Equal(["Next", "Play art", "Prev"], Session.ReadTexts().Select(static text => text.Text)
            .Where(static text => text is "Next" or "Play art" or "Prev" or "Snap").Order());
    }

    [Fact]
    public void Player_one_may_take_a_timeout_after_player_twos()
    {
        Play("pad 2 Start;click Call timeout;wait .2;pad 1 Start;click Call timeout");
        Assert.Equal((2, 2), (TimeoutManager.instance.userTimeouts, TimeoutManager.instance.compTimeouts));
    }

    [Fact]
    public void Only_the_player_who_opened_a_depth_chart_works_it()
    {
        Play("pad 2 RightShoulder;wait .5");
        Assert.True(Gui.depthChartWindow.IsVisible());
        int Quarterback() => MatchSide.Comp.DepthChart.GetStartingQB();
        var starter = Quarterback();

        Play("pad 1 South;pad 2 Down;pad 1 South");
        Assert.Equal(starter, Quarterback());
        Play("pad 2 South;pad 2 Up;pad 2 South");
        Assert.NotEqual(starter, Quarterback());
    }
}
