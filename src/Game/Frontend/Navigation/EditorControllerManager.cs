namespace ZentrikFootball;

/// <summary>What keys and player one's controller do on both editors of the title scene. It sits on the editor's window.</summary>
public abstract class EditorControllerManager : Component
{
    public TitleScreenScript titleScreenScript = null!;

    bool haveSetupController;

    protected static UserManager Users => UserManager.instance;

    protected abstract CachedTeamEditor Editor { get; }

    /// <summary>Closes the innermost open dialog; with none open, asks about changes that are not saved.</summary>
    /// <returns>False when the editor may be left.</returns>
    public bool CloseTopLayer()
    {
        if (Editor.confirmReset.IsShown)
            Editor.confirmReset.Hide();
        else if (Editor.confirmLeave.IsShown)
            Editor.confirmLeave.Hide();
        else if (!CloseWindow())
        {
            if (Editor.FindQuestion() is not { } question)
                return false;
            question.Show();
        }
        return true;
    }

    /// <returns>False when no window of the editor is open.</returns>
    protected abstract bool CloseWindow();

    protected abstract void Leave();

    /// <summary>The commands that keys and controller share.</summary>
    protected abstract void ReadCommands(MenuInput input);

    /// <summary>The buttons that only a controller has.</summary>
    protected virtual void ReadController()
    {
        if (Users.Action4WasPressed(Player.One) && Editor.defaultTeamControllerButton.ActiveSelf)
            Editor.confirmReset.Show();
        if (Users.StartWasPressed(Player.One))
            Editor.SaveTeamToFile();
    }

    /// <summary>The first frame in controller mode reads no buttons, so the press that opened the editor does nothing in it.</summary>
    protected override void OnEnabled() => haveSetupController = false;

    protected override void OnFrame()
    {
        if (TitleScreenScript.IsLoading)
            return;
        var usingController = titleScreenScript.navigation.usingController;
        if (usingController && !haveSetupController)
        {
            haveSetupController = true;
            return;
        }
        if (usingController && Users.Action2WasPressed(Player.One) && !WidgetHost.Current.ConsumedBack)
        {
            if (titleScreenScript.confirmExit.IsShown)
                titleScreenScript.HideConfirmExit();
            else if (!CloseTopLayer())
                Leave();
            return;
        }
        if (Editor.IsDialogOpen || TitleScreenScript.IsCovered)
            return;
        if (MenuInput.One.Pressed(Key.F5))
            Editor.SaveTeamToFile();
        ReadCommands(MenuInput.One);
        if (usingController)
            ReadController();
    }
}
