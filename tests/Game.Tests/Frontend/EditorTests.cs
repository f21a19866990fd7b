using ZentrikFootball.Playtest;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball.Tests;

public sealed class EditorTests
{
    const string ToCustomize = "until Press any key\npoint 800 450\nclick Customize\n";

    // All three append "1" to the first player's first name and to the city, and save the second jersey as uniform "1".
    const string ByMouse = """
        point 800 450
        click Customize
        click Players
        point 300 310
        click First Name
        click 1
        click OK
        click SAVE*
        click Back
        click Back
        click Teams
        click City
        click 1
        click OK
        click SAVE*
        click Back
        click Customize
        click Uniforms
        until Uniform editor
        click next jersey
        click Save as
        click Keyboard
        click 1
        click OK
        click Save
        """;

    const string ByKeys = """
        key Space PageDown Enter Enter Enter
        type 1
        key Enter F5 Escape Escape Down Enter Enter
        type 1
        key Enter F5 Escape Down Down Enter
        until Uniform editor
        key Down Down Down Down Enter Up Up Up Up Up Enter
        type 1
        key Enter
        """;

    const string ByPad = """
        pad 1 South RightTrigger South South South South Down Down Down Down Down Right South Start East East
        pad 1 Down South South South Down Down Down Down Down Right South Start East Down Down South
        until Uniform editor
        pad 1 Down Down Down Down South LeftShoulder Up South South South Down Down Down Down Down Right South Down Down South
        """;

    static TeamCharacteristics SavedTeam => SavedGameManager.self.LoadTeamCharacteristics(0);

    static UniformEditor Uniforms => World.Current.Scenes.FindFirst<UniformEditor>()!;

    [Fact]
    public void An_edited_club_lines_up_its_best_men_and_paints_its_new_name()
    {
        const int Club = 0, Other = 1;
        using var session = new GameSession();
        session.Play("until Press any key");
        var team = SavedGameManager.self.LoadTeamCharacteristics(Club);
        var quarterbacks = team.currentRosterFile.GetAllPlayers().FindAll(static player => player.GetPosition() == "QB");
        quarterbacks[0].SetPosition("K");
        foreach (var rating in (PlayerCharacteristic[])[THR_ACC, THR_PWR, AWARE, SPEED, AGIL])
            quarterbacks[^1].Set(rating, 99);
        team.SetName("Łódź");
        SavedGameManager.self.SaveTeamCharacteristics(team);

        var league = NewFranchise.Create(Club);
        var best = team.currentRosterFile.GetAllPlayers().IndexOf(quarterbacks[^1]);
        Assert.Equal(best, league.UserDepthChart.GetStartingQB());
        Assert.Equal(new DepthChart().singleBackPlayers_Slot, league.DepthChartOf(Other).singleBackPlayers_Slot);

        session.Play("point 800 450\nclick Quick match\nclick Against the computer\nclick Choose team\nclick Choose team\nclick Ready\nclick Ready\nuntil Start match");
        Assert.Equal(best, MatchSide.User.DepthChart.GetStartingQB());
        Assert.Equal(new DepthChart().singleBackPlayers_Slot, MatchSide.Comp.DepthChart.singleBackPlayers_Slot);
        Assert.NotEqual(AssetManager.instance.teamAssetManager.LoadTeamGraphic(Club, TeamGraphicType.ENDZONE)!.Pixels,
            PersistentData.endzoneGraphic!.Pixels);
    }

    [Theory]
    [InlineData(ByMouse)]
    [InlineData(ByKeys)]
    [InlineData(ByPad)]
    public void Saved_edits_reach_team_select_the_field_and_a_new_franchise_after_a_restart(string script)
    {
        using var session = new GameSession(new() { AllowsControllers = script == ByPad });
        var builtIn = SavedTeam;
        session.Play($"until Press any key\n{script}\nrestart");
        session.Play("until Press any key\nkey Space Enter Enter\nuntil Arizona1\nkey Enter Q Left");
        Assert.Equal("1", TitleScreenScript.instance.teamSelect.home.uniformViewer.uniformNameTxt.Text);

        session.Play("key Enter Enter Enter Enter Enter\nuntil Won the toss");
        Assert.Equal($"{builtIn.GetCity()}1", MatchSide.User.City);
        Assert.Equal($"{builtIn.GetPlayerAt(0).FIRSTNAME}1", MatchSide.User.Roster.firstName[0], ignoreCase: true);
        var worn = MatchSide.User.Uniform;
        Assert.NotEqual(worn.GetPieceForUniformSet(0, UniformPiece.Jerseys), worn.GetLockedInUniformPiece(UniformPiece.Jerseys));
        Assert.Equal(MatchSide.User.Roster.firstName[0], NewFranchise.Create(0).UserRoster.firstName[0]);
    }

