using System;

namespace ZentrikFootball;

/// <summary>What the four tabs share: the club's banner, where the season stands, and the row of tabs.</summary>
public sealed class HubFrame
{
    public const float Height = 144;

    const int DashboardTab = 0, PersonnelTab = 2;

    readonly SceneObject root;
    readonly ClubBanner banner;
    readonly Label seasonState;
    readonly Label record;
    readonly Image tierLogo;

    public HubFrame(Layout hub, Action<int> openTab)
    {
        const float TabsLeft = 248, Right = Measures.Width - Measures.Margin;
        const float LogoSize = 68, SeasonRight = Right - LogoSize - Measures.Gap;
        var frame = hub.Section("frame");
        root = frame.SceneObject;
        banner = new(frame, Height);
        seasonState = frame.Caption(SeasonRight - 500, 30, 500, "", Align.Right);
        record = frame.Text(SeasonRight - 300, 62, 300, "", TextStyle.Heading, Align.Right);
        tierLogo = frame.Picture(Right - LogoSize, 14, LogoSize, LogoSize);
        Tabs = new(frame, TabsLeft, Height - Measures.ControlHeight, Right - TabsLeft,
            ["Dashboard", "Statistics", "Personnel", "Front Office"], openTab);
    }

    public TabStrip Tabs { get; }

    public void Show(FranchiseLeague league, int tab)
    {
        root.SetActive(true);
        Tabs.Mark(tab);
        Tabs.ShowAlerts(other => other != tab && other == FindDueTab(league));
        banner.Show(league.UserTeam);
        banner.Context.Text = HubText.City(league.UserTeam);
        banner.Title.Text = HubText.Nickname(league.UserTeam);
        record.Text = HubText.Record(league.SeasonOf(league.UserTeam));
        tierLogo.Show(HubArt.TierLogo(league.Data.currentTier));
        seasonState.Text = $"{league.Calendar.SeasonYear} {DescribePhase(league)}";
    }

    public void Hide() => root.SetActive(false);

    static string DescribePhase(FranchiseLeague league)
    {
        var calendar = league.Calendar;
        if (calendar.InRegularSeason())
            return $"TIER {league.Data.currentTier} WEEK {calendar.Week} OF {league.Data.weeksInSeason}";
        return calendar.IsSeasonOver() ? "OFFSEASON" : $"PLAYOFFS ROUND {calendar.PlayoffRound}";
    }

    /// <summary>The tab that leads to whatever keeps the year from going on; null when nothing does.</summary>
    static int? FindDueTab(FranchiseLeague league) =>
        league.Calendar.IsSeasonOver() ? DashboardTab : league.Week.FindRosterProblem() is null ? null : PersonnelTab;
}
