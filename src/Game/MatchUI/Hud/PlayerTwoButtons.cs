using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Shows player two's buttons between the call and the snap.</summary>
public sealed class PlayerTwoButtons : Component
{
    public SceneObject snapPlate = null!, defenderSwitch = null!, playArtButton = null!;
    public Button snapButton = null!;

    protected override void OnLateFrame()
    {
        var isLinedUp = Hud.showOffensivePlayArtButton.IsActive || Hud.showDefensivePlayArtButton.IsActive;
        playArtButton.SetActive(isLinedUp);
        snapPlate.SetActive(isLinedUp && Game.IsPlayerTwoOnOffense);
        snapButton.IsInteractable = Game.AllowSnap;
        defenderSwitch.SetActive(isLinedUp && Game.IsPlayerTwoOnDefense);
    }
}
