using System;

namespace ZentrikFootball;

public sealed partial class Plays
{
    public static readonly string[] offensivePlaybookNames = ["AIR RAID", "POWER RUN", "WEST COAST", "PISTOL", "SINGLEBACK"];
    public static readonly string[] defensivePlaybookNames = ["THREE FOUR", "FOUR THREE"];

    // Player one is the user, player two the computer or a second user. Empty until a match is set up.
    public List<FormationData> offPlaybookP1 = [], offPlaybookP2 = [], defPlaybookP1 = [], defPlaybookP2 = [];

    public void SetOffensivePlaybookP1(string? playbook)
    {
        offPlaybookP1 = FindOffensive(playbook) ?? Default(playbook, "Offensive", 1, playbook_Singleback);
        SetPlayCategories_Offense(isPlayerOne: true);
    }

    public void SetOffensivePlaybookP2(string? playbook)
    {
        offPlaybookP2 = FindOffensive(playbook) ?? Default(playbook, "Offensive", 2, playbook_AllOffPlays);
        SetPlayCategories_Offense(isPlayerOne: false);
    }

    public void SetDefensivePlaybookP1(string? playbook)
    {
        defPlaybookP1 = FindDefensive(playbook) ?? Default(playbook, "Defensive", 1, playbook_AllDefPlays);
        SetPlayCategories_Defense(isPlayerOne: true);
    }

    public void SetDefensivePlaybookP2(string? playbook)
    {
        defPlaybookP2 = FindDefensive(playbook) ?? Default(playbook, "Defensive", 2, playbook_FourThree);
        SetPlayCategories_Defense(isPlayerOne: false);
    }

    /// <summary>Its place in the list that screens step through; 0 for a name that is not in it.</summary>
    public int GetOffensivePlaybookIndex(string playbook) => IndexOf(playbook, offensivePlaybookNames, "Offensive");

    /// <inheritdoc cref="GetOffensivePlaybookIndex"/>
    public int GetDefensivePlaybookIndex(string playbook) => IndexOf(playbook, defensivePlaybookNames, "Defensive");

    List<FormationData>? FindOffensive(string? name) => name?.ToUpperInvariant() switch
    {
        "AIR RAID" => playbook_AirRaid,
        "POWER RUN" => playbook_PowerRun,
        "WEST COAST" => playbook_WestCoast,
        "PISTOL" => playbook_Pistol,
        "SINGLEBACK" => playbook_Singleback,
        "ALL" => playbook_AllOffPlays,
        _ => null,
    };

    List<FormationData>? FindDefensive(string? name) => name?.ToUpperInvariant() switch
    {
        "THREE FOUR" => playbook_ThreeFour,
        "FOUR THREE" => playbook_FourThree,
        "ALL" => playbook_AllDefPlays,
        _ => null,
    };

    static List<FormationData> Default(string? name, string side, int player, List<FormationData> playbook)
    {
        Log.Info($"No {side} Playbook Found For Player {player} With Name: {name?.ToUpperInvariant()}. Setting default playbook.");
        return playbook;
    }

    static int IndexOf(string name, string[] names, string side)
    {
        var index = Array.IndexOf(names, name);
        if (index >= 0)
            return index;
        Log.Info($"{side} playbook: {name} not found in master list. Returning 0");
        return 0;
    }
}
