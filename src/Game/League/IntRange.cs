using System.Globalization;

namespace ZentrikFootball;

/// <summary>An inclusive range of integers.</summary>
readonly record struct IntRange(int Min, int Max)
{
    /// <summary>Reads "60-99".</summary>
    public static IntRange Parse(string text)
    {
        var dash = text.IndexOf('-');
        return new(int.Parse(text[..dash], CultureInfo.InvariantCulture), int.Parse(text[(dash + 1)..], CultureInfo.InvariantCulture));
    }

    public int Draw() => World.Current.Random.Between(Min, Max);

    public IEnumerable<int> All => Enumerable.Range(Min, Max - Min + 1);
}
