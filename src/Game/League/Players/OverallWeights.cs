using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>What each rating counts in the overall of a player, by the position at which he is rated.</summary>
static class OverallWeights
{
    const string Table = "overall-weights";

    static readonly Dictionary<string, Term[]> rosters = Read("roster");
    static readonly Dictionary<string, Term[]> records = Read("record");

    /// <summary>By position, because a simulated league asks for this all the time.</summary>
    static readonly Term[]?[] byPosition = Array.ConvertAll(Enum.GetNames<Position>(), static name => rosters.GetValueOrDefault(name));

    public readonly record struct Term(PlayerCharacteristic Rating, float Weight);

    /// <summary>Null where nobody can be rated, such as at an open place.</summary>
    public static Term[]? For(Position position) => byPosition[(int)position];

    /// <summary>For the position text of a player record.</summary>
    public static Term[]? For(string? position) => position is null ? null : records.GetValueOrDefault(position);

    /// <summary>
    /// Adds up in single precision and in the order of the table: sums that end near a half would else round to another number.
    /// </summary>
    public static float Sum<T>(Term[] terms, T player) where T : IRated
    {
        var sum = 0f;
        foreach (var (rating, weight) in terms)
            sum += player[rating] * weight;
        return sum;
    }

    static Dictionary<string, Term[]> Read(string column) =>
        RuleTable.ReadByName(Table, column, static row => Array.ConvertAll(row.Items("terms"), ReadTerm));

    static Term ReadTerm(string text)
    {
        var words = text.Split(' ');
        return new(Enum.Parse<PlayerCharacteristic>(words[0]), float.Parse(words[1], CultureInfo.InvariantCulture));
    }
}
