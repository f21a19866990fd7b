namespace ZentrikFootball;

/// <summary>
/// One of the hub's windows, of which exactly one is shown. It keeps no game state: it draws what the rules say whenever it opens
/// and after every action.
/// </summary>
public abstract class HubWindow : Component
{
    protected const float Left = Measures.Margin;
    protected const float Top = Measures.ContentTop;
    protected const float FullWidth = Measures.Width - 2 * Measures.Margin;
    protected const float FullHeight = Measures.ContentBottom - Top;
    protected const float HalfWidth = (FullWidth - Measures.Gap) / 2;
    protected const float RightHalf = Left + HalfWidth + Measures.Gap;

    const float BannerHeight = 96;
    const float AnnouncementSeconds = 2;

    public SceneObject mainWindow = null!;

    readonly List<HubDialog> dialogs = [];
    Layout layout = null!;
    Label? funds;
    ResultText? announcement;

    protected FranchiseManager Franchise { get; private set; } = null!;

    protected FranchiseLeague League => Franchise.League;

    protected SGD_FranchiseData Data => League.Data;

    /// <summary>The commands of the window itself, which rest while one of its pages or dialogs has its own.</summary>
    protected HubCommands Commands { get; private set; } = null!;

    /// <summary>Null until <see cref="AddBanner"/> has been called.</summary>
    protected ClubBanner Banner { get; private set; } = null!;

    /// <summary>Where keys and controllers start; null for the topmost control.</summary>
    protected virtual Control? DefaultControl => null;

    HubDialog? TopmostDialog => dialogs.FindLast(static dialog => dialog.IsShown);

    public bool IsVisible() => mainWindow.IsActive;

    public void ShowWindow()
    {
        Franchise.HideAllMenus();
        mainWindow.SetActive(true);
        Banner?.Show(League.UserTeam);
        ShowFunds();
        Open();
        SelectDefault();
    }

    public void HideWindow()
    {
        mainWindow.SetActive(false);
        foreach (var dialog in dialogs)
            dialog.Hide();
    }

    public void SelectDefault()
    {
        if (IsVisible())
            Franchise.SelectUIItem(TopmostDialog?.DefaultControl ?? DefaultControl);
    }

    /// <summary>Closes the topmost dialog, or else leaves the window.</summary>
    public void ReturnToPreviousMenu()
    {
        if (TopmostDialog is { } topmost)
            topmost.Hide();
        else
            Leave();
    }

    /// <summary>Dialogs lie over whatever was built before them, so they are added last.</summary>
    public HubDialog AddDialog(string name, float width, float height, bool isDanger = false)
    {
        var dialog = new HubDialog(layout, Franchise.commandBars, name, width, height, isDanger) { Closed = SelectDefault };
        dialogs.Add(dialog);
        return dialog;
    }

    internal void Build(FranchiseManager franchise, Layout window)
    {
        Franchise = franchise;
        layout = window;
        mainWindow = window.SceneObject;
        Commands = franchise.commandBars.For(window);
        Build(window);
    }

    protected abstract void Build(Layout window);

    /// <summary>Fills the window, which has just been shown.</summary>
    protected abstract void Open();

    /// <summary>Where Back leads.</summary>
    protected virtual void Leave() => Franchise.ShowDashboardTab();

    protected void AddBanner(string title)
    {
        Banner = new(layout, BannerHeight);
        Banner.Title.Text = title;
    }

    /// <summary>The head of a window in which money or people move: the club's funds, and a place for what has just happened.</summary>
    protected void AddBusinessBanner(string title)
    {
        AddBanner(title);
        funds = layout.Fact(Left + FullWidth - 240, 18, 240, "Available funds", Align.Right);
        AddAnnouncement();
    }

    /// <summary>The place in the head of the window where <see cref="Announce"/> writes.</summary>
    protected void AddAnnouncement() => announcement = ResultText.On(layout.Text(640, 62, 650, "", TextStyle.Subheading, Align.Right));

    /// <summary>A part of the window that is shown in turn with others.</summary>
    protected Layout AddPage(string name, out HubCommands commands)
    {
        var page = layout.Section(name);
        commands = Franchise.commandBars.For(page);
        return page;
    }

    /// <summary>Saves the franchise after an action, and says what was done.</summary>
    protected void Commit(string message = "")
    {
        Franchise.SaveTeamInfo();
        ShowFunds();
        Announce(message, Palette.Green);
    }

    protected void Announce(string message, Color color) => announcement?.Show(message, color, AnnouncementSeconds);

    void ShowFunds() => funds?.ShowBalance(League.Finances.Funds);
}
