using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>The two clubs face each other over the camera's tour of the stadium; the toss takes place below them.</summary>
static class MatchupLayout
{
    const float ClubTop = 176;
    const float ClubWidth = 700;
    const float ClubHeight = 260;
    const float ChoicesWidth = 640;
    const float CoinSize = 168;

    static readonly Color gold = Color.Of(232, 186, 66);
    static readonly Color darkGold = Color.Of(122, 84, 16);

    public static GUI_MatchupWindow Build(Layout screen)
    {
        var matchup = screen.Add<GUI_MatchupWindow>();
        var window = screen.Window("matchup");
        window.Blocker(.2f);
        matchup.mainWindow = window.SceneObject;
        var venue = window.Slant(450, ClubTop - 52, 724, 48, Palette.DarkBlue).Inside();
        matchup.stadiumLocationTxt = venue.Text(16, 24, venue.Width - 32, "", TextStyle.Subheading, Align.Center);
        AddClubs(window, matchup);
        AddCoin(window, matchup);

        var toss = AddChoices(window, "Coin toss", out matchup.coinTossTeamBackground_Img, out matchup.coinTossTeamText_Txt);
        matchup.coinTossChoices_GO = toss.Hidden();
        matchup.headsButton = AddChoice(toss, 0, "Heads", matchup.SelectHeads);
        matchup.tailsButton = AddChoice(toss, 1, "Tails", matchup.SelectTails);

        var kick = AddChoices(window, "Won the toss", out matchup.kickOptionsTeamBackground_Img, out matchup.kickOptionsTeamText_Txt);
        matchup.kickoffChoices_GO = kick.Hidden();
        matchup.receiveButton = AddChoice(kick, 0, "Receive", matchup.SelectKickReturn);
        matchup.kickButton = AddChoice(kick, 1, "Kick", matchup.SelectKickoff);

        matchup.startGameButton = window.Button(640, 640, 320, "Start game", matchup.StartAIVsAIGame, ButtonLook.Main, height: 64);
        return matchup;
    }

    static void AddClubs(Layout window, GUI_MatchupWindow matchup)
    {
        const float Lean = ClubHeight * Measures.Slope;
        matchup.awayBackground = window.Slant(window.Width / 2 - ClubWidth + Lean / 2 - 3, ClubTop, ClubWidth, ClubHeight, Palette.Panel);
        var away = matchup.awayBackground.Inside();
        matchup.awayLogo = away.Picture(56, 24, 212, 212);
        (matchup.awayCityTxt, matchup.awayNameTxt, matchup.awayRecordTxt) = AddNames(away, 284, Align.Left);

        matchup.homeBackground = window.Slant(window.Width / 2 - Lean / 2 + 3, ClubTop, ClubWidth, ClubHeight, Palette.Panel);
        var home = matchup.homeBackground.Inside();
        matchup.homeLogo = home.Picture(ClubWidth - 268, 24, 212, 212);
        (matchup.homeCityTxt, matchup.homeNameTxt, matchup.homeRecordTxt) = AddNames(home, 80, Align.Right);

        var at = window.Slant(window.Width / 2 - 36, ClubTop + ClubHeight / 2 - 24, 72, 48, Palette.DarkBlue).Inside();
        at.Text(0, 24, at.Width, "at", TextStyle.Heading, Align.Center);
    }

    static (Label City, Label Name, Label Record) AddNames(Layout club, float left, Align align)
    {
        const float Width = 336;
        return (club.Text(left, 88, Width, "", TextStyle.Heading, align),
            club.Text(left, 140, Width, "", TextStyle.Hero with { Size = 60 }, align),
            club.Text(left, 196, Width, "", TextStyle.Heading, align));
    }

    static void AddCoin(Layout window, GUI_MatchupWindow matchup)
    {
        var coin = window.Area((window.Width - CoinSize) / 2, 452, CoinSize, CoinSize, "coin");
        matchup.coin_Trans = coin.Box;
        matchup.headsFace = AddFace(coin, "Heads", Icon.Person).SceneObject;
        var tails = AddFace(coin, "Tails", Icon.Trophy);
        tails.Box.LocalScale = new(1, -1, 1); // It is seen after a half turn.
        matchup.tailsFace = tails.SceneObject;
        coin.Hidden();
    }

    static Sketch AddFace(Layout coin, string name, Icon icon) => coin.Sketch(0, 0, CoinSize, CoinSize, (painter, area) =>
    {
        painter.Oval(area, darkGold);
        painter.Oval(SKRect.Inflate(area, -4, -4), gold);
        painter.Ring(SKRect.Inflate(area, -12, -12), 1, darkGold, 2);
        icon.Draw(painter, area.MidX, area.MidY - 16, darkGold, 64);
        painter.Text(name, area.MidX, area.MidY + 38, TextStyle.Heading, darkGold, Align.Center);
    }, name);

    static Layout AddChoices(Layout window, string note, out Image plate, out Label caption)
    {
        var panel = window.Panel((window.Width - ChoicesWidth) / 2, 636, ChoicesWidth, 156).SlidingIn();
        plate = panel.Fill(0, 0, ChoicesWidth, 52, Palette.MediumBlue);
        caption = plate.Inside().Text(24, 26, ChoicesWidth - 180, "", TextStyle.Heading);
        plate.Inside().Text(24, 26, ChoicesWidth - 48, note, TextStyle.Caption, Align.Right);
        return panel;
    }

    /// <summary>The window moves the focus itself, since only the choosing side's stick may.</summary>
    static Button AddChoice(Layout panel, int column, string text, Action action)
    {
        const float Width = (ChoicesWidth - 48 - Measures.Gap) / 2;
        var button = panel.Button(24 + column * (Width + Measures.Gap), 76, Width, text, action, height: 56);
        button.FindsNeighbours = false;
        return button;
    }
}
