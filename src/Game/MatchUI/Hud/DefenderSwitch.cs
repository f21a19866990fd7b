namespace ZentrikFootball;

/// <summary>The buttons that step through a player's defenders before the snap. They are off while their keys work a panel.</summary>
public sealed class DefenderSwitch : Component
{
    public Button[] buttons = [];

    protected override void OnLateFrame()
    {
        foreach (var button in buttons)
            button.IsInteractable = PlayersManager.instance.allowPlayerCycle;
    }
}
