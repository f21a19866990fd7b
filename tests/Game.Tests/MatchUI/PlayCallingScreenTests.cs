using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class PlayCallingScreenTests : MatchFixture
{
    static PlaybookManager Playbook => Match.playsSelection;

    [Fact]
    public void A_card_on_a_later_page_is_called_with_its_flip()
    {
        StartDown();
        Play("key Down Down Right Enter Down F");
        var set = Playbook.formation!;
        Assert.Equal($"{set.GetName()}:  {set.GetSubFormationName()}", Playbook.titleText.Text);
        var card = Playbook.playGraphicManagers[1];
        var (name, isMirrored) = (card.playNameText.Text, card.playGraphic.Box.LocalScale.X < 0);
        Play("key 2");
        Assert.Same(set.GetPlay(4), PlayManager.instance.savedOffPlay);
        Assert.Equal((PlayManager.instance.savedOffPlay.playName, true), (name, isMirrored));
        var widest = set.GetFormationPositions().GetXLocations().Index().MaxBy(static place => Math.Abs(place.Item));
        Assert.Equal(-Math.Sign(widest.Item), Math.Sign(Game.Offense.Eleven[widest.Index].trans.Position.X));
        Assert.False(Game.IsPlaybookVisible);
    }

    [Fact]
    public void The_panel_fades_in_whole_with_its_diagrams()
    {
        const byte NearlyOpaque = 230;
        StartDown();
        Play("key Enter");
        Playbook.mainWindow.SetActive(false);
        Playbook.mainWindow.SetActive(true);
        Session.Step(1);
        var picture = WidgetPainter.Draw(Session.World, 1600, 900);

        for (var x = 400; x < 1200; x++)
            for (var y = 200; y < 600; y++)
                Assert.InRange(picture[x, y].A, 1, NearlyOpaque);
    }

    [Fact]
    public void A_panel_of_adjustments_takes_the_place_of_another_without_a_blink()
    {
        LineUp();
        Play("key Tab;wait 1");
        Gui.prePlayWindow.ShowStrategy();
        Session.Step(1);

        Assert.Equal(byte.MaxValue, WidgetPainter.Draw(Session.World, 1600, 900)[40, 300].A);
    }

    [Fact]
    public void A_short_last_page_has_empty_cards_and_a_kickoff_has_no_way_back()
    {
        Session.StartMatch(QuickMatchType.PlayerVsAI);
        Gui.matchupWindow.HideMatchupWindow();
        PlayManager.instance.ShowKickoffPlays();
        Play("wait .1;key Down Down Backspace 3");
        Assert.Equal((2, 2), (Playbook.page, Playbook.pagesInFormation));
        Assert.True(Playbook.playSelectWindow.IsActive);
        Assert.Equal([true, false, false], Playbook.playGraphicManagers.Select(static card => card.SceneObject.IsActive));
    }

    [Theory]
    [InlineData("South")]
    [InlineData("West")]
    [InlineData("North")]
    public void Whoever_always_presses_the_same_button_gets_past_a_try(string button)
    {
        Session.Step(2);
        SavedGameManager.self.gameSettings.ignoreControllers = false;
        Play("pad 1 LeftStick");
        StartDown();
        Match.ResetPlay();
        Match.BeginTry();
        Match.ChooseNewPlay();
        Play($"wait 1;pad 1 {button};wait 1");

        Assert.Same(Plays.self.spc_fieldGoal, PlayManager.instance.savedOffPlay);
        Assert.False(Game.IsPlaybookVisible);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void A_running_clock_stops_only_while_a_defense_is_chosen(bool onOffense, bool runsMeanwhile)
    {
        StartDown(onOffense);
        Match.SetRunGameClock(true);
        Playbook.ShowPlaybook();
        Assert.Equal(runsMeanwhile, Match.IsGameClockRunning());
        Play("key G");
        Assert.True(Match.IsGameClockRunning());
        Assert.True(Match.playclockTimeManager.runPlayClock);
    }

    [Fact]
    public void A_defensive_audible_after_a_kickoff_leaves_the_clock_stopped()
    {
        StartDown(onOffense: false);
        Match.SetRunGameClock(true);
        PlayManager.instance.playType = PlayType.Run;
        Playbook.ShowPlaybook();
        PlayManager.instance.playType = PlayType.Kickoff;
        Playbook.ShowPlaybook();

        Play("key Enter 1;wait 1;key Tab V 2");

        Assert.False(Game.IsPlaybookVisible);
        Assert.False(Match.IsGameClockRunning());
    }

    [Fact]
    public void A_held_key_steps_five_times_a_second_and_stops_at_the_special_teams()
    {
        StartDown();
        Play("hold Down;wait .35;release Down;wait .1");
        Assert.Equal(Palette.BrightBlue, Playbook.playbookFormationList[2].selector.Fill);
        Play("hold Down;wait 4;release Down;key Enter");
        Assert.Same(Plays.self.specialOffPlays, Playbook.formation);
        Assert.False(Playbook.flipPlayBtn.IsActive);
    }

    [Fact]
    public void A_key_that_was_held_through_the_whistle_picks_nothing_until_it_is_struck_again()
    {
        StartDown();
        Playbook.HidePlaybook();
        Play("hold S;wait .2");
        Playbook.ShowPlaybook();
        Play("wait 1");
        Assert.Equal(Palette.BrightBlue, Playbook.playbookFormationList[0].selector.Fill);
        Play("release S;key S");
        Assert.Equal(Palette.BrightBlue, Playbook.playbookFormationList[1].selector.Fill);
    }

    [Fact]
    public void A_direction_that_is_held_while_a_formation_is_opened_turns_no_page()
    {
        StartDown();
        Play("hold S;wait .1;key Enter;wait .5");
        Assert.Equal((true, 1), (Playbook.playSelectWindow.IsActive, Playbook.page));
        Play("release S;key S");
        Assert.Equal(2, Playbook.page);
    }

    [Fact]
    public void After_a_suggestion_the_audibles_are_the_plays_of_its_set_mirrored_like_it()
    {
        StartDown();
        for (var pick = 0; pick < 100; pick++)
        {
            Playbook.ShowPlaybook();
            Playbook.PickSuggestedPlay();
            Assert.Contains(PlayManager.instance.savedOffPlay, Playbook.formation!.GetPlays());
            Assert.Equal(PlayManager.instance.savedFlip, Playbook.playFlipped);
        }
    }

    [Theory]
    [InlineData(1, "FG BLOCK")]
    [InlineData(3, "PUNT BLOCK, RETURN LEFT, RETURN RIGHT")]
    public void An_audible_offers_only_plays_of_the_formation_in_which_the_men_stand(int card, string expected)
    {
        StartDown(onOffense: false);
        PlayManager.instance.savedOffPlay = (PlayDataOff)Plays.self.iFormPlays_Normal.GetPlay(0)!;
        Playbook.ForceDefFormation(FormationType.DefSpecial);
        Play($"key {card} Tab V");

        Assert.True(Playbook.IsShowingAudibles);
        Assert.False(Playbook.suggestedPlayBtn.IsActive);
        var offered = Playbook.playGraphicManagers.Where(static shown => shown.SceneObject.IsActive).Select(static shown => shown.playNameText.Text);
        Assert.Equal(expected, string.Join(", ", offered));
    }

    [Fact]
    public void The_formation_that_was_clicked_opens_whatever_the_mouse_crosses_on_its_way()
    {
        StartDown();
        Play("click Shotgun;move 500 385;wait .2;click Select");
        Assert.StartsWith("SHOTGUN", Playbook.titleText.Text);
        Play("click Back;doubleclick Single back");
        Assert.StartsWith("SINGLE BACK", Playbook.titleText.Text);
    }

    [Fact]
    public void One_stroke_of_the_wheel_turns_one_page()
    {
        StartDown();
        Play("doubleclick Shotgun;wheel -1;wheel -1");
        Assert.Equal(2, Playbook.page);
        Play("wait .2;wheel -1");
        Assert.Equal(3, Playbook.page);
    }

    [Fact]
    public void The_mouse_alone_reaches_every_adjustment_and_the_snap()
    {
        StartDown();
        Play("doubleclick Shotgun");
        var pass = Playbook.formation!.GetPlays().FindIndex(static play => play is PlayDataOff { playType: PlayType.Pass });
        for (var page = 0; page < pass / PlaybookManager.PlaysPerPage; page++)
            Play("click next page");
        Play($"click {Playbook.formation.GetPlay(pass)!.playName};wait 1;click Play art");
        Assert.True(PlayArtManager.self.showingOffense);

        var leftmost = Game.Offense.Eleven.Skip(Slot.FirstEligible).MinBy(static player => player.trans.Position.X)!;
        Play("click Adjust;click Hot route;wait 1;click receiver 1;click FLY");
        Assert.Equal(99, leftmost.path[2]);

        var catching = MatchSide.User.Roster.catching[0];
        Play("click Strategy;click next strategy");
        Assert.Contains("+3 Catching", Gui.prePlayWindow.gui_TeamStrategyOffense.raisedText.Text);
        Play("click Apply;click Audible;click Back;click Substitutions;click Back;click Resume");
        Assert.Equal(catching + 3, MatchSide.User.Roster.catching[0]);
        Play("click Snap");
        Assert.True(Game.IsPlayActive);
        Assert.False(PlayArtManager.self.showingOffense);
    }

    [Fact]
    public void Play_art_cuts_only_the_last_leg_of_a_route_and_tells_zones_by_depth()
    {
        var points = PlayArtLines.GetRoutePoints(new(-3, 0, 10), new(1, 0, 10), [0, -8, 20, 0, 12, 20, 0]);
        Assert.Equal([new(-3, .3f, 10), new(-3, .3f, 20), new Vector3(1, .3f, 20)], points);
        Assert.Equal([PlayArtRole.DeepZone, PlayArtRole.MidZone, PlayArtRole.FlatZone],
            new[] { 7, 6.9f, 2.9f }.Select(PlayArtLines.GetZoneRole));
    }
}
