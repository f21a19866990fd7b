using System;
using System.Collections;

namespace ZentrikFootball;

// The hub's windows, and the ways between them.
public sealed partial class FranchiseManager
{
    /// <summary>The hint bar that goes with the player statistics.</summary>
    internal const int PlayerStatsHints = 7;

    public CommandBars commandBars = null!;
    public PortraitQueue portraitQueue = null!;
    public HubFrame frame = null!;
    public WarningWindowManager warningWindow = null!;
    public GUI_DepthChartWindow depthChartWindow = null!;
    public GUI_PlayerStatsWindow playerStatsWindow = null!;

    readonly List<HubWindow> windows = [];
    readonly PressSeries presses = new();
    Routine? pendingSelection;

    /// <summary>In the order of the frame's tabs.</summary>
    public HubTab[] Tabs => [.. windows.OfType<HubTab>()];

    public T Window<T>() where T : HubWindow => windows.OfType<T>().First();

    public void Show<T>() where T : HubWindow => Window<T>().ShowWindow();

    public void HideAllMenus()
    {
        frame.Hide();
        windows.ForEach(static window => window.HideWindow());
        warningWindow.HideWindow();
        depthChartWindow.HideDepthChart();
        playerStatsWindow.mainWindow.SetActive(false);
    }

    /// <summary>Badges that were earned since the last time come first.</summary>
    public void ShowDashboardTab()
    {
        if (League.Badges.Unannounced.Count > 0)
            Show<BadgeManager>();
        else
            Show<DashboardTabManager>();
    }

    public void ShowStatisticsTab() => Show<StatisticsTabManager>();

    public void ShowPersonnelTab() => Show<PersonnelTabManager>();

    public void ShowFrontOfficeTab() => Show<FrontOfficeTabManager>();

    /// <summary>Back to where a window was opened that more than one tab leads to.</summary>
    public void ShowLastTab() => frame.Tabs.Select(frame.Tabs.Index);

    public void ShowDraftWindow() => RunBehindPopup("LOADING DRAFT...", Show<DraftManager>);

    public void ShowPlayerStatsWindow()
    {
        HideAllMenus();
        title.SetControllerButtonHelp(PlayerStatsHints);
        playerStatsWindow.SetTeamReferences(playerStats, teamRosters);
        playerStatsWindow.ShowPlayerStats();
    }

    public void ReturnToPreviousMenu()
    {
        if (warningWindow.IsVisible())
            ShowDashboardTab();
        else if (depthChartWindow.IsVisible())
            ShowPersonnelTab();
        else if (playerStatsWindow.IsVisible())
            ShowStatisticsTab();
        else if (windows.Find(static window => window.IsVisible()) is { } window)
            window.ReturnToPreviousMenu();
        else
            ShowDashboardTab();
    }

    /// <summary>Moves the focus a frame later, when the control's window has been laid out. The mouse needs no focus.</summary>
    /// <param name="control">Null for the topmost control.</param>
    public void SelectUIItem(Control? control)
    {
        pendingSelection?.Stop();
        if (WidgetHost.Current.IsNavigating)
            pendingSelection = StartRoutine(SelectAfterFrame(control));
        else
            WidgetHost.Current.Focus.StartAt(control);
    }

    /// <summary>Runs an action that steps time or moves money, unless another one has only just run.</summary>
    public void Debounce(Action action)
    {
        if (presses.TryStart())
            action();
    }

    internal void AddWindow<T>(Layout hub, string name) where T : HubWindow, new()
    {
        var window = Add<T>();
        window.Build(this, hub.Window(name));
        windows.Add(window);
    }

    static IEnumerator SelectAfterFrame(Control? control)
    {
        var focus = WidgetHost.Current.Focus;
        focus.Select(control);
        yield return null;
        if (!focus.Current)
            focus.SelectFirst();
    }
}
