namespace ZentrikFootball;

public sealed partial class FranchiseManager : Component
{
    public static FranchiseManager self => World.Current.Scenes.FindFirst<FranchiseManager>()!;
    public SGD_TeamRosters teamRosters { get; set; } = null!;
    public SGD_DepthChart depthCharts { get; set; } = null!;
    public SGD_FranchiseData franchiseData { get; set; } = null!;
    public SGD_PlayerStats playerStats { get; set; } = null!;
    public TeamAttributes userTeamAtt { get; set; } = null!;
    public TeamCharacteristics userTeamCharacteristics { get; set; } = null!;
    public TeamCharacteristics GetTeamCharacteristics(int teamIndex) => null!;
    public void HideAllMenus() { }
    public void SaveTeamInfo() { }
    public void ShowFranchise() { }
    public void ReturnToPreviousMenu() { }
    public void ShowDashboardTab() { }
}

public sealed partial class FranchiseTeamSelectManager : Component
{
    public void ShowWindow() { }
    public void HideWindow() { }
    public bool IsVisible() => false;
}

public sealed partial class FranchiseFileSelect : Component
{
    public void Init(int s) { }
}

static partial class FranchiseLayout
{
    public static void Build(TitleScreenScript title)
    {
        title.franchiseManager = title.Add<FranchiseManager>();
        title.franchiseTeamSelect = title.Add<FranchiseTeamSelectManager>();
    }
}
