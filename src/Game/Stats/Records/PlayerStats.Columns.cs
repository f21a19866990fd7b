using System;

namespace ZentrikFootball;

// The columns and lines of the statistics tables.
public sealed partial class PlayerStats
{
    /// <summary>By stat index.</summary>
    static readonly string[] abbreviations =
    [
        "RAT", "COM", "ATT", "PER", "YDS", "TDS", "INT", "AVG", "LNG",
        "ATT", "YDS", "AVG", "LNG",
        "REC", "YDS", "AVG", "LNG", "DRP", "TAR", "TDS", "FUM",
        "TKL", "SCK", "INT", "DP", "FF", "REC",
    ];

    /// <summary>The stat indexes of a category's columns.</summary>
    public static int[] GetStatOrder(StatCategory category) => category switch
    {
        StatCategory.Passing => [0, 1, 2, 3, 4, 5, 6, 7, 8],
        StatCategory.Rushing => [9, 10, 11, 12, 19, 20],
        StatCategory.Receiving => [13, 18, 14, 15, 16, 19, 17, 20],
        _ => [21, 22, 23, 24, 25, 26, 19],
    };

    public static string GetStatAbbreviation(int statIndex)
    {
        if (abbreviations.InRange(statIndex))
            return abbreviations[statIndex];
        Log.Info($"Unknown stat index: {statIndex}");
        return "";
    }

    /// <summary>By the depth chart of one side of the match.</summary>
    public bool HasStatsInCategory(int playerIndex, StatCategory category, bool onUserTeam) =>
        HasStatsInCategory(playerIndex, category,
            onUserTeam ? DepthChartManager.self.userDepthChart : DepthChartManager.self.compDepthChart);

    /// <summary>Whether the player gets a line in the category's table: he starts there, or has something to show.</summary>
    public bool HasStatsInCategory(int playerIndex, StatCategory category, DepthChart depthChart)
    {
        return category switch
        {
            StatCategory.Passing => Starts(StartingPosition.QB, StartingPosition.QB) || HasAny(qbAtt),
            StatCategory.Rushing => Starts(StartingPosition.RB, StartingPosition.RB) || HasAny(rushes),
            StatCategory.Receiving => Starts(StartingPosition.WRX, StartingPosition.WRY) || HasAny(receptions, drops, targeted),
            _ => Starts(StartingPosition.LDE, StartingPosition.RCB) || HasAny(tackles, sacks, ints, knockDowns, forcedFumbles, fumRec),
        };

        bool Starts(StartingPosition first, StartingPosition last) =>
            Enum.GetValues<StartingPosition>().Any(job => job >= first && job <= last && depthChart.GetStarter(job) == playerIndex);

        bool HasAny(params int[][] counters) => Array.Exists(counters, counter => counter[playerIndex] > 0);
    }
}
