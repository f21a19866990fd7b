using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class MatchWindowTests : MatchFixture
{
    [Fact]
    public void The_clock_rounds_up_and_warns_once_at_two_minutes_of_each_half()
    {
        StartDown();
        var hud = MatchUIManager.instance;
        foreach (var (elapsed, text) in new[] { (0, "3:00"), (.2f, "2:59"), (55, "2:05"), (60, "2:00"), (183, "0:00") })
        {
            hud.RunClock(elapsed);
            Assert.Equal(text, Gui.clockTxt.Text);
        }
        Assert.False(ShowMessageScript.self.showingText);

        TimeManager.EndOfFirstQuarter();
        RunPastTwoMinutes();
        Assert.False(Match.IsGameClockRunning());
        ShowMessageScript.self.ShowMessage("FUMBLE", 30);
        ShowMessageScript.self.ShowMessage("TWO MINUTE WARNING", 30); // shows already
        Play("until TWO MINUTE WARNING;until FUMBLE;wait .6");
        RunPastTwoMinutes();
        Assert.False(ShowMessageScript.self.showingText);

        TimeManager.EndOfSecondQuarter();
        Gui.StartSecondHalf();
        TimeManager.EndOfThirdQuarter();
        RunPastTwoMinutes();
        Assert.False(Match.IsGameClockRunning());

        void RunPastTwoMinutes()
        {
            TimeManager.SetClockTimer(59);
            Match.SetRunGameClock(true);
            Session.Step(5);
        }
    }

    [Fact]
    public void No_timeout_is_given_before_the_coin_toss()
    {
        Session.StartMatch(QuickMatchType.PlayerVsAI);
        TimeoutManager.CallTimeOut(Team.Player1);

        Assert.Equal(3, TimeoutManager.instance.userTimeouts);
    }

    [Fact]
    public void Each_window_shows_every_figure_in_its_place()
    {
        StartDown();
        var drive = MatchStatsManager.instance;
        (drive.currentDrivePlays, drive.drivePassPlays, drive.driveRunPlays, drive.driveTimeInSeconds) = (9, 5, 4, 83);
        (drive.driveTotalYards, drive.drivePassYards, drive.driveRunYards, drive.driveFirstDowns) = (50, 38, 12, 3);
        Fill(MatchSide.Home.TeamStats, 20);
        Fill(MatchSide.Away.TeamStats, 40);

        var card = PopupStats.self;
        Match.LastPlay = new() { Type = PlayType.Run, Spot = -1, Defender = 20 };
        ShowCard(PopupWindow.DEF);
        Assert.Equal(Game.Defense.Roster.fullName[20], card.playerName.Text, ignoreCase: true);
        ShowCard(PopupWindow.DRIVE);
        Assert.Equal(Game.Offense.City, card.teamCity.Text);
        Assert.Equal(["01:23", "9", "5", "4", "50", "38", "12"], card.driveFigures.Select(static figure => figure.Text));

        Play("key Escape");
        var pause = Gui.pauseWindow;
        Label[] shown =
        [
            pause.totalPlaysTxt, pause.passPlaysTxt, pause.runPlaysTxt,
            pause.totalYardsTxt, pause.passYardsTxt, pause.runYardsTxt, pause.firstDownsTxt,
        ];
        Assert.Equal(["9", "5", "4", "50", "38", "12", "3"], shown.Select(static figure => figure.Text));

        Play("click Game statistics");
        Assert.Equal(["20", "43", "21", "22", "47", "23", "24", "25", "26"], Gui.homeGameStats.Select(static figure => figure.Text));
        Assert.Equal(["40", "83", "41", "42", "87", "43", "44", "45", "46"], Gui.awayGameStats.Select(static figure => figure.Text));

        void ShowCard(PopupWindow choice) => Assert.Contains(Enumerable.Range(0, 50), _ =>
        {
            card.UpdateStats();
            return card.popWindowChoice == choice;
        });

        static void Fill(TeamGameStats team, int first)
        {
            (team.score, team.totalRunPlays, team.totalPassPlays) = (first, first + 1, first + 2);
            (team.rushYards, team.passYards, team.sacks, team.turnovers) = (first + 3, first + 4, first + 5, first + 6);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_break_screens_name_the_receiving_and_the_winning_side(bool isUser)
    {
        StartDown();
        var side = MatchSide.Of(isUser);
        side.TeamStats.score = 3;
        Match.StartGame(playerOneKicks: isUser);
        Gui.ShowHalftime();
        Assert.Equal($"{side.Name} receive", Gui.gsw_note.Text);
        Gui.StartSecondHalf();
        Assert.Equal(side.Opponent, Game.Offense);

        TimeManager.EndOfRegulation();
        Assert.Equal($"{side.Name} win", Gui.gsw_note.Text);
    }

    [Fact]
    public void Enter_starts_the_second_half_also_after_the_mouse_was_used()
    {
        StartDown();
        Play("click Select");
        Gui.ShowHalftime();
        Play("move 1 1;wait 1;key Enter;wait .3;key Enter");
        Assert.False(Gui.gameStatsWindow.IsActive);
    }

    [Fact]
    public void Escape_leads_out_of_every_window_and_the_match_goes_on()
    {
        LineUp();
        Play("key Tab");
        (string Open, int Escapes)[] windows =
        [
            ("key Escape;click Options", 2), ("key Escape;click Controls", 2), ("key Escape;click Game statistics", 2),
            ("key Escape;click Player statistics", 2), ("key Escape;click Send feedback", 2), ("key Escape;click Exit game", 2),
            ("key B", 2), ("key V", 1), ("key G", 1), ("key H", 1), ("key H 1", 1),
        ];
        foreach (var (open, escapes) in windows)
        {
            Play($"wait .4;{open};key {string.Join(' ', Enumerable.Repeat("Escape", escapes))}");
            Assert.True(TimeScale > 0 && Match.allowSnap && Gui.prePlayWindow.offensiveControls.IsActive, $"{open}:\n{Session.Describe()}");
        }
    }

    [Fact]
    public void The_key_that_works_a_menu_does_not_reach_the_match()
    {
        LineUp();
        Play("key Escape Space;tap Space");
        Assert.False(Game.HasScreenOverlay);
        Assert.False(Game.IsPlayActive);

        Play("wait .4;key Escape;click Call timeout;until Select a formation;wait .4;key Escape Enter;tap Enter");
        Assert.True(Match.playsSelection.formationSelectWindow.IsActive);
    }

    /// <summary>A button of the controller may have been meant for "Continue", and a click beside the receivers as well.</summary>
    [Theory]
    [InlineData("pad 1 South", false)]
    [InlineData("pad 1 North", false)]
    [InlineData("point 800 450", false)]
    [InlineData("receiver", true)]
    [InlineData("key 2", true)]
    public void Whoever_picks_a_receiver_closes_the_passing_tip_and_a_click_or_number_throws(string press, bool throws)
    {
        Session.Step(2);
        SavedGameManager.self.gameSettings.ignoreControllers = false;
        Play("pad 1 LeftStick");
        StartDown();
        Gui.pauseWindow.optionsScript.tutorialToggle.Choose(true);
        PopupTutorialManager.instance.tutorialEnabled = false;
        Play("key Down Down Enter 1;wait 2;key Space;until tap on the icon;tap 2;tap pad 1 North;wait .2");
        Assert.True(MobileTutorialManager.instance.IsHoldingMatch);
        var mark = MatchContext.Hud.receiverButtons[1].Transform.Position;
        Play($"wait .8;{(press == "receiver" ? $"point {800 + mark.X:0} {450 - mark.Y:0}" : press)};wait .2");
        Assert.False(MobileTutorialManager.instance.IsHoldingMatch);
        Assert.Equal((throws, true), (PlayersManager.instance.throwStarted, SavedGameManager.self.gameSettings.TutorialEnabled));
    }

    [Fact]
    public void Tips_come_once_also_after_a_restart_and_anew_when_they_are_switched_on_again()
    {
        StartDown();
        SwitchTips(true);
        Assert.True(IsShown());
        Assert.False(IsShown());
        Session.Restart();
        StartDown();
        SwitchTips(true);
        Assert.False(IsShown());
        SwitchTips(false);
        Assert.False(IsShown());
        SwitchTips(true);
        Assert.True(IsShown());

        static void SwitchTips(bool isOn) => Gui.pauseWindow.optionsScript.tutorialToggle.Choose(isOn);

        static bool IsShown()
        {
            var (tips, popup) = (MobileTutorialManager.instance, PopupTutorialManager.instance);
            popup.Dismiss();
            tips.HideInstructions();
            tips.ShowRunningInstructions();
            popup.CheckForPopup();
            Assert.Equal(tips.IsHoldingMatch, popup.ShowingPopup);
            return tips.IsHoldingMatch;
        }
    }

    [Fact]
    public void Tapping_for_the_next_play_answers_no_question_that_has_just_come_up()
    {
        StartDown(onOffense: false);
        PenaltyManager.instance.CallPenalty(PenaltyType.Encroachment, MatchSide.Comp, MatchSide.Comp.RecordOf(20));
        PenaltyManager.instance.StopPlayBeforeSnap(0);
        var question = Gui.penaltyGUI.penaltyDecision;
        TapUntilShown(question);
        Play("wait .5;key Enter");
        Assert.False(question.IsActive);

        Gui.ShowHalftime();
        TapUntilShown(Gui.gameStatsWindow);
        Play("wait .5;key Enter");
        Assert.False(Gui.gameStatsWindow.IsActive);

        void TapUntilShown(SceneObject window)
        {
            while (!window.IsActive)
                Session.Tap(Key.Enter);
            Play("tap Enter Enter Enter Enter");
            Assert.True(window.IsActive);
        }
    }

    [Fact]
    public void A_double_click_on_a_defender_gives_him_no_assignment()
    {
        StartDown(onOffense: false);
        Play("key Enter 1;wait 1;click Adjust;click Assignment;doubleclick Your defender");
        Assert.True(Gui.prePlayWindow.defensiveHotRouteControls.IsActive);
    }

    [Fact]
    public void A_hot_route_waits_under_the_pause_menu_and_ends_with_a_timeout()
    {
        LineUp();
        Play("key Tab H;click Pause;key 1");
        Assert.False(Gui.prePlayWindow.hotRouteControls.IsActive);

        Play("click Call timeout;wait .5;key Enter 1;wait 3;key Space");
        Assert.True(Game.IsPlayActive);
    }

    [Fact]
    public void A_pause_holds_a_live_play_even_when_a_camera_flip_ends_under_it()
    {
        LineUp();
        Play("key Space;wait .3");
        Match.cameraScript.BeginCameraFlip();
        Play("key Escape");
        var before = (Match.playTimer, Match.ballScript.trans.Position, Gui.clockTxt.Text);
        Play("wait 5;click Options;wait 1;key Escape");
        Assert.Equal(before, (Match.playTimer, Match.ballScript.trans.Position, Gui.clockTxt.Text));
        Play("key Escape");
        Session.StepUntil(static () => Game.IsPlaybookVisible);
    }

    [Fact]
    public void The_computer_decides_on_the_users_foul_in_game_time()
    {
        LineUp();
        PenaltyManager.instance.CallOnOffense(PenaltyType.IllegalForwardPass, Game.OffensiveQB);
        PenaltyManager.instance.SetPenaltyOnPlay(PenaltyManager.instance.GetPenaltyOnPlay() with { time = PenaltyTime.PrePlay });
        PenaltyManager.instance.StopPlayBeforeSnap(0);
        var window = Gui.penaltyGUI;
        Play("wait .1;key Enter Escape;wait 10;key Escape;wait 3");
        Assert.Equal($"{MatchSide.Comp.Abbreviation} CHOOSE", window.penaltyDecisionText.Text);
        Assert.Null(window.penaltyAccept.Fill ?? window.penaltyDecline.Fill);
        Play("wait 1");
        Assert.NotNull(window.penaltyAccept.Fill ?? window.penaltyDecline.Fill);
        Play("wait 1.6");
        Assert.False(window.penaltyInformation.IsActive || window.scorebarIndicator.IsActive);
        Play("until Select a formation");
    }

    [Theory]
    [InlineData("Heads")]
    [InlineData("Tails")]
    public void Whoever_kicks_off_gets_the_ball_at_the_half_and_the_computer_always_receives(string call)
    {
        Session.StartMatch(QuickMatchType.PlayerVsAI);
        Play($"click {call};until SELECTS");
        var matchup = Gui.matchupWindow;
        var userWon = matchup.awayTeamWonToss;
        Assert.Equal(userWon, matchup.headsFace.IsActive == (call == "Heads"));
        Play(userWon ? "click Receive" : "wait 4");
        Assert.Equal(!userWon, Game.IsPlayerOneOnOffense);
        Assert.Equal(!userWon, Match.getBallAtHalf);
        Assert.Equal(CameraType.Normal, Match.cameraScript.cameraType);
    }

    [Fact]
    public void A_commercial_break_needs_a_provider_and_two_minutes_since_the_last()
    {
        LineUp();
        var completed = 0;
        Play("wait 121");
        ADManager.instance.ShowAd(_ => completed++);
        Assert.False(ShowMessageScript.self.showingText);

        var service = new InstantAdverts();
        ADManager.Service = service;
        ADManager.instance.ShowAd(_ => completed++);
        Assert.Equal(1, completed);
        Play("until RIGHT BACK;until Select a formation");
        ADManager.instance.ShowAd(_ => completed++);
        Assert.Equal((3, 1), (completed, service.Shown));
    }

    sealed class InstantAdverts : IVideoAdService
    {
        public int Shown { get; private set; }
        public bool IsReady => true;
        public bool IsShowing => false;

        public void Show() => Shown++;
    }
}
