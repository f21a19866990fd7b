namespace ZentrikFootball;

/// <summary>Short names for the managers and services of the running match, for <c>using static</c>.</summary>
static class MatchContext
{
    const int BannerFrames = 90;

    public static MatchManager Match => MatchManager.instance;
    public static PlayManager Play => PlayManager.instance;
    public static PlayersManager Players => PlayersManager.instance;
    public static FieldObjectsManager Gridiron => FieldObjectsManager.instance;
    public static PenaltyManager Penalties => PenaltyManager.instance;
    public static MatchStatsManager Stats => MatchStatsManager.instance;
    public static BallScript Ball => MatchManager.instance.ballScript;
    public static PlayOutcome LastPlay => MatchManager.instance.LastPlay;

    public static GUIManager Gui => GUIManager.instance;
    public static MatchUIManager Hud => MatchUIManager.instance;
    public static CommentaryManager Commentary => AudioManager.self.commentary;
    public static AnnouncerAudio Announcer => Commentary.announcer;
    public static AnalystAudio Analyst => Commentary.analyst;
    public static CrowdAudio Crowd => AudioManager.self.crowd;

    public static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;
    public static InputDevices Devices => World.Current.Devices;
    public static UserManager Users => UserManager.instance;

    /// <summary>The random numbers that decide results.</summary>
    public static Rng Dice => World.Current.Random;

    public static void ShowBanner(string text) => ShowMessageScript.self.ShowMessage(text, BannerFrames);
}
