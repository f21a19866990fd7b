namespace ZentrikFootball.Tests;

/// <summary>A new franchise in a slot, for tests of saving.</summary>
static class FreshFranchise
{
    public static SavedGameManager Create(string slot)
    {
        PersistentData.saveSlot = slot;
        NewFranchise.Create(0);
        return SavedGameManager.self;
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
