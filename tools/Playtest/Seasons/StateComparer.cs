using System.Collections;
using System.Reflection;

namespace ZentrikFootball.Playtest;

/// <summary>Compares two open franchises field by field. It doesn't ask the serializer, so a field that is never saved shows too.</summary>
public static class StateComparer
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>A list that a depth chart fills anew before each use.</summary>
    const string DepthChartScratch = "allFormations";

    /// <returns>The path to the first difference with both values; null when there is none.</returns>
    public static string? FindDifference(FranchiseLeague before, FranchiseLeague after) => CompareFields(before, after);

    static string? Compare(object? before, object? after) => (before, after) switch
    {
        (null, _) or (_, null) or (IConvertible, _) => Equals(before, after) ? null : $": {before} became {after}",
        (FranchiseLeague, _) => null, // the rules point back at their league
        (int[] old, int[] now) when old.AsSpan().SequenceEqual(now) => null,
        (ICollection old, ICollection now) => CompareItems(old, now),
        _ => CompareFields(before, after),
    };

    static string? CompareItems(ICollection before, ICollection after)
    {
        if (before.Count != after.Count)
            return $": {before.Count} items became {after.Count}";
        foreach (var (i, (old, now)) in before.Cast<object?>().Zip(after.Cast<object?>()).Index())
            if (Compare(old, now) is { } difference)
                return $"[{i}]{difference}";
        return null;
    }

    /// <summary>Inherited fields are left out: those of a record only say when it was saved.</summary>
    static string? CompareFields(object before, object after)
    {
        foreach (var field in before.GetType().GetFields(Own).Where(static field => field.Name != DepthChartScratch))
            if (Compare(field.GetValue(before), field.GetValue(after)) is { } difference)
                return $".{field.Name}{difference}";
        return null;
    }
}
