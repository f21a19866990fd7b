namespace ZentrikFootball;

// The five records of a franchise. The slot in use is that of PersistentData.saveSlot, 1 to 3.
public sealed partial class SavedGameManager
{
    const int NumberOfSlots = 3;

    static readonly string[] FranchiseFiles = ["FranchiseData", "PlayerStats", "DepthChart", "TeamRosters", "TeamSeasonStats"];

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

    // Empty, for whoever founds a franchise.
    public void CreateNewFranchiseData() => franchiseData = new();
    public void CreateNewDepthCharts() => depthCharts = new();
    public void CreateNewTeamRosters() => teamRosters = new();
    public void CreateNewSeasonStats() => teamSeasonStats = new();
    public void CreateNewPlayerStats() => playerStats = new();

    // A record whose file is missing starts anew and full, never as that of the slot before.
    public void LoadFranchiseData() => franchiseData = LoadSlot<SGD_FranchiseData>("FranchiseData") ?? FreshFranchise.Data();
    public void LoadDepthCharts() => depthCharts = LoadSlot<SGD_DepthChart>("DepthChart") ?? FreshFranchise.DepthCharts();
    public void LoadTeamRosters() => teamRosters = LoadSlot<SGD_TeamRosters>("TeamRosters") ?? FreshFranchise.Rosters();
    public void LoadTeamSeasonStats() => teamSeasonStats = LoadSlot<SGD_TeamSeasonStats>("TeamSeasonStats") ?? FreshFranchise.SeasonStats();
    public void LoadPlayerStats() => playerStats = LoadSlot<SGD_PlayerStats>("PlayerStats") ?? FreshFranchise.PlayerStats();

    public void SaveFranchiseData() => Records.Write(InSlot("FranchiseData"), franchiseData);
    public void SaveDepthCharts() => Records.Write(InSlot("DepthChart"), depthCharts);
    public void SaveTeamRosters() => Records.Write(InSlot("TeamRosters"), teamRosters);
    public void SaveTeamSeasonStats() => Records.Write(InSlot("TeamSeasonStats"), teamSeasonStats);
    public void SavePlayerStats() => Records.Write(InSlot("PlayerStats"), playerStats);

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

    public bool FranchiseSlotExists(int saveSlot) => Records.Has(InSlot("FranchiseData", saveSlot));

    /// <summary>Deletes all five files of a slot.</summary>
    public void DeleteFranchiseData(int saveSlot)
    {
        foreach (var name in FranchiseFiles)
            Records.Delete(InSlot(name, saveSlot));
    }

    T? LoadSlot<T>(string name) where T : class
    {
        var record = Records.Read<T>(InSlot(name));
        if (record is null)
            Log.Warning($"Franchise slot {PersistentData.saveSlot} has no readable {name} and starts it anew.");
        return record;
    }

    static string InSlot(string name) => FileOf(name + PersistentData.saveSlot);

    static string InSlot(string name, int saveSlot) => FileOf($"{name}{saveSlot}");
}
