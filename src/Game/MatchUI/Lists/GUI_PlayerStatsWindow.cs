namespace ZentrikFootball;

/// <summary>One team's players with their figures in a category: those of the match, or in the hub those of the season.</summary>
public sealed class GUI_PlayerStatsWindow : PlayerListWindow
{
    /// <summary>By <see cref="StatCategory"/>.</summary>
    [Length(4)] public SceneObject[] categoryTabs = [];

    [Length(PlayerStatLine.Columns)] public Label[] categoryHeaders = [];
    [Length(PlayerStatLine.Columns)] public Button[] sortButtons = [];
    [Length(PlayerStatLine.Columns)] public Label[] sortArrows = [];
    [Length(Lines)] public PlayerStatLine[] playerLines = [];
    public Label currentTeam_Txt = null!, title_Txt = null!, empty_Txt = null!;

    /// <summary>The franchise's teams; only in the hub.</summary>
    public DropDown teamSelectionList = null!;

    (TeamAttributes Roster, PlayerStats Stats) userTeam, compTeam;
    SGD_PlayerStats playerStatsData = null!;
    SGD_TeamRosters teamRostersData = null!;
    bool showingUserTeam = true;
    int teamIndex;
    StatCategory statCategory;
    int sortValueIndex;
    bool sortingDescOrder;

    protected override float ScrollStep => .015f;

    /// <summary>It belongs to neither of two people, like the menus that lead here.</summary>
    protected override Player[] Readers => !inTitleScreen && Game.IsPlayerVsPlayer ? [Player.One, Player.Two] : base.Readers;

    (TeamAttributes Roster, PlayerStats Stats) ShownTeam => inTitleScreen
        ? (teamRostersData.GetTeamRoster(teamIndex), playerStatsData.GetPlayerStats(teamIndex))
        : showingUserTeam ? userTeam : compTeam;

    public override void Init()
    {
        base.Init();
        teamSelectionList.SceneObject.SetActive(inTitleScreen);
        currentTeam_Txt.Enabled = !inTitleScreen;
        title_Txt.Text = inTitleScreen ? "This season" : "This game";
    }

    public void SetTeamReferences(SGD_PlayerStats playerStats, SGD_TeamRosters rosters)
    {
        playerStatsData = playerStats;
        teamRostersData = rosters;
    }

    public void SetTeamReferences(TeamAttributes userRoster, PlayerStats userStats, TeamAttributes compRoster, PlayerStats compStats)
    {
        userTeam = (userRoster, userStats);
        compTeam = (compRoster, compStats);
    }

    /// <summary>Opens the window, or closes an open one.</summary>
    public void ShowPlayerStats()
    {
        if (IsVisible())
        {
            HidePlayerStats();
            return;
        }
        if (inTitleScreen)
        {
            var teams = Enumerable.Range(0, franchise.franchiseData.teamsInFranchise);
            teamSelectionList.SetOptions(teams.Select(static team => AssetManager.instance.GetTeamCity(team).ToUpperInvariant()));
        }
        else
        {
            GUIManager.instance.pauseWindow.GiveWayToMenu();
        }
        mainWindow.SetActive(true);
        statCategory = StatCategory.Passing;
        SelectTeam(inTitleScreen ? franchise.franchiseData.userTeamIndex : MatchSide.Of(showingUserTeam).TeamIndex);
    }

    public void HidePlayerStats()
    {
        if (inTitleScreen)
            franchise.ShowDashboardTab();
        else if (GUIManager.instance.IsAtBreak)
            GUIManager.instance.SelectBreakButton();
        else if (!GUIManager.instance.gameStatsWindow.IsActive) // else they lie behind this window, and led here
            GUIManager.instance.pauseWindow.ShowPauseWindow();
        mainWindow.SetActive(false);
    }

    /// <summary>A category always opens sorted by its first column, descending.</summary>
    public void ShowTab(StatCategory category)
    {
        statCategory = category;
        categoryTabs.ShowOnly((int)category);
        sortValueIndex = -1;
        SetSortValue(0);
    }

    public void ShowNextTab() => ShowTab((StatCategory)Cycle.Step((int)statCategory, 1, categoryTabs.Length));

    public void ReverseOrder() => SetSortValue(sortValueIndex);

