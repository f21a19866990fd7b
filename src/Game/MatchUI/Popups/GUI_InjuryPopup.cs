using System.Collections;

namespace ZentrikFootball;

/// <summary>Reports an injury, or a player's return from one, a moment after the play.</summary>
public sealed class GUI_InjuryPopup : Component
{
    // Game seconds.
    const float ShowDelay = 2;
    const float SecondsShown = 6;

    public PlayerStrip injuredPlayer = null!, returningPlayer = null!;
    public Label injuredPlayerInjury_Txt = null!, injuredExpectedReturn_Txt = null!;

    public static string DescribeReturn(Injury injury) => injury.weeksRemaining < 1 ? "EXPECTED TO RETURN" : "NOT EXPECTED TO RETURN";

    public void ShowInjuredPlayer(TeamAttributes teamAttributes, int playerIndex, bool isUserTeam)
    {
        var injury = teamAttributes.injury[playerIndex]!;
        Fill(injuredPlayer, teamAttributes, playerIndex, isUserTeam);
        injuredPlayerInjury_Txt.Text = injury.injuryCategory ?? "";
        injuredExpectedReturn_Txt.Text = DescribeReturn(injury);
        StartRoutine(ShowBriefly(injuredPlayer));
    }

    public void ShowReturningPlayer(TeamAttributes teamAttributes, int playerIndex, bool isUserTeam)
    {
        Fill(returningPlayer, teamAttributes, playerIndex, isUserTeam);
        StartRoutine(ShowBriefly(returningPlayer));
    }

    static void Fill(PlayerStrip strip, TeamAttributes roster, int slot, bool isUserTeam)
    {
        MatchSide.Of(isUserTeam).Show(strip.logo, strip.background);
        strip.posAndNumber.Text = $"{roster.pos[slot]} #{roster.number[slot]}";
        strip.playerName.Text = roster.GetFirstLetterAndLastName(slot);
    }

    IEnumerator ShowBriefly(PlayerStrip strip)
    {
        yield return RoutineUtil.WaitAtDefaultSpeed(ShowDelay);
        if (GUIManager.instance.IsAtBreak)
            yield break;
        if (strip == injuredPlayer)
            AudioManager.self.commentary.announcer.PlayInjuredPlayer();
        strip.popup.SetActive(true);

        // It would cover the receivers, so the snap ends it early, and so does a break, which has a screen of its own.
        var shown = 0f;
        for (; shown < SecondsShown && !Game.IsPlayActive && !GUIManager.instance.IsAtBreak; shown += RoutineUtil.DefaultSpeedDelta)
            yield return null;
        strip.popup.SetActive(false);
    }

    /// <summary>The widgets that both popups have.</summary>
    public sealed class PlayerStrip
    {
        public SceneObject popup = null!;
        public Image logo = null!, background = null!;
        public Label posAndNumber = null!, playerName = null!;
    }
}
