using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>What each rating counts in the overall of a man, by the position at which he is rated.</summary>
static class OverallWeights
{
    static readonly List<string[]> Table = RuleTable.Read("overall-weights");

    static readonly Dictionary<Position, Term[]> Rosters = Index(0, Enum.Parse<Position>);
    static readonly Dictionary<string, Term[]> Records = Index(1, static name => name);

    public readonly record struct Term(PlayerCharacteristic Rating, float Weight);

    /// <summary>None where nobody can be rated, such as at an open place.</summary>
    public static Term[]? For(Position position) => Rosters.GetValueOrDefault(position);

    /// <summary>For the position text of a player record.</summary>
    public static Term[]? For(string? position) => position is null ? null : Records.GetValueOrDefault(position);

    /// <summary>
    /// Adds up in single precision and in the order of the table: sums that end near a half would else round to another number.
    /// </summary>
    public static float Sum<T>(Term[] terms, T man) where T : IRated
    {
        var sum = 0f;
        foreach (var (rating, weight) in terms)
            sum += man[rating] * weight;
        return sum;
    }

    static Dictionary<T, Term[]> Index<T>(int column, Func<string, T> toKey) where T : notnull => Table
        .SelectMany(row => RuleTable.Words(row[column]), (row, name) => (Key: toKey(name), Terms: row[2]))
        .ToDictionary(static pair => pair.Key, static pair => Array.ConvertAll(RuleTable.Items(pair.Terms), ReadTerm));

    static Term ReadTerm(string text)
    {
        var words = RuleTable.Words(text);
        return new(Enum.Parse<PlayerCharacteristic>(words[0]), float.Parse(words[1], CultureInfo.InvariantCulture));
    }
}
