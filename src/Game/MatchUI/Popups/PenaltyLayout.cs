namespace ZentrikFootball;

static class PenaltyLayout
{
    const float Width = 880;
    const float Left = (Measures.Width - Width) / 2;
    const float ChoiceWidth = 408;

    public static GUI_Penalties Build(Layout screen)
    {
        var window = screen.Add<GUI_Penalties>();
        AddInformation(screen.Panel(Left, 412, Width, 168).SlidingIn(), window);
        AddDecision(screen.Panel(Left, 588, Width, 184).SlidingIn(), window);
        return window;
    }

    static void AddInformation(Layout panel, GUI_Penalties window)
    {
        const float TextLeft = 236;
        const float TextWidth = Width - TextLeft - 112;
        window.penaltyInformation = panel.Hidden();
        window.teamLogoBG_Info = panel.Slant(0, 0, 220, panel.Height, Palette.MediumBlue, left: false);
        window.penaltyPlayerImage = panel.Picture(16, 8, 160, 160);
        window.teamLogoImage_Info = panel.Picture(Width - 104, 64, 80, 80);
        var tag = panel.Slant(TextLeft, 16, 116, 30, Palette.Yellow).Inside();
        tag.Text(0, 15, tag.Width, "Penalty", TextStyle.Subheading, Align.Center, Palette.DarkBlue);
        window.penaltyAgainst = panel.Text(TextLeft + 132, 31, 300, "", TextStyle.Label, color: Palette.LightGray);
        window.penaltyText = panel.Text(TextLeft, 78, TextWidth, "", TextStyle.Title);
        window.playerNumberAndName = panel.Text(TextLeft, 120, TextWidth, "", TextStyle.Button);
        window.playerPosition = panel.Text(TextLeft, 146, TextWidth, "", TextStyle.Caption, color: Palette.LightGray);
    }

    static void AddDecision(Layout panel, GUI_Penalties window)
    {
        window.penaltyDecision = panel.Hidden();
        window.teamLogoBG_Accept = panel.Fill(0, 0, Width, 52, Palette.MediumBlue);
        var head = window.teamLogoBG_Accept.Inside();
        window.teamLogoImage_Accept = head.Picture(20, 4, 44, 44);
        window.penaltyDecisionText = head.Text(76, 26, 400, "", TextStyle.Heading);
        window.penaltyYardsText = head.Text(Width - 224, 26, 200, "", TextStyle.Heading, Align.Right);

        const float SecondLeft = Width - 24 - ChoiceWidth;
        window.penaltyAccept = panel.Button(24, 72, ChoiceWidth, "Accept", window.AcceptPenalty, height: 56)
            .WithShortcut(Glyphs.Action1, Key.Enter);
        window.penaltyDecline = panel.Button(SecondLeft, 72, ChoiceWidth, "Decline", window.DeclinePenalty, height: 56)
            .WithShortcut(Glyphs.Action2, Key.Backspace);
        window.penaltyAcceptDownAndDistance = panel.Text(24, 154, ChoiceWidth, "", TextStyle.Button, Align.Center);
        window.penaltyDeclineDownAndDistance = panel.Text(SecondLeft, 154, ChoiceWidth, "", TextStyle.Button, Align.Center);
    }
}
