namespace ZentrikFootball;

// Who should start, and who steps in.
public sealed partial class DepthChartManager
{
    /// <summary>Where players run short, the tight ends' jobs are filled before the receivers'.</summary>
    public static void SetBestStartersForAllPositions(DepthChart teamDepthChart, TeamAttributes teamAttributes, bool isUser)
    {
        var groups = PositionGroup.All.OrderBy(static group => group.Position is not (Position.QB or Position.RB or Position.TE));
        FillJobs(groups, teamDepthChart, teamAttributes, isUser);
    }

    /// <summary>A club whose players the user has edited lines up its best men. All others start as their files have them.</summary>
    public static void LineUpEditedClub(int team, DepthChart chart, TeamAttributes roster, bool isUser)
    {
        if (!SavedGameManager.self.TeamCharacteristicsOverrideExists(team))
            return;
        var original = new TeamAttributes(roster.playersOnRoster);
        original.CopyTeamDataFromTeamCharacteristics(new(team));
        if (Enumerable.Range(0, roster.playersOnRoster).Any(slot => Describe(roster, slot) != Describe(original, slot)))
            SetBestStartersForAllPositions(chart, roster, isUser);

        static (Position, int) Describe(TeamAttributes roster, int slot) => (roster.pos[slot], roster.GetOverall(slot, roster.pos[slot]));
    }

    public static void SetBestStartersForPosition(Position p, DepthChart teamDepthChart, TeamAttributes teamAttributes, bool isUser)
    {
        if (PositionGroup.Of(p) is { } group)
            FillJobs([group], teamDepthChart, teamAttributes, isUser);
    }

    /// <summary>
    /// Puts a healthy player from the bench into the place of a starter, if there is one; one of the same position first.
    /// </summary>
    public static void SubInNextPlayerOnDepthChartForThisStarter(
        DepthChart teamDepthChart, TeamAttributes teamAttributes, int playerIndexToSubOut, bool isUser)
    {
        var group = GetStartingPosition_Generic(teamDepthChart, playerIndexToSubOut);
        if (group == Position.None)
            return;
        var next = FindOnBench(group, teamAttributes.pos[playerIndexToSubOut], teamDepthChart, teamAttributes);
        if (next >= 0)
            SubstitutePlayers(teamDepthChart, playerIndexToSubOut, next, isUser);
    }

    /// <summary>0 when nobody healthy is free.</summary>
    public static int GetBestBenchPlayerAtPosition(Position position, DepthChart teamDepthChart, TeamAttributes teamAttributes)
    {
        var best = FindOnBench(position, position, teamDepthChart, teamAttributes);
        if (best >= 0)
            return best;
        Log.Info($"No available substitutes for position: {position}");
        return 0;
    }

    /// <summary>Roster slots, the best player for the position first, whatever his own position.</summary>
    public static List<int> OrderPlayersByOverall(Position position, TeamAttributes teamAttributes) =>
        Enumerable.Range(0, teamAttributes.playersOnRoster).SelectionSortDescending(slot => teamAttributes.GetOverall(slot, position));

    /// <summary>
    /// Gives every job to the best player of its group. While he is hurt it waits for him, and the best man left over stands in. Jobs that
    /// a group is too short for are filled from the bench afterwards, so nobody loses the job that he was just given.
    /// </summary>
    static void FillJobs(IEnumerable<PositionGroup> groups, DepthChart chart, TeamAttributes roster, bool isUser)
    {
        List<(StartingPosition Job, Position Group)> open = [];
        foreach (var group in groups)
        {
            var players = OrderPlayersByOverall(group.Position, roster).FindAll(slot => roster.pos[slot] == group.Position);
            var standIns = new Queue<int>(players.Skip(group.Jobs.Length).Where(slot => IsAvailable(roster, slot)));
            foreach (var (place, slot) in players.Index())
                roster.injury[slot]?.startingPosition = (int)(place < group.Jobs.Length ? group.Jobs[place] : StartingPosition.None);
            foreach (var (place, job) in group.Jobs.Index())
            {
                if (place < players.Count && IsAvailable(roster, players[place]))
                    SubstitutePlayers(chart, GetPlayerIndexOfStarter(job, chart), players[place], isUser);
                else if (standIns.TryDequeue(out var standIn))
                    SubstitutePlayers(chart, GetPlayerIndexOfStarter(job, chart), standIn, isUser);
                else
                    open.Add((job, group.Position));
            }
        }
        foreach (var (job, group) in open)
        {
            var next = FindOnBench(group, group, chart, roster);
            if (next < 0)
            {
                Log.Info("Unable to find any available players.");
                return;
            }
            // Whoever helped out here before stays while he is the best for it.
            var holder = GetPlayerIndexOfStarter(job, chart);
            if (!(IsAvailable(roster, holder) && roster.GetOverall(holder, group) >= roster.GetOverall(next, group)))
                SubstitutePlayers(chart, holder, next, isUser);
        }
    }

    /// <summary>
    /// The best healthy player who starts nowhere, one of the preferred position before all others; -1 when there is none.
    /// </summary>
    static int FindOnBench(Position ratedAs, Position preferred, DepthChart chart, TeamAttributes roster)
    {
        var bench = OrderPlayersByOverall(ratedAs, roster)
            .FindAll(slot => IsAvailable(roster, slot) && GetStartingPosition_Generic(chart, slot) == Position.None);
        var best = bench.FindIndex(slot => roster.pos[slot] == preferred);
        return bench.Count == 0 ? -1 : bench[best < 0 ? 0 : best];
    }

    static bool IsAvailable(TeamAttributes roster, int slot) => roster.pos[slot] != Position.None && roster.injury[slot] is null;
}
