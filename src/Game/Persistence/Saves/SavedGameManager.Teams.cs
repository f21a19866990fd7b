namespace ZentrikFootball;

// The game's own teams as the user changed them.
public sealed partial class SavedGameManager
{
    const string teamCharacteristicsFolder = "/TEAM_CHARACTERISTICS/";

    /// <summary>The edited team that was last loaded or saved.</summary>
    public SGD_TeamCharacteristics teamCharacteristics = new();

    public SGD_TeamCharacteristics GetTeamCharacteristics() => teamCharacteristics;

    public string GetTeamCharacteristicFileName(int teamNumber) => $"/TeamCharacteristics{teamNumber}{saveFileExt}";

    public string GetTeamCharacteristicsPath(int teamNumber) => saveDataPath + TeamFileOf(teamNumber);

    public bool TeamCharacteristicsOverrideExists(int teamNumber) => Records.Has(TeamFileOf(teamNumber));

    /// <summary>The team as it was edited, else as its files have it.</summary>
    public TeamCharacteristics LoadTeamCharacteristics(int teamNumber)
    {
        if (Records.Read<SGD_TeamCharacteristics>(TeamFileOf(teamNumber)) is not { } edited || edited.teamNumber != teamNumber)
            return new(teamNumber);
        teamCharacteristics = edited;
        return edited.MakeTeamCharacteristics();
    }

    public void SaveTeamCharacteristics(TeamCharacteristics newTeam)
    {
        teamCharacteristics = new();
        teamCharacteristics.LoadTeamIntoSGDFormat(newTeam);
        Records.Write(TeamFileOf(teamCharacteristics.teamNumber), teamCharacteristics);
        AssetManager.ForgetTeam(teamCharacteristics.teamNumber);
    }

    /// <summary>The team is again as its files have it, in the editors too.</summary>
    public void DeleteTeamCharacteristics(int teamNumber)
    {
        Records.Delete(TeamFileOf(teamNumber));
        AssetManager.ForgetTeam(teamNumber);
        TitleScreenTeamCache.ForgetTeam(teamNumber);
    }

    public void DeleteAllTeamCharacteristics()
    {
        for (var team = 0; team < TeamAssetManager.NUMBER_OF_BASE_TEAMS; team++)
            DeleteTeamCharacteristics(team);
    }

    string TeamFileOf(int team) => teamCharacteristicsFolder + GetTeamCharacteristicFileName(team);
}
