namespace ZentrikFootball;

static class QuarterCardLayout
{
    const float Height = 200;

    public static GUI_QuarterWindow Build(Layout screen)
    {
        var card = screen.Add<GUI_QuarterWindow>();
        var window = screen.Window("quarter card");
        card.mainWindow = window.SceneObject;
        var row = window.Area(0, 300, window.Width, Height, "scores").Row(4 - Height * Measures.Slope, Align.Center);
        card.homeBackground = row.Slant(0, 0, 300, Height, Palette.MediumBlue);
        card.homeLogo = card.homeBackground.Inside().Picture(66, 16, 168, 168);
        card.homeScore = AddScore(row);
        card.awayScore = AddScore(row);
        card.awayBackground = row.Slant(0, 0, 300, Height, Palette.MediumBlue);
        card.awayLogo = card.awayBackground.Inside().Picture(66, 16, 168, 168);
        var plate = window.Slant(292, 504, 968, 64, Palette.BrightBlue).Inside();
        card.announcementText = plate.Text(0, plate.Height / 2, plate.Width, "", TextStyle.Title, Align.Center);
        return card;
    }

    static Label AddScore(Layout row) => row.Slant(0, 0, 250, Height, Palette.DarkBlue).Inside()
        .Text(30, Height / 2, 190, "0", TextStyle.Hero with { Size = 120 }, Align.Center);
}
