namespace ZentrikFootball;

public sealed class TeamEditorControllerManager : EditorControllerManager
{
    public TeamEditor teamEditorScript = null!;

    protected override CachedTeamEditor Editor => teamEditorScript;

    protected override bool CloseWindow()
    {
        var editor = teamEditorScript;
        if (editor.resetAllTeamsConfirmDialog.IsShown)
            editor.HideResetAllTeamsConfirm();
        else if (editor.keyboard.IsShown)
            editor.CloseEditingTools();
        else if (editor.offPlaybookDialog.IsActive)
            editor.HideOffensivePlaybookSelect();
        else if (editor.defPlaybookDialog.IsActive)
            editor.HideDefensivePlaybookSelect();
        else
            return false;
        return true;
    }

    protected override void Leave() => titleScreenScript.ShowMainMenu_CustomizeSection();

    protected override void ReadCommands(MenuInput input)
    {
        if (input.Trigger != 0)
            Editor.StepTeam(input.Trigger);
    }

    protected override void ReadController()
    {
        if (Users.Action3WasPressed(Player.One) && TeamEditor.IsThereAModifiedTeam())
            teamEditorScript.ShowResetAllTeamsConfirm();
        base.ReadController();
    }
}
