using System.Diagnostics;
using System.Text;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class SavedGameTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    World world;

    public SavedGameTests() => world = Open();

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    World Open() => new(new() { DataFolder = folder.Path });

    SavedGameManager Restart()
    {
        world.Dispose();
        world = Open();
        return SavedGameManager.self;
    }

    string PathOf(string file) => Path.Combine(folder.Path, file);

    string[] SavedFiles() => Directory.GetFiles(folder.Path, "*.dat*", SearchOption.AllDirectories);

    string? Notice()
    {
        world.Step();
        return world.Scenes.FindAll<SaveNotice>().FirstOrDefault(notice => notice.banner.IsActive)?.messageLabel.Text;
    }

    [Fact]
    public void A_record_is_taken_at_the_call_and_stamped()
    {
        var store = FreshFranchise.Create("2");
        store.franchiseData.availableFunds = 100;
        store.SaveFranchiseData();
        store.franchiseData.availableFunds = 5;

        store = Restart();
        Assert.Equal((false, true), (store.FranchiseSlotExists(1), store.FranchiseSlotExists(2)));
        PersistentData.saveSlot = "2";
        Assert.Equal((folder.Path + "/FranchiseData2.dat", true),
            (store.GetFranchiseDataPath(-1), File.Exists(store.GetFranchiseDataPath(2))));
        Assert.True(store.LoadFranchise());
        Assert.Equal((100, PersistentData.gameVersion), (store.franchiseData.availableFunds, store.franchiseData.GetGameVersion()));
        Assert.InRange(store.franchiseData.GetTimeStamp(), DateTime.Now.AddHours(-2), DateTime.Now.AddHours(2));
    }

    [Fact]
    public void Options_uniforms_and_achievements_are_kept_and_can_be_deleted()
    {
        var store = SavedGameManager.self;
        Assert.Empty(SavedFiles());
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
        Assert.Equal((5, false, true),
            (store.gameSettings.ClockSpeed, store.gameSettings.UseModAssets, store.achievements.achievementEarnedStatus[10]));
        Assert.Equal((0, 1), (store.uniforms[6].GetNumberOfUniforms(), store.uniforms[7].FindUniformConfigByName("STORM") + 1));
        Assert.Equal("STORM", UniformAssetManager.GetUniformSet(7).GetNamesOfUniforms()[^1]);

        store.DeleteAllSaveGameData();
        Assert.Empty(SavedFiles());
        Assert.Equal(new SGD_GameSettings().ClockSpeed, store.gameSettings.ClockSpeed);
        store.SaveUniformsForTeam(7);
        store.SaveAchievements();
        store = Restart();
        store.LoadAchievements();
        Assert.Equal((0, false), (store.uniforms[7].GetNumberOfUniforms(), store.achievements.achievementEarnedStatus[10]));
    }

    [Theory]
    [InlineData("cut short")]
    [InlineData("empty")]
    [InlineData("one bit flipped")]
    [InlineData("another record")]
    [InlineData("a game that stands still")]
    public void A_damaged_file_gives_defaults_and_is_set_aside(string damage)
    {
        var store = SavedGameManager.self;
        store.gameSettings.ClockSpeed = 5;
        store.SaveGameSettings();
        store.SaveExhibitionSettings();
        world.Step();
        var path = Path.Combine(folder.Path, "GameSettings.dat");
        var data = File.ReadAllBytes(path);
        store.gameSettings.GlobalTimeScale = 0;
        var standstill = SaveFile.Pack(store.gameSettings, new());
        if (damage == "one bit flipped")
            data[^9] ^= 4;
        File.WriteAllBytes(path, damage switch
        {
            "cut short" => data[..(data.Length / 2)],
            "empty" => [],
            "a game that stands still" => standstill,
            "another record" => File.ReadAllBytes(Path.Combine(folder.Path, "ExhibitionSettings.dat")),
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

    [Theory]
    [InlineData("FranchiseData1.dat", false)]
    [InlineData("TeamRosters1.dat", false)]
    [InlineData("PlayerStats1.dat", true)]
    public void A_bad_record_brings_back_the_whole_save_before_it(string file, bool isLost)
    {
        FreshFranchise.Create("1");
        FreshFranchise.SaveMarked(8);
        FreshFranchise.SaveMarked(9);
        for (var time = 0; time < 2; time++)
        {
            if (isLost)
                File.Delete(PathOf(file));
            else
                File.WriteAllText(PathOf(file), "damaged");
            Restart();
            Assert.Equal(8, FreshFranchise.LoadMark("1"));
            Assert.Contains("restored", Notice());
        }
        Restart();
        Assert.Equal((8, null), (FreshFranchise.LoadMark("1"), Notice()));
    }

    [Fact]
    public void A_damaged_slot_without_a_backup_is_never_opened_or_overwritten_and_can_be_deleted()
    {
        FreshFranchise.Create("1");
        FreshFranchise.SaveMarked(1);
        var store = FreshFranchise.Create("2");
        FreshFranchise.SaveMarked(2);
        File.WriteAllText(PathOf("FranchiseData1.dat"), "damaged");

        PersistentData.saveSlot = "1";
        Assert.Equal(
            (FileState.Damaged, true, false), (store.ReadFranchise(1, out _), store.FranchiseSlotExists(1), store.LoadFranchise()));
        Assert.Empty(store.teamRosters.teamAttributes);
        store.SaveFranchise();
        Assert.Contains("could not be saved", Notice());
        Assert.Equal("damaged", File.ReadAllText(PathOf("FranchiseData1.dat")));

        store.DeleteFranchiseData(1);
        Assert.Equal((FileState.Missing, 2), (store.ReadFranchise(1, out _), FreshFranchise.LoadMark("2")));
    }

    [Fact]
    public void A_franchise_with_a_value_that_would_stop_the_game_is_not_valid()
    {
        Action<SavedGameManager>[] faults =
        [
            static store => store.teamRosters.teamAttributes[3].number[7] = -1,
            static store => store.teamRosters.practiceSquad!.portraitID[7] = -1,
            static store => store.teamRosters.draftClass!.speed[7] = 100,
            static store => store.teamRosters.teamAttributes[3].coachingStaff![0]!.Portrait = -1,
            static store => store.franchiseData.practiceStrategy_Current[2] = int.MaxValue,
            static store => store.franchiseData.practiceStrategy_Index = 5,
            static store => store.franchiseData.scoutingPointsAvailable[0] = int.MaxValue,
            static store => store.franchiseData.seasonsInTier1 = int.MaxValue,
            static store => store.franchiseData.champion_tier2 = 36,
            static store => store.franchiseData.mvp = new(AwardType.League_MVP) { teamIndex = -1 },
            static store => store.franchiseData.scoresByWeek_tier1[2, 3] = new() { TeamIndex = 36, TeamGameStats = new() },
        ];
        Assert.All(FreshFranchise.Create("1").Franchise.All, static record => Assert.True(record.IsValid()));
        Assert.All(faults, static fault =>
        {
            fault(FreshFranchise.Create("1"));
            Assert.Contains(SavedGameManager.self.Franchise.All, static record => !record.IsValid());
        });
    }

    [Fact]
    public void A_file_that_could_not_be_opened_is_never_written_over()
    {
        var store = FreshFranchise.Create("1");
        store.gameSettings.ClockSpeed = 5;
        store.SaveGameSettings();
        FreshFranchise.SaveMarked(9);
        using (File.Open(PathOf("GameSettings.dat"), FileMode.Open, FileAccess.Read, FileShare.None))
        using (File.Open(PathOf("FranchiseData1.dat"), FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Equal(FileState.Locked, Restart().ReadFranchise(1, out _));

        FreshFranchise.Create("1").SaveGameSettings();
        FreshFranchise.SaveMarked(0);

        Assert.Contains("not saved", Notice());
        Assert.Equal((5, 9), (Restart().gameSettings.ClockSpeed, FreshFranchise.LoadMark("1")));
    }

    [Theory]
    [InlineData("")]
    [InlineData(".previous")]
    public void A_file_of_a_newer_version_says_so_and_is_never_replaced_or_deleted(string suffix)
    {
        FreshFranchise.Create("1").SaveGameSettings();
        FreshFranchise.SaveMarked(1);
        FreshFranchise.SaveMarked(2);
        var newer = Directory.GetFiles(folder.Path, $"*.dat{suffix}").ToDictionary(path => path, MakeNewer);
        var (state, mark) = suffix.Length > 0 ? (FileState.Good, 3) : (FileState.Newer, 0);

        var store = Restart();
        Assert.Equal(state, store.ReadFranchise(1, out _));
        if (suffix.Length == 0)
            Assert.Contains("newer version", Notice());
        store.DeleteAllSaveGameData();
        Assert.Contains("newer version", Notice());
        FreshFranchise.Create("1").SaveGameSettings();
        FreshFranchise.SaveMarked(3);
        FreshFranchise.SaveMarked(3);

        Assert.All(newer, file => Assert.Equal(file.Value, File.ReadAllBytes(file.Key)));
        store = Restart();
        Assert.Equal((state, mark), (store.ReadFranchise(1, out var save), save?.Data.seasonNumber ?? 0));

        static byte[] MakeNewer(string path)
        {
            var data = File.ReadAllBytes(path);
            data[data.AsSpan().IndexOf(Encoding.UTF8.GetBytes(PersistentData.gameVersion)) + 1]++;
            SaveFile.WriteHeader(data);
            File.WriteAllBytes(path, data);
            return data;
        }
    }

    [Fact]
    public void A_failed_save_is_shown_leaves_the_old_one_and_is_tried_again_with_the_next()
    {
        var store = FreshFranchise.Create("1");
        FreshFranchise.SaveMarked(1);
        var before = File.ReadAllBytes(PathOf("FranchiseData1.dat"));
        // A folder stands where the last of the new files has to go.
        var obstacle = Directory.CreateDirectory(PathOf("PlayerStats1.dat.new"));
        FreshFranchise.SaveMarked(2);
        Assert.Contains("can't be saved", Notice());
        Assert.Equal(before, File.ReadAllBytes(PathOf("FranchiseData1.dat")));
        Assert.Equal(2, FreshFranchise.LoadMark("1"));

        obstacle.Delete();
        store.SaveGameSettings();
        world.Run(10);

        Assert.Null(Notice());
        Assert.NotEqual(before, File.ReadAllBytes(PathOf("FranchiseData1.dat")));
    }

    [Fact]
    public void Files_that_another_program_holds_are_waited_for_a_moment_but_not_at_every_save()
    {
        SavedGameManager.self.gameSettings.ClockSpeed = 5;
        SavedGameManager.self.SaveGameSettings();
        world.Dispose();
        var ownership = File.Open(PathOf("InUse"), FileMode.Open, FileAccess.Read, FileShare.None);
        var settings = File.Open(PathOf("GameSettings.dat"), FileMode.Open, FileAccess.Read, FileShare.None);
        using var firstRelease = SoonDo(ownership.Dispose);
        using var secondRelease = SoonDo(settings.Dispose);
        world = Open();
        Assert.Equal((false, 5), (world.System<SavedRecords>().IsUsedByAnotherCopy, SavedGameManager.self.gameSettings.ClockSpeed));

        // A folder stands where the new file has to go.
        var obstacle = Directory.CreateDirectory(PathOf("GameSettings.dat.new"));
        using var removal = SoonDo(obstacle.Delete);
        SavedGameManager.self.SaveGameSettings();
        Assert.Null(Notice());

        obstacle.Create();
        var watch = Stopwatch.StartNew();
        for (var save = 0; save < 20; save++)
        {
            SavedGameManager.self.SaveGameSettings();
            Assert.Contains("in use", Notice());
        }
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 10);

        static Timer SoonDo(Action action) => new(_ => action(), null, dueTime: 300, Timeout.Infinite);
    }

    [Fact]
    public void The_game_runs_on_without_a_data_folder_and_with_a_log_on_a_full_disk()
    {
        world.Dispose();
        File.WriteAllText(PathOf("file"), "");
        world = new(new() { DataFolder = PathOf("file/below") });
        if (OperatingSystem.IsLinux())
            world.Log.WriteTo("/dev/full");

        SavedGameManager.self.DeleteGameSettings();
        FreshFranchise.Create("1");
        FreshFranchise.SaveMarked(3);

        Assert.Contains("can't be saved", Notice());
        Assert.Equal((3, false), (FreshFranchise.LoadMark("1"), world.System<SavedRecords>().IsUsedByAnotherCopy));
    }

    [Fact]
    public void Links_in_a_shared_folder_lead_to_no_other_file()
    {
        if (OperatingSystem.IsWindows())
            return; // where only administrators make links
        File.WriteAllText(PathOf("diary"), "mine");
        string[] links = ["log.txt", "GameSettings.dat.new", "Saving.new", Vanta.FileUserData.FileName + ".new"];
        foreach (var link in links)
            File.CreateSymbolicLink(PathOf(link), PathOf("diary"));

        world.Log.WriteTo(PathOf("log.txt"));
        SavedGameManager.self.SaveGameSettings();
        var userData = new SceneObject("store").Add<Vanta.FileUserData>();
        userData.SetInt("a", 1);
        userData.Save();
        world.Step();

        Assert.Equal("mine", File.ReadAllText(PathOf("diary")));
        Assert.True(File.Exists(PathOf("GameSettings.dat")));
    }

    [Fact]
    public void A_second_copy_of_the_game_knows_it_and_writes_nothing()
    {
        Assert.False(world.System<SavedRecords>().IsUsedByAnotherCopy);
        using (var second = Open())
        {
            Assert.True(second.System<SavedRecords>().IsUsedByAnotherCopy);
            SavedGameManager.self.SaveGameSettings();
        }
        Assert.Empty(SavedFiles());
    }

    [Fact]
    public void A_killed_process_loses_at_most_what_it_was_saving()
    {
        const int Kills = 4;
        world.Dispose();
        var random = new Random();
        var saved = 0;
        for (var i = 0; i < Kills; i++)
        {
            using (var process = SavingProcess.Start(folder.Path, saved + 1))
            {
                for (var rounds = random.Next(1, 6); rounds > 0; rounds--)
                    saved = int.Parse(process.StandardOutput.ReadLine()!);
                Thread.Sleep(random.Next(0, 30));
                process.Kill();
                process.WaitForExit();
                // Rounds that it still told of.
                while (process.StandardOutput.ReadLine() is { Length: > 0 } line && int.TryParse(line, out var told))
                    saved = told;
            }
            world = Open();
            var round = FreshFranchise.LoadMark(SavingProcess.Slot);
            Assert.InRange(round, saved, saved + 1);
            Assert.Null(Notice());
            saved = round;
            world.Dispose();
        }
        world = Open();
    }
}
