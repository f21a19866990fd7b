namespace ZentrikFootball;

/// <summary>The champion of a tier beside its trophy.</summary>
sealed class TeamChampionSlot(Layout tile)
{
    readonly TeamPlate plate = new(tile, 0, 0, 130, 120);
    readonly Image trophy = tile.Picture(130, 8, 104, 104);
    readonly Label title = tile.Caption(6, 140, tile.Width - 12, "", Align.Center);
    readonly Label city = tile.Text(6, 164, tile.Width - 12, "", TextStyle.Subheading, Align.Center);

    public void Show(int team, int tier, int year)
    {
        plate.Show(team);
        trophy.Show(HubArt.Trophy(tier));
        title.Text = tier == 1 ? $"{year} LEAGUE CHAMPIONS" : $"{year} TIER {tier} CHAMPIONS";
        city.Text = HubText.City(team);
    }
}
