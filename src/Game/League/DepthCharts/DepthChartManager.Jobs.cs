using System;

namespace ZentrikFootball;

// Who does which job.
public sealed partial class DepthChartManager
{
    /// <summary>The group that the player starts in, RET for one who only returns kicks, None for the bench.</summary>
    public static Position GetStartingPosition_Generic(DepthChart teamDepthChart, int playerIndex)
    {
        var job = FindJob(teamDepthChart, playerIndex);
        return job is StartingPosition.KR or StartingPosition.PR
            ? Position.RET
            : PositionGroup.WithJob(job)?.Position ?? Position.None;
    }

    public static StartingPosition GetStartingPosition_Specific(DepthChart teamDepthChart, int playerIndex)
    {
        var job = FindJob(teamDepthChart, playerIndex);
        if (job == StartingPosition.None)
            Log.Info($"Unknown starting position specified for player index: {playerIndex}");
        return job;
    }

    public static int GetPlayerIndexOfStarter(StartingPosition position, DepthChart teamDepthChart) =>
        teamDepthChart.GetStarter(position) ?? Unknown(position);

    public static int GetNumberOfStartersForPosition(Position position) => PositionGroup.Of(position)?.Jobs.Length ?? Unknown(position);

    public static int GetTargetNumberOfPlayersForPosition(Position position) =>
        PositionGroup.Of(position)?.RosterTarget ?? Unknown(position);

    internal static bool HasSameJob(DepthChart one, DepthChart other, int playerIndex) =>
        FindJob(one, playerIndex) == FindJob(other, playerIndex);

    /// <summary>Returning kicks comes last, since most returners have another job.</summary>
    static StartingPosition FindJob(DepthChart chart, int slot)
    {
        var job = StartingPosition.QB;
        while (job != StartingPosition.None && chart.GetStarter(job) != slot)
            job++;
        return job;
    }

    static int Unknown<T>(T position) where T : struct, Enum
    {
        Log.Info($"Unknown Starting Position Specified: {position}");
        return 0;
    }
}
