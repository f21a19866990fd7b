namespace ZentrikFootball;

/// <summary>Three views of the season's games: the user's own, one week of a tier, and a tier's playoff bracket.</summary>
public sealed class FranchiseScheduleManager : HubWindow
{
    const int TeamPage = 0, LeaguePage = 1, PlayoffPage = 2;
    const float PageTop = Top + Measures.ControlHeight + Measures.Gap;
    const float PageHeight = Measures.ContentBottom - PageTop;
    const float BracketWidth = 460, BracketHeight = 136, BracketHeading = 32;

    public SceneObject[] pages = [];
    public Label week_Txt = null!;
    public Button tierButton = null!;

    TabStrip tabs = null!;
    TeamScheduleItem_Card[] teamScheduleList = [];
    ScheduleBlock[] leagueScheduleList = [];
    ScheduleBlock[] playoffSlots = [];
    Label[] roundTitles = [];
    BracketLines bracketLines = null!;
    FranchiseGameSummaryManager gameSummaryManager = null!;
    ScheduleBlock? lastOpened;
    int showingWeek;
    int showingTier;

    protected override Control? DefaultControl => tabs.Index switch
    {
        LeaguePage => (lastOpened ?? leagueScheduleList[0]).Button,
        PlayoffPage => (lastOpened ?? playoffSlots[0]).Button,
        _ => null,
    };

    protected override void Build(Layout window)
    {
        AddBanner("");
        tabs = new(window, Left, Top, 900, ["My team", "League", "Playoffs"], ShowPage);
        tierButton = window.Button(Left + FullWidth - 200, Top, 200, "Change tier", ChangeTier, icon: Icon.Swap);
        pages = [BuildTeamPage().SceneObject, BuildLeaguePage().SceneObject, BuildPlayoffPage().SceneObject];
        gameSummaryManager = new(this);
    }

    protected override void Open()
    {
        showingTier = League.Playoffs.UserBracketTier;
        showingWeek = Math.Min(Data.currentWeek, Data.weeksInSeason);
        tabs.Select(League.Calendar.InRegularSeason() ? TeamPage : PlayoffPage);
    }

    static float BracketLeft(int round) => Left + (round - 1) * (FullWidth - BracketWidth) / 2;

    float BracketMiddle((int Round, int Game) place) =>
        PageTop + BracketHeading + Bracket.CenterOf(showingTier, place) * (PageHeight - BracketHeading);

    Layout BuildTeamPage()
    {
        const int Rows = 8;
        const float Step = (PageHeight + 8) / Rows;
        var page = AddPage("team schedule", out var commands);
        commands.Triggers("tab", tabs.Step);
        teamScheduleList =
        [
            .. Enumerable.Range(0, 2 * Rows)
                .Select(i => new TeamScheduleItem_Card(page, i < Rows ? Left : RightHalf, PageTop + i % Rows * Step, HalfWidth, Step - 8)),
        ];
        return page;
    }

    Layout BuildLeaguePage()
    {
        const int Rows = 3;
        const float Step = (PageHeight + Measures.Gap) / Rows;
        var page = AddPage("league schedule", out var commands);
        commands.Triggers("tab", tabs.Step).Bumpers("week", StepWeek).Action4("Change tier", ChangeTier);
        week_Txt = page.Pager(Left + FullWidth - 500, Top, 280, "week", StepWeek);
        leagueScheduleList = [.. Enumerable.Range(0, 2 * Rows).Select(i =>
            AddBlock(page, i % 2 == 0 ? Left : RightHalf, PageTop + i / 2 * Step, HalfWidth, Step - Measures.Gap))];
        return page;
    }

    Layout BuildPlayoffPage()
    {
        var page = AddPage("playoff bracket", out var commands);
        commands.Triggers("tab", tabs.Step).Action4("Change tier", ChangeTier);
        roundTitles = [.. Enumerable.Range(1, SeasonCalendar.PlayoffRounds)
            .Select(round => page.Caption(BracketLeft(round), PageTop + 14, BracketWidth, "", Align.Center))];
        bracketLines = new(page);
        playoffSlots = [.. Bracket.Places.Select(_ => AddBlock(page, 0, 0, BracketWidth, BracketHeight))];
        return page;
    }

    ScheduleBlock AddBlock(Layout page, float x, float y, float width, float height)
    {
        var block = new ScheduleBlock(page, x, y, width, height, Franchise.WatchMatch, game => gameSummaryManager.Show(game));
        block.Button.Clicked += () => lastOpened = block;
        return block;
    }

    void ShowPage(int page)
    {
        lastOpened = null;
        pages.ShowOnly(page);
        tierButton.SceneObject.SetActive(page != TeamPage);
        if (page == TeamPage)
            ShowTeamSchedule();
        else if (page == LeaguePage)
            SetScheduleBlocks();
        else
            SetPlayoffSlots();
        SelectDefault();
    }

    /// <summary>From tier 3 up to tier 1, and round again.</summary>
    void ChangeTier()
    {
        showingTier = showingTier == 1 ? 3 : showingTier - 1;
        ShowPage(tabs.Index);
    }

    void StepWeek(int step)
    {
        showingWeek = Math.Clamp(showingWeek + step, 1, Data.weeksInSeason);
        SetScheduleBlocks();
    }

    void ShowTeamSchedule()
    {
        Banner.Show(League.UserTeam);
        Banner.Context.Text = $"TIER {Data.currentTier}";
        Banner.Title.Text = $"{League.Calendar.SeasonYear} {HubText.Club(League.UserTeam)} SCHEDULE";
        foreach (var (i, line) in teamScheduleList.Index())
            line.Show(League, i + 1);
    }

    void SetScheduleBlocks()
    {
        Banner.ShowLeague(showingTier);
        Banner.Title.Text = $"{League.Calendar.SeasonYear} TIER {showingTier} WEEKLY SCHEDULE";
        week_Txt.Text = $"WEEK {showingWeek}";
        foreach (var (block, game) in leagueScheduleList.Zip(League.Schedule.GetFixtures(showingTier, showingWeek)))
            block.Show(League, game);
    }

    void SetPlayoffSlots()
    {
        Banner.ShowLeague(showingTier);
        Banner.Title.Text = $"{League.Calendar.SeasonYear} TIER {showingTier} PLAYOFFS";
        foreach (var (i, label) in roundTitles.Index())
            label.Text = Bracket.NameOf(showingTier, i + 1);
        bracketLines.Show(showingTier, place => (new(BracketLeft(place.Round), BracketMiddle(place)), BracketWidth));
        foreach (var (block, place) in playoffSlots.Zip(Bracket.Places))
        {
            block.Button.SceneObject.SetActive(Bracket.Has(showingTier, place));
            if (!Bracket.Has(showingTier, place))
                continue;
            block.Button.Box.SetRect(BracketLeft(place.Round), BracketMiddle(place) - BracketHeight / 2, BracketWidth, BracketHeight);
            if (Bracket.FindGame(League, showingTier, place) is { } game)
                block.Show(League, game);
            else
                block.SetDefaultPlayoffDisplay(League, showingTier, place);
        }
    }
}
