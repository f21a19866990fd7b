namespace ZentrikFootball;

/// <summary>The teams that the editors of the title screen work on, each loaded once, with the user's changes.</summary>
public sealed class TitleScreenTeamCache : SingletonBehaviour<TitleScreenTeamCache>
{
    readonly Dictionary<int, TeamCharacteristics> teams = [];

    /// <summary>Indexes of the teams with changes that are not saved.</summary>
    readonly HashSet<int> changed = [];

    public bool HasUnsavedChanges => changed.Count > 0;

    public TeamCharacteristics GetTeam(int teamIndex)
    {
        if (!teams.TryGetValue(teamIndex, out var team))
            teams[teamIndex] = team = SavedGameManager.self.LoadTeamCharacteristics(teamIndex);
        return team;
    }

    public void SetTeam(int index, TeamCharacteristics newTeam) => teams[index] = newTeam;

    public void MarkChanged(int index) => changed.Add(index);

    public void SaveChanges()
    {
        foreach (var index in changed)
            SavedGameManager.self.SaveTeamCharacteristics(GetTeam(index));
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
}
