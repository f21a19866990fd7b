using System.Collections;

namespace ZentrikFootball;

/// <summary>Lists a roster by position and swaps two players in its depth chart; in the hub it also fills the practice squad.</summary>
public sealed class GUI_DepthChartWindow : PlayerListWindow
{
    /// <summary>The title screen's hint bar for this window.</summary>
    public const int TitleHints = 10;

    /// <summary>Game seconds for which the practice-squad message stays.</summary>
    const float MessageSeconds = 2;

    [Length(10)] public SceneObject[] positionActiveIndicators = [];
    [Length(DepthChartPlayerLine.Columns)] public Label[] categoryHeaders = [];
    [Length(Lines)] public DepthChartPlayerLine[] playerLines = [];
    public SceneObject sendToPracticeSquadBtn_GO = null!;
    public Label legend_Txt = null!;
    public Label teamName_Txt = null!, practiceSquadHelp_Txt = null!, gameInjuryCategory_Txt = null!, gameInjuryReturn_Txt = null!;

    TeamAttributes teamAttributes = null!;
    TeamCharacteristics teamCharacteristics = null!;
    DepthChart depthChart = null!;
    int teamIndex;
    int activePositionIndex;
    int showingPlayerIndex;
    DepthChartPlayerLine? pickedLine;
    readonly PressSeries picks = new();
    Routine? message;

    protected override float ScrollStep => .01f;

    bool IsPlayerOne => MenuPlayer == Player.One;

    public void ShowDepthChartFor(Player player)
    {
        if (IsVisible())
            return;
        GUIManager.instance.menuPlayer = player;
        ShowDepthChart();
    }

    public void ShowDepthChart()
    {
        if (inTitleScreen)
            OpenInHub();
        else if (Game.IsNotAIvsAI)
            OpenInMatch();
    }

    public void HideDepthChart()
    {
        if (!IsVisible())
            return;
        if (!inTitleScreen)
            ReturnToMatch();
        mainWindow.SetActive(false);
    }

    public void FilterByIndex(int i) => ListPosition(i, keepsPlace: false);

    void ListPosition(int i, bool keepsPlace)
    {
        activePositionIndex = i;
        positionActiveIndicators.ShowOnly(i);
        Pick(null);
        var tab = DepthChartOrder.Tabs[i];
        string[] headers = ["OVR", .. TeamAttributes.GetAttributeOrder(tab.Position)!.Select(TeamAttributes.GetAttributeAbbreviation)];
        for (var column = 0; column < headers.Length; column++)
            categoryHeaders[column].Text = headers[column];
        legend_Txt.Text = RatingLegend.For(tab.Position);
        var playerList = DepthChartOrder.Sort(teamAttributes, depthChart, tab);
        for (var line = 0; line < playerList.Count; line++)
        {
            int? rank = line < tab.Starters.Length ? line + 1 : null;
            playerLines[line].Show(teamAttributes, depthChart, playerList[line], tab.Position, rank);
        }
        ShowLines(playerList.Count, keepsPlace);
    }

    /// <summary>
    /// A click on a line: picks it, lets it go again, or swaps it with the picked one when both are healthy. A double click picks it.
    /// </summary>
    public void SelectPlayer(int lineIndex)
    {
        var line = playerLines[lineIndex];
        HighlightLine(lineIndex);
        var isNewPress = picks.TryStart();
        if (line == pickedLine && !line.isInjured)
            Pick(isNewPress ? null : line);
        else if (pickedLine && !pickedLine.isInjured && !line.isInjured)
            PerformSubstitution(pickedLine.playerIndexOnTeam, line.playerIndexOnTeam);
        else
            Pick(line);
    }

    /// <summary>Moves the player on the card. Only in the hub.</summary>
    public void SendPlayerToPracticeSquad()
    {
        if (inTitleScreen && playersInList > 0)
            franchise.Debounce(MovePlayerOnCard);
    }

    public void StepPosition(int step) => FilterByIndex(Cycle.Step(activePositionIndex, step, DepthChartOrder.Tabs.Length));

    protected override void ReadInput(Player player, Direction? step)
    {
        if (sendToPracticeSquadBtn_GO.IsActive && UserManager.instance.Action3WasPressed(player))
            SendPlayerToPracticeSquad();
        var tabStep = step switch
        {
            Direction.Left => -1,
            Direction.Right => 1,
            _ => new MenuInput(player).Bumper,
        };
        if (tabStep != 0)
            StepPosition(tabStep);
        ShowSquadButton(); // the device may have changed
    }