    [Theory]
    [InlineData("click Players\nclick Reset team\nclick Reset")]
    [InlineData("click Teams\nclick Reset team\nclick Reset")]
    [InlineData("click Teams\nclick next team\nclick Reset all teams\nclick Reset all")]
    public void Reset_brings_the_built_in_team_back(string steps)
    {
        using var session = new GameSession();
        session.Play($"{ToCustomize}click Teams\nclick Off");
        foreach (var text in new[] { "City", "Team name", "Abbreviation" })
            session.Play($"click {text}\nclick Clear\ntype {text}\nkey Enter");
        session.Play("click Offensive playbook\nclick PISTOL\nclick Defensive playbook\nclick THREE FOUR\nkey F5\nrestart");
        Assert.Equal(("College", 47f, 2.5f), (SavedTeam.GetCustomField(), SavedTeam.GetTeamPATLocation(), SavedTeam.GetTeamHashLocation()));
        Assert.Equal(("City", "Team name", "Abbr"), (SavedTeam.GetCity(), SavedTeam.GetName(), SavedTeam.GetAbbreviation()));
        Assert.Equal(("PISTOL", "THREE FOUR"), (SavedTeam.GetOffensivePlaybook(), SavedTeam.GetDefensivePlaybook()));
        session.Play($"{ToCustomize}{steps}\nrestart");
        Assert.Equal(("Arizona", ""), (SavedTeam.GetCity(), SavedTeam.GetCustomField()));
    }

    [Fact]
    public void An_edit_in_a_filtered_list_changes_that_player_alone()
    {
        using var session = new GameSession();
        var names = ReadFirstNames();
        names[SavedTeam.currentRosterFile.GetAllPlayers().FindIndex(static player => player.GetPosition() == "P")] = "Zed";
        session.Play($"{ToCustomize}click Players\nclick previous filter\npoint 300 310"); // from all to the punters
        session.Play("click First Name\nclick Clear\ntype Zed\nkey Enter F5");

        Assert.Equal(names, ReadFirstNames());

        static List<string?> ReadFirstNames() =>
            SavedTeam.currentRosterFile.GetAllPlayers().ConvertAll(static player => player.FIRSTNAME);
    }

    [Fact]
    public void Whoever_closes_a_player_finds_the_list_as_he_left_it()
    {
        using var session = new GameSession();
        session.Play($"{ToCustomize}click Players\nmove 300 500\nwheel -8\nwait .5");
        var line = TitleScreenScript.instance.playerEditorScript.players[20].Transform;
        var place = line.Position;
        session.Play("point 300 500\nclick Done\nwait .5");
        Assert.Equal(place, line.Position);
    }

    [Fact]
    public void An_open_player_stays_with_his_club()
    {
        using var session = new GameSession();
        session.Play($"{ToCustomize}click Players\npoint 300 310\npoint 1090 64\npoint 1010 64\npoint 390 64");
        var editor = TitleScreenScript.instance.playerEditorScript;
        Assert.Equal(0, editor.currentlySelectedTeamIndex);

        editor.ChangeTeams(1);
        var other = SavedGameManager.self.LoadTeamCharacteristics(1).GetPlayerAt(0).FIRSTNAME;
        session.Play("wait .1\nclick First Name\ntype x\nkey Enter F5\nrestart");
        Assert.EndsWith("x", SavedTeam.GetPlayerAt(0).FIRSTNAME);
        Assert.Equal(other, SavedGameManager.self.LoadTeamCharacteristics(1).GetPlayerAt(0).FIRSTNAME);
    }

    [Fact]
    public void Bad_input_is_refused_or_limited_and_survives_saving()
    {
        (PlayerCharacteristic Id, string Typed, string? Shown)[] cases =
        [
            (NUMBER, "150", "99"), (SPEED, "-5", "1"), (HEIGHT, "100", "8' 0'"), (SALARY, "1250000", "$1,250,000"), (AGE, "abc", null),
            (WEIGHT, "", null), (FIRST, "", null), (FIRST, "a,b=\"c\"/../Zoë球", "a,b=\"c\"/../Zoë球"),
            (LAST, new('W', 80), new('W', 20)),
        ];
        using var session = new GameSession();
        session.Play($"{ToCustomize}click Players\npoint 300 310");
        var editor = TitleScreenScript.instance.playerEditorScript;
        foreach (var (id, typed, shown) in cases)
        {
            var before = editor.editAttributes[(int)id].Text;
            session.Play($"click {PlayerAttribute.Of(id).Name}\nclick Clear\ntype {typed}\nkey Enter");
            Assert.Equal(shown ?? before, editor.editAttributes[(int)id].Text);
        }
        session.Play("click Speed\ntype 85\nkey Enter\nclick Agility\nclick 4\ntype 2\nclick OK");
        Assert.Equal(("85", "42"), (editor.editAttributes[(int)SPEED].Text, editor.editAttributes[(int)AGIL].Text));
        var edited = editor.editAttributes.Select(static label => label.Text).ToList();
        session.Play("key F5\nrestart");
        Assert.Equal(edited, PlayerAttribute.All.Select(static attribute => attribute.Format(SavedTeam.GetPlayerAt(0))));
    }

