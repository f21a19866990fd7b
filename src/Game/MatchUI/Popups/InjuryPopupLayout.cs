namespace ZentrikFootball;

static class InjuryPopupLayout
{
    const float Width = 440;
    const float TextLeft = 112;
    const float TextWidth = Width - TextLeft - 16;

    public static GUI_InjuryPopup Build(Layout screen)
    {
        var popup = screen.Add<GUI_InjuryPopup>();
        var column = screen.Area(HudLayout.EdgeMargin, 16, Width, 0, "injuries");
        column.Add<Stack>().Gap = 8;
        var injured = AddStrip(column, 116, "Injury", Palette.Red, out popup.injuredPlayer);
        popup.injuredPlayerInjury_Txt = injured.Text(TextLeft, 76, TextWidth, "", TextStyle.Label);
        popup.injuredExpectedReturn_Txt = injured.Text(TextLeft, 98, TextWidth, "", TextStyle.Caption, color: Palette.LightGray);
        AddStrip(column, 76, "Back in the game", Palette.Green, out popup.returningPlayer);
        return popup;
    }

    static Layout AddStrip(Layout column, float height, string title, Color color, out GUI_InjuryPopup.PlayerStrip strip)
    {
        var panel = column.Fill(0, 0, Width, height, Palette.Panel).Inside().SlidingIn();
        panel.Text(TextLeft, 18, 200, title, TextStyle.Caption, color: color);
        strip = new()
        {
            popup = panel.Hidden(),
            background = panel.Slant(0, 0, 104, height, Palette.MediumBlue, left: false),
            logo = panel.Picture(14, height / 2 - 32, 64, 64),
            posAndNumber = panel.Text(TextLeft, 18, TextWidth, "", TextStyle.Caption, Align.Right, Palette.LightGray),
            playerName = panel.Text(TextLeft, 47, TextWidth, "", TextStyle.Heading),
        };
        return panel;
    }
}
