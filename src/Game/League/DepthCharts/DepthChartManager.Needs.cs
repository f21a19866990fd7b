namespace ZentrikFootball;

// Where a roster is too full or too thin.
public sealed partial class DepthChartManager
{
    /// <summary>The group furthest above its target; QB when none is above.</summary>
    public static Position FindLeastNeededBackupPosition(TeamAttributes teamAttributes)
    {
        var fullest = PositionGroup.All.MaxBy(group => group.SurplusOn(teamAttributes))!;
        return fullest.SurplusOn(teamAttributes) > 0 ? fullest.Position : Position.QB;
    }

    public static Position FindMostNeededBackupPosition(TeamAttributes teamAttributes) =>
        PositionGroup.All.MinBy(group => group.SurplusOn(teamAttributes))!.Position;

    /// <summary>None when every group has enough players.</summary>
    public static Position FindAnyMissingPositionsOnRoster(TeamAttributes teamAttributes)
    {
        var thinnest = PositionGroup.All.MinBy(group => group.SurplusOn(teamAttributes))!;
        return thinnest.SurplusOn(teamAttributes) < 0 ? thinnest.Position : Position.None;
    }

    /// <summary>
    /// The player whom the team would miss least. When nobody in the least needed group qualifies the next group is asked; -1 when
    /// nobody at all does.
    /// </summary>
    public static int FindLeastNeededPlayerOnTeam(
        TeamAttributes teamAttributes, int ignorePlayersYoungerThan, List<int>? ignoreTheseIndexes)
    {
        var leastNeeded = FindLeastNeededBackupPosition(teamAttributes);
        var groups = PositionGroup.All.OrderByDescending(group => group.Position == leastNeeded)
            .ThenByDescending(group => group.SurplusOn(teamAttributes));
        return groups.Select(group => teamAttributes.FindWorst(group.Position, ignorePlayersYoungerThan, ignoreTheseIndexes))
            .FirstOrDefault(static slot => slot is not null) ?? -1;
    }

    /// <summary>
    /// Two positions at most: groups without any player, then that of the weakest starter, then the weakest group. A fullback counts as
    /// no starter: he is a back in another's place.
    /// </summary>
    public static string FindTeamPositionNeeds(TeamAttributes teamAttributes, DepthChart teamDepthChart)
    {
        const int Shown = 2;
        var needs = TeamAttributes.allPositions.Where(group => teamAttributes.FindNumberOfPlayersAtPosition(group) == 0)
            .Append(teamAttributes.pos[teamAttributes.FindWorstStarter(teamDepthChart, [teamDepthChart.GetStartingFB()])])
            .Append(teamAttributes.FindWorstStartingPositionGroup(teamDepthChart));
        return string.Join(", ", needs.Where(static position => position != Position.None).Distinct().Take(Shown));
    }
}
