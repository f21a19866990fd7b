namespace ZentrikFootball;

/// <summary>Which numbers a player may wear.</summary>
static class JerseyNumbers
{
    static readonly Dictionary<string, int[]> pools = RuleTable.ReadByName<int[]>(
        "jersey-numbers", "positions", static row => [.. row.Words("ranges").SelectMany(static range => IntRange.Parse(range).All)]);

    /// <summary>In the order in which they are given out. Null for an unknown position.</summary>
    public static int[]? For(string? position) => position is null ? null : pools.GetValueOrDefault(position);
}