    /// <summary>Sorts by a column; the same column again reverses the order.</summary>
    public void SetSortValue(int column)
    {
        sortingDescOrder = column != sortValueIndex || !sortingDescOrder;
        sortValueIndex = column;
        ShowHeaders();
        ShowPlayers();
    }

    public void SwitchTeams()
    {
        showingUserTeam = !showingUserTeam;
        SelectTeam(MatchSide.Of(showingUserTeam).TeamIndex);
    }

    public void SelectTeam(int index)
    {
        teamIndex = index;
        if (inTitleScreen)
            PortraitManager.self.ClearTeamPlayerPortraits(); // They are cached by roster slot alone.
        else
            currentTeam_Txt.Text = MatchSide.Of(showingUserTeam).City.ToUpperInvariant();
        teamSelectionList.Value = index;
        ShowTab(statCategory);
    }

    public void SelectPreviousTeam() => StepTeam(-1);

    public void SelectNextTeam() => StepTeam(1);

    protected override void ReadInput(Player player, Direction? step)
    {
        var users = UserManager.instance;
        var input = new MenuInput(player);
        if (!inTitleScreen && users.Action4WasPressed(player))
            SwitchTeams();
        else if (input.Bumper != 0)
            StepTeam(input.Bumper);
        if (users.Action3WasPressed(player) || input.Pressed(Key.R))
            ReverseOrder();
        if (input.Pressed(Key.Tab))
            ShowNextTab();
        else if (input.Trigger != 0 && categoryTabs.InRange((int)statCategory + input.Trigger))
            ShowTab(statCategory + input.Trigger);
        if (step == Direction.Right && sortValueIndex < PlayerStats.GetStatOrder(statCategory).Length - 1)
            SetSortValue(sortValueIndex + 1);
        else if (step == Direction.Left && sortValueIndex > 0)
            SetSortValue(sortValueIndex - 1);
    }

    protected override void OnFrame()
    {
        if (!teamSelectionList.IsOpen)
            base.OnFrame();
    }

    protected override void ShowOnCard(int line)
    {
        var team = inTitleScreen ? franchise.GetTeamCharacteristics(teamIndex) : MatchSide.Of(showingUserTeam).Club;
        foreach (var (i, other) in playerLines.Index())
            other.marker.Color = i == line ? Palette.Yellow : Color.Clear;
        card.Show(ShownTeam.Roster, playerLines[line].playerIndex, showingUserTeam, teamIndex, team);
    }

    void StepTeam(int step)
    {
        if (!inTitleScreen)
        {
            SwitchTeams();
            return;
        }
        var teams = franchise.franchiseData.teamsInFranchise;
        SelectTeam(Cycle.Step(teamIndex, step, teams));
    }

    void ShowHeaders()
    {
        var statOrder = PlayerStats.GetStatOrder(statCategory);
        for (var column = 0; column < categoryHeaders.Length; column++)
        {
            var header = categoryHeaders[column];
            var isSorted = column == sortValueIndex;
            sortButtons[column].SceneObject.SetActive(column < statOrder.Length);
            header.Text = column < statOrder.Length ? PlayerStats.GetStatAbbreviation(statOrder[column]) : "";
            header.Color = isSorted ? Palette.BrightBlue : Palette.LightGray;
            sortArrows[column].Icon = !isSorted ? null : sortingDescOrder ? Icon.Down : Icon.Up;
        }
    }

    void ShowPlayers()
    {
        var (roster, stats) = ShownTeam;
        var chart = inTitleScreen && teamIndex != franchise.franchiseData.userTeamIndex
            ? SavedGameManager.self.GetDepthCharts().GetDepthChartForTeam(teamIndex)
            : MatchSide.Of(showingUserTeam).DepthChart;
        var sign = sortingDescOrder ? 1 : -1;
        var sortedPlayers = Enumerable.Range(0, Lines)
            .Where(slot => roster.pos[slot] != Position.None && stats.HasStatsInCategory(slot, statCategory, chart))
            .SelectionSortDescending(slot =>
                sign * PlayerStatLine.ParseValue(PlayerStatLine.GetValues(stats, slot, statCategory)[sortValueIndex]));
        for (var line = 0; line < sortedPlayers.Count; line++)
            playerLines[line].SetStatValues(stats, roster, sortedPlayers[line], statCategory);
        empty_Txt.Enabled = sortedPlayers.Count == 0;
        card.SceneObject.SetActive(sortedPlayers.Count > 0);
        ShowLines(sortedPlayers.Count);
    }
}
