namespace ZentrikFootball;

/// <summary>Injuries of simulated games, and the healing of all injuries from week to week.</summary>
static class WeeklyInjuries
{
    public static void InjureStarters(FranchiseLeague league, int team)
    {
        var roster = league.RosterOf(team);
        var chart = league.DepthChartOf(team);
        var injuries = World.Current.Random.Int(0, 100) switch { < 5 => 2, < 10 => 1, _ => 0 };
        for (var i = 0; i < injuries && FindInjuredStarter(chart, roster) is { } slot; i++)
        {
            InjuryManager.CreateAndSetPlayerInjury(roster, chart, slot, allowMildGameInjures: false);
            DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(chart, roster, slot, team == league.UserTeam);
        }
    }

    /// <summary>One of the healthy starters; null when there is none.</summary>
    public static int? FindInjuredStarter(DepthChart chart, TeamAttributes roster)
    {
        var healthyStarters = roster.FilledSlots
            .Where(slot => roster.injury[slot] is null && DepthChartManager.GetStartingPosition_Generic(chart, slot) != Position.None)
            .ToList();
        return healthyStarters.Count > 0 ? World.Current.Random.Pick(healthyStarters) : null;
    }

    /// <param name="clearAllInjuries">The season is over. The practice squad still has to wait for the week to end.</param>
    public static void UpdateInjuries(FranchiseLeague league, bool clearAllInjuries)
    {
        foreach (var team in league.Teams)
            foreach (var (slot, injury) in CountDown(league.RosterOf(team), clearAllInjuries ? 0 : null))
                DepthChartManager.ReturnToJob(league.DepthChartOf(team), league.RosterOf(team), slot,
                    (StartingPosition)injury.startingPosition, team == league.UserTeam);
        CountDown(league.PracticeSquad, clearAllInjuries ? 1 : null);
        CountDown(league.FreeAgents, clearAllInjuries ? 0 : null);
    }

    /// <param name="weeksLeft">Null: one less than before.</param>
    /// <returns>The players who are healthy again.</returns>
    static List<(int Slot, Injury Injury)> CountDown(TeamAttributes roster, int? weeksLeft)
    {
        List<(int, Injury)> healed = [];
        for (var slot = 0; slot < roster.playersOnRoster; slot++)
        {
            if (roster.injury[slot] is not { } injury)
                continue;
            injury.weeksRemaining = weeksLeft ?? injury.weeksRemaining - 1;
            if (injury.weeksRemaining > 0)
                continue;
            roster.injury[slot] = null;
            healed.Add((slot, injury));
        }
        return healed;
    }
}
