using static ZentrikFootball.AwardType;

namespace ZentrikFootball;

/// <summary>The players of the week, two weeks at a time, and the ten awards of the season.</summary>
public sealed class FranchiseAwardsManager : HubWindow
{
    const float PageTop = Top + Measures.ControlHeight + Measures.Gap;
    const float PageHeight = Measures.ContentBottom - PageTop;

    public SceneObject weeklyAwardsWindow_GO = null!, yearlyAwardsWindow_GO = null!;
    public Label showWeek_Txt = null!;

    readonly List<(Label Title, AwardSlot Offense, AwardSlot Defense)> weeklyAwards = [];
    AwardSlot[] yearlyAwards = [];
    TabStrip tabs = null!;

    /// <summary>The first week of the pair; always odd.</summary>
    int showingWeek;

    (Award? Holder, AwardType Type)[] SeasonAwards =>
    [
        (Data.mvp, League_MVP), (Data.offPlayerOfTheYear, Offensive_Player_Of_The_Year),
        (Data.defPlayerOfTheYear, Defensive_Player_Of_The_Year), (Data.rookieOfTheYear, Rookie_Of_The_Year),
        (Data.quarterbackOfTheYear, Quarterback_Of_The_Year), (Data.runningBackOfTheYear, Running_Back_Of_The_Year),
        (Data.receiverOfTheYear, Receiver_Of_The_Year), (Data.defensiveLinemanOfTheYear, Defensive_Lineman_Of_The_Year),
        (Data.linebackerOfTheYear, Linebacker_Of_The_Year), (Data.defensiveBackOfTheYear, Defensive_Back_Of_The_Year),
    ];

    protected override void Build(Layout window)
    {
        AddBanner("");
        tabs = new(window, Left, Top, 600, ["Weekly", "Yearly"], ShowPage);
        BuildWeeklyPage();
        BuildYearlyPage();
    }

    protected override void Open()
    {
        Banner.ShowLeague(Standings.WholeLeague);
        tabs.Select(League.Calendar.InRegularSeason() ? 0 : 1);
    }

    void BuildWeeklyPage()
    {
        const float Height = (PageHeight - Measures.Gap) / 2, SlotWidth = HalfWidth - 20;
        var page = AddPage("weekly awards", out var commands);
        commands.Triggers("tab", tabs.Step).Bumpers("weeks", step => SetWeeklyAwards(showingWeek + 2 * step));
        weeklyAwardsWindow_GO = page.SceneObject;
        showWeek_Txt = page.Pager(Left + FullWidth - 320, Top, 320, "weeks", step => SetWeeklyAwards(showingWeek + 2 * step));
        for (var row = 0; row < 2; row++)
        {
            var panel = page.Panel(Left, PageTop + row * (Height + Measures.Gap), FullWidth, Height);
            weeklyAwards.Add((panel.Heading(), new(panel, 20, 56, SlotWidth, Height - 76),
                new(panel, SlotWidth + 36, 56, SlotWidth, Height - 76)));
        }
    }

    /// <summary>The four main awards in two columns, and the six of the positions in three.</summary>
    void BuildYearlyPage()
    {
        const float Step = (PageHeight + Measures.Gap) / 4, Third = (FullWidth + Measures.Gap) / 3;
        var page = AddPage("yearly awards", out var commands);
        commands.Triggers("tab", tabs.Step);
        yearlyAwardsWindow_GO = page.SceneObject;
        var main = Enumerable.Range(0, 4)
            .Select(i => new AwardSlot(page, i % 2 == 0 ? Left : RightHalf, PageTop + i / 2 * Step, HalfWidth, Step - Measures.Gap));
        var positions = Enumerable.Range(0, 6)
            .Select(i =>
                new AwardSlot(page, Left + i % 3 * Third, PageTop + (2 + i / 3) * Step, Third - Measures.Gap, Step - Measures.Gap));
        yearlyAwards = [.. main, .. positions];
    }

    void ShowPage(int page)
    {
        var isWeekly = page == 0;
        weeklyAwardsWindow_GO.SetActive(isWeekly);
        yearlyAwardsWindow_GO.SetActive(!isWeekly);
        Banner.Title.Text = $"{League.Calendar.SeasonYear} {(isWeekly ? "WEEKLY" : "YEARLY")} AWARDS";
        if (isWeekly)
        {
            var lastFinished = Math.Clamp(Data.currentWeek - 1, 1, Data.weeksInSeason);
            SetWeeklyAwards(lastFinished - (lastFinished + 1) % 2);
            return;
        }
        foreach (var (slot, (holder, type)) in yearlyAwards.Zip(SeasonAwards))
            slot.SetAwardData(holder, type);
    }

    void SetWeeklyAwards(int firstWeek)
    {
        showingWeek = Math.Clamp(firstWeek, 1, Data.weeksInSeason - 1);
        showWeek_Txt.Text = $"WEEKS {showingWeek}-{showingWeek + 1}";
        foreach (var (i, (title, offense, defense)) in weeklyAwards.Index())
        {
            var week = showingWeek + i;
            title.Text = $"WEEK {week} AWARDS";
            var isOver = week < Data.currentWeek;
            offense.SetAwardData(isOver ? Data.offPlayersOfTheWeek[week - 1] : null, Offensive_Player_Of_The_Week);
            defense.SetAwardData(isOver ? Data.defPlayersOfTheWeek[week - 1] : null, Defensive_Player_Of_The_Week);
        }
    }
}