    [Fact]
    public void The_first_key_struck_after_a_controller_types()
    {
        using var session = new GameSession(new() { AllowsControllers = true });
        session.Play("until Press any key\npad 1 South RightTrigger\nuse Teams\nuse City\npad 1 South South");
        session.World.Devices.PostKey(Key.K, true);
        session.Type("k");
        Assert.True(session.Shows("Arizona11k"));
        session.Play("pad 1 Right\nkey Backspace");
        Assert.False(session.Shows("Arizona11k"));
        Assert.True(session.Shows("Arizona11"));
    }

    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1500, 1000)]
    [InlineData(1280, 1024)]
    [InlineData(1600, 450)]
    public void The_model_stands_between_title_and_hints_in_every_window(int width, int height)
    {
        using var session = new GameSession(new() { Scene = SceneNames.UniformEditor, ScreenSize = new(width, height) });
        session.Play("until Uniform editor");
        var model = Uniforms.controllerManager.model;
        float PixelOf(float modelHeight) => Uniforms.cam.ToScreen(model.Position + new Vector3(0, modelHeight, 0)).Y;

        Assert.InRange(PixelOf(1.05f), PixelOf(0) + 1, session.ToPixels(0, Measures.ContentTop).Y);
        Assert.InRange(PixelOf(0), session.ToPixels(0, Measures.ContentBottom).Y, PixelOf(1.05f));
    }

    [Fact]
    public void Uniforms_of_the_game_are_protected_and_ones_own_are_overridden_and_deleted()
    {
        using var session = new GameSession(new() { Scene = SceneNames.UniformEditor });
        var saved = SavedGameManager.self.uniforms[0].GetUniformList();
        session.Play("""
            until Uniform editor
            click Delete
            click Delete uniform
            until YOU CANNOT DELETE BASE UNIFORMS
            click Keep it
            click Save as
            click Save
            until ENTER A UNIFORM NAME
            click TextField
            type hOme
            key Enter
            until A BASE UNIFORM WITH THAT NAME ALREADY EXISTS
            type 2
            key Enter
            click Save as
            type home/../a=b
            key Enter
            click next number font
            click Save as
            type home/../A=B
            key Enter
            until OVERRIDE   HOME/../A=B   UNIFORM?
            """);
        var font = saved[0].GetNumberFontType();
        session.Play("click Override");
        Assert.Equal([("HOME2", font), ("HOME/../A=B", font + 1)],
            saved.Select(static uniform => (uniform.UniformSetName, uniform.GetNumberFontType())));

        session.Play("restart\nuntil Uniform editor\nclick previous uniform\nuntil HOME/../A=B");
        session.Play("click Delete\nclick Delete uniform\nrestart");
        Assert.Equal("HOME2", Assert.Single(SavedGameManager.self.uniforms[0].GetUniformList()).UniformSetName);
    }

    [Fact]
    public void The_uniform_preview_limits_its_number_and_keeps_its_toggles_consistent()
    {
        using var session = new GameSession(new() { Scene = SceneNames.UniformEditor });
        session.Play("until Uniform editor\nclick 18\nkey End\ntype 0");
        Assert.Equal(99, Uniforms.ShownNumber);
        session.Play("key Backspace\ntype x");
        Assert.InRange(Uniforms.ShownNumber, 1, 99);

        Uniforms.numOuterOutlineTog.Choose(false);
        Assert.False(Uniforms.numInnerOutlineTog.Value);
        Uniforms.numInnerOutlineTog.Choose(true);
        Uniforms.armBandTog.Choose(true);
        Uniforms.armSleevesTog.Choose(true);
        session.Play("click Arm bands colour\nkey Escape");
        Assert.True(Uniforms.numOuterOutlineTog.Value && Uniforms.armSleevesTog.Value && !Uniforms.armBandTog.Value);
    }

    [Fact]
    public void Whoever_picks_an_outlines_color_sees_it_and_can_turn_the_model()
    {
        using var session = new GameSession(new() { Scene = SceneNames.UniformEditor });
        session.Play("until Uniform editor");
        Uniforms.numOuterOutlineTog.Choose(false);
        var model = Uniforms.controllerManager.model;
        var before = model.LocalEulerAngles;
        session.Play("click Outer outline colour\nmove 1400 252\nwait .2\nhold mouse\nmove 900 500\nrelease mouse");
        Assert.Equal((true, before), (Uniforms.numOuterOutlineTog.Value, model.LocalEulerAngles));
        session.Play("hold mouse\nmove 800 500\nrelease mouse");
        Assert.NotEqual(before, model.LocalEulerAngles);
    }

    [Theory]
    [InlineData("../../x")]
    [InlineData("a=b")]
    [InlineData("con")]
    public void A_mod_teams_uniform_needs_a_safe_file_name(string name)
    {
        using var session = new GameSession(new() { Scene = SceneNames.UniformEditor });
        session.Play("until Uniform editor\nclick Save as");
        AssetManager.useBaseAssets = false;
        session.Play($"type {name}\nkey Enter");
        Assert.True(session.Shows("CANNOT BE USED FOR A FILE"));
    }
}
