namespace ZentrikFootball;

public sealed partial class GUIManager
{
    static GUI_PrePlayWindow OffenseWindow => Game.Offense.PrePlayWindow;

    static GUI_PrePlayWindow DefenseWindow => Game.Defense.PrePlayWindow;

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
            OffenseWindow.ShowCancelControls();
    }

    /// <summary>Backs out of the current hot route, defensive assignment or shift.</summary>
    public void CancelAction()
    {
        var hud = MatchUIManager.instance;
        if (hud.hotRouteScript.selectingHTRec)
        {
            OffenseWindow.ShowOffensiveControls();
            hud.ShowOffensiveMobileButtons();
        }
        else if (hud.defensiveHotRoutes.isSelectingPlayer || DefenseWindow.shiftControls.IsActive)
        {
            DefenseWindow.ShowDefensiveControls();
        }
    }

    /// <summary>Brings both pre-play windows back to their main panels.</summary>
    void CancelAdjustments()
    {
        CancelAction();
        if (prePlayWindow.IsAdjusting || prePlayWindowP2.IsAdjusting)
            ShowPrePlayOptions();
    }
}
