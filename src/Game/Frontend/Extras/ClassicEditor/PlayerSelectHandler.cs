namespace ZentrikFootball;

/// <summary>The list of the classic player editor.</summary>
public sealed class PlayerSelectHandler : Component
{
    [Length(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER)] public PlayerLineHandler[] playerLinesInUI = [];

    public IEnumerable<PlayerLineHandler> ActiveLines => playerLinesInUI.Where(static line => line.SceneObject.ActiveSelf);

    internal WideTable Table { get; set; } = null!;

    /// <summary>Null when the filter hides that player.</summary>
    public PlayerLineHandler? LineOf(int playerIndex) => ActiveLines.FirstOrDefault(line => line.loadedPlayersIndex == playerIndex);

    public void ShowPlayers(List<PlayerCharacteristics> players)
    {
        for (var i = 0; i < playerLinesInUI.Length; i++)
        {
            playerLinesInUI[i].SceneObject.SetActive(i < players.Count);
            if (i < players.Count)
                playerLinesInUI[i].ShowPlayer(players[i]);
        }
    }

    public void deselectAllRows()
    {
        foreach (var line in playerLinesInUI)
            line.ShowAsDefault();
    }

    protected override void OnLateFrame() => Table.MoveHeader();
}
