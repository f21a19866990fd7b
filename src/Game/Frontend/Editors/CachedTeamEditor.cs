namespace ZentrikFootball;

/// <summary>
/// What the player editor and the team editor share: both page through the cached teams, change them in place, and write one only
/// when it is saved.
/// </summary>
public abstract class CachedTeamEditor : Component
{
    public Label selectedTeam = null!;
    public Image teamImage = null!;
    public KeyboardManager keyboard = null!;

    // Each button exists twice: for pointer and keyboard, and with its glyph for the controller.
    public Label saveTeamKeyboardButtonText = null!, saveTeamControllerButtonText = null!;
    public SceneObject defaultTeamButton = null!, defaultTeamControllerButton = null!;

    public int currentlySelectedTeamIndex { get; protected set; }

    public TeamCharacteristics GetCurrentlyLoadedTeam() => TitleScreenTeamCache.instance.GetTeam(currentlySelectedTeamIndex);

    public abstract void ChangeTeams(int teamIndex);

    /// <summary>Goes to the next team for 1 and to the previous one for -1, wrapping at both ends.</summary>
    public void StepTeam(int step) => ChangeTeams(Cycle.Step(currentlySelectedTeamIndex, step, AssetManager.instance.totalTeams));

    public void MarkTeamUnsaved() => MarkSaveButtons("*", Palette.Yellow);

    public void MarkTeamSaved() => MarkSaveButtons("", Color.White);

    public virtual void SaveTeamToFile()
    {
        SavedGameManager.self.SaveTeamCharacteristics(GetCurrentlyLoadedTeam());
        ShowResetButtons(true);
        MarkTeamSaved();
    }

    /// <summary>Drops the shown team's changes, saved or not, without asking.</summary>
    public virtual void ResetToDefaultTeam()
    {
        TitleScreenTeamCache.instance.ResetTeamToDefault(currentlySelectedTeamIndex);
        ShowResetButtons(false);
    }

    /// <summary>Makes a team the current one and shows its name, and the reset buttons if it has a saved edit.</summary>
    protected TeamCharacteristics SetCurrentTeam(int teamIndex)
    {
        currentlySelectedTeamIndex = teamIndex;
        var team = GetCurrentlyLoadedTeam();
        selectedTeam.Text = team.GetFullDisplayName();
        ShowResetButtons(SavedGameManager.self.TeamCharacteristicsOverrideExists(teamIndex));
        return team;
    }

    void ShowResetButtons(bool isShown)
    {
        defaultTeamButton.SetActive(isShown);
        defaultTeamControllerButton.SetActive(isShown);
    }

    void MarkSaveButtons(string mark, Color color)
    {
        saveTeamControllerButtonText.Text = $"SAVE TEAM{mark}";
        saveTeamKeyboardButtonText.Text = $"SAVE{mark}";
        saveTeamControllerButtonText.Color = saveTeamKeyboardButtonText.Color = color;
    }
}
