using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>The franchise in the title scene: it opens the slot, hosts the hub's windows and hands games to the match and back.</summary>
public sealed partial class FranchiseManager : Component
{
    static readonly WorldSlot<FranchiseManager> current = new();

    public TitleScreenScript title = null!;

    public static FranchiseManager self => current.Value!;

    /// <summary>The open franchise. It is replaced whenever a slot is opened, so no window keeps it.</summary>
    public FranchiseLeague League { get; private set; } = null!;

    public SGD_FranchiseData franchiseData => League.Data;
    public SGD_TeamRosters teamRosters => League.Records.Rosters;
    public SGD_DepthChart depthCharts => League.Records.DepthCharts;
    public SGD_PlayerStats playerStats => League.Records.PlayerStats;
    public TeamAttributes userTeamAtt => League.UserRoster;
    public TeamCharacteristics userTeamCharacteristics => GetTeamCharacteristics(League.UserTeam);

    public TeamCharacteristics GetTeamCharacteristics(int teamIndex) => AssetManager.instance.GetTeam(teamIndex);

    public void SaveTeamInfo() => SavedGameManager.self.SaveFranchise();

    /// <summary>Opens the slot in use and shows its dashboard.</summary>
    /// <param name="save">The slot's records, if they have just been read.</param>
    public void ShowFranchise(FranchiseSave? save = null) => RunBehindPopup("LOADING FRANCHISE DASHBOARD", () => Init(save));

    /// <summary>Founds a franchise in the slot in use, and opens it.</summary>
    public void CreateFranchise(int userTeam) => RunBehindPopup("CREATING FRANCHISE", () =>
    {
        FinishedMatches.Remove(PersistentData.saveSlot);
        NewFranchise.Create(userTeam);
        SaveTeamInfo();
        title.franchiseTeamSelect.HideWindow();
        Init();
    });

    public void StartNextSeason() => RunBehindPopup("STARTING NEXT SEASON", () =>
    {
        if (League.Seasons.FindUnfinishedBusiness() is not null)
            return;
        consecutiveSimulations = 0;
        League.Seasons.StartNextSeason();
        SaveTeamInfo();
        ShowDashboardTab();
    });

    protected override void OnCreated() => current.Value = this;

    protected override void OnFirstFrame()
    {
        if (SceneObject.World.System<RenderSystem>().IsRendered)
            StartRoutine(PreloadLogos());
    }

    /// <summary>One club a frame, so that a window full of logos doesn't have to paint them all when it first opens.</summary>
    static IEnumerator PreloadLogos()
    {
        for (var team = 0; team < TeamAssetManager.NUMBER_OF_BASE_TEAMS; team++)
        {
            yield return null;
            AssetManager.GetMediumTeamLogo(team);
            AssetManager.GetTinyTeamLogo(team);
        }
        foreach (var tier in LeagueSchedule.Tiers)
        {
            yield return null;
            HubArt.TierLogo(tier);
            HubArt.Trophy(tier);
        }
    }

    /// <summary>A slot that can't be read leads back to the slot page, whose card says why.</summary>
    void Init(FranchiseSave? save = null)
    {
        PersistentData.showFranchise = false;
        if ((TakeBookedLeague() ?? FranchiseLeague.Load(save)) is not { } league)
        {
            title.ShowFranchiseFileSelect();
            return;
        }
        if (!TryBookWaitingMatch(league))
        {
            Init();
            return;
        }
        League = league;
        PersistentData.gameType = GameType.SeasonMode;
        PersistentData.quarterLength = league.Data.quarterPref;
        PersistentData.seasonWeek = league.Calendar.Week;
        ResetMatchSetUp();
        depthChartWindow.Init();
        playerStatsWindow.Init();
        title.franchiseHome.SetActive(true);
        Window<DashboardTabManager>().StartAfresh();
        ShowDashboardTab();
    }

    /// <summary>The popup keeps further clicks away until the work is done.</summary>
    void RunBehindPopup(string text, Action work)
    {
        if (!PopupLoadingScreen.self.screenIsLoading)
            StartRoutine(PopupLoadingScreen.self.ShowWhile(text, work));
    }
}
