using System;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Vanta;

public static class StringExtensions
{
    public static bool IsEqual(this string source, string? str) => source.Equals(str, StringComparison.Ordinal);

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? source) => string.IsNullOrEmpty(source);

    public static bool IsEmptyOrWhiteSpaceOrNull([NotNullWhen(false)] this string? source) => string.IsNullOrWhiteSpace(source);

    /// <summary>0 for text that isn't an integer.</summary>
    public static int ToInt(this string? source) =>
        int.TryParse(source, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>The text after the real time in seconds, as in "[012.346] ready".</summary>
    public static string WithTimestamp(this string source) =>
        string.Create(CultureInfo.InvariantCulture, $"[{World.Current.Clock.RealTime:000.000}] {source}");

    public static string RemoveCharactersInString(this string source, string? removeStr) =>
        removeStr is null ? source : string.Concat(source.Where(character => !removeStr.Contains(character)));

    public static string RemoveWhitespace(this string source) => source.RemoveCharactersInString(" \r\n\t");

    public static string? UppercaseFirst(this string? source) =>
        string.IsNullOrEmpty(source) ? source : char.ToUpperInvariant(source[0]) + source[1..];

    /// <summary>Whether either text begins with the other. The instance method hides this one: call it through the class.</summary>
    public static bool StartsWith(this string source, string prefix) =>
        source.StartsWith(prefix, StringComparison.Ordinal) || prefix.StartsWith(source, StringComparison.Ordinal);

    /// <summary>Whether either text ends with the other. The instance method hides this one: call it through the class.</summary>
    public static bool EndsWith(this string source, string suffix) =>
        source.EndsWith(suffix, StringComparison.Ordinal) || suffix.EndsWith(source, StringComparison.Ordinal);
}
