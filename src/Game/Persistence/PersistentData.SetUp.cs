namespace ZentrikFootball;

// Everybody reads and writes these by name; each world has its own.
public sealed partial class PersistentData
{
    sealed class MatchSetUp
    {
        public TeamCharacteristics homeTeam = null!;
        public TeamCharacteristics awayTeam = null!;
        public TeamAttributes userTeamAttributes = null!;
        public TeamAttributes compTeamAttributes = null!;
        public DepthChart userTeamDepthChart = null!;
        public DepthChart compTeamDepthChart = null!;
        public int[] userTeamRatings = [];
        public int[] compTeamRatings = [];
        public int userTeamIndex;
        public int compTeamIndex;
        public bool userIsHome;
        public string previousScene = "";
        public string saveSlot = "";
        public bool showFranchise;
        public bool simulateWeek;
        public bool musicOn;
        public float globalTimeScale;
        public GameType gameType;
        public QuickMatchType quickMatchType;
        public int seasonWeek;

        /// <summary>What a franchise calls the match, such as "Week 3" or "Semifinal".</summary>
        public string matchTitle = "";
        public int playoffRound;
        public MatchStage matchStage;
        public bool watchingNonUserMatch;
        public int nonUserMatchTier;
        public int weather;
        public int timeOfDay;
        public int quarterLength;
        public int windType;
        public bool playerFatigueOn;
        public bool injuriesOn;
        public StadiumSet stadiumSet = null!;
        public GameSummary? userGameSummary;
        public GameSummary? compGameSummary;
        public string homeTeamCity = "";
        public string homeTeamName = "";
        public string homeTeamAbbrev = "";
        public string awayTeamCity = "";
        public string awayTeamName = "";
        public string awayTeamAbbrev = "";
        public string homeRecord = "";
        public string awayRecord = "";
        public Color homeBackgroundColor;
        public Color awayBackgroundColor;
        public Color homeAltColor;
        public Color awayAltColor;
        public Sprite? homeLogo_large;
        public Sprite? awayLogo_large;
        public Sprite? homeLogo_small;
        public Sprite? awayLogo_small;
        public Sprite? homeLogo_tiny;
        public Sprite? awayLogo_tiny;
        public Picture? midfieldGraphic;
        public Picture? endzoneGraphic;
        public Picture? crowdGraphic;
        public Picture? cheerleaderGraphic;
        public Picture?[] fanTextures = [];
        public int offDifficulty;
        public int defDifficulty;
    }

    readonly MatchSetUp setUp = new();

    static MatchSetUp SetUp => instance.setUp;

    public static ref TeamCharacteristics homeTeam => ref SetUp.homeTeam;
    public static ref TeamCharacteristics awayTeam => ref SetUp.awayTeam;

    /// <summary>A franchise match writes rosters and depth charts back when it ends.</summary>
    public static ref TeamAttributes userTeamAttributes => ref SetUp.userTeamAttributes;
    public static ref TeamAttributes compTeamAttributes => ref SetUp.compTeamAttributes;
    public static ref DepthChart userTeamDepthChart => ref SetUp.userTeamDepthChart;
    public static ref DepthChart compTeamDepthChart => ref SetUp.compTeamDepthChart;

    /// <summary>Overall, offense, defense and special teams of the home team, whoever plays it.</summary>
    public static ref int[] userTeamRatings => ref SetUp.userTeamRatings;

    /// <summary>The same of the away team.</summary>
    public static ref int[] compTeamRatings => ref SetUp.compTeamRatings;
    public static ref int userTeamIndex => ref SetUp.userTeamIndex;
    public static ref int compTeamIndex => ref SetUp.compTeamIndex;
    public static ref bool userIsHome => ref SetUp.userIsHome;

    /// <summary>The scene left last.</summary>
    public static ref string previousScene => ref SetUp.previousScene;

    /// <summary>The franchise slot in use, 1 to 3; empty before one was chosen.</summary>
    public static ref string saveSlot => ref SetUp.saveSlot;

    /// <summary>The title screen opens the franchise at once.</summary>
    public static ref bool showFranchise => ref SetUp.showFranchise;

