using System;

namespace ZentrikFootball;

/// <summary>The five best players of the league in each category of a tab, and a longer list behind each.</summary>
public sealed class LeagueLeaders : HubWindow
{
    const int BlockColumns = 3, PopupLines = 50;
    const float BlocksTop = Top + Measures.ControlHeight + Measures.Gap;

    static readonly string[] titles = ["PASSING LEADERS", "RUSHING LEADERS", "RECEIVING LEADERS", "DEFENSIVE LEADERS"];

    static readonly TableColumn[] popupColumns =
        [new("#", 70), new("", 60), new("Player", 340, Align.Left), new("Team", 120), new("Pos", 100), new("", 140, Align.Right)];

    static readonly EmptyNote whenEmpty = new(Icon.Chart, "Nobody qualifies yet");

    /// <summary>By the number of categories that a tab has.</summary>
    readonly Dictionary<int, LeagueLeaderBlock[]> grids = [];

    TabStrip tabs = null!;
    HubDialog popup = null!;
    HubTable<LeagueLeader> popupTable = null!;
    int savedBlockIndex;

    protected override Control DefaultControl => grids[Categories.Length][savedBlockIndex].Button;

    LeaderCategory[] Categories => LeaderCategory.In((StatCategory)tabs.Index);

    protected override void Build(Layout window)
    {
        AddBanner("");
        tabs = new(window, Left, Top, 900, ["Passing", "Rushing", "Receiving", "Defense"], ShowTab);
        foreach (var count in Enum.GetValues<StatCategory>().Select(static tab => LeaderCategory.In(tab).Length).Distinct())
            grids[count] = BuildGrid(window, count);
        Commands.Triggers("tab", tabs.Step);
        popup = AddDialog("Leaders", 900, 760);
        popup.Title.HasMarkup = true;
        popup.RenameCancel("Close");
        popupTable = new(popup.Body, HubDialog.Padding, 80, popup.InnerWidth, 590, popupColumns, whenEmpty);
    }

    protected override void Open()
    {
        Banner.ShowLeague(Standings.WholeLeague);
        tabs.Select(0);
    }

    protected override void Leave() => Franchise.ShowStatisticsTab();

    LeagueLeaderBlock[] BuildGrid(Layout window, int count)
    {
        const float StepX = (FullWidth + Measures.Gap) / BlockColumns;
        var stepY = (Measures.ContentBottom - BlocksTop + Measures.Gap) / (count / BlockColumns);
        return [.. Enumerable.Range(0, count).Select(i => new LeagueLeaderBlock(window.ButtonTile(
            Left + i % BlockColumns * StepX, BlocksTop + i / BlockColumns * stepY, StepX - Measures.Gap, stepY - Measures.Gap, "leaders",
            () => ShowPopupList(i))))];
    }

    void ShowTab(int tab)
    {
        var categories = Categories;
        Banner.Title.Text = titles[tab];
        savedBlockIndex = 0;
        foreach (var (count, blocks) in grids)
            foreach (var block in blocks)
                block.Button.SceneObject.SetActive(count == categories.Length);
        foreach (var (block, category) in grids[categories.Length].Zip(categories))
            block.SetLeagueLeaders(League, category);
        SelectDefault();
    }

    void ShowPopupList(int categoryIndex)
    {
        var category = Categories[categoryIndex];
        var leaders = category.FindRanking(League, PopupLines);
        savedBlockIndex = categoryIndex;
        popup.Title.Text = category.Heading;
        popupTable.Show(leaders, (line, leader) =>
        {
            var player = new RosterPlayer(League.RosterOf(leader.Team), leader.Slot);
            line.Set(leaders.IndexOf(leader) + 1, "", player.ShortName, HubText.Abbreviation(leader.Team), player.Position,
                category.TextOf(leader));
            line.ShowTeam(1, leader.Team);
            line.Highlight(leader.Team == League.UserTeam);
        });
        popup.Show(popupTable.SelectedButton);
    }
}
