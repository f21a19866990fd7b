using System;

namespace ZentrikFootball;

/// <summary>Sits on the options window: turns its tabs with bumpers and triggers and closes it with the back button.</summary>
public sealed class ControllerManagerOptions : Component
{
    public GUI_OptionsMenu guiOptionsScript = null!;

    /// <returns>False when the player pressed no bumper or trigger.</returns>
    public bool HandleBumperPress(Player player)
    {
        var input = new MenuInput(player);
        var step = input.Bumper < 0 || input.Trigger < 0 ? -1 : Math.Max(input.Bumper, input.Trigger);
        if (step == 0)
            return false;
        StepPage(step);
        return true;
    }

    /// <summary>Goes one tab back or on, without wrapping.</summary>
    public void StepPage(int step)
    {
        var menu = guiOptionsScript;
        SceneObject[] tabs = [menu.audioContent, menu.videoContent, menu.gameContent, menu.penaltyContent, menu.modsContent];
        Action[] show = [menu.ShowAudioContent, menu.ShowVideoContent, menu.ShowGameContent, menu.ShowPenaltyContent, menu.ShowModsContent];
        var next = Array.FindIndex(tabs, static tab => tab && tab.ActiveSelf) + step;
        if (next >= 0 && next < menu.tabs.Length)
            show[next]();
    }

    protected override void OnFrame()
    {
        var title = ControllerManagerTitle.self;
        var asksToQuit = title && title.main.confirmExit.IsShown;
        if (!asksToQuit && !guiOptionsScript.confirmDelete.IsShown && !HandleBumperPress(Player.One))
            HandleBumperPress(Player.Two);
        var users = UserManager.instance;
        if (!users.Action2WasPressed(Player.One) && !users.Action2WasPressed(Player.Two) || WidgetHost.Current.ConsumedBack)
            return;
        if (asksToQuit)
            title.main.HideConfirmExit();
        else if (guiOptionsScript.confirmDelete.IsShown)
            guiOptionsScript.HideConfirmDeleteWindow();
        else
            guiOptionsScript.HideWindow();
    }
}
