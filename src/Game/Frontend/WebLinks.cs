namespace ZentrikFootball;

/// <summary>The web pages that the menus link to, from the table "frontend/links". A link without an address is not shown.</summary>
static class WebLinks
{
    const float ButtonWidth = 240, Gap = 8;

    /// <summary>Adds a button for each configured link of a page, in rows from the top of the area.</summary>
    public static void AddButtons(Layout area, string page)
    {
        var rows = World.Current.Assets.Get<Table>("frontend/links")?.Rows ?? [];
        var columns = Math.Max(1, (int)((area.Width + Gap) / (ButtonWidth + Gap)));
        foreach (var (i, link) in rows.Where(row => row["page"] == page && row.Has("address")).Index())
        {
            var x = i % columns * (ButtonWidth + Gap);
            var y = i / columns * (Measures.ControlHeight + Gap);
            var button = area.Button(x, y, ButtonWidth, link["caption"], () => World.Current.Display.OpenLink(link["address"]));
            button.SceneObject.Name = link["link"];
        }
    }
}
