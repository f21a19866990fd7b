namespace ZentrikFootball;

public sealed class PlayerEditorControllerManager : EditorControllerManager
{
    public PlayerEditor2018 playerEditorScript = null!;
    public Control initialEditorSelect = null!;

    protected override CachedTeamEditor Editor => playerEditorScript;

    public void SelectFirst_EditPlayer() => WidgetHost.Current.Focus.StartAt(initialEditorSelect);

    protected override bool CloseWindow()
    {
        var editor = playerEditorScript;
        if (editor.numpad.IsShown || editor.keyboard.IsShown)
            editor.CloseEditingTools();
        else if (editor.editPlayerWindow.IsActive)
            editor.HideEditPlayerWindow();
        else
            return false;
        return true;
    }

    protected override void Leave() => titleScreenScript.ReturnToPreviousMenu(1);

    protected override void ReadCommands(MenuInput input)
    {
        if (playerEditorScript.editPlayerWindow.IsActive)
            return;
        if (input.Bumper != 0)
            playerEditorScript.StepPlayerFilter(input.Bumper);
        if (input.Trigger != 0)
            playerEditorScript.StepTeam(input.Trigger);

        var table = playerEditorScript.Table;

        // On a line of the list the focus has nowhere to go sideways, so left and right bring the other columns into view.
        if (WidgetHost.Current.Focus.Current is { } focused && focused.Transform.IsDescendantOf(table.View.Transform))
            table.ScrollByStick(new(input.X, 0));
    }

    protected override void ReadController()
    {
        playerEditorScript.Table.ScrollByStick(Users.RightStick(Player.One));
        if (Users.ViewWasPressed(Player.One))
            Editor.SaveTeamToFile();
        base.ReadController();
    }
}
