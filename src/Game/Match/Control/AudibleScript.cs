using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Lets a user change his play at the line. <see cref="GUIManager"/> keeps the match standing still meanwhile.</summary>
public sealed class AudibleScript : Component
{
    /// <param name="player">1 or 2.</param>
    public void ShowAudibles(int player)
    {
        var side = MatchSide.Of(isUser: player == 1);
        var playbook = side.PlayCalling;
        Gui.SetPlaySelectDelay();
        Match.DisallowSnap();
        if (side.IsOnOffense)
            playbook.HideFlipBtns();
        playbook.audible = true;
        playbook.HideFormationSelectWindow();
        playbook.ShowPlaySelectWindow();
        playbook.HideSubstitutionButton();
        foreach (var other in PlayCallingScreens.Sides)
            if (other == side || !other.PrePlayWindow.IsAdjusting) // the other player goes on with his hot route or assignment
                other.PrePlayWindow.Hide();
        Hud.HideMobileButtons();
    }

    public void HideAudibles(Player p)
    {
        MatchSide.Of(p).PlayCalling.HidePlaybook();
        if (Game.IsPlaybookVisible)
            return;
        Match.AllowSnap(0);
        Gui.ShowPrePlayOptions();
    }
}
