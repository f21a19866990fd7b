namespace ZentrikFootball;

/// <summary>A team that played for a place in a tier, and where it plays next year.</summary>
sealed class TeamPromotionSlot(Layout tile)
{
    readonly TeamPlate plate = new(tile, 0, 0, 68, tile.Height);
    readonly Label city = tile.Caption(80, 19, 190, "");
    readonly Label result = tile.Text(80, 43, 190, "", TextStyle.Label);
    readonly Image tierLogo = tile.Picture(tile.Width - 56, 7, 48, 48);
    readonly Sketch up = tile.Symbol(tile.Width - 84, 19, 24, Icon.Up, Palette.Green);
    readonly Sketch down = tile.Symbol(tile.Width - 84, 19, 24, Icon.Down, Palette.Red);

    public void Show(int team, int from, int to)
    {
        plate.Show(team);
        city.Text = HubText.City(team);
        result.Text = $"{(to < from ? "PROMOTED TO" : to > from ? "DEMOTED TO" : "REMAINS IN")} TIER {to}";
        tierLogo.Show(HubArt.TierLogo(to));
        up.Enabled = to < from;
        down.Enabled = to > from;
    }
}
