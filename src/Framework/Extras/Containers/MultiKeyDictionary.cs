/*
 * Keeps values under a primary key and optionally lets a second key lead to the same value. A sub
 * key lookup takes two steps, from sub key to primary key and from there to the value. Public
 * lookups and changes run their work through Read or Write, which hold the shared lock around it.
 * K and L should be different types, since positional calls to the overloads would otherwise be
 * ambiguous.
 */
using System;
using System.Collections;
using System.Threading;

namespace Vanta;

/// <summary>
/// Values under a primary key, each of which may have one sub key that leads to it too. Several threads may read while one writes.
/// </summary>
public class MultiKeyDictionary<K, L, V> : IEnumerable<KeyValuePair<K, V>> where K : notnull where L : notnull
{
    readonly Dictionary<K, V> baseDictionary = [];
    /// <summary>
    /// This map and primaryToSubkeyMapping mirror each other, so every change to one must be made
    /// in the other under the same write lock.
    /// </summary>
    readonly Dictionary<L, K> subDictionary = [];
    readonly Dictionary<K, L> primaryToSubkeyMapping = [];
    /// <summary>
    /// Created without recursion support: work passed to Read or Write must not call a member that
    /// takes the lock again, or it throws.
    /// </summary>
    readonly ReaderWriterLockSlim readerWriterLock = new();

    public V this[K primaryKey] =>
        TryGetValue(primaryKey, out var val) ? val! : throw new KeyNotFoundException($"primary key not found: {primaryKey}");

    public V this[L subKey] => TryGetValue(subKey, out var val) ? val! : throw new KeyNotFoundException($"sub key not found: {subKey}");

    public int Count => Read(() => baseDictionary.Count);

    /// <summary>
    /// Copied under the lock, so the caller can go through the list while the dictionary changes.
    /// </summary>
    public List<V> Values => Read(() => baseDictionary.Values.ToList());

    public bool TryGetValue(K primaryKey, out V? val)
    {
        // A lambda can't capture an out parameter, so the result goes through a local.
        V? found = default;
        var isFound = Read(() => baseDictionary.TryGetValue(primaryKey, out found));
        val = found;
        return isFound;
    }

    public bool TryGetValue(L subKey, out V? val)
    {
        V? found = default;
        var isFound =
            Read(() => subDictionary.TryGetValue(subKey, out var primaryKey) && baseDictionary.TryGetValue(primaryKey, out found));
        val = found;
        return isFound;
    }

    public bool ContainsKey(K primaryKey) => TryGetValue(primaryKey, out _);

    public bool ContainsKey(L subKey) => TryGetValue(subKey, out _);

    public void Add(K primaryKey, V val) => Write(() => baseDictionary.Add(primaryKey, val));

    public void Add(K primaryKey, L subKey, V val)
    {
        // The value goes in first because Associate throws for an unknown primary key. A duplicate
        // primary key throws here, before any sub key is touched.
        Add(primaryKey, val);
        Associate(subKey, primaryKey);
    }

    /// <summary>Replaces any earlier association of either key.</summary>
    public void Associate(L subKey, K primaryKey) => Write(() =>
    {
        if (!baseDictionary.ContainsKey(primaryKey))
            throw new KeyNotFoundException($"The base dictionary does not contain the key '{primaryKey}'");
        // Both old partners are released before linking. With a→1 and b→2, associating a with 2
        // drops the reverse entry of 1 and the sub key b, leaving a→2; the value under 1 stays
        // reachable by its primary key.
        if (subDictionary.TryGetValue(subKey, out var formerPrimary))
            primaryToSubkeyMapping.Remove(formerPrimary);
        if (primaryToSubkeyMapping.TryGetValue(primaryKey, out var formerSub))
            subDictionary.Remove(formerSub);
        subDictionary[subKey] = primaryKey;
        primaryToSubkeyMapping[primaryKey] = subKey;
    });

    /// <summary>An unknown key is no error.</summary>
    public void Remove(K primaryKey) => Write(() => RemoveWithSubKey(primaryKey));

    /// <summary>An unknown key is an error.</summary>
    public void Remove(L subKey) => Write(() => RemoveWithSubKey(subDictionary[subKey]));

    public void Clear() => Write(() =>
    {
        baseDictionary.Clear();
        subDictionary.Clear();
        primaryToSubkeyMapping.Clear();
    });

    public V[] CloneValues() => [.. Values];

    public K[] ClonePrimaryKeys() => Read(() => baseDictionary.Keys.ToArray());

    public L[] CloneSubKeys() => Read(() => subDictionary.Keys.ToArray());

    /// <summary>The dictionary must not change during enumeration.</summary>
    public IEnumerator<KeyValuePair<K, V>> GetEnumerator() => baseDictionary.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// Expects the caller to hold the write lock. The reverse map finds the sub key without a
    /// search, and a value without one is simply removed.
    /// </summary>
    void RemoveWithSubKey(K primaryKey)
    {
        if (primaryToSubkeyMapping.Remove(primaryKey, out var subKey))
            subDictionary.Remove(subKey);
        baseDictionary.Remove(primaryKey);
    }

    T Read<T>(Func<T> work)
    {
        readerWriterLock.EnterReadLock();
        try
        {
            return work();
        }
        finally
        {
            // Released in finally, so that work that throws doesn't block later writers.
            readerWriterLock.ExitReadLock();
        }
    }

    void Write(Action work)
    {
        readerWriterLock.EnterWriteLock();
        try
        {
            work();
        }
        finally
        {
            readerWriterLock.ExitWriteLock();
        }
    }
}
