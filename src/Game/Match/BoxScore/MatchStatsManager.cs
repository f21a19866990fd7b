using static ZentrikFootball.FieldObjectsManager;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The statistics of the running match. It books each play's yards; other counters are booked where they happen.</summary>
public sealed class MatchStatsManager : SingletonBehaviour<MatchStatsManager>
{
    const int LongRun = 50, LongPass = 75, BigRushingGame = 201, BigPassingGame = 401;

    public int currentDrivePlays, driveRunPlays, drivePassPlays, driveTotalYards, driveTimeInSeconds;
    public int driveRunYards, drivePassYards, driveFirstDowns;

    public PlayerStats userTeamPlayerStats = new(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
    public PlayerStats compTeamPlayerStats = new(TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER);
    public TeamGameStats userTeamStats = new(), compTeamStats = new();

    /// <summary>Who has lost the ball in this play. The yards up to there are his, whoever picks it up.</summary>
    public PlayerAI? fumbler;

    PlayerAI? target;

    readonly BoxScoreSnapshot userBeforeSnap = new(MatchSide.User), compBeforeSnap = new(MatchSide.Comp);

    public void RememberBeforeSnap()
    {
        fumbler = target = null;
        userBeforeSnap.Take();
        compBeforeSnap.Take();
    }

    /// <summary>A play that a penalty wipes out counts for nobody.</summary>
    public void ForgetPlay()
    {
        userBeforeSnap.Restore();
        compBeforeSnap.Restore();
    }

    public void ResetDriveStats()
    {
        currentDrivePlays = driveRunPlays = drivePassPlays = driveTotalYards = driveTimeInSeconds = 0;
        driveRunYards = drivePassYards = driveFirstDowns = 0;
    }

    /// <summary>While the side that had the ball still counts as the offense.</summary>
    public void EndDrive()
    {
        var team = Game.Offense.TeamStats;
        team.longestDrive = Math.Max(team.longestDrive, currentDrivePlays);
        ResetDriveStats();
        TimeManager.StartDrive();
    }

    /// <summary>Once a play stands.</summary>
    public void CountPlay()
    {
        if (!Game.IsRunOrPass)
            return;
        var team = Game.Offense.TeamStats;
        currentDrivePlays++;
        (Game.IsRun ? ref driveRunPlays : ref drivePassPlays)++;
        (Game.IsRun ? ref team.totalRunPlays : ref team.totalPassPlays)++;
        team.conseqRunPlays = Game.IsRun ? team.conseqRunPlays + 1 : 0;
        team.conseqPassPlays = Game.IsPass ? team.conseqPassPlays + 1 : 0;
    }

    /// <summary>A pass is meant for one man, but if another catches or drops it, it was his.</summary>
    public void BookTarget(PlayerAI receiver)
    {
        if (target is { } intended)
            intended.Stats.targeted[intended.indexOnTeam]--;
        receiver.Stats.targeted[receiver.indexOnTeam]++;
        target = receiver;
    }

    /// <summary>Whoever catches the ball after that gets a target of his own.</summary>
    public void BookDrop(PlayerAI receiver)
    {
        BookTarget(receiver);
        target = null;
        receiver.Stats.drops[receiver.indexOnTeam]++;
    }

    /// <summary>Books a play that ended with a carrier or a kick, once its spot is known.</summary>
    public void TrackStats(float savedLineOfScrim)
    {
        if (Game.PET_IsTouchdown && Game.IsNotRunningPAT && Players.Carrier is { } scorer)
        {
            scorer.Stats.tds[scorer.indexOnTeam]++;
            if (Game.IsPass && Game.BallIsThrown && Game.IsNotTurnover && !fumbler)
                Game.Offense.PlayerStats.qbTds[Game.OffensiveQB.indexOnTeam]++;
        }
        if (Game.IsRunOrPass && Game.IsTurnover)
            Game.Offense.TeamStats.turnovers++;
        UpdateStats(Game.IsPlayerOneOnOffense, savedLineOfScrim);
    }

    public void UpdateStats(bool userOnOffense, float savedLineOfScrim)
    {
        var carrier = fumbler ?? (Game.IsTurnover ? null : Players.Carrier);
        if (!Game.IsRunOrPass || carrier is null)
            return;
        var spot = fumbler is not null ? Match.fumbleSpot : Game.PET_IsTouchdown ? GOAL_LINE : Match.ballOn;
        var yards = ConvertDistanceToYards(spot - savedLineOfScrim);
        var isScramble = Game.IsPass && Game.BallIsNotThrown && spot > savedLineOfScrim;
        driveTotalYards += yards;
        if (Game.IsRun || isScramble)
            driveRunYards += yards;
        else
            drivePassYards += yards;

        var offense = MatchSide.Of(userOnOffense);
        if (Game.IsRun)
        {
            if (!carrier.IsQB)
                BookRun(offense, carrier, yards);
            return;
        }
        // Sacks and scrambles count towards the team's passing yards.
        offense.TeamStats.passYards += yards;
        if (Game.BallIsThrown)
            BookCompletion(offense, carrier, yards);
        else if (isScramble)
            BookScramble(offense.PlayerStats, carrier.indexOnTeam, yards);
        else if (Game.PET_IsTackle && fumbler is null)
            Players.tackler?.BookSack();
    }

    static void BookRun(MatchSide offense, PlayerAI carrier, int yards)
    {
        offense.TeamStats.rushYards += yards;
        BookCarry(offense.PlayerStats, carrier.indexOnTeam, yards);
        if (offense.IsUser && yards >= LongRun)
            AchievementManager.self.EarnAchievement(AchievementName.He_Could_Go_All_The_Way);
        if (offense.IsUser && offense.TeamStats.rushYards >= BigRushingGame)
            AchievementManager.self.EarnAchievement(AchievementName.Ground_And_Pound);
    }

    static void BookScramble(PlayerStats stats, int passer, int yards)
    {
        stats.rushes[passer]++;
        BookCarry(stats, passer, yards);
    }

    static void BookCarry(PlayerStats stats, int runner, int yards)
    {
        stats.rushYards[runner] += yards;
        stats.longestRun[runner] = Math.Max(stats.longestRun[runner], yards);
    }

    static void BookCompletion(MatchSide offense, PlayerAI carrier, int yards)
    {
        var stats = offense.PlayerStats;
        var passer = offense.Eleven[Slot.Quarterback].indexOnTeam;
        var receiver = carrier.indexOnTeam;
        stats.recYards[receiver] += yards;
        stats.qbPassYards[passer] += yards;
        stats.qbLongestPass[passer] = Math.Max(stats.qbLongestPass[passer], yards);
        stats.longestRec[receiver] = Math.Max(stats.longestRec[receiver], yards);
        if (offense.IsUser && yards >= LongPass)
            AchievementManager.self.EarnAchievement(AchievementName.Going_Deep);
        if (offense.IsUser && offense.TeamStats.passYards >= BigPassingGame)
            AchievementManager.self.EarnAchievement(AchievementName.Air_Raid);
    }
}
