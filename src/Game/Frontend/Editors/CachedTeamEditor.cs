namespace ZentrikFootball;

/// <summary>
/// What the player editor and the team editor share: both page through the cached teams, change them in place, and write all that
/// were changed when the player saves.
/// </summary>
public abstract class CachedTeamEditor : Component
{
    public Label selectedTeam = null!;
    public Image teamImage = null!;
    public KeyboardManager keyboard = null!;

    // Each button exists twice: for pointer and keyboard, and with its glyph for the controller.
    public Label saveTeamKeyboardButtonText = null!, saveTeamControllerButtonText = null!;
    public SceneObject defaultTeamButton = null!, defaultTeamControllerButton = null!;

    public Confirmation confirmReset = null!, confirmLeave = null!;

    public int currentlySelectedTeamIndex { get; protected set; }

    /// <summary>An on-screen keyboard or a question covers the editor, whose own keys then rest.</summary>
    public virtual bool IsDialogOpen => keyboard.IsShown || confirmReset.IsShown || confirmLeave.IsShown;

    protected static TitleScreenTeamCache Teams => TitleScreenTeamCache.instance;

    public TeamCharacteristics GetCurrentlyLoadedTeam() => Teams.GetTeam(currentlySelectedTeamIndex);

    public abstract void ChangeTeams(int teamIndex);

    /// <summary>Goes to the next team for 1 and to the previous one for -1, wrapping at both ends.</summary>
    public void StepTeam(int step) => ChangeTeams(Cycle.Step(currentlySelectedTeamIndex, step, AssetManager.instance.totalTeams));

    public void MarkTeamUnsaved() => MarkTeamUnsaved(currentlySelectedTeamIndex);

    public void MarkTeamSaved() => MarkSaveButtons("", Color.White);

    /// <summary>Saves every changed team, not only the one on show.</summary>
    public virtual void SaveTeamToFile()
    {
        Teams.SaveChanges();
        ShowResetButtons();
        MarkTeamSaved();
    }

    /// <summary>Drops the shown team's changes, saved or not.</summary>
    public virtual void ResetToDefaultTeam()
    {
        confirmReset.Hide();
        Teams.ResetTeamToDefault(currentlySelectedTeamIndex);
        ShowResetButtons();
        if (!Teams.HasUnsavedChanges)
            MarkTeamSaved();
    }

    /// <summary>The question before the editor is left. Null when everything is saved.</summary>
    public Confirmation? FindQuestion() => Teams.HasUnsavedChanges ? confirmLeave : null;

    public void LeaveWithoutSaving()
    {
        confirmLeave.Hide();
        Teams.DropChanges();
        TitleScreenScript.instance.ShowMainMenu_CustomizeSection();
    }

    protected void MarkTeamUnsaved(int teamIndex)
    {
        Teams.MarkChanged(teamIndex);
        if (Teams.HasUnsavedChanges)
            MarkSaveButtons("*", Palette.Yellow);
        else
            MarkTeamSaved();
    }

    /// <summary>Makes a team the current one and shows its name, and the reset buttons if it has a saved edit.</summary>
    protected TeamCharacteristics SetCurrentTeam(int teamIndex)
    {
        currentlySelectedTeamIndex = teamIndex;
        var team = GetCurrentlyLoadedTeam();
        selectedTeam.Text = team.GetFullDisplayName();
        ShowResetButtons();
        if (!Teams.HasUnsavedChanges)
            MarkTeamSaved();
        return team;
    }

    void ShowResetButtons()
    {
        var isShown = SavedGameManager.self.TeamCharacteristicsOverrideExists(currentlySelectedTeamIndex);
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
