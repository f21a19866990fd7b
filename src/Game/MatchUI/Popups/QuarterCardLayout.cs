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
        var (leftBackground, leftScore) = (AddBackground(row), AddScore(row));
        var (rightScore, rightBackground) = (AddScore(row), AddBackground(row));
        // The visitors stand on the left, as on the score bar.
        (card.homeBackground, card.homeScore, card.awayBackground, card.awayScore) = MatchSide.User.IsHome
            ? (rightBackground, rightScore, leftBackground, leftScore)
            : (leftBackground, leftScore, rightBackground, rightScore);
        card.homeLogo = AddLogo(card.homeBackground);
        card.awayLogo = AddLogo(card.awayBackground);
        var plate = window.Slant(292, 504, 968, 64, Palette.BrightBlue).Inside();
        card.announcementText = plate.Text(0, plate.Height / 2, plate.Width, "", TextStyle.Title, Align.Center);
        return card;
    }

    static Image AddBackground(Layout row) => row.Slant(0, 0, 300, Height, Palette.MediumBlue);

    static Image AddLogo(Image background) => background.Inside().Picture(66, 16, 168, 168);

    static Label AddScore(Layout row) => row.Slant(0, 0, 250, Height, Palette.DarkBlue).Inside()
        .Text(30, Height / 2, 190, "0", TextStyle.Hero with { Size = 120 }, Align.Center);
}
