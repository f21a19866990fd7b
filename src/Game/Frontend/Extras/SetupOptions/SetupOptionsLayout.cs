using System;

namespace ZentrikFootball;

static class SetupOptionsLayout
{
    const float TabWidth = 280, TabHeight = 72, Left = Measures.Margin + TabWidth + Measures.Gap;
    const float Width = Measures.Width - Measures.Margin - Left, Height = Measures.ContentBottom - Measures.ContentTop;

    public static void Build(Layout screen)
    {
        screen.Header("Match options", "Before the match");
        BuildStadium(AddWindow(screen, "stadium"), AddTab(screen, 0, "Stadium", Icon.Trophy, StadiumSelectController.Show));

        var weatherWindow = AddWindow(screen, "weather");
        var rows = GameSetupLayout.AddRows(weatherWindow, MatchOption.Weather, MatchOption.TimeOfDay, MatchOption.Wind);
        var weather = weatherWindow.Add<WeatherSelectController>();
        weather.tab = AddTab(screen, 1, "Weather", MatchOption.Weather.Choices[0].Icon, WeatherSelectController.Show);
        weather.row = rows[0];
        weatherWindow.Add<TimeSelectController>().row = rows[1];
        weatherWindow.Add<WindSelectController>().row = rows[2];

        var difficultyWindow = AddWindow(screen, "difficulty");
        rows = GameSetupLayout.AddRows(difficultyWindow, MatchOption.OffensiveDifficulty, MatchOption.DefensiveDifficulty);
        var difficulty = difficultyWindow.Add<DifficultySelectController>();
        difficulty.tab = AddTab(screen, 2, "Difficulty", Icon.Shield, DifficultySelectController.Show);
        difficulty.offDifficulty = rows[0];
        difficulty.defDifficulty = rows[1];
        screen.Add<FirstWindow>();
    }

    static void BuildStadium(Layout window, SetupTab tab)
    {
        const float PictureWidth = 1024, PictureLeft = (Width - PictureWidth) / 2;
        var stadium = window.Add<StadiumSelectController>();
        var panel = window.Panel(0, 0, Width, Height);
        stadium.tab = tab;
        stadium.stadiumPreview = panel.Picture(PictureLeft, 24, PictureWidth, PictureWidth * 9 / 16);
        stadium.stadiumName = panel.Text(PictureLeft, 656, 640, "", TextStyle.Title);
        stadium.stadiumCapacity = panel.Text(PictureLeft + 640, 656, PictureWidth - 640, "", TextStyle.Heading, Align.Right);
        panel.IconButton(22, 288, Icon.Left, "previous stadium", StadiumSelectController.SelectNextOption);
        panel.IconButton(Width - 70, 288, Icon.Right, "next stadium", StadiumSelectController.SelectPreviousOption);
    }

    static Layout AddWindow(Layout screen, string name) => screen.Area(Left, Measures.ContentTop, Width, Height, name);

    static SetupTab AddTab(Layout screen, int row, string name, Icon icon, Action show)
    {
        var button = screen.HitArea(Measures.Margin, Measures.ContentTop + row * (TabHeight + 8), TabWidth, TabHeight, show, name);
        button.Fill = Palette.Panel;
        var place = button.Inside();
        var tab = new SetupTab
        {
            highlight = place.Fill(0, 0, 5, TabHeight, Palette.BrightBlue).SceneObject,
            caption = place.Text(24, TabHeight / 2, TabWidth - 48, name, TextStyle.Heading),
        };
        tab.caption.Icon = icon;
        return tab;
    }

    /// <summary>All windows start active, so that their controllers are created; then the first one hides the others.</summary>
    sealed class FirstWindow : Component
    {
        protected override void OnFirstFrame() => StadiumSelectController.Show();
    }
}
