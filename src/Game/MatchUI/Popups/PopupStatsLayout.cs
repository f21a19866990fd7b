namespace ZentrikFootball;

static class PopupStatsLayout
{
    const float Width = 512;
    const float HeadHeight = 64;

    public static void Build(Layout screen)
    {
        var popup = screen.Add<PopupStats>();
        var frame = screen.Fill(screen.Width - HudLayout.EdgeMargin - Width, 72, Width, 136, Palette.Panel).Inside().SlidingIn();
        popup.psw_window = frame.Hidden();
        popup.teamBackground = frame.Fill(0, 0, Width, HeadHeight, Palette.MediumBlue);
        var head = popup.teamBackground.Inside();
        popup.teamLogo = head.Picture(12, 6, 52, 52);
        popup.teamCity = head.Text(76, 17, 260, "", TextStyle.Caption);

        var player = head.Section("player");
        popup.playerSection = player.SceneObject;
        popup.playerName = player.Text(76, 42, 300, "", TextStyle.Heading);
        popup.playerPosition = player.Text(380, 17, 52, "", TextStyle.Caption, Align.Right);
        popup.playerNumber = player.Text(380, 42, 52, "", TextStyle.Heading, Align.Right);
        popup.playerPortrait = player.Picture(Width - HeadHeight - 6, 0, HeadHeight, HeadHeight);

        var drive = AddCard(head, ["Time", "Plays", "Passes", "Rushes", "Yards", "Pass yd", "Rush yd"], out popup.driveFigures);
        drive.Text(76, 42, 300, "Current drive", TextStyle.Heading);
        popup.cards =
        [
            drive.SceneObject,
            AddCard(head, ["Comp / att", "Yards", "TD", "Int"], out popup.passerFigures).SceneObject,
            AddCard(head, ["Rushes", "Rush yd", "Rec", "Targets", "Rec yd", "TD", "Drops"], out popup.offenseFigures).SceneObject,
            AddCard(head, ["Tackles", "Sacks", "Int", "Fum rec", "Deflected"], out popup.defenseFigures).SceneObject,
        ];
    }

    static Layout AddCard(Layout head, string[] captions, out Label[] figures)
    {
        var card = head.Section("card");
        var body = card.Fill(0, HeadHeight, Width, 72, Palette.Panel).Inside();
        var width = (Width - 16) / captions.Length;
        figures = [.. captions.Select((caption, i) => body.Figure(8 + i * width, 24, width, caption, TextStyle.Heading))];
        return card;
    }
}
