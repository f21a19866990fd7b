using System;

namespace ZentrikFootball;

/// <summary>Which numbers a man may wear.</summary>
static class JerseyNumbers
{
    static readonly Dictionary<string, int[]> Pools = RuleTable.Read("jersey-numbers")
        .SelectMany(static row => RuleTable.Words(row[0]), static (row, position) => (position, numbers: ReadPool(row[1])))
        .ToDictionary(static pair => pair.position, static pair => pair.numbers);

    /// <summary>In the order in which they are given out. None for an unknown position.</summary>
    public static int[]? For(string? position) => position is null ? null : Pools.GetValueOrDefault(position);

    static int[] ReadPool(string ranges) => [.. RuleTable.Words(ranges).SelectMany(static range => IntRange.Parse(range).All)];
}
