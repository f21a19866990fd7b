namespace ZentrikFootball;

/// <summary>What one team did in a season.</summary>
public sealed class TeamSeasonStats
{
    public int wins;
    public int losses;
    public int teamPlusMinus;

    /// <summary>Wins in a row, or losses in a row as a negative number.</summary>
    public int streak;
    public int passYards;
    public int rushYards;
    public int totalYards;
    public int passYardsAllowed;
    public int rushYardsAllowed;
    public int totalYardsAllowed;
    public int sacks;
    public int turnoverMargin;
    public int pointsScored;
    public int pointsAllowed;

    public int Games => wins + losses;

    /// <summary>A tie is a loss for both.</summary>
    public void AddStatsFromGame(TeamGameStats statsFromGame, TeamGameStats opponentStatsFromGame)
    {
        var own = statsFromGame;
        var opponent = opponentStatsFromGame;
        if (own.score > opponent.score)
            IncreaseWins();
        else
            IncreaseLosses();
        teamPlusMinus += own.score - opponent.score;
        passYards += own.passYards;
        rushYards += own.rushYards;
        totalYards += own.passYards + own.rushYards;
        passYardsAllowed += opponent.passYards;
        rushYardsAllowed += opponent.rushYards;
        totalYardsAllowed += opponent.passYards + opponent.rushYards;
        sacks += own.sacks;
        turnoverMargin += opponent.turnovers - own.turnovers;
        pointsScored += own.score;
        pointsAllowed += opponent.score;
    }

    public void IncreaseWins()
    {
        wins++;
        streak = Math.Max(streak, 0) + 1;
    }

    public void IncreaseLosses()
    {
        losses++;
        streak = Math.Min(streak, 0) - 1;
    }

    public int GetCategoryValue(TeamStatCategory category)
    {
        int? value = category switch
        {
            TeamStatCategory.Total_Yards => totalYards,
            TeamStatCategory.Pass_Yards => passYards,
            TeamStatCategory.Rush_Yards => rushYards,
            TeamStatCategory.Total_Yards_Allowed => totalYardsAllowed,
            TeamStatCategory.Pass_Yards_Allowed => passYardsAllowed,
            TeamStatCategory.Rush_Yards_Allowed => rushYardsAllowed,
            TeamStatCategory.Sacks => sacks,
            TeamStatCategory.Turnover_Margin => turnoverMargin,
            TeamStatCategory.Points_Scored => pointsScored,
            TeamStatCategory.Points_Allowed => pointsAllowed,
            _ => null,
        };
        if (value is null)
            Log.Info("Trying to sort on a field that doesn't exist");
        return value ?? 0;
    }

    /// <summary>As in "(7-3)".</summary>
    public string GetRecordString() => $"({wins}-{losses})";
}
