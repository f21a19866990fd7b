namespace ZentrikFootball;

// The five records of a franchise.
public sealed partial class SavedGameManager
{
    const int NumberOfSlots = 3;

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

    // A record whose file is missing starts anew and full, never as that of the slot before.
    public void LoadFranchiseData() => franchiseData = LoadSlot<SGD_FranchiseData>(GetFranchiseFileName()) ?? FreshFranchise.Data();
    public void LoadDepthCharts() => depthCharts = LoadSlot<SGD_DepthChart>(GetDepthChartsFileName()) ?? FreshFranchise.DepthCharts();
    public void LoadTeamRosters() => teamRosters = LoadSlot<SGD_TeamRosters>(GetTeamRostersFileName()) ?? FreshFranchise.Rosters();
    public void LoadTeamSeasonStats() => teamSeasonStats = LoadSlot<SGD_TeamSeasonStats>(GetTeamSeasonStatsFileName()) ?? FreshFranchise.SeasonStats();
    public void LoadPlayerStats() => playerStats = LoadSlot<SGD_PlayerStats>(GetPlayerStatsFileName()) ?? FreshFranchise.PlayerStats();

    public void SaveFranchiseData() => Records.Write(GetFranchiseFileName(), franchiseData);
    public void SaveDepthCharts() => Records.Write(GetDepthChartsFileName(), depthCharts);
    public void SaveTeamRosters() => Records.Write(GetTeamRostersFileName(), teamRosters);
    public void SaveTeamSeasonStats() => Records.Write(GetTeamSeasonStatsFileName(), teamSeasonStats);
    public void SavePlayerStats() => Records.Write(GetPlayerStatsFileName(), playerStats);

    public void SaveNewTeamRosters(TeamAttributes[] teamAttributes, TeamAttributes userPracticeSquad)
    {
        teamRosters.SaveAllTeamRosters(teamAttributes);
        teamRosters.SavePracticeSquad(userPracticeSquad);
        SaveTeamRosters();
    }

    public void SaveNewTeamSeasonStats(TeamSeasonStats[] ts)
    {
        teamSeasonStats.SaveAllTeamSeasonStats(ts);
        SaveTeamSeasonStats();
    }

    public void SaveNewPlayerStats(PlayerStats[] ts, PlayerStats practiceSquad)
    {
        playerStats.SavePSquadPlayerStats(practiceSquad);
        playerStats.SaveAllPlayerStats(ts);
        SavePlayerStats();
    }

    public bool FranchiseSlotExists(int slot) => Records.Has(GetFranchiseFileName(slot));

    /// <summary>Deletes all five files of a slot.</summary>
    public void DeleteFranchiseData(int saveSlot)
    {
        Records.Delete(GetFranchiseFileName(saveSlot));
        DeletePlayerStats(saveSlot);
        DeleteDepthChart(saveSlot);
        DeleteTeamRosters(saveSlot);
        DeleteTeamSeasonStats(saveSlot);
    }

    public void DeleteDepthChart(int saveSlot) => Records.Delete(GetDepthChartsFileName(saveSlot));
    public void DeleteTeamRosters(int saveSlot) => Records.Delete(GetTeamRostersFileName(saveSlot));
    public void DeleteTeamSeasonStats(int saveSlot) => Records.Delete(GetTeamSeasonStatsFileName(saveSlot));
    public void DeletePlayerStats(int saveSlot) => Records.Delete(GetPlayerStatsFileName(saveSlot));

    T? LoadSlot<T>(string fileName) where T : class
    {
        var record = Records.Read<T>(fileName);
        if (record is null)
            Log.Warning($"There is no readable {fileName}; that part of the franchise starts anew.");
        return record;
    }

    static string SlotFileOf(string name, int saveSlot) =>
        name + (saveSlot == SlotInUse ? PersistentData.saveSlot : $"{saveSlot}") + saveFileExt;
}
