using System;

namespace ZentrikFootball;

// The five records of a franchise.
public sealed partial class SavedGameManager
{
    public const int NumberOfSlots = 3;

    /// <summary>Stands for the slot of <see cref="PersistentData.saveSlot"/>.</summary>
    const int SlotInUse = -1;

    public SGD_FranchiseData franchiseData = new();
    public SGD_DepthChart depthCharts = new();
    public SGD_TeamRosters teamRosters = new();
    public SGD_TeamSeasonStats teamSeasonStats = new();
    public SGD_PlayerStats playerStats = new();

    public SGD_FranchiseData GetFranchiseData() => franchiseData;
    public SGD_DepthChart GetDepthCharts() => depthCharts;
    public SGD_TeamRosters GetTeamRostersData() => teamRosters;
    public SGD_TeamSeasonStats GetTeamSeasonStatsData() => teamSeasonStats;
    public SGD_PlayerStats GetPlayerStatsData() => playerStats;

    public string GetFranchiseFileName(int saveSlot = SlotInUse) => SlotFileOf("/FranchiseData", saveSlot);
    public string GetDepthChartsFileName(int saveSlot = SlotInUse) => SlotFileOf("/DepthChart", saveSlot);
    public string GetTeamRostersFileName(int saveSlot = SlotInUse) => SlotFileOf("/TeamRosters", saveSlot);
    public string GetTeamSeasonStatsFileName(int saveSlot = SlotInUse) => SlotFileOf("/TeamSeasonStats", saveSlot);
    public string GetPlayerStatsFileName(int saveSlot = SlotInUse) => SlotFileOf("/PlayerStats", saveSlot);

    public string GetFranchiseDataPath(int saveSlot = SlotInUse) => saveDataPath + GetFranchiseFileName(saveSlot);
    public string GetDepthChartsPath(int saveSlot = SlotInUse) => saveDataPath + GetDepthChartsFileName(saveSlot);
    public string GetTeamRostersPath(int saveSlot = SlotInUse) => saveDataPath + GetTeamRostersFileName(saveSlot);
    public string GetTeamSeasonStatsPath(int saveSlot = SlotInUse) => saveDataPath + GetTeamSeasonStatsFileName(saveSlot);
    public string GetPlayerStatsPath(int saveSlot = SlotInUse) => saveDataPath + GetPlayerStatsFileName(saveSlot);

    // Empty, for whoever founds a franchise.
    public void CreateNewFranchiseData() => franchiseData = new();
    public void CreateNewDepthCharts() => depthCharts = new();
    public void CreateNewTeamRosters() => teamRosters = new();
    public void CreateNewSeasonStats() => teamSeasonStats = new();
    public void CreateNewPlayerStats() => playerStats = new();

    /// <summary>The held records.</summary>
    public FranchiseSave Franchise => new(franchiseData, depthCharts, teamRosters, teamSeasonStats, playerStats);

    /// <summary>Reads a slot without touching the held records.</summary>
    /// <param name="save">Null unless the result is <see cref="FileState.Good"/>.</param>
    public FileState ReadFranchise(int saveSlot, out FranchiseSave? save) => SlotOf(saveSlot).Read(out save);

    /// <summary>Opens the slot in use. When it can't be opened whole, the held records are empty and never those of another slot.</summary>
    public bool LoadFranchise()
    {
        ReadFranchise(SlotInUse, out var save);
        SetFranchise(save);
        return save is not null;
    }

    /// <summary>Drops all changes since the last save.</summary>
    public void RevertFranchise() => LoadFranchise();

    /// <summary>Replaces the held records; null empties them.</summary>
    public void SetFranchise(FranchiseSave? save)
    {
        franchiseData = save?.Data ?? new();
        depthCharts = save?.DepthCharts ?? new();
        teamRosters = save?.Rosters ?? new();
        teamSeasonStats = save?.TeamStats ?? new();
        playerStats = save?.PlayerStats ?? new();
    }

    /// <summary>Saves all five records as they stand. A franchise that could not be read back never replaces one that can.</summary>
    public void SaveFranchise()
    {
        if (Array.Find(Franchise.All, static record => !record.IsValid()) is not { } invalid)
        {
            SlotOf(SlotInUse).Write(Franchise);
            return;
        }
        Log.Error($"The franchise is not saved: its {invalid.GetType().Name} is incomplete.");
        Records.Notify("Your franchise could not be saved; its last save is unchanged.");
    }

    // The records of a franchise belong together, so saving one saves all.
    public void SaveFranchiseData() => SaveFranchise();
    public void SaveDepthCharts() => SaveFranchise();
    public void SaveTeamRosters() => SaveFranchise();
    public void SaveTeamSeasonStats() => SaveFranchise();
    public void SavePlayerStats() => SaveFranchise();

    /// <summary>
    /// Repeats a substitution of the running match in the last save. The match's own depth chart has stand-ins for injured players, who
    /// are healthy again when the match is left. Elsewhere a stand-in has another job, or none, so his substitution isn't saved.
    /// </summary>
    /// <param name="matchChart">Before the substitution.</param>
    public void SaveSubstitution(int teamIndex, DepthChart matchChart, int outPlayer, int inPlayer)
    {
        if (ReadFranchise(SlotInUse, out var save) != FileState.Good)
        {
            SaveFranchise();
            return;
        }
        var chart = save!.DepthCharts.GetDepthChartForTeam(teamIndex);
        if (!DepthChartManager.HasSameJob(chart, matchChart, outPlayer) || !DepthChartManager.HasSameJob(chart, matchChart, inPlayer))
            return;
        chart.Swap(outPlayer, inPlayer);
        SlotOf(SlotInUse).Write(save);
    }

    /// <summary>Also true of a damaged slot, which must be deleted before it is used again.</summary>
    public bool FranchiseSlotExists(int slot) => SlotOf(slot).Exists;

    /// <summary>Deletes all files of a slot.</summary>
    public void DeleteFranchiseData(int saveSlot) => SlotOf(saveSlot).Delete();

    FranchiseSlot SlotOf(int saveSlot) => new(Records, SlotTextOf(saveSlot),
    [
        GetFranchiseFileName(saveSlot), GetDepthChartsFileName(saveSlot), GetTeamRostersFileName(saveSlot),
        GetTeamSeasonStatsFileName(saveSlot), GetPlayerStatsFileName(saveSlot),
    ]);

    static string SlotFileOf(string name, int saveSlot) => name + SlotTextOf(saveSlot) + saveFileExt;

    static string SlotTextOf(int saveSlot) => saveSlot == SlotInUse ? PersistentData.saveSlot : $"{saveSlot}";
}
