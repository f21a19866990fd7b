namespace ZentrikFootball;

/// <summary>Players in order. A player's list position and his player index are different things.</summary>
public sealed class RosterFile
{
    readonly List<PlayerCharacteristics> players = [];

    public RosterFile() { }

    /// <summary>Everybody of a roster, with his slot for player index. What a team file doesn't know is left behind.</summary>
    public RosterFile(TeamAttributes roster)
    {
        for (var slot = 0; slot < roster.playersOnRoster; slot++)
        {
            if (roster.pos[slot] == Position.None)
                continue;
            var player = new PlayerCharacteristics { FIRSTNAME = roster.firstName[slot], LASTNAME = roster.lastName[slot] };
            player.SetPlayerIndex(slot);
            player.SetPosition(roster.position[slot]);
            foreach (var characteristic in TeamAttributes.Numeric)
                player.Set(characteristic, roster[characteristic][slot]);
            players.Add(player);
        }
    }

    public int Length() => players.Count;

    public PlayerCharacteristics GetPlayerAt(int i) => players[i];

    public List<PlayerCharacteristics> GetAllPlayers() => players;

    public void AddPlayer(PlayerCharacteristics player) => players.Add(player);

    /// <summary>The place of the first player with that player index; -1 when there is none.</summary>
    public int GetPlayerPosByIndex(int playerIndex)
    {
        for (var place = 0; place < players.Count; place++)
            if (players[place].GetPlayerIndex() == playerIndex)
                return place;
        return -1;
    }

    /// <summary>Null when nobody has that player index.</summary>
    public PlayerCharacteristics? GetPlayerByIndex(int playerIndex) =>
        GetPlayerPosByIndex(playerIndex) is >= 0 and var place ? players[place] : null;

    /// <summary>Takes the place of the player with that player index; without one nothing happens.</summary>
    public void SetPlayer(int playerIndex, PlayerCharacteristics player)
    {
        if (GetPlayerPosByIndex(playerIndex) is >= 0 and var place)
            players[place] = player;
    }
}
