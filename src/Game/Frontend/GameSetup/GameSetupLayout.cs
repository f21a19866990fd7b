namespace ZentrikFootball;

/// <summary>Six tabbed windows at the left; at the right a summary of all choices over the start button.</summary>
static class GameSetupLayout
{
    const float Top = 184, Width = 1072, Height = Measures.ContentBottom - Top, SummaryWidth = 416, RowHeight = 136, Inset = 24;

    static readonly string[] tabs = ["Matchup", "Stadium", "Weather", "Difficulty", "Rules", "Expert picks"];
    static readonly string[] experts = ["Play-by-play", "Analyst", "Sideline", "Studio"];

    public static GameSetupManager Build(Layout screen)
    {
        var setup = screen.Add<GameSetupManager>();
        var window = screen.Window("game setup");
        setup.mainWindow = window.SceneObject;
        window.Backdrop();
        window.Header("Game setup", "Before the match");
        window.Tabs(Measures.Margin + 56, Measures.ContentTop, Width - 112, tabs, i => setup.ShowWindow((GameSetupTab)i),
            out setup.tabHighlights, 56);
        HintBar.Build(window.Area(Measures.Margin, 120, 48, 40, "previous tab"))
            .With("", Glyphs.LeftTrigger, Glyphs.Q, () => setup.StepTab(-1));
        HintBar.Build(window.Area(Measures.Margin + Width - 48, 120, 48, 40, "next tab"), Align.Right)
            .With("", Glyphs.RightTrigger, Glyphs.E, () => setup.StepTab(1));

        var pages = tabs.Select(tab => window.Area(Measures.Margin, Top, Width, Height, tab)).ToArray();
        setup.windows = [.. pages.Select(static page => page.SceneObject)];
        BuildComparison(pages[(int)GameSetupTab.TeamComparison], setup);
        BuildStadium(pages[(int)GameSetupTab.Stadium], setup);
        BuildOptions(pages, setup);
        BuildExpertPicks(pages[(int)GameSetupTab.ExpertPicks], setup);
        BuildSummary(window, setup);
        window.DisableFocus();
        return setup;
    }

    static void BuildComparison(Layout page, GameSetupManager setup)
    {
        const float CardWidth = (Width - Measures.Gap) / 2;
        setup.userCard = QuarterbackCard.Build(page.Panel(0, 0, CardWidth, Height));
        setup.compCard = QuarterbackCard.Build(page.Panel(Width - CardWidth, 0, CardWidth, Height));
    }

    static void BuildStadium(Layout page, GameSetupManager setup)
    {
        const float PictureWidth = 928, PictureHeight = PictureWidth * 9 / 16, Left = (Width - PictureWidth) / 2;
        var panel = page.Panel(0, 0, Width, Height);
        setup.stadiumPreview = panel.Picture(Left, Inset, PictureWidth, PictureHeight);
        panel.IconButton(12, 260, Icon.Left, "previous stadium", () => setup.StepStadium(-1));
        panel.IconButton(Width - 60, 260, Icon.Right, "next stadium", () => setup.StepStadium(1));
        setup.stadiumName = panel.Text(Left, 582, 560, "", TextStyle.Title);
        setup.stadiumLocation = panel.Text(Left, 618, 560, "", TextStyle.Label, color: Palette.LightGray);
        setup.stadiumCapacity = panel.Text(Left + 600, 582, PictureWidth - 600, "", TextStyle.Heading, Align.Right);
        panel.Text(Left + 600, 618, PictureWidth - 680, "Frame rate", TextStyle.Label, Align.Right, Palette.LightGray);
        setup.stadiumFramerate = panel.Text(Left + PictureWidth - 72, 618, 72, "", TextStyle.Label, Align.Right);
    }

    static void BuildOptions(Layout[] pages, GameSetupManager setup)
    {
        var weather = AddRows(pages[(int)GameSetupTab.Weather], MatchOption.Weather, MatchOption.TimeOfDay, MatchOption.Wind);
        setup.weatherType = weather[0];
        setup.timeOfDay = weather[1];
        setup.windType = weather[2];

        var difficulty = AddRows(pages[(int)GameSetupTab.Difficulty], MatchOption.OffensiveDifficulty, MatchOption.DefensiveDifficulty);
        setup.offDifficulty = difficulty[0];
        setup.defDifficulty = difficulty[1];

        var rules = AddRows(pages[(int)GameSetupTab.Rules], MatchOption.QuarterLength, MatchOption.PlayerFatigue, MatchOption.Injuries);
        setup.quarterLength = rules[0];
        setup.playerFatigue = rules[1];
        setup.injury = rules[2];
    }

    /// <summary>A panel with one row for each option.</summary>
    public static OptionRow[] AddRows(Layout page, params MatchOption[] options)
    {
        var panel = page.Panel(0, 0, page.Width, options.Length * RowHeight + 2 * Measures.Gap);
        var group = new OptionGroup();
        return [.. options.Select((option, i) =>
            option.BuildRow(panel.Area(0, Measures.Gap + i * RowHeight, page.Width, RowHeight), group))];
    }

    static void BuildExpertPicks(Layout page, GameSetupManager setup)
    {
        const float CardWidth = (Width - 5 * Inset) / 4;
        var panel = page.Panel(0, 0, Width, Height);
        setup.header = panel.Text(Inset, 72, Width - 2 * Inset, "", TextStyle.Title, Align.Center);
        setup.picks =
        [
            .. experts.Select((expert, i) => ExpertPick.Build(panel.Area(Inset + i * (CardWidth + Inset), 144, CardWidth, 400), expert)),
        ];
        panel.Caption(Inset, Height - 40, Width - 2 * Inset, "The home team's score comes first", Align.Center);
    }

    static void BuildSummary(Layout window, GameSetupManager setup)
    {
        const float InnerWidth = SummaryWidth - 2 * Inset, PanelHeight = Measures.ContentBottom - Measures.ContentTop;
        var panel = window.Panel(Measures.Width - Measures.Margin - SummaryWidth, Measures.ContentTop, SummaryWidth, PanelHeight);
        setup.summaryPreview = panel.Picture(0, 0, SummaryWidth, SummaryWidth * 9 / 16);
        setup.summaryStadium = panel.Text(Inset, 270, InnerWidth, "", TextStyle.Heading);
        (MatchOption Option, OptionRow Row)[] lines =
        [
            (MatchOption.Weather, setup.weatherType), (MatchOption.TimeOfDay, setup.timeOfDay), (MatchOption.Wind, setup.windType),
            (MatchOption.OffensiveDifficulty, setup.offDifficulty), (MatchOption.DefensiveDifficulty, setup.defDifficulty),
            (MatchOption.QuarterLength, setup.quarterLength), (MatchOption.PlayerFatigue, setup.playerFatigue),
            (MatchOption.Injuries, setup.injury),
        ];
        foreach (var (i, (option, row)) in lines.Index())
        {
            var middle = 320 + i * 38;
            panel.Text(Inset, middle, 200, option.Name, TextStyle.Label, color: Palette.LightGray);
            var value = panel.Text(Inset + 200, middle, InnerWidth - 200, "", TextStyle.Button, Align.Right);
            row.Applied += _ => value.Text = row.Caption;
        }
        const float ButtonTop = PanelHeight - Inset - 64;
        setup.startButton =
            panel.Button(Inset, ButtonTop, InnerWidth, "Start match", setup.StartMatch, ButtonLook.Main, Icon.Play, height: 64)
                .SceneObject;
        setup.doneButton =
            panel.Button(Inset, ButtonTop, InnerWidth, "Done", setup.ReturnToComparison, height: 64).SceneObject;
    }
}
