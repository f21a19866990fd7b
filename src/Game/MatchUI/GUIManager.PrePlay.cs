namespace ZentrikFootball;

public sealed partial class GUIManager
{
    /// <summary>Whoever is adjusting something goes on with it.</summary>
    public void ShowPrePlayOptions()
    {
        if (!prePlayWindow.IsAdjusting)
            prePlayWindow.ReturnToMainPrePlayControls();
        if (Game.IsPlayerVsPlayer && !prePlayWindowP2.IsAdjusting)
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
