namespace ZentrikFootball;

/// <summary>Enters a finished game everywhere it counts, whether it was played, watched or simulated.</summary>
static class GameBooking
{
    public static void Book(FranchiseLeague league, Fixture game)
    {
        league.Schedule.StoreResult(game);
        foreach (var team in new[] { game.Home, game.Away })
        {
            var own = game.SummaryOf(team)!;
            var opponentStats = game.SummaryOf(game.OpponentOf(team))!.TeamGameStats!;
            league.SeasonOf(team).AddStatsFromGame(own.TeamGameStats!, opponentStats);
            league.PlayerStatsOf(team).AddStatsFromGame(own.PlayerStats!);
            if (team != league.UserTeam)
                continue;
            league.Staff.UpdateStatsFromGame(game);
            UpdateFranchiseStats(league.Data, own.TeamGameStats!, opponentStats);
        }
        if (league.Calendar.InRegularSeason())
            WeeklyAwards.Consider(league, game);
        else
            league.Playoffs.ApplyResult(game);
    }

    static void UpdateFranchiseStats(SGD_FranchiseData data, TeamGameStats own, TeamGameStats opponent)
    {
        if (own.score > opponent.score)
        {
            data.seasonWins++;
            data.allTimeWins++;
        }
        else
        {
            data.seasonLosses++;
            data.allTimeLosses++;
        }
        // The first season has none to be compared with.
        if (data.seasonNumber == 0)
            (data.bestSeason_Wins, data.bestSeason_Losses) = (data.seasonWins, data.seasonLosses);
        data.largestWin = Math.Max(data.largestWin, own.score - opponent.score);
        data.mostPassYards = Math.Max(data.mostPassYards, own.passYards);
        data.mostRushYards = Math.Max(data.mostRushYards, own.rushYards);
        data.mostTotalYards = Math.Max(data.mostTotalYards, own.passYards + own.rushYards);
        data.lowestPassYards = Math.Min(data.lowestPassYards, opponent.passYards);
        data.lowestRushYards = Math.Min(data.lowestRushYards, opponent.rushYards);
        data.lowestTotalYards = Math.Min(data.lowestTotalYards, opponent.passYards + opponent.rushYards);
    }
}
