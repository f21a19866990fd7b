namespace ZentrikFootball;

/// <summary>The ratings of one player that have changed since last year, by their full names.</summary>
sealed class RatingChanges
{
    const int Columns = 3, Rows = 4;

    readonly (Layout Tile, Label Name, Label Change)[] places;
    readonly Label unchanged;

    public RatingChanges(Layout panel)
    {
        var stepX = (panel.Width - 16) / Columns;
        var stepY = (panel.Height - 20) / Rows;
        unchanged = panel.Text(0, panel.Height / 2, panel.Width, "", TextStyle.Body, Align.Center,
            Palette.LightGray);
        places = [.. Enumerable.Range(0, Columns * Rows).Select(i =>
        {
            var tile = panel.Tile(12 + i / Rows * stepX, 12 + i % Rows * stepY, stepX - 8, stepY - 4);
            return (tile, tile.Text(14, tile.Height / 2, tile.Width - 100, "", TextStyle.Label),
                tile.Text(tile.Width - 86, tile.Height / 2, 72, "", TextStyle.Button, Align.Right));
        })];
    }

    /// <param name="changes">Attribute indexes with their change, those first that matter most.</param>
    /// <param name="whenEmpty">Why there are none.</param>
    public void Show(List<(int Attribute, int Change)> changes, string whenEmpty)
    {
        unchanged.Text = changes.Count == 0 ? whenEmpty : "";
        foreach (var (i, place) in places.Index())
            place.Tile.SceneObject.SetActive(i < changes.Count);
        foreach (var ((_, name, label), (attribute, change)) in places.Zip(changes))
        {
            name.Text = RatingLegend.NameOf(attribute);
            label.Show(HubText.Signed(change), change > 0 ? Palette.Green : Palette.Red);
            label.Icon = change > 0 ? Icon.Up : Icon.Down;
        }
    }
}
