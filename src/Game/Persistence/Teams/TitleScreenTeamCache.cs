using System;
using System.IO;

namespace ZentrikFootball;

/// <summary>The teams that the editors of the title screen work on, each loaded once, with the user's changes.</summary>
public sealed class TitleScreenTeamCache : SingletonBehaviour<TitleScreenTeamCache>
{
    readonly Dictionary<int, TeamCharacteristics> teams = [];

    /// <summary>Indexes of the teams with changes that are not saved.</summary>
    readonly HashSet<int> changed = [];

    /// <summary>The loaded teams as they are saved.</summary>
    readonly Dictionary<int, byte[]> savedStates = [];

    public bool HasUnsavedChanges => changed.Count > 0;

    public TeamCharacteristics GetTeam(int teamIndex)
    {
        if (teams.TryGetValue(teamIndex, out var known))
            return known;
        var team = teams[teamIndex] = SavedGameManager.self.LoadTeamCharacteristics(teamIndex);
        savedStates[teamIndex] = Serialize(team);
        return team;
    }

    public void SetTeam(int index, TeamCharacteristics newTeam) => teams[index] = newTeam;

    /// <summary>To be called after every edit. A team that is again as it was saved has no changes.</summary>
    public void MarkChanged(int index)
    {
        if (Serialize(GetTeam(index)).AsSpan().SequenceEqual(savedStates.GetValueOrDefault(index)))
            changed.Remove(index);
        else
            changed.Add(index);
    }

    public void SaveChanges()
    {
        foreach (var index in changed)
        {
            SavedGameManager.self.SaveTeamCharacteristics(GetTeam(index));
            savedStates[index] = Serialize(GetTeam(index));
        }
        changed.Clear();
    }

    /// <summary>The teams are again as they were last saved.</summary>
    public void DropChanges()
    {
        foreach (var index in changed)
            teams.Remove(index);
        changed.Clear();
    }

    /// <summary>Throws the changes away, saved or not.</summary>
    public void ResetTeamToDefault(int index) => SavedGameManager.self.DeleteTeamCharacteristics(index);

    /// <inheritdoc cref="ResetTeamToDefault"/>
    public void ResetAllTeamsToDefault()
    {
        SavedGameManager.self.DeleteAllTeamCharacteristics();
        teams.Clear();
        changed.Clear();
    }

    internal static void ForgetTeam(int index)
    {
        if (!Exists())
            return;
        instance.teams.Remove(index);
        instance.changed.Remove(index);
    }

    static byte[] Serialize(TeamCharacteristics team)
    {
        var record = new SGD_TeamCharacteristics();
        record.LoadTeamIntoSGDFormat(team);
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        SaveFile.Serialize(record, writer);
        return stream.ToArray();
    }
}
