using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class TeamFileTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    World world;

    public TeamFileTests() => world = Open();

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    World Open()
    {
        var opened = new World(new() { DataFolder = folder.Path, ContentFolder = folder.Path });
        opened.Assets.AddSource(new TestClubs());
        return opened;
    }

    [Fact]
    public void A_team_is_read_from_its_texts()
    {
        var team = new TeamCharacteristics(4);
        Assert.Equal(("OLDTOWN OWLS", "OLD", "PISTOL", "ZENTRIK LEAGUE", 1.7f),
            (team.GetFullDisplayName(), team.GetAbbreviation(), team.GetOffensivePlaybook(), team.GetLeague(), team.GetTeamHashLocation()));
        Assert.Equal((Color.Of(255, 128, 0), new Color(1, 0, 1)), (team.GetLogoAlternate(), team.GetLogoBackground()));
        Assert.Equal(
            (53, 52, "WR"), (team.CountOfPlayersOnTeam(), team.GetPlayerAt(52).GetPlayerIndex(), team.GetPlayerAt(0).GetPosition()));
        Assert.Equal(CoachPositions.North_East_Scout, team.GetCoachingStaff()![14]!.CoachPosition);
        Assert.Equal((3, 80), (team.GetStarters().Count, team.FindOpenNumberForPosition("WR")));
    }

    [Theory]
    [InlineData(",60,", ",n/a,", 53, 1)]
    [InlineData(",7,80\r\n", "\r\n", 0, 0)]
    [InlineData(",", ";", 0, 0)]
    [InlineData("\r\n", "\n\n", 53, 60)]
    public void Bad_cells_cost_a_number_and_short_lines_a_player(string part, string instead, int players, int speed)
    {
        var roster = TeamAssetManager.ParseTeamRosterIntoRosterFile(TestClubs.Roster.Replace(part, instead));
        Assert.Equal(players, roster.Length());
        Assert.Equal(players == 0, World.Current.Log.Lines.Any(line => line.Level == LogLevel.Error));
        if (players > 0)
            Assert.Equal(speed, roster.GetPlayerAt(7).GetSpeed());
    }

    [Theory]
    [InlineData("0", 0, 0)]
    [InlineData("2.5", 2.5f, 2.5f)]
    [InlineData("-1", 1.7f, 40.8f)]
    [InlineData("1E9", 1.7f, 40.8f)]
    [InlineData("NaN", 1.7f, 40.8f)]
    public void A_spot_outside_the_field_counts_as_the_default(string value, float hash, float extraPoint)
    {
        var team = new TeamCharacteristics(4);
        team.SetTeamHashLocation(value);
        team.SetTeamPATLocation(value);
        Assert.Equal((hash, extraPoint), (team.GetTeamHashLocation(), team.GetTeamPATLocation()));
    }

    [Fact]
    public void A_coach_with_a_bad_cell_is_left_out()
    {
        var staff = TeamAssetManager.ParseCoachingStaffCSVFile(
            TestClubs.Staff.Replace("Coach3,2", "Coach3,") + "15,Cy,Late,2,3,45,10,70,70,70,70,70,70,-1,-1,-1,60");
        Assert.Equal(("Coach4", "Late"), (staff[3]!.LastName, staff[14]!.LastName));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_edited_team_is_the_team_everywhere_until_it_is_reset_or_all_is_deleted(bool deletesAll)
    {
        Assert.Equal("Owls", AssetManager.instance.GetTeamName(4));
        var team = TitleScreenTeamCache.instance.GetTeam(4);
        team.SetName("Larks");
        team.SetTeamHashLocation("2.5");
        team.GetPlayerAt(9).SetCharacteristic("SPEED", "99");
        SavedGameManager.self.SaveTeamCharacteristics(team);
        Assert.Equal("Larks", AssetManager.instance.GetTeamName(4));

        world.Dispose();
        world = Open();
        team = SavedGameManager.self.LoadTeamCharacteristics(4);
        Assert.Equal(("Larks", "Larks", 2.5f, 99, 53), (team.GetName(), AssetManager.instance.GetTeamName(4), team.GetTeamHashLocation(),
            team.GetPlayerAt(9).GetSpeed(), team.CountOfPlayersOnTeam()));

        TitleScreenTeamCache.instance.GetTeam(4);
        if (deletesAll)
            SavedGameManager.self.DeleteAllSaveGameData();
        else
            TitleScreenTeamCache.instance.ResetTeamToDefault(4);
        Assert.Equal(("Owls", "Owls"), (AssetManager.instance.GetTeamName(4), TitleScreenTeamCache.instance.GetTeam(4).GetName()));
    }

    [Fact]
    public void Mod_teams_work_once_somebody_switches_them_on()
    {
        var owls = Path.Combine(folder.Path, "Mods", "Team Mods", "OWLS");
        Directory.CreateDirectory(Path.Combine(owls, "Uniforms", "Jerseys"));
        foreach (var name in "midfield.png endzone.png large_logo.png small_logo.png tiny_logo.png medium_logo.png cheerleader.jpg".Split(
            ' ')
            .Concat(["Crowd Textures/2D/crowd.png", "Crowd Textures/3D/fan1.png", "Crowd Textures/3D/fan2.png",
                "Uniforms/Jerseys/Snow, White.png", "Uniforms/Pants/pants_white.png", "cheerleader.jpg.meta", "Draft.CSV.TXT"]))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(owls, name))!);
            File.WriteAllBytes(Path.Combine(owls, name), new Picture(2, 2).ToPng());
        }
        File.WriteAllText(Path.Combine(owls, "TEAM.TXT"), TestClubs.Team);
        File.WriteAllText(Path.Combine(owls, "ROSTER.CSV"), TestClubs.Roster);
        File.WriteAllText(Path.Combine(owls, "COACHINGSTAFF.CSV"), TestClubs.Staff);
        File.WriteAllText(Path.Combine(owls, "Uniforms", "HOME.TXT"), UniformTests.Home.Replace("\"home\"", "Snow White"));
        Directory.CreateDirectory(Path.Combine(folder.Path, "Mods", "Team Mods", "BROKEN", "Uniforms"));

        new SceneObject("mods").Add<ModManager>().Init();
        AssetManager.useBaseAssets = false;

        Assert.Equal((1, "OWLS"), (ModManager.self!.GetCountOfTeamFolders(), ModManager.self.GetTeamFolderAt(0)));
        Assert.Equal(13, File.ReadAllLines(Directory.GetFiles(Path.Combine(folder.Path, "Mods", "Logs"), "Startup*")[0]).Length);
        var team = new TeamCharacteristics(0);
        Assert.Equal(("Owls", 53, 2), (team.GetName(), team.CountOfPlayersOnTeam(), AssetManager.GetTinyTeamLogo(0)!.Picture.Width));
        var uniforms = UniformAssetManager.GetUniformSet(0);
        Assert.Equal(("snow_white", 0),
            (uniforms.GetUniformPieceNameByIndex(UniformPiece.Jerseys, 0), uniforms.GetPieceForUniformSet(0, UniformPiece.Jerseys)));

        Assert.Equal((true, false), (UniformModManager.LoadUniformTexture(0, UniformPiece.Jerseys, "snow,_WHITE") is not null,
            UniformModManager.LoadUniformTexture(0, UniformPiece.Jerseys, "snow") is not null));

        Assert.Equal("SUCCESS!", UniformAssetManager.SaveUniformSet_WriteToFile(0, "STORM", uniforms));
        Assert.Equal("SUCCESS!", UniformAssetManager.SaveUniformSet_WriteToFile(0, "HOME", uniforms)); // replaces "HOME.TXT"
        Assert.Equal(2, UniformAssetManager.GetUniformSet(0).GetNumberOfUniforms());
        Assert.False(UniformAssetManager.SaveUniformSet_IsFilenameAvailable(0, "STORM"));
        UniformAssetManager.DeleteUniform(0, "STORM");
        Assert.Equal("SUCCESS!", UniformModManager.WriteNewTeam("OWLS", "Crows", "Newtown", "NEW", "HOME", uniforms));
        var crows = Path.Combine(folder.Path, "Mods", "Team Mods", "NEWTOWN");
        Assert.Contains("OffPlaybook=PISTOL", File.ReadAllText(Path.Combine(crows, "TEAM.TXT")));
        Assert.True(File.Exists(Path.Combine(crows, "Uniforms", "Pants", "white.png")) && File.Exists(Path.Combine(crows, "Draft.CSV")));
        Assert.Empty(Directory.GetFiles(crows, "*.meta"));
    }

    [Theory]
    [InlineData("../TEAM")]
    [InlineData("..")]
    [InlineData("a/b")]
    [InlineData("a\\b")]
    [InlineData("nul.txt")]
    [InlineData("")]
    [InlineData("end.")]
    public void A_typed_name_never_leaves_its_folder(string name)
    {
        Assert.False(FileNames.IsSafe(name));
        Assert.True(FileNames.IsSafe("STORM 2 (ALTERNATE)"));
    }
}
