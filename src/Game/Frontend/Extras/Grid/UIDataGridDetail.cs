namespace ZentrikFootball;

/// <summary>The selected player above the grid.</summary>
public sealed class UIDataGridDetail
{
    public Image playerImage = null!;
    public Label playerName = null!, playerJersey = null!, playerHeight = null!, playerWeight = null!, playerAge = null!;

    public void SetPlayer(PlayerCharacteristics player)
    {
        playerImage.Sprite = PortraitManager.self.LoadPlayerPortrait(player.GetSkin(), player.GetPortrait());
        playerName.Text = $"{player.FIRSTNAME} {player.LASTNAME}";
        playerJersey.Text = $"{player.GetJerseyNumber()}";
        playerHeight.Text = player.GetFormattedHeight();
        playerWeight.Text = $"{player.GetWeight()}";
        playerAge.Text = $"{player.GetAge()}";
    }
}
