using System;

namespace ZentrikFootball;

/// <summary>Which numbers a player may wear.</summary>
static class JerseyNumbers
{
    const int Highest = 99;

    static readonly Dictionary<string, int[]> pools = RuleTable.ReadByName<int[]>(
        "jersey-numbers", "positions", static row => [.. row.Words("ranges").SelectMany(static range => IntRange.Parse(range).All)]);

    /// <summary>In the order in which they are given out. Null for an unknown position.</summary>
    public static int[]? For(string? position) => position is null ? null : pools.GetValueOrDefault(position);

    /// <summary>
    /// The first number for the position that nobody wears; when all of them are worn, the first free one of any position. An unknown
    /// position gets 1.
    /// </summary>
    public static int FindFree(string? position, Func<int, bool> isWorn)
    {
        if (For(position) is { } numbers)
            return numbers.Concat(Enumerable.Range(1, Highest)).FirstOrDefault(number => !isWorn(number), 1);
        Log.Info($"Position not found for position: {position}");
        return 1;
    }
}
