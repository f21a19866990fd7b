namespace ZentrikFootball;

/// <summary>Both teams' figures side by side, away on the left as in the score bar.</summary>
static class GameStatsLayout
{
    const float Width = 1120;
    const float HeadHeight = 152, FootHeight = 104;
    const float ClubWidth = 440;
    const float RowsTop = HeadHeight + 20, RowHeight = 52;

    static readonly string[] rows =
        ["Total plays", "Rush plays", "Pass plays", "Total yards", "Rush yards", "Pass yards", "Sacks", "Turnovers"];

    public static void Build(Layout screen, GUIManager gui)
    {
        var window = screen.Window("game statistics");
        window.Blocker(.55f);
        gui.gameStatsWindow = window.SceneObject;
        gui.homeGameStats = new Label[rows.Length + 1];
        gui.awayGameStats = new Label[rows.Length + 1];
        var panel = window.Panel((window.Width - Width) / 2, 88, Width, RowsTop + rows.Length * RowHeight + FootHeight);
        AddHead(panel, gui);

        gui.gameStatBars = new SplitBar[rows.Length];
        for (var i = 0; i < rows.Length; i++)
        {
            var row = panel.Area(48, RowsTop + i * RowHeight, Width - 96, RowHeight, rows[i]);
            gui.awayGameStats[i + 1] = row.Text(0, 26, 96, "0", TextStyle.Heading, Align.Right);
            gui.homeGameStats[i + 1] = row.Text(row.Width - 96, 26, 96, "0", TextStyle.Heading);
            row.Text(0, 15, row.Width, rows[i], TextStyle.Label, Align.Center, Palette.LightGray);
            gui.gameStatBars[i] = row.Area(128, 32, row.Width - 256, 8, "bar").Add<SplitBar>();
        }
        AddButtons(panel, gui);
    }

    static void AddHead(Layout panel, GUIManager gui)
    {
        gui.gsw_title = panel.Text(ClubWidth, 60, Width - 2 * ClubWidth, "", TextStyle.Title, Align.Center);
        gui.gsw_note = panel.Paragraph(ClubWidth, 90, Width - 2 * ClubWidth - 16, 56, "", TextStyle.Label, Palette.LightGray);
        gui.gsw_note.Align = Align.Center;

        gui.gsw_awayLogoBG = panel.Slant(0, 0, ClubWidth, HeadHeight, Palette.MediumBlue, left: false);
        var away = gui.gsw_awayLogoBG.Inside();
        gui.gsw_awayLogo = away.Picture(20, 12, 128, 128);
        gui.gsw_awayName = away.Text(160, 34, 240, "", TextStyle.Heading, Align.Center);
        gui.awayGameStats[0] = away.Text(160, 96, 240, "0", TextStyle.Hero, Align.Center);

        gui.gsw_homeLogoBG = panel.Slant(Width - ClubWidth, 0, ClubWidth, HeadHeight, Palette.MediumBlue, right: false);
        var home = gui.gsw_homeLogoBG.Inside();
        gui.gsw_homeLogo = home.Picture(ClubWidth - 148, 12, 128, 128);
        gui.gsw_homeName = home.Text(40, 34, 240, "", TextStyle.Heading, Align.Center);
        gui.homeGameStats[0] = home.Text(40, 96, 240, "0", TextStyle.Hero, Align.Center);
    }

    static void AddButtons(Layout panel, GUIManager gui)
    {
        const float ButtonWidth = 280;
        const float MainLeft = Width - 24 - ButtonWidth;
        var top = panel.Height - 72;
        panel.Button(24, top, ButtonWidth, "Player statistics", () => gui.playerStatsWindow.ShowPlayerStats());
        gui.secondHalfTimer = panel.Text(320, top + 24, Width - 640, "", TextStyle.Button, Align.Center);
        gui.gsw_closeButton = panel.Button(MainLeft, top, ButtonWidth, "Close", gui.HideGameStats, ButtonLook.Main).SceneObject;
        gui.gsw_halfButton = panel.Button(MainLeft, top, ButtonWidth, "Start second half", gui.StartSecondHalf, ButtonLook.Main);
        gui.gsw_endButton = panel.Button(MainLeft, top, ButtonWidth, "End game", gui.EndGame, ButtonLook.Main);
        gui.gsw_halftimeButton = gui.gsw_halfButton.Inside().Hidden();
        gui.gsw_endGameButton = gui.gsw_endButton.Inside().Hidden();
    }
}
