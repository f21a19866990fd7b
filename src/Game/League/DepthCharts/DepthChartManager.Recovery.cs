using System;

namespace ZentrikFootball;

// Who makes room when an injured player recovers.
public sealed partial class DepthChartManager
{
    /// <summary>
    /// Gives a player who has recovered the job back in which he was hurt, or another of his group when a better man has it now. A reserve
    /// had none. Whoever is left on the bench may stand in for a teammate who is still hurt.
    /// </summary>
    /// <param name="job">From his injury, which the roster must not hold any more.</param>
    public static void ReturnToJob(
        DepthChart teamDepthChart, TeamAttributes teamAttributes, int playerIndex, StartingPosition job, bool isUser)
    {
        var reserve = playerIndex;
        if (PositionGroup.WithJob(job) is { } group
            && FindWhoMakesRoom(teamDepthChart, teamAttributes, group, job, playerIndex) is { } starter)
        {
            SubstitutePlayers(teamDepthChart, starter, playerIndex, isUser);
            reserve = starter;
        }
        // He may have helped out in another group than his own, and so may the man whom he sends to the bench there.
        while (GetStartingPosition_Generic(teamDepthChart, reserve) == Position.None
            && PositionGroup.Of(teamAttributes.pos[reserve]) is { } ownGroup
            && FindWeakerStandIn(teamDepthChart, teamAttributes, ownGroup, reserve) is { } standIn)
        {
            SubstitutePlayers(teamDepthChart, standIn, reserve, isUser);
            reserve = standIn;
        }
    }

    /// <summary>
    /// Whoever has the job, unless he is better. Then the weakest starter of the group, if he is weaker; null when nobody is.
    /// </summary>
    static int? FindWhoMakesRoom(DepthChart chart, TeamAttributes roster, PositionGroup group, StartingPosition job, int recovered)
    {
        var strength = StrengthOf(roster, recovered, group);
        var holder = GetPlayerIndexOfStarter(job, chart);
        if (StrengthOf(roster, holder, group).CompareTo(strength) <= 0)
            return holder;
        var weakest = FindWeakest(chart, roster, group, group.Jobs);
        return StrengthOf(roster, weakest, group).CompareTo(strength) < 0 ? weakest : null;
    }

    static int? FindWeakerStandIn(DepthChart chart, TeamAttributes roster, PositionGroup group, int reserve)
    {
        var jobsOfTheHurt = Array.FindAll(group.Jobs, job => roster.injury.Any(injury => injury?.startingPosition == (int)job));
        if (jobsOfTheHurt.Length == 0)
            return null;
        var standIn = FindWeakest(chart, roster, group, jobsOfTheHurt);
        return StrengthOf(roster, standIn, group).CompareTo(StrengthOf(roster, reserve, group)) < 0 ? standIn : null;
    }

    static int FindWeakest(DepthChart chart, TeamAttributes roster, PositionGroup group, StartingPosition[] jobs) =>
        jobs.Select(job => GetPlayerIndexOfStarter(job, chart)).MinBy(slot => StrengthOf(roster, slot, group));

    /// <summary>Whoever can't play comes last, and a helper from another group after all players of this one.</summary>
    static (bool IsAvailable, bool IsOfGroup, int Overall) StrengthOf(TeamAttributes roster, int slot, PositionGroup group) =>
        (IsAvailable(roster, slot), roster.pos[slot] == group.Position, roster.GetOverall(slot, group.Position));
}
