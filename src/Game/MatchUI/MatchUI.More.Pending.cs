namespace ZentrikFootball;

public sealed partial class GUIManager { public Player menuPlayer; }
public sealed partial class PlaybookManager { public void Init(Player player) { } }
public sealed partial class GUI_Penalties { public void ShowPenaltyDecision(Penalty penaltyOnPlay, bool userCanDecide) { } }
public sealed partial class GUI_PrePlayWindow { public GUI_TeamStrategy gui_TeamStrategyOffense = null!, gui_TeamStrategyDefense = null!; }
public sealed partial class MatchUIManager
{
    public ReceiverButton[] receiverButtons = [];
    public AudibleScript audibleSelection = null!;
    public HotRouteScript hotRouteScript = null!;
    public DefensiveHotRoutes defensiveHotRoutes = null!;
    public DownAndDistanceMarker downAndDistMarker = null!;
    public void DisplayPlayClock(PlayclockTimeManager p) { }
}
public sealed partial class GUI_TeamStrategy : Component { public bool IsVisible() => false; }
public sealed partial class PlaybookManager { public bool playFlipped; }
