namespace ZentrikFootball;

public sealed partial class GUIManager
{
    public void ShowPrePlayOptions()
    {
        prePlayWindow.ReturnToMainPrePlayControls();
        if (Game.IsPlayerVsPlayer)
            prePlayWindowP2.ReturnToMainPrePlayControls();
    }

    public void HidePrePlayOptions() => HidePrePlayWindows();

    public void HidePrePlayWindows()
    {
        prePlayWindow.Hide();
        prePlayWindowP2.Hide();
    }

    public void ShowCancelOption()
    {
        if (Game.Offense.HasUser)
            Game.Offense.PrePlayWindow.ShowCancelControls();
    }
}
