using System;

namespace ZentrikFootball;

/// <summary>
/// The yearly growth and decline of all players, free agents included. The table "progression" says which ratings move at a position.
/// </summary>
public static partial class PlayerProgressionManager
{
    const int MoraleOfComputerTeams = 80;
    const int PracticeSquadAdjustment = -1;
    const int LargestChange = 7;
    const int HighestRating = 99;

    static readonly ILookup<Position, Line> lines = RuleTable.Read("progression")
        .SelectMany(static row => row.Enums<Position>("positions"), static (row, position) => (position, line: ReadLine(row)))
        .ToLookup(static pair => pair.position, static pair => pair.line);

    public static void DoPlayerProgressions(FranchiseLeague league)
    {
        var userMorale = league.Morale.GetTeamMorale_Int();
        var bonuses = Array.ConvertAll(league.Data.practiceStrategy_Total, total => GetPracticeValue(total / league.Data.weeksInSeason));
        foreach (var team in league.Teams)
        {
            var isUsers = team == league.UserTeam;
            foreach (var slot in league.RosterOf(team).FilledSlots)
                ApplyProgression(isUsers ? bonuses : null, league.RosterOf(team), slot, isUsers ? userMorale : MoraleOfComputerTeams, 0);
        }
        foreach (var slot in league.PracticeSquadSlots)
            ApplyProgression(bonuses, league.PracticeSquad, slot, userMorale, PracticeSquadAdjustment);
        foreach (var slot in league.FreeAgents.FilledSlots)
            ApplyProgression(null, league.FreeAgents, slot, MoraleOfComputerTeams, 0);
        league.Data.playerProgressionDone = true;
    }

    /// <summary>Where last year's copies hold one of the user's players; null when he was not here.</summary>
    public static RosterPlayer? FindLastYear(FranchiseLeague league, RosterPlayer player)
    {
        var rosters = league.Records.Rosters;
        var (roster, squad) = (rosters.GetPreviousYearAttributes(), rosters.GetPreviousYearAttributes_PracticeSquad());
        if (roster is null || squad is null)
            return null;
        if (rosters.IsLastYearOfOlderVersion())
            return new(player.Roster == league.PracticeSquad ? squad : roster, player.Slot);
        foreach (var copy in new[] { roster, squad })
            if (Array.IndexOf(copy.fullName, player.FullName) is >= 0 and var slot)
                return new(copy, slot);
        return null;
    }

    public static void DoCoachProgressions(FranchiseLeague league)
    {
        foreach (var coach in league.Staff.Members)
        {
            coach.Age++;
            coach.Experience++;
        }
    }

    /// <param name="practiceBonuses">By <see cref="PracticeDrills"/>; null for a club that doesn't practice.</param>
    public static void ApplyProgression(int[]? practiceBonuses, TeamAttributes roster, int slot, int teamMoraleValue, int additionalAdjust)
    {
        var maxChange = GetMaxChange(roster.age[slot], roster.potential[slot], roster.GetOverall(slot), teamMoraleValue, additionalAdjust);
        roster.age[slot]++;
        roster.yearsPro[slot]++;
        if (!lines.Contains(roster.pos[slot]))
            Log.Info($"No position found for: {roster.pos[slot]}");
        foreach (var (rating, drill, factor) in lines[roster.pos[slot]])
        {
            var limit = (int)MathF.Round((maxChange + (practiceBonuses?[(int)drill] ?? 0)) * factor);
            roster[rating][slot] += World.Current.Random.Int(0, limit);
        }
        for (var i = 0; i < TeamAttributes.AttributeCount; i++)
        {
            var ratings = roster.GetAttributeArrayByIndex(i)!;
            ratings[slot] = Math.Clamp(ratings[slot], 0, HighestRating);
        }
    }

    /// <summary>How far a player's ratings may move this year; negative when he declines.</summary>
    public static int GetMaxChange(int age, int potential, int overall, int morale, int additionalAdjust)
    {
        var agePenalty = age switch { < 25 => 0, < 27 => 1, < 29 => 4, < 31 => 7, < 33 => 10, _ => age - 12 };
        var potentialTerm = (int)MathF.Round(potential / 10f - 5) - Math.Max(0, overall - potential) / 10;
        var moraleTerm = morale switch { > 85 => 2, > 70 => 1, < 15 => -2, < 30 => -1, _ => 0 };
        return Math.Clamp(additionalAdjust + potentialTerm + moraleTerm - agePenalty, -LargestChange, LargestChange);
    }

    /// <summary>What a drill adds to the ratings that it trains, by its average points a week.</summary>
    public static int GetPracticeValue(int weeklyPoints) => Math.Clamp((int)MathF.Round((weeklyPoints - 1.5f) * 1.4f), -2, 3);

    static Line ReadLine(TableRow row) => new(
        row.Enum<PlayerCharacteristic>("rating"), row.Enum<PracticeDrills>("drill"),
            row.Float("factor"));

    readonly record struct Line(PlayerCharacteristic Rating, PracticeDrills Drill, float Factor);
}
