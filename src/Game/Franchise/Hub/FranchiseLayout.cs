namespace ZentrikFootball;

/// <summary>Builds everything of the franchise into the title scene: the slot page, the choice of a club, and the hub.</summary>
static class FranchiseLayout
{
    public static void Build(TitleScreenScript title)
    {
        var screen = new Layout((Box)title.Transform);
        var franchise = title.franchiseManager = screen.Section("franchise manager").Add<FranchiseManager>();
        franchise.title = title;
        franchise.commandBars = franchise.Add<CommandBars>();
        franchise.commandBars.title = title;
        franchise.portraitQueue = franchise.Add<PortraitQueue>();
        franchise.Add<ADManager>().inTitleScreen = true;
        franchise.warningWindow = WarningWindowManager.Build();
        title.saveSlots = FranchiseFileSelect.BuildPage(new((Box)title.franchiseFileSelect.Transform), title);
        title.franchiseTeamSelect = FranchiseTeamSelectManager.Build(screen, title);
        BuildHub(new((Box)title.franchiseHome.Transform), franchise);
        AddListHints(title, franchise.depthChartWindow, franchise.playerStatsWindow);
    }

    /// <summary>The two lists that the hub shares with the match read their own input, but show their hints in the title's bar.</summary>
    static void AddListHints(TitleScreenScript title, GUI_DepthChartWindow chart, GUI_PlayerStatsWindow stats)
    {
        TitleScreenLayout.HintsOf(title, GUI_DepthChartWindow.TitleHints)
            .With("Previous position", Glyphs.LeftBumper, Glyphs.Q, () => chart.StepPosition(-1))
            .With("Next position", Glyphs.RightBumper, Glyphs.E, () => chart.StepPosition(1));
        TitleScreenLayout.HintsOf(title, FranchiseManager.PlayerStatsHints)
            .With("Previous team", Glyphs.LeftBumper, Glyphs.Q, stats.SelectPreviousTeam)
            .With("Next team", Glyphs.RightBumper, Glyphs.E, stats.SelectNextTeam)
            .With("Next category", Glyphs.RightTrigger, new("Tab"), stats.ShowNextTab)
            .With("Reverse order", ControlGlyph.West, new("R"), stats.ReverseOrder);
    }

    static void BuildHub(Layout hub, FranchiseManager franchise)
    {
        hub.Backdrop();
        franchise.frame = new(hub, tab => franchise.Tabs[tab].ShowWindow());
        franchise.AddWindow<DashboardTabManager>(hub, "dashboard");
        franchise.AddWindow<StatisticsTabManager>(hub, "statistics");
        franchise.AddWindow<PersonnelTabManager>(hub, "personnel");
        franchise.AddWindow<FrontOfficeTabManager>(hub, "front office");

        franchise.AddWindow<FranchiseScheduleManager>(hub, "schedule");
        franchise.AddWindow<FranchiseStandingsManager>(hub, "standings");
        franchise.AddWindow<FranchiseAwardsManager>(hub, "awards");
        franchise.AddWindow<PlayerProgressionWindow>(hub, "progression");
        franchise.AddWindow<RetiringPlayerManager>(hub, "retirements");
        franchise.AddWindow<BadgeManager>(hub, "badges");

        franchise.AddWindow<FranchiseStatsManager>(hub, "franchise records");
        franchise.AddWindow<TeamStatsManager>(hub, "team statistics");
        franchise.AddWindow<LeagueLeaders>(hub, "league leaders");
        franchise.playerStatsWindow = PlayerStatsLayout.Build(hub);

        franchise.depthChartWindow = DepthChartLayout.Build(hub,
            "Pick two players to swap them, or one to send him down. A signing or a trade lines up your best again.");
        franchise.AddWindow<PlayerContractsManager>(hub, "contracts");
        franchise.AddWindow<FreeAgencyManager>(hub, "free agency");
        franchise.AddWindow<PracticeSquadManager>(hub, "practice squad");
        franchise.AddWindow<TradesManager>(hub, "trades");
        franchise.AddWindow<InjuryReportManager>(hub, "injury report");
        franchise.AddWindow<TeamMoraleManager>(hub, "team morale");

        franchise.AddWindow<PracticeStrategyManager>(hub, "practice");
        franchise.AddWindow<CoachingStaffManager>(hub, "coaching staff");
        franchise.AddWindow<FacilitiesManager>(hub, "facilities");
        franchise.AddWindow<ScoutingManager>(hub, "scouting");
        franchise.AddWindow<FinancialReportsManager>(hub, "finances");
        franchise.AddWindow<DraftManager>(hub, "draft");
    }
}
