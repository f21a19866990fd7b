using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class QuickMatchTests
{
    const string ToTeamSelect = "until Press any key\npoint 800 450\nclick Quick match\nclick Against the computer\n";
    const string ToSetup = "click Choose team\nclick Choose team\nclick Ready\nclick Ready\n";

    /// <summary>In the order of their cards.</summary>
    static readonly (QuickMatchType Type, string Caption)[] modes =
    [
        (QuickMatchType.PlayerVsAI, "Against the computer"), (QuickMatchType.PlayerVsPlayer, "Two players"),
        (QuickMatchType.CoachMode, "Coach"), (QuickMatchType.AIVsAI, "Watch"),
    ];

    // All three make the same choices: team 1 away at team 34, the next uniform and defensive playbook, the second stadium, rain,
    // hard offense, ten-minute quarters. The mouse leaves the uniform window open, whose choice counts too.
    const string ByMouse = """
        point 800 450
        click Quick match
        click MODE
        click Switch venue
        click next team
        click previous team #2
        click Choose team
        click Playbooks
        click previous Defensive playbook
        click Done
        click Ready
        click Uniform
        click next uniform
        click Choose team
        click Ready
        click Stadium
        click next stadium
        click Weather
        click next Weather
        click Difficulty
        click next Offense
        click Rules
        click next Quarter length
        click Done
        wait .4
        click Start match
        """;

    const string ByKeys = """
        key Space Enter MODE Enter
        key V Down Enter Q Right Enter E Down Left Enter Enter
        key Up Enter Enter
        wait .3
        key E Right
        wait .3
        key E Right
        wait .3
        key E Right
        wait .3
        key E Right Enter
        wait .3
        key Enter
        """;

    const string ByPad = """
        pad 1 South South MODE South North Down
        wait .3
        pad 1 South LeftShoulder Right
        wait .3
        pad 1 South RightShoulder Down
        wait .3
        pad 1 Left South South
        wait .3
        pad AWAY Back Up
        wait .3
        pad AWAY South South
        pad 1 RightTrigger Right
        wait .3
        pad 1 RightTrigger Right
        wait .3
        pad 1 RightTrigger Right
        wait .3
        pad 1 RightTrigger Right
        wait .3
        pad 1 South
        wait .3
        pad 1 South
        """;

    public static TheoryData<int, MonkeyInput> Ways
    {
        get
        {
            var ways = new TheoryData<int, MonkeyInput>();
            for (var mode = 0; mode < modes.Length; mode++)
                foreach (var input in new[] { MonkeyInput.Mouse, MonkeyInput.Keys, MonkeyInput.Pad })
                    ways.Add(mode, input);
            return ways;
        }
    }

    static TeamSelectManager TeamSelect => TitleScreenScript.instance.teamSelect;

    [Theory]
    [InlineData("Down")]
    [InlineData("S")]
    [InlineData("pad 1 Down")]
    public void Each_quick_tap_of_a_direction_key_is_a_step(string key)
    {
        using var session = new GameSession(new() { AllowsControllers = key.StartsWith("pad") });
        session.Play(ToTeamSelect + $"wait .3\ntap {key}\ntap {key}\ntap {key}");
        Assert.Equal(3, TeamSelect.homeIndex);
    }

    [Theory]
    [MemberData(nameof(Ways))]
    public void Each_mode_reaches_the_coin_toss_with_what_was_chosen(int mode, MonkeyInput input)
    {
        var (type, caption) = modes[mode];
        var downs = string.Join(' ', Enumerable.Repeat("Down", mode));
        using var session = new GameSession(new() { AllowsControllers = input == MonkeyInput.Pad });
        session.Play("until Press any key");
        session.Play(input switch
        {
            MonkeyInput.Mouse => ByMouse.Replace("MODE", caption),
            MonkeyInput.Keys => ByKeys.Replace("MODE", downs),
            _ => ByPad.Replace("MODE", downs).Replace("AWAY", type == QuickMatchType.PlayerVsPlayer ? "2" : "1"),
        });
        session.Play(type == QuickMatchType.AIVsAI ? "until Start game" : "until Coin toss");

        Assert.Equal((type, false), (PersistentData.quickMatchType, PersistentData.userIsHome));
        Assert.Equal((1, 34, 34), (MatchSide.User.TeamIndex, MatchSide.Comp.TeamIndex, PersistentData.homeTeam.GetTeamNumber()));
        Assert.Equal((AssetManager.instance.GetTeamName(1), AssetManager.instance.GetTeamName(34)),
            (MatchSide.User.Name, MatchSide.Comp.Name));
        Assert.Equal((1, 2), (MatchSide.User.Uniform.GetTeamIndex(), MatchSide.User.Uniform.GetLockedInUniform()));
        Assert.Equal((Skies.Rain, 4, 2), (PersistentData.weather, PersistentData.offDifficulty, PersistentData.quarterLength));
        Assert.True(session.World.Scenes.IsLoaded(StadiumSet.All.FindAll(static set => set.useInMobileBuilds)[1].sceneName));
        Assert.Equal("10:00", GUIManager.instance.clockTxt.Text);
        var graphics = AssetManager.instance.teamAssetManager;
        Assert.Equal(graphics.LoadTeamGraphic(34, TeamGraphicType.ENDZONE)!.Pixels, PersistentData.endzoneGraphic!.Pixels);
        Assert.Equal(graphics.LoadTeamGraphic(34, TeamGraphicType.MIDFIELD)!.Pixels, PersistentData.midfieldGraphic!.Pixels);
        Assert.Same(Plays.self.playbook_AirRaid, Plays.self.offPlaybookP1);
        Assert.Same(Plays.self.playbook_ThreeFour, Plays.self.defPlaybookP1);
    }

    [Fact]
    public void Nothing_flashes_up_on_the_way_to_the_set_up()
    {
        using var session = new GameSession();
        session.Play("until Press any key");
        session.Stepped += () => Assert.False(session.Shows("LOADING"));
        session.Play($"{ToTeamSelect}{ToSetup}until Start match");
    }

    [Fact]
    public void Going_back_undoes_one_step_at_a_time_and_leaves_each_player_his_club()
    {
        using var session = new GameSession();
        session.Play($"{ToTeamSelect}click Switch venue\n{ToSetup}until Start match\nclick Back");
        Assert.Equal((0, 35), (TeamSelect.homeIndex, TeamSelect.awayIndex));

        session.Play("click Choose team\nclick Choose team\nclick Playbooks\nclick Uniform");
        var (home, away) = (TeamSelect.home, TeamSelect.away);
        SceneObject[] closedInOrder =
            [away.uniformSelector, home.playbookSelector, away.readyWindow, home.readyWindow, TeamSelect.mainWindow];
        foreach (var window in closedInOrder)
        {
            Assert.True(window.IsActive, window.Name);
            session.Play("click Back");
            Assert.False(window.IsActive, window.Name);
        }
        session.Play("until Who plays\nclick Back\nclick Quit\nuntil Leave the game");
    }

    [Fact]
    public void A_changed_venue_changes_the_uniforms()
    {
        using var session = new GameSession();
        session.Play($"{ToTeamSelect}click Choose team\nclick Choose team\nclick Switch venue\nclick Ready\nclick Ready\nuntil Start match");
        Assert.Equal("AWAY", TeamSelect.home.uniformViewer.uniformNameTxt.Text);
        Assert.Equal((1, 0), (MatchSide.User.Uniform.GetLockedInUniform(), MatchSide.Comp.Uniform.GetLockedInUniform()));
    }

    [Fact]
    public void Whoever_has_chosen_no_uniform_is_told_apart_from_the_opponent()
    {
        using var session = new GameSession();
        session.Play($"{ToTeamSelect}click Choose team\nclick Choose team\nclick Uniform");
        (string Steps, string Home, string Away)[] choices =
        [
            ("click next uniform", "AWAY", "HOME"),
            ("click Switch venue", "AWAY", "HOME"),
            ("click next uniform", "DESERT NIGHT", "AWAY"),
            ("click next jersey", "CUSTOM", "AWAY"), // dark on the whole, as before
            ("click next jersey", "CUSTOM", "HOME"), // white
            ("click Done\nclick Uniform #2\nclick next helmet", "CUSTOM", "CUSTOM"),
            ("click previous uniform", "CUSTOM", "WHITEOUT"),
            ("click Back\nclick Back\nclick Choose team", "CUSTOM", "HOME"), // chosen anew
        ];
        foreach (var (steps, home, away) in choices)
        {
            session.Play($"{steps}\nwait .5");
            string[] worn = [TeamSelect.home.uniformViewer.uniformNameTxt.Text, TeamSelect.away.uniformViewer.uniformNameTxt.Text];
            Assert.Equal((steps, home, away), (steps, worn[0], worn[1]));
        }
        Assert.Equal(0, PersistentData.instance.compUniform!.GetLockedInUniform());
    }

    [Fact]
    public void A_club_that_plays_itself_is_home_and_away()
    {
        using var session = new GameSession();
        session.Play($"{ToTeamSelect}click next team #2\n{ToSetup}until Start match\nclick Start match\nuntil Away calls");
        Assert.Equal(("HOME", "AWAY"), (MatchSide.Home.Abbreviation, MatchSide.Away.Abbreviation));
        Assert.Equal(("Home", "Away"), (GUIManager.instance.gsw_homeName.Text, GUIManager.instance.gsw_awayName.Text));
    }

    [Fact]
    public void No_double_press_on_the_way_starts_the_match()
    {
        using var session = new GameSession();
        session.Play($"{ToTeamSelect}click Choose team\nclick Choose team\nmove 900 800\nkey Enter\nwait 1");
        string[] doublePresses = ["tap Enter Enter", "key E\nwait 1\ntap Enter Enter", "click Rules\ndoubleclick Done"];
        foreach (var steps in doublePresses)
        {
            session.Play($"{steps}\nwait 1");
            Assert.True(session.Shows("Start match"), steps);
        }
    }

    [Fact]
    public void Stored_positions_out_of_range_give_the_defaults_and_each_difficulty_row_sets_its_own_side()
    {
        using var session = new GameSession();
        var saved = SavedGameManager.self.exhibitionSettings;
        saved.StadiumSetIndex = saved.WeatherTypeIndex = saved.OffDifficulty = 99;
        saved.WindIndex = saved.QuarterLengthIndex = -1;
        session.Play(ToTeamSelect + ToSetup);
        Assert.Equal((0, 0, 7, 1),
            (PersistentData.weather, PersistentData.windType, PersistentData.offDifficulty, PersistentData.quarterLength));

        session.Play("click Difficulty\nclick next Offense\nclick next Offense\nkey Right\nclick previous Defense");
        Assert.Equal((1, 10), (PersistentData.offDifficulty, PersistentData.defDifficulty));
        Assert.DoesNotContain("next Offense", session.Describe()); // dead at the end of its list
    }

    [Fact]
    public void Each_row_of_the_set_up_changes_its_own_thing_and_is_remembered()
    {
        using var session = new GameSession();
        session.Play(ToTeamSelect + ToSetup + "click Rules\nclick previous Injuries");
        Assert.Equal((false, true), (PersistentData.injuriesOn, PersistentData.playerFatigueOn));
        session.Play("click next Injuries\nclick previous Fatigue\nclick next Quarter length\nclick next Quarter length");
        Assert.Equal((true, false, 15 * 60), (PersistentData.injuriesOn, PersistentData.playerFatigueOn, PersistentData.QuarterSeconds));
        session.Play("click Weather\nclick next Time of day\nclick next Wind\nclick next Wind");
        Assert.True(session.Shows("Night") && session.Shows("Strong"));
        session.Play($"restart\n{ToTeamSelect}{ToSetup}");
        Assert.Equal((Skies.Night, 2), (PersistentData.timeOfDay, PersistentData.windType));
    }

    [Theory]
    [InlineData(60, -2)]
    [InlineData(69, 0)]
    [InlineData(74, 1)]
    [InlineData(100, 6)]
    public void A_rating_has_a_dot_for_every_five_points(short rating, int dots) =>
        Assert.Equal(dots, TeamSelectRatings.ConvertToDots(rating));

    [Fact]
    public void Every_screen_on_the_way_is_legible()
    {
        using var session = new GameSession();
        string[] steps =
        [
            ToTeamSelect, "click Choose team\nclick Choose team\nclick Uniform\nclick Playbooks", "click Done\nclick Done\nclick Ready",
            "click Ready", "click Stadium", "click Weather", "click Difficulty", "click Rules", "click Expert picks",
        ];
        foreach (var step in steps)
        {
            session.Play($"{step}\nwait .3");
            var shown = session.ReadTexts().Select(static visible => visible.Text).ToList();
            var findings = LegibilityAudit.Run(session.World, 1600, 900).FindAll(finding => shown.Exists(finding.EndsWith));
            Assert.True(findings.Count == 0, string.Join('\n', findings));
        }
    }

    [Fact]
    public void Without_a_second_controller_player_one_steps_back_through_player_twos_panel()
    {
        using var session = new GameSession();
        session.Play("until Press any key\npoint 800 450\nclick Quick match\nclick Two players\nwait .1\nkey Enter Enter Enter Q Escape");

        Assert.True(TeamSelect.home.IsConfirmed && TeamSelect.away.readyWindow.IsActive);
    }

    [Fact]
    public void A_controller_that_drops_out_and_comes_back_keeps_its_club()
    {
        using var session = new GameSession(new() { AllowsControllers = true });
        session.Play("until Press any key\npad 1 LeftStick\npad 2 LeftStick\nclick Quick match\nclick Two players\nwait .5");
        session.Play("unplug 1\nwait .5\npad 1 LeftStick\nwait .5\npad 1 Down\nwait .5");
        Assert.Equal((1, 35), (TeamSelect.homeIndex, TeamSelect.awayIndex));

        session.Play("pad 1 South\npad 2 South\nwait .5\npad 1 South\npad 2 South\nuntil Start match\nunplug 1\nwait .5\npad 1 LeftStick");
        Assert.Equal("controller 1", ControllerSupport.UserManager.instance.GetController(Player.One)!.Name);
    }

    [Fact]
    public void The_title_says_why_a_controller_does_nothing_and_that_two_are_needed()
    {
        using var session = new GameSession();
        session.Play("until Press any key\npad 1 South\nuntil This controller is being ignored\nkey Left");
        Assert.False(session.Shows("Ignore controllers"));
        session.Play("click Quick match\nclick Two players\nuntil Two controllers are needed");
    }

    [Fact]
    public void With_mods_forced_on_a_league_step_ends_and_a_franchise_needs_enough_teams()
    {
        using var session = new GameSession();
        session.Play("until Press any key");
        AssetManager.useModsAssets = true;
        session.Play($"{ToTeamSelect}click next league\nclick previous league\nclick Back\nclick Back");
        Assert.Equal(0, TeamSelect.homeIndex);
        AssetManager.useBaseAssets = false;
        session.Play("click Franchise");
        Assert.True(session.Shows("AT LEAST 36 CUSTOM TEAMS") && TitleScreenScript.instance.mainMenu.IsActive);
    }
}
