using System.Diagnostics;
using System.Security.Cryptography;

namespace ZentrikFootball.Playtest;

/// <summary>A new franchise that an <see cref="AutoManager"/> takes through season after season, without any window.</summary>
public sealed class SeasonRun : IDisposable
{
    readonly WorldOptions options;
    readonly bool reopens;
    readonly List<string> faults = [];
    World world;
    long closedYears;
    long bookedBefore;
    long fundsBefore;

    /// <param name="reopens">Opens the slot in a fresh world after every week, which needs a data folder.</param>
    public SeasonRun(WorldOptions options, int team, bool reopens = false)
    {
        this.options = options;
        this.reopens = reopens;
        world = CreateWorld();
        League = NewFranchise.Create(team);
        bookedBefore = Booked(0);
        fundsBefore = League.Finances.Funds;
    }

    public FranchiseLeague League { get; private set; }

    public SeasonReport PlaySeason()
    {
        var clock = Stopwatch.StartNew();
        var tiersBefore = Tiers();
        var slowestWeek = PlayUntil(int.MaxValue);
        closedYears += Booked(1);
        var fundsByTheBooks = fundsBefore + closedYears + Booked(0) - bookedBefore;
        var wasRescued = fundsByTheBooks < 0 && League.Finances.Funds is >= 10_000_000 and < 15_000_000;
        var rescue = wasRescued ? League.Finances.Funds - fundsByTheBooks : 0;
        new AutoManager(League).RunOffseason();
        Save();

        var report = Report(clock.ElapsedMilliseconds, slowestWeek);
        Require(report, League.Seasons.FindUnfinishedBusiness() is null, "The next season can't start.");
        Require(report, report.UserFunds - fundsBefore == report.Bookings + rescue, "Money moved without a booking.");
        var leavers = tiersBefore.Zip(report.Tiers, (before, now) => before.Except(now).Count()).ToArray();
        Require(report, leavers is [<= 1, <= 2, <= 1], "Too many teams changed tiers.");
        Require(report, report.MeanStarterOverall is >= 76 and <= 86, "The league is too weak or too strong.");
        Require(report, !world.Log.Lines.Any(line => line.Level == LogLevel.Error), "The log holds an error.");
        report.Faults.InsertRange(0, faults);
        faults.Clear();
        bookedBefore += report.Bookings;
        fundsBefore = report.UserFunds;
        return report;
    }

    /// <summary>Starts the next season if one is over, and stops at that week or in the offseason.</summary>
    /// <returns>The milliseconds of the slowest week step with its save.</returns>
    public long PlayUntil(int week)
    {
        if (League.Calendar.IsSeasonOver())
            League.Seasons.StartNextSeason();
        Save();
        var slowestWeek = 0L;
        while (League.Calendar.Week < week && !League.Calendar.IsSeasonOver())
            slowestWeek = Math.Max(slowestWeek, PlayWeek());
        return slowestWeek;
    }

    /// <summary>Of the five records, without their time stamps.</summary>
    public static string HashOf(FranchiseLeague league)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        foreach (var record in league.Records.All)
            SaveFile.Serialize(record, writer);
        return Convert.ToHexStringLower(SHA256.HashData(stream.ToArray()))[..16];
    }

    public void Dispose() => world.Dispose();

    static void Require(SeasonReport report, bool holds, string fault)
    {
        if (!holds)
            report.Faults.Add(fault);
    }

    World CreateWorld()
    {
        var fresh = new World(options);
        GameStart.Prepare(fresh);
        PersistentData.saveSlot = "1";
        return fresh;
    }

    /// <returns>The milliseconds of the week step and its save.</returns>
    long PlayWeek()
    {
        new AutoManager(League).PrepareWeek();
        if (League.Week.FindRosterProblem() is { } problem)
            throw new InvalidOperationException(problem);
        var clock = Stopwatch.StartNew();
        League.Week.SimulateWeek();
        Save();
        var milliseconds = clock.ElapsedMilliseconds;
        faults.AddRange(LeagueInvariants.Check(League).Select(fault => $"Week {League.Calendar.Week}: {fault}"));
        if (reopens)
            Reopen();
        return milliseconds;
    }

    void Save()
    {
        SavedGameManager.self.SaveFranchise();
        world.System<SavedRecords>().Flush();
    }

    /// <summary>Only the random numbers go on; everything else has to come from the disk.</summary>
    void Reopen()
    {
        var random = world.Random;
        world.Dispose();
        world = CreateWorld();
        world.Random = random;
        League = FranchiseLeague.Load() ?? throw new InvalidOperationException("The saved franchise can't be opened.");
    }

    long Booked(int yearsAgo) => League.Finances.Total([.. Finances.Income, .. Finances.Expenses], yearsAgo);

    int[][] Tiers() => Array.ConvertAll(LeagueSchedule.Tiers, tier => League.Data.GetTeamsInTier(tier).ToArray());

    SeasonReport Report(long milliseconds, long slowestWeek)
    {
        var games = LeagueInvariants.BookedGames(League);
        var sides = games.SelectMany(game => new[] { game.HomeSummary!.TeamGameStats!, game.AwaySummary!.TeamGameStats! }).ToList();
        var rosters = League.Teams.Select(League.RosterOf).ToList();
        var players = rosters.SelectMany(RosterPlayer.AllOf).ToList();
        return new(
            Season: League.Data.seasonNumber,
            Games: games.Count,
            Wins: League.Teams.Sum(team => League.SeasonOf(team).wins),
            Losses: League.Teams.Sum(team => League.SeasonOf(team).losses),
            Champions: Array.ConvertAll(LeagueSchedule.Tiers, League.Playoffs.ChampionOf),
            Tiers: Tiers(),
            Picks: League.Data.draftPicks.Cast<int>().Count(pick => pick != Draft.None),
            FilledRosters: rosters.Count(roster => roster.FindNumberOfOpenRosterSpots() == 0),
            MeanStarterOverall: Math.Round(LeagueInvariants.MeanStarterOverall(League), 2),
            MeanAge: Math.Round(players.Average(player => player.Age), 2),
            OldestPlayer: players.Max(player => player.Age),
            MeanPayroll: players.Sum(player => (long)player.Salary) / rosters.Count,
            MeanPoints: Math.Round(2 * sides.Average(side => side.score), 2),
            MeanTurnovers: Math.Round(sides.Average(side => side.turnovers), 2),
            MeanSacks: Math.Round(sides.Average(side => side.sacks), 2),
            UserTier: League.Data.currentTier,
            UserWins: League.Data.seasonWins,
            UserFunds: League.Finances.Funds,
            Bookings: closedYears + Booked(0) - bookedBefore,
            Milliseconds: milliseconds,
            SlowestWeek: slowestWeek,
            Hash: HashOf(League),
            Faults: LeagueInvariants.Check(League));
    }
}