    /// <summary>The user's match of the week is being played; the rest of the week follows it.</summary>
    public static ref bool simulateWeek => ref SetUp.simulateWeek;
    public static ref bool musicOn => ref SetUp.musicOn;

    /// <summary>The speed that the options ask for in a match; it comes back after pauses and windows.</summary>
    public static ref float globalTimeScale => ref SetUp.globalTimeScale;
    public static ref GameType gameType => ref SetUp.gameType;
    public static ref QuickMatchType quickMatchType => ref SetUp.quickMatchType;
    public static ref int seasonWeek => ref SetUp.seasonWeek;
    public static ref string matchTitle => ref SetUp.matchTitle;
    public static ref int playoffRound => ref SetUp.playoffRound;
    public static ref MatchStage matchStage => ref SetUp.matchStage;

    /// <summary>The user watches two other clubs of his league.</summary>
    public static ref bool watchingNonUserMatch => ref SetUp.watchingNonUserMatch;
    public static ref int nonUserMatchTier => ref SetUp.nonUserMatchTier;
    public static ref int weather => ref SetUp.weather;
    public static ref int timeOfDay => ref SetUp.timeOfDay;
    public static ref int quarterLength => ref SetUp.quarterLength;

    /// <summary>3, 5, 10 or 15 minutes.</summary>
    public static int QuarterSeconds => 60 * (quarterLength == 0 ? 3 : 5 * quarterLength);

    public static ref int windType => ref SetUp.windType;
    public static ref bool playerFatigueOn => ref SetUp.playerFatigueOn;
    public static ref bool injuriesOn => ref SetUp.injuriesOn;
    public static ref StadiumSet stadiumSet => ref SetUp.stadiumSet;

    /// <summary>The last match, until the franchise has booked it.</summary>
    public static ref GameSummary? userGameSummary => ref SetUp.userGameSummary;
    public static ref GameSummary? compGameSummary => ref SetUp.compGameSummary;
    public static ref string homeTeamCity => ref SetUp.homeTeamCity;
    public static ref string homeTeamName => ref SetUp.homeTeamName;
    public static ref string homeTeamAbbrev => ref SetUp.homeTeamAbbrev;
    public static ref string awayTeamCity => ref SetUp.awayTeamCity;
    public static ref string awayTeamName => ref SetUp.awayTeamName;
    public static ref string awayTeamAbbrev => ref SetUp.awayTeamAbbrev;
    public static ref string homeRecord => ref SetUp.homeRecord;
    public static ref string awayRecord => ref SetUp.awayRecord;
    public static ref Color homeBackgroundColor => ref SetUp.homeBackgroundColor;
    public static ref Color awayBackgroundColor => ref SetUp.awayBackgroundColor;
    public static ref Color homeAltColor => ref SetUp.homeAltColor;
    public static ref Color awayAltColor => ref SetUp.awayAltColor;
    public static ref Sprite? homeLogo_large => ref SetUp.homeLogo_large;
    public static ref Sprite? awayLogo_large => ref SetUp.awayLogo_large;
    public static ref Sprite? homeLogo_small => ref SetUp.homeLogo_small;
    public static ref Sprite? awayLogo_small => ref SetUp.awayLogo_small;
    public static ref Sprite? homeLogo_tiny => ref SetUp.homeLogo_tiny;
    public static ref Sprite? awayLogo_tiny => ref SetUp.awayLogo_tiny;

    /// <summary>Of the home team, like the other graphics of the field.</summary>
    public static ref Picture? midfieldGraphic => ref SetUp.midfieldGraphic;
    public static ref Picture? endzoneGraphic => ref SetUp.endzoneGraphic;
    public static ref Picture? crowdGraphic => ref SetUp.crowdGraphic;
    public static ref Picture? cheerleaderGraphic => ref SetUp.cheerleaderGraphic;
    public static ref Picture?[] fanTextures => ref SetUp.fanTextures;

    // Between -5 and 10.
    public static int offDifficulty { get => SetUp.offDifficulty; set => SetUp.offDifficulty = Math.Clamp(value, -5, 10); }
    public static int defDifficulty { get => SetUp.defDifficulty; set => SetUp.defDifficulty = Math.Clamp(value, -5, 10); }
}
