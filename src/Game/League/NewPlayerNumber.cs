using System;

namespace ZentrikFootball;

/// <summary>How one number of a new man is drawn.</summary>
sealed class NewPlayerNumber
{
    const string OtherPositions = "other";

    static readonly Dictionary<string, (IntRange Heads, IntRange Tails)> Jerseys = RuleTable.Read("drawn-numbers")
        .SelectMany(static row => RuleTable.Words(row[0]), static (row, position) => (position, row))
        .ToDictionary(static pair => pair.position, static pair => (IntRange.Parse(pair.row[1]), IntRange.Parse(pair.row[2])));

    /// <summary>In the order in which they are drawn.</summary>
    public static readonly NewPlayerNumber[] All = [.. RuleTable.Read("player-ranges").Select(static row => new NewPlayerNumber(row))];

    readonly string how;
    readonly Dictionary<string, IntRange> ranges;

    NewPlayerNumber(string[] row)
    {
        What = Enum.Parse<PlayerCharacteristic>(row[0]);
        how = row[1];
        ranges = row[2] == "" ? [] : RuleTable.Items(row[2]).Select(RuleTable.Words)
            .SelectMany(static words => words[..^1], static (words, position) => (position, range: IntRange.Parse(words[^1])))
            .ToDictionary(static pair => pair.position, static pair => pair.range);
    }

    public PlayerCharacteristic What { get; }

    /// <summary>A rating that depends on how good the man is.</summary>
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
        var (heads, tails) = For(Jerseys, position);
        return (isTails ? tails : heads).Draw();
    }

    static T For<T>(Dictionary<string, T> byPosition, string position) =>
        byPosition.TryGetValue(position, out var own) ? own : byPosition[OtherPositions];
}
