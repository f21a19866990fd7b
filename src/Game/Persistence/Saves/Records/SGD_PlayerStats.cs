/*
 * Keeps season figures per team and for the practice squad, in a form that MemoryPack serializes.
 */
using MemoryPack;

namespace ZentrikFootball;

/// <summary>What the players of a franchise did this season, by team index.</summary>
[MemoryPackable(GenerateType.VersionTolerant, SerializeLayout.Sequential)]
public sealed partial class SGD_PlayerStats
{
    /// <summary>
    /// Sequential layout numbers the members by declaration, so a new one belongs after
    /// practiceSquad, or older data would be misread.
    /// </summary>
    public PlayerStats[] playerStats = [];
    public PlayerStats practiceSquad = new(0);

    public PlayerStats GetPlayerStats(int i) => playerStats[i];

    public void SavePlayerStats(PlayerStats s, int i) => playerStats[i] = s;

    public void SaveAllPlayerStats(PlayerStats[] s) => playerStats = s;

    public PlayerStats GetPSquadPlayerStats() => practiceSquad;

    public void SavePSquadPlayerStats(PlayerStats s) => practiceSquad = s;
}
