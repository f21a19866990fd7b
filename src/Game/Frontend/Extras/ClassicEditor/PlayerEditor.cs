using System;

namespace ZentrikFootball;

/// <summary>
/// The classic player editor: a sortable, filterable list beside a detail panel of input fields. It edits a copy of the saved team and
/// marks every changed field until the team is saved.
/// </summary>
public sealed class PlayerEditor : Component, IPlayerDisplay
{
    public static readonly Color EDITED_COLOR = Color.Of(241, 196, 15);
    public static readonly Color DEFAULT_WHITE = Color.Of(236, 241, 241);
    public static readonly Color DEFAULT_BACKGROUND_COLOR = Color.Of(51, 51, 51);
    public static readonly Color SELECTED_BLUE = Color.Of(11, 125, 187);

    public DropDown teamSelect = null!;
    public Confirmation lightboxLoadDefaultPlayer = null!, lightboxSaveTeam = null!, lightboxLoadDefaultTeam = null!;
    public PlayerSelectHandler pSelect = null!;
    public PlayerInfoHandler pInfo = null!;
    public Label teamStatus = null!, playerStatus = null!;
    public Image teamLogo = null!, teamLogoBackground = null!;
    [Length(3)] public RatingBar[] ratings = [];

    /// <summary>The column headers; each object is named after its field.</summary>
    public Label[] sortableColumns = [];

    string[] currentFilterOption = ["ALL"];
    bool sortHighToLow = true;

    /// <summary>The order of the list. The roster itself is never sorted, because depth charts go by its places.</summary>
    List<PlayerCharacteristics> listOrder = [];

    public TeamCharacteristics currentTeam { get; private set; } = null!;

    public void LoadSelectedTeam()
    {
        LoadTeam(highlightThisPlayerIndex: -1);
        setSelectUIStatus("Team loaded successfully");
    }

    public void LoadFilteredPlayersIntoUI(int highlightThisPlayerIndex)
    {
        var shown = listOrder.FindAll(pc => currentFilterOption.Contains("ALL") || currentFilterOption.Contains(pc.GetPosition()));
        pSelect.ShowPlayers(shown);
        SetColorForAllLines(highlightThisPlayerIndex < 0 && shown.Count > 0 ? shown[0].GetPlayerIndex() : highlightThisPlayerIndex);
    }

    public void filterPlayersByPosition(string pos)
    {
        currentFilterOption = pos switch
        {
            "OFF" => ["QB", "RB", "WR", "TE", "OL"],
            "DEF" => ["DL", "LB", "DB"],
            "ST" => ["K", "P"],
            _ => [pos],
        };
        LoadFilteredPlayersIntoUI(-1);
    }

    public void sortTeamByStringAttribute(string field) => Sort(field, pc => pc.GetCharacteristic(field)?.ToUpperInvariant());

    public void sortTeamByIntegerAttribute(string field) =>
        Sort(field, pc => field == "OVERALL" ? pc.GetOverallRating() : pc.GetCharacteristic(field).ToInt());

    public void setPlayerToInfoUI(int playerIndex) => pInfo.setPlayerToInfoUI(currentTeam.GetPlayerByIndex(playerIndex)!);

    public void saveValuesToCurrentPlayer(PlayerCharacteristics pc)
    {
        currentTeam.UpdatePlayer(pc.GetPlayerIndex(), pc);
        pSelect.LineOf(pc.GetPlayerIndex())?.ShowPlayer(pc);
    }

    public void setPlayerAsEdited(int playerIndex, string statName)
    {
        currentTeam.setPlayerAsEdited(playerIndex, statName);
        pSelect.LineOf(playerIndex)?.ShowAsEdited();
    }

    public void setLineUnedited(int playerIndex)
    {
        currentTeam.setPlayerUnEdited(playerIndex);
        pSelect.LineOf(playerIndex)?.ShowAsDefault();
    }

    public List<string> getEditedFields(int playerIndex) => currentTeam.GetPlayerByIndex(playerIndex)!.getEditedFields();

    public void SetColorForAllLines(int playerToSelect)
    {
        deselectAllRows();
        foreach (var line in pSelect.ActiveLines)
        {
            if (line.loadedPlayersIndex == playerToSelect)
                line.selectRowAndSetToInfoUI();
            else if (getEditedFields(line.loadedPlayersIndex).Count > 0)
                line.ShowAsEdited();
        }
    }

    public void deselectAllRows() => pSelect.deselectAllRows();

    public void setSelectUIStatus(string message) => teamStatus.Text = message;

    public void setInfoUIStatus(string message) => playerStatus.Text = message;

    public void CloseLightboxes()
    {
        lightboxLoadDefaultPlayer.Hide();
        lightboxSaveTeam.Hide();
        lightboxLoadDefaultTeam.Hide();
    }

    public void SaveCurrentTeamToFile()
    {
        foreach (var player in listOrder)
            player.setUnedited();
        SavedGameManager.self.SaveTeamCharacteristics(currentTeam);
        LoadTeam(pInfo.currentlyLoadedPlayer.GetPlayerIndex());
        setSelectUIStatus("Team saved");
        CloseLightboxes();
    }

    /// <summary>Puts the built-in player in the place of the shown one; the team still has to be saved.</summary>
    public void LoadDefaultPlayer()
    {
        var index = pInfo.currentlyLoadedPlayer.GetPlayerIndex();
        var builtIn = new TeamCharacteristics(teamSelect.Value).GetPlayerByIndex(index)!;
        listOrder[listOrder.IndexOf(pInfo.currentlyLoadedPlayer)] = builtIn;
        currentTeam.UpdatePlayer(index, builtIn);
        LoadFilteredPlayersIntoUI(index);
        CloseLightboxes();
    }

    public void LoadDefaultTeam()
    {
        SavedGameManager.self.DeleteTeamCharacteristics(teamSelect.Value);
        LoadSelectedTeam();
        CloseLightboxes();
    }

    protected override void OnFirstFrame()
    {
        var allTeams = Enumerable.Range(0, TeamAssetManager.TotalCountOfTeams()).Select(TeamAssetManager.LoadTeamFile);
        teamSelect.SetOptions(allTeams.Select(static file => $"{file.GetCity()} {file.GetName()}"));
        LoadSelectedTeam();
        WidgetHost.Current.Focus.Select(teamSelect);
    }

    void LoadTeam(int highlightThisPlayerIndex)
    {
        currentTeam = SavedGameManager.self.LoadTeamCharacteristics(teamSelect.Value);
        listOrder = [.. currentTeam.currentRosterFile.GetAllPlayers()];
        teamLogo.Sprite = AssetManager.GetSmallTeamLogo(teamSelect.Value);
        teamLogoBackground.Color = currentTeam.GetLogoBackground();
        RatingBar.ShowAll(ratings, currentTeam.CalculateTeamRatings());
        ActivateSortedColumn(null);
        LoadFilteredPlayersIntoUI(highlightThisPlayerIndex);
    }

    void Sort<TKey>(string field, Func<PlayerCharacteristics, TKey> key)
    {
        listOrder = [.. sortHighToLow ? listOrder.OrderByDescending(key) : listOrder.OrderBy(key)];
        ActivateSortedColumn(field);
        LoadFilteredPlayersIntoUI(-1);
        sortHighToLow = !sortHighToLow;
    }

    void ActivateSortedColumn(string? field)
    {
        foreach (var header in sortableColumns)
            header.Icon = header.Name != field ? null : sortHighToLow ? Icon.Up : Icon.Down;
    }
}
