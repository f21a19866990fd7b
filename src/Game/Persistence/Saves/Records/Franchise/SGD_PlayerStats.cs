/*
 * Keeps season figures per team and, apart from them, for the practice squad; the team array
 * starts empty, so it must be set whole before indexing works.
 */
namespace ZentrikFootball;

/// <summary>What the players of a franchise did this season, by team index.</summary>
public sealed class SGD_PlayerStats : SavedGameData
{
    public PlayerStats[] playerStats = [];
    public PlayerStats practiceSquad = new(0);

    public PlayerStats GetPlayerStats(int i) => playerStats[i];

    public void SavePlayerStats(PlayerStats s, int i) => playerStats[i] = s;

    public void SaveAllPlayerStats(PlayerStats[] s) => playerStats = s;

    public PlayerStats GetPSquadPlayerStats() => practiceSquad;

    public void SavePSquadPlayerStats(PlayerStats s) => practiceSquad = s;

    /// <summary>
    /// The practice squad is held to the same roster length as a team.
    /// </summary>
    internal override bool IsValid() => playerStats.Length == TeamAssetManager.NUMBER_OF_BASE_TEAMS
        && playerStats.Append(practiceSquad).All(static team => SavedArrays.HaveLength(team, TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER));
}
