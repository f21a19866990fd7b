namespace ZentrikFootball.Tests;

public sealed class SavedGameTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("saved-games-").FullName;
    World world;

    public SavedGameTests() => world = Open();

    public void Dispose()
    {
        world.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    World Open() => new(new() { DataFolder = folder });

    SavedGameManager Restart()
    {
        world.Dispose();
        world = Open();
        return SavedGameManager.self;
    }

    [Fact]
    public void A_franchise_comes_back_equal_field_by_field()
    {
        var random = new Random(1);
        var store = SavedGameManager.self;
        PersistentData.saveSlot = "2";
        var records = new object[]
        {
            store.franchiseData = SampleRecord.Make<SGD_FranchiseData>(random), store.teamRosters = SampleRecord.Make<SGD_TeamRosters>(random),
            store.depthCharts = SampleRecord.Make<SGD_DepthChart>(random), store.playerStats = SampleRecord.Make<SGD_PlayerStats>(random),
            store.teamSeasonStats = SampleRecord.Make<SGD_TeamSeasonStats>(random),
        };
        store.SaveFranchiseData();
        store.SaveTeamRosters();
        store.SaveDepthCharts();
        store.SavePlayerStats();
        store.SaveTeamSeasonStats();

        store = Restart();
        Assert.Equal((false, true), (store.FranchiseSlotExists(1), store.FranchiseSlotExists(2)));
        PersistentData.saveSlot = "2";
        Assert.Equal((folder + "/FranchiseData2.dat", true), (store.GetFranchiseDataPath(-1), File.Exists(store.GetFranchiseDataPath(2))));
        store.LoadFranchiseData();
        store.LoadTeamRosters();
        store.LoadDepthCharts();
        store.LoadPlayerStats();
        store.LoadTeamSeasonStats();

        Assert.Null(SampleRecord.Difference(records, new object[] { store.franchiseData, store.teamRosters, store.depthCharts, store.playerStats, store.teamSeasonStats }));
    }

    [Fact]
    public void Options_uniforms_and_achievements_are_kept_and_can_be_deleted()
    {
        var store = SavedGameManager.self;
        Assert.Empty(Directory.GetFiles(folder, "*", SearchOption.AllDirectories));
        store.gameSettings.ClockSpeed = 5;
        store.gameSettings.UseModAssets = true;
        store.achievements.EarnAchievement(10);
        store.achievements.EarnAchievement(11);
        store.uniforms[7].AddUniform(new() { UniformSetName = "STORM", NumberFontIndex = "12" });
        store.SaveGameSettings();
        store.SaveAchievements();
        store.SaveUniformsForTeam(7);

        store = Restart();
        store.LoadAchievements();
        Assert.Equal((5, false, true), (store.gameSettings.ClockSpeed, store.gameSettings.UseModAssets, store.achievements.achievementEarnedStatus[10]));
        Assert.Equal((0, 1), (store.uniforms[6].GetNumberOfUniforms(), store.uniforms[7].FindUniformConfigByName("STORM") + 1));
        Assert.Equal("STORM", UniformAssetManager.GetUniformSet(7).GetNamesOfUniforms()[^1]);

        store.DeleteAllSaveGameData();
        Assert.Empty(Directory.GetFiles(folder, "*", SearchOption.AllDirectories));
        Assert.Equal(5, store.gameSettings.ClockSpeed);
    }

    [Theory]
    [InlineData("cut short")]
    [InlineData("empty")]
    [InlineData("one bit flipped")]
    [InlineData("another record")]
    public void A_damaged_file_gives_defaults_and_is_set_aside(string damage)
    {
        var store = SavedGameManager.self;
        store.gameSettings.ClockSpeed = 5;
        store.SaveGameSettings();
        store.SaveExhibitionSettings();
        world.Step();
        var path = Path.Combine(folder, "GameSettings.dat");
        var data = File.ReadAllBytes(path);
        if (damage == "one bit flipped")
            data[^9] ^= 4;
        File.WriteAllBytes(path, damage switch
        {
            "cut short" => data[..(data.Length / 2)],
            "empty" => [],
            "another record" => File.ReadAllBytes(Path.Combine(folder, "ExhibitionSettings.dat")),
            _ => data,
        });
        var damaged = File.ReadAllBytes(path);

        store = Restart();
        Assert.Equal(8, store.gameSettings.ClockSpeed);
        Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("GameSettings.dat.damaged"));
        store.SaveGameSettings();
        world.Step();
        Assert.Equal(damaged, File.ReadAllBytes(path + ".damaged"));
    }

    [Fact]
    public void A_slot_that_lacks_a_file_never_gets_that_of_another()
    {
        var store = SavedGameManager.self;
        PersistentData.saveSlot = "1";
        store.playerStats = FreshFranchise.PlayerStats();
        store.playerStats.playerStats[35].tds[52] = 9;
        store.SavePlayerStats();
        PersistentData.saveSlot = "2";
        store.SaveFranchiseData();

        store.LoadPlayerStats();

        Assert.Equal(0, store.playerStats.GetPlayerStats(35).tds[52]);
    }

    [Fact]
    public void A_save_that_fails_leaves_the_old_one()
    {
        var store = SavedGameManager.self;
        store.SaveGameSettings();
        world.Step();
        // A folder stands where the new file has to go.
        Directory.CreateDirectory(Path.Combine(folder, "GameSettings.dat.new"));
        store.gameSettings.ClockSpeed = 5;
        store.SaveGameSettings();
        world.Step();

        Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error);
        Assert.Equal(8, Restart().gameSettings.ClockSpeed);
    }

    // It held through 300 kills; a file that is written in place is noticed by the first.
    [Fact]
    public void A_killed_process_loses_at_most_what_it_was_saving()
    {
        const int Kills = 4;
        world.Dispose();
        var random = new Random();
        var saved = 0;
        for (var i = 0; i < Kills; i++)
        {
            using (var process = SavingProcess.Start(folder, saved + 1))
            {
                for (var rounds = random.Next(1, 6); rounds > 0; rounds--)
                    saved = int.Parse(process.StandardOutput.ReadLine()!);
                Thread.Sleep(random.Next(0, 8));
                process.Kill();
                process.WaitForExit();
                // Rounds that it still told of.
                while (process.StandardOutput.ReadLine() is { Length: > 0 } line && int.TryParse(line, out var told))
                    saved = told;
            }
            world = Open();
            PersistentData.saveSlot = SavingProcess.Slot;
            var store = SavedGameManager.self;
            store.LoadFranchiseData();
            store.LoadTeamRosters();
            store.LoadPlayerStats();
            var round = store.franchiseData.availableFunds;
            Assert.InRange(round, saved, saved + 1);
            Assert.Equal((round, round), (store.teamRosters.teamAttributes[0].playersOnRoster, store.playerStats.practiceSquad.tds.Length));
            saved = round;
            world.Dispose();
        }
        world = Open();
    }
}