    protected override void ShowOnCard(int line)
    {
        showingPlayerIndex = playerLines[line].playerIndexOnTeam;
        card.Show(teamAttributes, showingPlayerIndex, IsPlayerOne, teamIndex, teamCharacteristics);
        var injury = inTitleScreen ? null : teamAttributes.injury[showingPlayerIndex];
        gameInjuryCategory_Txt.Text = injury?.injuryCategory ?? "";
        gameInjuryReturn_Txt.Text = injury is null ? "" : GUI_InjuryPopup.DescribeReturn(injury);
        gameInjuryReturn_Txt.Color = injury is { weeksRemaining: < 1 } ? Palette.Green : Palette.Red;
    }

    static void ReturnToMatch()
    {
        var gui = GUIManager.instance;
        if (Game.IsPlaybookVisible)
            GUIManager.ResumeTime();
        else
            gui.pauseWindow.ShowPauseWindowFor(gui.menuPlayer);
        var window = MatchSide.Of(gui.menuPlayer).PrePlayWindow;
        if (!window.cancelControls.IsActive)
            return;
        window.CancelAdjustment();
        MatchManager.instance.AllowSnap(0);
    }

    void OpenInHub()
    {
        franchise.HideAllMenus();
        TitleScreenScript.instance.SetControllerButtonHelp(TitleHints);
        PortraitManager.self.ClearTeamPlayerPortraits();
        Open(franchise.franchiseData.userTeamIndex, franchise.userTeamCharacteristics, franchise.userTeamAtt,
            DepthChartManager.self.userDepthChart);
    }

    void OpenInMatch()
    {
        MatchManager.instance.DisallowSnap();
        GUIManager.instance.pauseWindow.GiveWayToMenu();
        var side = MatchSide.Of(MenuPlayer);
        Open(side.TeamIndex, side.Club, side.Roster, side.DepthChart);
    }

    void Open(int index, TeamCharacteristics team, TeamAttributes roster, DepthChart chart)
    {
        teamIndex = index;
        teamCharacteristics = team;
        teamAttributes = roster;
        depthChart = chart;
        teamName_Txt.Text = team.GetCity();
        practiceSquadHelp_Txt.Text = "";
        mainWindow.SetActive(true);
        FilterByIndex(0);
    }

    void Pick(DepthChartPlayerLine? line)
    {
        if (pickedLine)
            pickedLine.ResetColor();
        pickedLine = line;
        if (line && !line.isInjured)
            line.ColorSelected();
        ShowSquadButton();
    }

    /// <summary>With a controller the practice-squad button is always there; else only while a player is picked.</summary>
    void ShowSquadButton() =>
        sendToPracticeSquadBtn_GO.SetActive(inTitleScreen && (pickedLine || WidgetHost.Current.IsControllerInUse));

    void PerformSubstitution(int first, int second)
    {
        if (!inTitleScreen && Game.IsSeasonMode)
            SavedGameManager.self.SaveSubstitution(teamIndex, depthChart, first, second);
        DepthChartManager.SubstitutePlayers(depthChart, first, second, IsPlayerOne);
        if (inTitleScreen)
            franchise.SaveTeamInfo();
        else
            MatchSide.Of(MenuPlayer).PlayCalling.RefreshPreview();
        ListPosition(activePositionIndex, keepsPlace: true);
    }

    void MovePlayerOnCard()
    {
        var name = new RosterPlayer(teamAttributes, showingPlayerIndex).ShortName;
        if (franchise.League.Moves.SendPlayerToPracticeSquad(showingPlayerIndex) is { } refusal)
        {
            Announce(refusal, Palette.Red);
            return;
        }
        franchise.SaveTeamInfo();
        Announce($"{name} SENT TO PRACTICE SQUAD", Palette.Green);
        ListPosition(activePositionIndex, keepsPlace: true);
    }

    void Announce(string text, Color color)
    {
        message?.Stop();
        message = StartRoutine(ShowMessage(text, color));
    }

    IEnumerator ShowMessage(string text, Color color)
    {
        practiceSquadHelp_Txt.Text = text;
        practiceSquadHelp_Txt.Color = color;
        yield return Wait.Seconds(MessageSeconds);
        practiceSquadHelp_Txt.Text = "";
    }
}
