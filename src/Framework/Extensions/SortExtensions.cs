using System;

namespace Vanta;

public static class SortExtensions
{
    /// <summary>
    /// Highest key first, by selection sort. It is not stable, and the order that it leaves equal items in decides seeds, starters and
    /// ranks, so no library sort can take its place.
    /// </summary>
    public static List<T> SelectionSortDescending<T, TKey>(this IEnumerable<T> items, Func<T, TKey> keyOf) where TKey : IComparable<TKey>
    {
        var entries = items.Select(item => (Item: item, Key: keyOf(item))).ToArray();
        for (var i = 0; i < entries.Length - 1; i++)
        {
            var best = i;
            for (var j = i + 1; j < entries.Length; j++)
                if (entries[j].Key.CompareTo(entries[best].Key) > 0)
                    best = j;
            (entries[i], entries[best]) = (entries[best], entries[i]);
        }
        return [.. entries.Select(static entry => entry.Item)];
    }
}
