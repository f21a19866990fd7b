namespace ZentrikFootball;

/// <summary>
/// An open franchise: its five records, and the rules that work on them. Nothing here needs a window or a frame. Rules change the
/// records and answer with results and reasons; whoever called them saves, once, when the whole action is done.
/// </summary>
public sealed class FranchiseLeague
{
    public FranchiseLeague(FranchiseSave save)
    {
        Records = save;
        Calendar = new(save.Data);
        Schedule = new(save.Data);
        Standings = new(this);
        Week = new(this);
        Playoffs = new(this);
        Seasons = new(this);
        Finances = new(this);
        Morale = new(this);
        Practice = new(this);
        Badges = new(this);
        Facilities = new(this);
        Scouting = new(this);
        Moves = new(this);
        Contracts = new(this);
        FreeAgency = new(this);
        Staff = new(this);
        Draft = new(this);
    }

    public FranchiseSave Records { get; }
    public SGD_FranchiseData Data => Records.Data;

    public SeasonCalendar Calendar { get; }
    public LeagueSchedule Schedule { get; }
    public Standings Standings { get; }
    public WeekStep Week { get; }
    public Playoffs Playoffs { get; }
    public SeasonChange Seasons { get; }
    public Finances Finances { get; }
    public TeamMorale Morale { get; }
    public PracticePlan Practice { get; }
    public BadgeRules Badges { get; }
    public Facilities Facilities { get; }
    public Scouting Scouting { get; }
    public RosterMoves Moves { get; }
    public PlayerContracts Contracts { get; }
    public FreeAgency FreeAgency { get; }
    public CoachingStaff Staff { get; }
    public Draft Draft { get; }

    public int UserTeam => Data.userTeamIndex;
    public TeamAttributes UserRoster => RosterOf(UserTeam);
    public DepthChart UserDepthChart => DepthChartOf(UserTeam);
    public TeamAttributes PracticeSquad => Records.Rosters.GetPracticeSquad();
    public TeamAttributes DraftClass => Records.Rosters.GetDraftClass();
    public TeamAttributes FreeAgents => Records.Rosters.GetFreeAgencyClass();

    public IEnumerable<int> Teams => Enumerable.Range(0, Data.teamsInFranchise);

    /// <summary>The slots of the practice squad that count: it has as many as a roster, but only the first are in use.</summary>
    public IEnumerable<int> PracticeSquadSlots =>
        PracticeSquad.FilledSlots.Where(static slot => slot < TeamAssetManager.NUMBER_OF_PLAYERS_ON_PRACTICE_SQUAD);

    /// <summary>The franchise of the slot in use; null when it can't be read.</summary>
    /// <param name="save">The slot's records, if they have just been read.</param>
    public static FranchiseLeague? Load(FranchiseSave? save = null)
    {
        if (save is null)
            return SavedGameManager.self.LoadFranchise() ? new(SavedGameManager.self.Franchise) : null;
        SavedGameManager.self.SetFranchise(save);
        return new(save);
    }

    public TeamAttributes RosterOf(int team) => Records.Rosters.GetTeamRoster(team);

    public DepthChart DepthChartOf(int team) => Records.DepthCharts.GetDepthChartForTeam(team);

    public TeamSeasonStats SeasonOf(int team) => Records.TeamStats.GetTeamSeasonStats(team);

    public PlayerStats PlayerStatsOf(int team) => Records.PlayerStats.GetPlayerStats(team);
}
