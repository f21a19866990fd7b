using SkiaSharp;

namespace ZentrikFootball;

/// <summary>The score bar at the bottom of the screen: away side, home side, game clock, down and distance, play clock.</summary>
static class ScoreBarLayout
{
    public const float Top = 816;
    public const float Height = 60;
    public const float TabHeight = 26;
    public const float Left = 267;

    const float Middle = Height / 2;
    const float ClubWidth = 200;
    const float ScoreWidth = 100;
    const float Seam = 3;
    const float Overlap = Height * Measures.Slope - Seam;
    const float SideWidth = ClubWidth + ScoreWidth - 2 * Overlap;

    static readonly SKPath ball = SKPath.ParseSvgPathData("M0 11 C6 -1 24 -1 30 11 C24 23 6 23 0 11 Z");
    static readonly SKPath laces = SKPath.ParseSvgPathData("M8 11 L22 11 M11 7.5 L11 14.5 M15 7.5 L15 14.5 M19 7.5 L19 14.5");
    static readonly SKPath arrow = SKPath.ParseSvgPathData("M0 14 L16 14 L8 0 Z");

    public static void Build(Layout screen, GUIManager gui)
    {
        var bar = screen.Area(Left, Top, screen.Width - 2 * Left, Height, "score bar").Row(-Overlap);
        gui.scoreBar = bar.SceneObject;
        gui.timeouts = new Image[6];
        (gui.awayBackground, gui.sc_awayLogo, gui.awayAbbrev, gui.awayPossession) = AddClub(bar, gui.timeouts, 3);
        gui.awayScoreTxt = AddFigure(bar, "0", TextStyle.Score, Color.White);
        (gui.homeBackground, gui.sc_homeLogo, gui.homeAbbrev, gui.homePossession) = AddClub(bar, gui.timeouts, 0);
        gui.homeScoreTxt = AddFigure(bar, "0", TextStyle.Score, Color.White);

        var clock = AddBlock(bar, 190, Palette.MediumBlue).Inside();
        gui.quarterTxt = clock.Text(26, Middle, 44, "1st", TextStyle.Label, color: Palette.LightGray);
        gui.clockTxt = clock.Text(64, Middle, 102, "", TextStyle.Title, Align.Right);

        AddDownAndDistance(AddBlock(bar, 238, Palette.BrightBlue).Inside(), gui);
        gui.playClock = AddFigure(bar, ":40", TextStyle.Heading, Palette.Yellow);
        AddFormationIndicator(screen, gui);
    }

    static Image AddBlock(Layout bar, float width, Color color) => bar.Slant(0, 0, width, Height, color);

    static Label AddFigure(Layout bar, string text, TextStyle style, Color color) =>
        AddBlock(bar, ScoreWidth, Palette.DarkBlue).Inside().Text(12, Middle, ScoreWidth - 26, text, style, Align.Center, color);

    static (Image Plate, Image Logo, Label Abbreviation, SceneObject Possession) AddClub(Layout bar, Image[] timeouts, int firstMark)
    {
        var plate = AddBlock(bar, ClubWidth, Palette.MediumBlue);
        var club = plate.Inside();
        club.Slant(78, Height - 17, 70, 10, Palette.DarkBlue.WithAlpha(.7f));
        for (var i = 0; i < 3; i++)
            timeouts[firstMark + i] = club.Slant(81 + i * 22, Height - 15, 20, 6, Color.White);
        var possession = club.Sketch(156, 11, 30, 22, DrawBall, "possession");
        return (plate, club.Picture(18, 4, 52, 52), club.Text(80, 22, 74, "", TextStyle.Heading), possession.SceneObject);
    }

    static void DrawBall(Painter painter, SKRect area)
    {
        painter.FillPath(ball, Palette.On(painter.Background));
        painter.Stroke(laces, painter.Background, 1.6f);
    }

    static void AddDownAndDistance(Layout block, GUIManager gui)
    {
        var down = block.Section("down and distance");
        gui.downAndDistTxt = down.Text(26, Middle, 124, "KICKOFF", TextStyle.Heading);
        gui.ballOnArrow = down.Sketch(158, Middle - 7, 16, 14, static (painter, _) => painter.FillPath(arrow, Color.White), "arrow").Box;
        gui.yardLine = down.Text(178, Middle, 36, "35", TextStyle.Heading, Align.Right);
        gui.penaltyGUI.downAndDistance = down.SceneObject;

        var flag = block.Slant(0, 0, block.Width, Height, Palette.Yellow).Inside();
        flag.Text(0, Middle, flag.Width, "Flag", TextStyle.Title, Align.Center, Palette.DarkBlue);
        gui.penaltyGUI.scorebarIndicator = flag.Hidden();
    }

    /// <summary>A tab on the side that has the ball. The home spacer is shown while player one has it, wherever he plays.</summary>
    static void AddFormationIndicator(Layout screen, GUIManager gui)
    {
        var row = screen.Area(Left + Height * Measures.Slope, Top - TabHeight - Seam, 2 * SideWidth, TabHeight, "formation").Row(0);
        gui.formationHomeSpacer = row.Area(0, 0, PersistentData.userIsHome ? SideWidth : 0, 1, "home spacer").SceneObject;
        gui.formationAwaySpacer = row.Area(0, 0, PersistentData.userIsHome ? 0 : SideWidth, 1, "away spacer").SceneObject;
        var tab = row.Slant(0, 0, ClubWidth - 6, TabHeight, Palette.DarkBlue).Inside();
        gui.formationTxt = tab.Text(8, TabHeight / 2, tab.Width - 16, "", TextStyle.Caption, Align.Center);
        row.Add<Group>();
        gui.formationInd = row.Hidden();
    }
}
