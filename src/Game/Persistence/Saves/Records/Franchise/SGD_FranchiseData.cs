namespace ZentrikFootball;

/// <summary>
/// The state of a franchise: the shape of its league, its calendar, results, draft, awards, money and scouting. What goes by team
/// goes by team index.
/// </summary>
public sealed partial class SGD_FranchiseData : SavedGameData
{
    public int teamsInFranchise;
    public int teamsPerTier;
    public int weeksInSeason;
    public int quarterPref;
    public string difficultyPref = "";
    public int seasonNumber;
    public int userTeamIndex;

    /// <summary>Of the user's club.</summary>
    public long availableFunds;
    public int allTimeWins;
    public int allTimeLosses;
    public int seasonsInTier1;
    public int seasonsInTier2;
    public int seasonsInTier3;
    public int tier1Championships;
    public int tier2Championships;
    public int tier3Championships;
    public int bestSeason_Wins;
    public int bestSeason_Losses;
    public int timesInPlayoffs;
    public int largestWin;
    public int mostPassYards;
    public int mostRushYards;
    public int mostTotalYards;
    public int lowestPassYards;
    public int lowestRushYards;
    public int lowestTotalYards;

    /// <summary>What each practice drill gets this week.</summary>
    public int[] practiceStrategy_Current = [];

    /// <summary>The same, summed over the weeks.</summary>
    public int[] practiceStrategy_Total = [];
    public int practiceStrategy_Index;
    public int seasonWins;
    public int seasonLosses;

    /// <summary>1 to 3.</summary>
    public int currentTier;
    public bool playerProgressionDone;
    public string endOfSeasonText = "";
    public SeasonState seasonState;
    public bool waitingOnDemotionGame;
    public bool seasonOverForUser;

    /// <summary>By week and slot.</summary>
    public int[,] schedule_tier1 = new int[0, 0];
    public int[,] schedule_tier2 = new int[0, 0];
    public int[,] schedule_tier3 = new int[0, 0];
    public GameSummary?[,] scoresByWeek_tier1 = new GameSummary?[0, 0];
    public GameSummary?[,] scoresByWeek_tier2 = new GameSummary?[0, 0];
    public GameSummary?[,] scoresByWeek_tier3 = new GameSummary?[0, 0];
    public int[] playoffR1_tier1 = [];
    public int[] playoffR2_tier1 = [];
    public int[] playoffR3_tier1 = [];
    public int[] playoffR1_tier2 = [];
    public int[] playoffR2_tier2 = [];
    public int[] playoffR3_tier2 = [];
    public int[] playoffR1_tier3 = [];
    public int[] playoffR2_tier3 = [];
    public int[] playoffR3_tier3 = [];
    public GameSummary?[] scoresPlayoffR1_tier1 = [];
    public GameSummary?[] scoresPlayoffR1_tier2 = [];
    public GameSummary?[] scoresPlayoffR1_tier3 = [];
    public GameSummary?[] scoresPlayoffR2_tier1 = [];
    public GameSummary?[] scoresPlayoffR2_tier2 = [];
    public GameSummary?[] scoresPlayoffR2_tier3 = [];
    public GameSummary?[] scoresPlayoffR3_tier1 = [];
    public GameSummary?[] scoresPlayoffR3_tier2 = [];
    public GameSummary?[] scoresPlayoffR3_tier3 = [];
    public int[] teamsInTier1 = [];
    public int[] teamsInTier2 = [];
    public int[] teamsInTier3 = [];
    public int champion_tier1;
    public int champion_tier2;
    public int champion_tier3;
    public int winner_tier12Game;
    public int winner_tier23Game;

    /// <summary>1 to 16 the regular season, 17 to 19 the playoffs.</summary>
    public int currentWeek;

    /// <summary>Counted from 0.</summary>
    public int draftRound;
    public bool draftStarted;
    public bool draftCompleted;
    public int numberOfDraftRounds;
    public int currentPickIndexInRound;

    /// <summary>By place in the round, and round: which team picks.</summary>
    public int[,] draftOrder = new int[0, 0];

    /// <summary>By place in the round, and round: which player of the draft class was taken; -1 for none.</summary>
    public int[,] draftPicks = new int[0, 0];

    /// <summary>By team and round, for this draft and the next two: who owns the team's pick; -1 while it does itself.</summary>
    public int[,] tradedDraftPicksYear1 = new int[0, 0];
    public int[,] tradedDraftPicksYear2 = new int[0, 0];
    public int[,] tradedDraftPicksYear3 = new int[0, 0];

    /// <summary>Players of the draft class whom the user's club took.</summary>
    public List<int> userDraftPicks = [];
    public List<RetiringPlayer> retiringPlayerList = [];
    public float teamMoraleValue;
    public Award?[] offPlayersOfTheWeek = [];
    public Award?[] defPlayersOfTheWeek = [];
    public Award? offPlayerOfTheYear;
    public Award? defPlayerOfTheYear;
    public Award? rookieOfTheYear;
    public Award? mvp;
    public Award? quarterbackOfTheYear;
    public Award? runningBackOfTheYear;
    public Award? receiverOfTheYear;
    public Award? defensiveLinemanOfTheYear;
    public Award? linebackerOfTheYear;
    public Award? defensiveBackOfTheYear;

    /// <summary>A FacilityConditions for each FacilityItem.</summary>
    public int[] facilitiesConditions = [];

    /// <summary>This year, the last and the one before.</summary>
    public int[] financialData_TicketSales = new int[3];
    public int[] financialData_Merchansie = new int[3];
    public int[] financialData_FoodAndBeverage = new int[3];
    public int[] financialData_PlayoffBonus = new int[3];
    public int[] financialData_LeagueShare = new int[3];
    public int[] financialData_PlayerSalaries = new int[3];
    public int[] financialData_CoachSalaries = new int[3];
    public int[] financialData_Facilities = new int[3];
    public int[] financialData_Scouting = new int[3];

    /// <summary>By region.</summary>
    public int[] scoutingPointsAvailable = [];

    /// <summary>Positions that the scout of each region looks for.</summary>
    public List<Position>[] scoutingFocusList = [];
    public bool scoutingReportPurchased;

    /// <summary>Full names of those whom the user's club has signed, by season: this one and the four before.</summary>
    /// <remarks>Clubs used to remember all five.</remarks>
    public List<string>[] signedFreeAgents = [[], [], [], [], []];
}
