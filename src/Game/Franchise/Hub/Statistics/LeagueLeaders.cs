namespace ZentrikFootball;

/// <summary>The five best players of the league in each category of a tab, and a longer list behind each.</summary>
public sealed class LeagueLeaders : HubWindow
{
    const int BlockColumns = 3, PopupLines = 50;
    const float BlocksTop = Top + Measures.ControlHeight + Measures.Gap;

    static readonly string[] Titles = ["PASSING LEADERS", "RUSHING LEADERS", "RECEIVING LEADERS", "DEFENSIVE LEADERS"];

    static readonly TableColumn[] PopupColumns =
        [new("#", 70), new("", 60), new("Player", 340, Align.Left), new("Team", 120), new("Pos", 100), new("", 140, Align.Right)];

    TabStrip tabs = null!;
    LeagueLeaderBlock[] blocks = [];
    HubDialog popup = null!;
    HubTable<LeagueLeader> popupTable = null!;
    int savedBlockIndex;

    protected override Control DefaultControl => blocks[savedBlockIndex].Button;

    LeaderCategory[] Categories => LeaderCategory.In((StatCategory)tabs.Index);

    protected override void Build(Layout window)
    {
        const float StepX = (FullWidth + Measures.Gap) / BlockColumns, StepY = (Measures.ContentBottom - BlocksTop + 8) / BlockColumns;
        AddBanner("");
        tabs = new(window, Left, Top, 900, ["Passing", "Rushing", "Receiving", "Defense"], ShowTab);
        blocks = [.. Enumerable.Range(0, LeaderCategory.In(StatCategory.Passing).Length).Select(i =>
            new LeagueLeaderBlock(window.ButtonTile(
            Left + i % BlockColumns * StepX, BlocksTop + i / BlockColumns * StepY, StepX - Measures.Gap, StepY - 8, "leaders", () =>
                ShowPopupList(i))))];
        Commands.Triggers("tab", tabs.Step);
        popup = AddDialog("Leaders", 900, 760);
        popup.RenameCancel("Close");
        popupTable = new(popup.Body, HubDialog.Padding, 80, popup.InnerWidth, 590, PopupColumns, "Nobody qualifies yet.");
    }

    protected override void Open()
    {
        Banner.ShowLeague(Standings.WholeLeague);
        tabs.Select(0);
    }

    protected override void Leave() => Franchise.ShowStatisticsTab();

    void ShowTab(int tab)
    {
        var categories = Categories;
        Banner.Title.Text = Titles[tab];
        savedBlockIndex = 0;
        foreach (var (i, block) in blocks.Index())
        {
            block.Button.SceneObject.SetActive(i < categories.Length);
            if (i < categories.Length)
                block.SetLeagueLeaders(League, categories[i]);
        }
        SelectDefault();
    }

    void ShowPopupList(int categoryIndex)
    {
        var category = Categories[categoryIndex];
        var leaders = category.FindRanking(League, PopupLines);
        savedBlockIndex = categoryIndex;
        popup.Title.Text = category.PopupTitle;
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
