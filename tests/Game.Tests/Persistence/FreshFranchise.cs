namespace ZentrikFootball.Tests;

/// <summary>The smallest franchise that can be saved.</summary>
static class FreshFranchise
{
    public static SavedGameManager Create(string slot)
    {
        PersistentData.saveSlot = slot;
        var store = SavedGameManager.self;
        var data = store.franchiseData = new();
        data.SetDefaultValues(0);
        data.AssignTeamsToTiers();
        data.ClearDraftData();
        data.ResetAwards();
        data.currentWeek = 1;
        (data.schedule_tier1, data.schedule_tier2, data.schedule_tier3) = (Grid(1), Grid(2), Grid(3));
        data.scoresByWeek_tier1 = data.scoresByWeek_tier2 = data.scoresByWeek_tier3 = new GameSummary?[16, 12];
        store.depthCharts.CreateInitialTeamDepthCharts(36);
        store.teamRosters = new()
        {
            teamAttributes = [.. Enumerable.Range(0, 36).Select(_ => new TeamAttributes(53) { coachingStaff = new CoachData?[15] })],
            practiceSquad = new(53),
            draftClass = new(299),
            freeAgencyClass = new(299),
        };
        store.teamSeasonStats.teamSeasonStats = [.. Enumerable.Range(0, 36).Select(_ => new TeamSeasonStats())];
        store.playerStats = new() { playerStats = [.. Enumerable.Range(0, 36).Select(_ => new PlayerStats(53))], practiceSquad = new(53) };
        return store;

        int[,] Grid(int tier)
        {
            var grid = new int[16, 12];
            for (var i = 0; i < grid.Length; i++)
                grid[i / 12, i % 12] = data.GetTeamsInTier(tier)[i % 12];
            return grid;
        }
    }

    /// <summary>Saves with one number in three of the records, so that records of different saves can be told apart.</summary>
    public static void SaveMarked(int mark)
    {
        var store = SavedGameManager.self;
        store.franchiseData.seasonNumber = mark;
        store.teamRosters.teamAttributes[0].salary[0] = mark;
        store.playerStats.practiceSquad.tds[0] = mark;
        store.SaveFranchise();
        World.Current.Step();
    }

    public static int LoadMark(string slot)
    {
        PersistentData.saveSlot = slot;
        var store = SavedGameManager.self;
        Assert.True(store.LoadFranchise());
        var mark = store.franchiseData.seasonNumber;
        Assert.Equal((mark, mark), (store.teamRosters.teamAttributes[0].salary[0], store.playerStats.practiceSquad.tds[0]));
        return mark;
    }
}
