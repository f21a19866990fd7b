namespace ZentrikFootball.Playtest;

/// <summary>The figures of one season, taken when its offseason is done.</summary>
/// <param name="Wins">Of all teams, like <paramref name="Losses"/>.</param>
/// <param name="MeanPoints">Of both teams in a game; turnovers and sacks are those of one team.</param>
/// <param name="Bookings">All money booked since the season before.</param>
/// <param name="SlowestWeek">Milliseconds of the slowest week step with its save.</param>
/// <param name="Hash">Of the five records, without their time stamps.</param>
/// <param name="Faults">The invariants that are broken.</param>
public sealed record SeasonReport(
    int Season, int Games, int Wins, int Losses, int[] Champions, int[][] Tiers, int Picks, int FilledRosters,
    double MeanStarterOverall, double MeanAge, int OldestPlayer, long MeanPayroll, double MeanPoints, double MeanTurnovers,
        double MeanSacks,
    int UserTier, int UserWins, long UserFunds, long Bookings, long Milliseconds, long SlowestWeek, string Hash, List<string> Faults);
