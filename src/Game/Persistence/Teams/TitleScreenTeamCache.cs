namespace ZentrikFootball;

/// <summary>The teams that the editors of the title screen work on, each loaded once, with the user's changes.</summary>
public sealed class TitleScreenTeamCache : SingletonBehaviour<TitleScreenTeamCache>
{
    readonly Dictionary<int, TeamCharacteristics> teams = [];

    public TeamCharacteristics GetTeam(int teamIndex)
    {
        if (!teams.TryGetValue(teamIndex, out var team))
            teams[teamIndex] = team = SavedGameManager.self.LoadTeamCharacteristics(teamIndex);
        return team;
    }

    public void SetTeam(int index, TeamCharacteristics newTeam) => teams[index] = newTeam;

    /// <summary>Throws the changes away, saved or not.</summary>
    public void ResetTeamToDefault(int index) => SavedGameManager.self.DeleteTeamCharacteristics(index);

    /// <inheritdoc cref="ResetTeamToDefault"/>
    public void ResetAllTeamsToDefault()
    {
        SavedGameManager.self.DeleteAllTeamCharacteristics();
        teams.Clear();
    }

    internal static void ForgetTeam(int index)
    {
        if (Exists())
            instance.teams.Remove(index);
    }
}
