using System;

namespace ZentrikFootball;

/// <summary>The stopped match: actions at the left, the current drive at the right.</summary>
static class PauseLayout
{
    const float MenuWidth = 360;
    const float ButtonHeight = 56;
    const float ButtonStep = 68;
    const float DriveLeft = Measures.Margin + MenuWidth + 48;

    public static GUI_PauseWindow Build(Layout screen, GUIManager gui)
    {
        var pause = screen.Add<GUI_PauseWindow>();
        var window = screen.Window("pause");
        window.Add<PauseController>();
        window.Blocker(.82f);
        pause.parentPauseWindow = window.SceneObject;
        var main = window.Section("main");
        pause.mainPauseWindow = main.SceneObject;
        pause.mainTitle = main.Header("Paused", "");
        pause.matchupTxt = main.Context();

        var row = 0;
        pause.pw_firstBtnSelected = AddAction("Resume", pause.HidePauseWindow, ButtonLook.Main);
        pause.timeoutButton = AddAction("Call timeout", pause.CallTimeout);
        pause.gameStatsButton = AddLink("Game statistics", gui.ShowGameStats);
        AddLink("Player statistics", () => gui.playerStatsWindow.ShowPlayerStats());
        AddLink("Options", pause.ShowOptions);
        AddLink("Controls", pause.ShowControlLayouts);
        AddLink("Send feedback", gui.ShowFeedbackForm);
        AddLink("Exit game", pause.AskToLeave);

        var driveWidth = main.Width - Measures.Margin - DriveLeft;
        AddDrive(main.Panel(DriveLeft, Measures.ContentTop, driveWidth, (row - 1) * ButtonStep + ButtonHeight, "Current drive"), pause);
        pause.confirmExit = Confirmation.Build(window, "Leave the match?", "A match that is not played to its end is not saved.",
            "Stay", pause.ShowPauseWindow, "Leave", gui.ExitGame);
        return pause;

        Button AddLink(string text, Action open)
        {
            var link = AddAction(text, open);
            link.Clicked += () => pause.lastOpened = link;
            return link;
        }

        Button AddAction(string text, Action action, ButtonLook look = ButtonLook.Plain)
        {
            // A disabled button has no fill of its own.
            var plate = main.Fill(Measures.Margin, Measures.ContentTop + row++ * ButtonStep, MenuWidth, ButtonHeight, Palette.DarkBlue);
            return plate.Inside().Button(0, 0, MenuWidth, text, action, look, height: ButtonHeight).LeftAligned();
        }
    }

    static void AddDrive(Layout panel, GUI_PauseWindow pause)
    {
        var tileWidth = (panel.Width - 40 - 2 * Measures.Gap) / 3;
        pause.driveTeamTxt = panel.Text(320, 28, panel.Width - 340, "", TextStyle.Caption, Align.Right, Palette.LightGray);
        pause.totalPlaysTxt = AddTile(0, "Plays");
        pause.totalYardsTxt = AddTile(1, "Yards");
        pause.firstDownsTxt = AddTile(2, "First downs");
        pause.playsBar = AddSplit(panel.Area(20, 252, panel.Width - 40, 100), "plays", out pause.passPlaysTxt, out pause.runPlaysTxt);
        pause.yardsBar = AddSplit(panel.Area(20, 388, panel.Width - 40, 100), "yards", out pause.passYardsTxt, out pause.runYardsTxt);

        Label AddTile(int column, string caption) =>
            panel.Fill(20 + column * (tileWidth + Measures.Gap), 64, tileWidth, 148, Palette.MediumBlue, Measures.Radius).Inside()
                .Figure(0, 62, tileWidth, caption, TextStyle.Hero);
    }

    static SplitBar AddSplit(Layout area, string unit, out Label pass, out Label run)
    {
        area.Text(0, 10, area.Width, "Pass " + unit, TextStyle.Label, color: Palette.LightGray);
        area.Text(0, 10, area.Width, "Rush " + unit, TextStyle.Label, Align.Right, Palette.LightGray);
        pass = area.Text(0, 46, area.Width, "0", TextStyle.Title);
        run = area.Text(0, 46, area.Width, "0", TextStyle.Title, Align.Right);
        return area.Area(0, 76, area.Width, 20, "bar").Add<SplitBar>();
    }
}
