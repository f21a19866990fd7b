using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Shows player two's buttons between the call and the snap.</summary>
public sealed class PlayerTwoButtons : Component
{
    public SceneObject snapPlate = null!, defenderSwitch = null!, playArtButton = null!;

    protected override void OnLateFrame()
    {
        // A hot route hides the buttons of its own player alone.
        var isPickingRoute = Game.Offense.PrePlayWindow.IsChoosing;
        var isLinedUp = Hud.showOffensivePlayArtButton.IsActive || Hud.showDefensivePlayArtButton.IsActive
            || isPickingRoute && Game.IsPlayerOneOnOffense;
        var isShownToOffense = isLinedUp && Game.IsPlayerTwoOnOffense && !isPickingRoute;
        playArtButton.SetActive(isShownToOffense || isLinedUp && Game.IsPlayerTwoOnDefense);
        snapPlate.SetActive(isShownToOffense);
        // A kick has no play art. The kick meter shows as long as player one has lined up for it.
        var awaitsKick = Game.IsNotKickoff && Match.kickScript.kickMeter.IsActive;
        defenderSwitch.SetActive((isLinedUp || awaitsKick) && Game.IsPlayerTwoOnDefense);
    }
}
