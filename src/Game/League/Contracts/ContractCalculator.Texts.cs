using System.Globalization;

namespace ZentrikFootball;

public static partial class ContractCalculator
{
    /// <summary>As in "$1,500,000".</summary>
    public static string GetCurrencyDisplay_Long(long salary) =>
        string.Create(CultureInfo.InvariantCulture, $"{(salary < 0 ? "-" : "")}${Math.Abs(salary):N0}");

    /// <summary>As in "$1.5M" or "$500K".</summary>
    public static string GetCurrencyDisplay_Short(long salary) => Math.Abs(salary) >= 1_000_000
        ? string.Create(CultureInfo.InvariantCulture, $"${salary / 1_000_000f:0.##}M")
        : string.Create(CultureInfo.InvariantCulture, $"${Round(salary / 1000f)}K");
}
