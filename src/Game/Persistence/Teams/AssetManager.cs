namespace ZentrikFootball;

/// <summary>What screens ask for again and again about a team: names, colors, ratings and logos, loaded once.</summary>
public sealed partial class AssetManager : SingletonBehaviour<AssetManager>
{
    sealed class Switches
    {
        public bool UseBaseAssets = true;
        public bool UseModsAssets;
    }

    static readonly WorldSlot<Switches> switches = new();

    readonly Dictionary<int, TeamCharacteristics> teams = [];
    readonly Dictionary<int, int[]> teamRatings = [];
    readonly Dictionary<(int Team, TeamGraphicType Size), Sprite> logos = [];

    /// <summary>Whether the teams that came with the game are in use.</summary>
    public static ref bool useBaseAssets => ref (switches.Value ??= new()).UseBaseAssets;

    public static ref bool useModsAssets => ref (switches.Value ??= new()).UseModsAssets;

    public int totalTeams => TeamResourcesManager.GetCountOfTeams();

    public TeamAssetManager teamAssetManager => Get<TeamAssetManager>() ?? Add<TeamAssetManager>();

    public static Sprite? GetLargeTeamLogo(int team) => instance.GetLogo(team, TeamGraphicType.LARGE_LOGO);
    public static Sprite? GetMediumTeamLogo(int team) => instance.GetLogo(team, TeamGraphicType.MEDIUM_LOGO);
    public static Sprite? GetSmallTeamLogo(int team) => instance.GetLogo(team, TeamGraphicType.SMALL_LOGO);
    public static Sprite? GetTinyTeamLogo(int team) => instance.GetLogo(team, TeamGraphicType.TINY_LOGO);

    public string GetTeamName(int team) => GetTeam(team).GetName();
    public string GetTeamCity(int team) => GetTeam(team).GetCity();
    public string _GetTeamAbbrev(int team) => GetTeam(team).GetAbbreviation();
    public Color _GetTeamBackgroundColor(int team) => GetTeam(team).GetLogoBackground();

    /// <summary>Overall, offense, defense and special teams.</summary>
    public int[] _GetTeamRating(int team)
    {
        if (!teamRatings.TryGetValue(team, out var ratings))
            teamRatings[team] = ratings = GetTeam(team).CalculateTeamRatings();
        return ratings;
    }

    // Let go of the logos of all but two teams.
    public static void ClearUnusedLargeTeamLogos(int home, int away) => instance.ClearLogos(TeamGraphicType.LARGE_LOGO, home, away);
    public static void ClearUnusedMediumTeamLogos(int home, int away) => instance.ClearLogos(TeamGraphicType.MEDIUM_LOGO, home, away);
    public static void ClearUnusedSmallTeamLogos(int home, int away) => instance.ClearLogos(TeamGraphicType.SMALL_LOGO, home, away);
    public static void ClearUnusedTinyTeamLogos(int home, int away) => instance.ClearLogos(TeamGraphicType.TINY_LOGO, home, away);

    /// <summary>Mods are written, but nothing offers them.</summary>
    public static bool IsPlatformThatSupportsMods() => false;

    /// <summary>Without the game's own teams the first index belongs to the first mod team.</summary>
    public static int GetModifiedTeamIndex(int team) => useBaseAssets ? team : team + TeamAssetManager.NUMBER_OF_BASE_TEAMS;

    /// <summary>After an edit everything is loaded anew.</summary>
    internal static void ForgetTeam(int team)
    {
        if (!Exists())
            return;
        instance.teams.Remove(team);
        instance.teamRatings.Remove(team);
    }

    protected override void OnInstanceInit() => SceneObject.KeepAcrossScenes();

    /// <summary>The team as it was edited. It is shared, so nobody may change it.</summary>
    public TeamCharacteristics GetTeam(int team)
    {
        if (!teams.TryGetValue(team, out var known))
            teams[team] = known = SavedGameManager.self.LoadTeamCharacteristics(team);
        return known;
    }

    Sprite? GetLogo(int team, TeamGraphicType size)
    {
        if (!logos.TryGetValue((team, size), out var logo) && (logo = teamAssetManager.LoadLogoSprite(team, size)) is not null)
            logos[(team, size)] = logo;
        return logo;
    }

    void ClearLogos(TeamGraphicType size, int home, int away)
    {
        foreach (var key in logos.Keys.Where(key => key.Size == size && key.Team != home && key.Team != away).ToArray())
            logos.Remove(key);
    }
}
