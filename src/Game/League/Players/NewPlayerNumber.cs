namespace ZentrikFootball;

/// <summary>
/// How one number of a new player is drawn: "scaled" by how good he is, "plain" as it is, "worn" yes or no, or as a "jersey" number.
/// </summary>
sealed class NewPlayerNumber
{
    const string OtherPositions = "other";

    static readonly Dictionary<string, (IntRange Heads, IntRange Tails)> jerseys = RuleTable.ReadByName(
        "drawn-numbers", "positions", static row => (IntRange.Parse(row["heads"]), IntRange.Parse(row["tails"])));

    /// <summary>In the order in which they are drawn.</summary>
    public static readonly NewPlayerNumber[] All = [.. RuleTable.Read("player-ranges").Select(static row => new NewPlayerNumber(row))];

    readonly string how;
    readonly Dictionary<string, IntRange> ranges;

    NewPlayerNumber(TableRow row)
    {
        What = row.Enum<PlayerCharacteristic>("what");
        how = row["how"];
        ranges = !row.Has("ranges") ? [] : row.Items("ranges").Select(static item => item.Split(' '))
            .SelectMany(static words => words[..^1], static (words, position) => (position, range: IntRange.Parse(words[^1])))
            .ToDictionary(static pair => pair.position, static pair => pair.range);
    }

    public PlayerCharacteristic What { get; }

    /// <summary>A rating that depends on how good the player is.</summary>
    public bool IsScaled => how == "scaled";

    public int Draw(string position) => how switch
    {
        "worn" => World.Current.Random.Between(1, 99) < 40 ? 1 : 0,
        "jersey" => DrawJersey(position),
        _ => For(ranges, position).Draw(),
    };

    static int DrawJersey(string position)
    {
        var isTails = World.Current.Random.Between(0, 1) == 1;
        var (heads, tails) = For(jerseys, position);
        return (isTails ? tails : heads).Draw();
    }

    static T For<T>(Dictionary<string, T> byPosition, string position) =>
        byPosition.TryGetValue(position, out var own) ? own : byPosition[OtherPositions];
}
