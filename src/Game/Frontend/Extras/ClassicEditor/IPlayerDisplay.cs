namespace ZentrikFootball;

/// <summary>What the list and the detail panel of the classic player editor ask of their screen.</summary>
public interface IPlayerDisplay
{
    void setPlayerToInfoUI(int playerIndex);
    void deselectAllRows();
    void saveValuesToCurrentPlayer(PlayerCharacteristics pc);
    void SaveCurrentTeamToFile();

    /// <param name="highlightThisPlayerIndex">Negative for the first line.</param>
    void LoadFilteredPlayersIntoUI(int highlightThisPlayerIndex);

    void SetColorForAllLines(int playerToSelect);
    void setSelectUIStatus(string message);
    void setInfoUIStatus(string message);
    void setPlayerAsEdited(int playerIndex, string statName);
    List<string> getEditedFields(int playerIndex);
    void setLineUnedited(int playerIndex);
}
