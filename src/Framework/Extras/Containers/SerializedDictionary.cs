/*
 * Keeps keys and values in two parallel lists, where the same index in both makes one entry.
 * Changes go through index searches on the key list, while the Contains methods first build a real
 * dictionary, which also checks that the lists fit together. Each such check therefore takes time
 * in proportion to the number of entries.
 */
using System.Collections;

namespace Vanta;

/// <summary>A dictionary backed by two lists, for serializers that only support lists.</summary>
public class SerializedDictionary<TKey, TValue> : IEnumerable<KeyValuePair<TKey, TValue>> where TKey : notnull
{
    /// <summary>
    /// Settable for serializers; whoever replaces one list must replace the other to match.
    /// </summary>
    public List<TKey> keysList { get; set; } = [];
    public List<TValue> valuesList { get; set; } = [];

    /// <summary>An existing key keeps its position.</summary>
    public void Add(TKey key, TValue data)
    {
        if (ContainsKey(key))
        {
            SetValue(key, data);
            return;
        }
        keysList.Add(key);
        valuesList.Add(data);
    }

    public void Remove(TKey key)
    {
        if (keysList.IndexOf(key) is not (>= 0 and var index))
            return;
        // Both lists lose the same index, or all later keys would pair with the wrong values.
        keysList.RemoveAt(index);
        valuesList.RemoveAt(index);
    }

    public bool ContainsKey(TKey key) => ConvertToDictionary().ContainsKey(key);

    public bool ContainsValue(TValue data) => ConvertToDictionary().ContainsValue(data);

    public void Clear()
    {
        keysList.Clear();
        valuesList.Clear();
    }

    public void SetValue(TKey key, TValue data)
    {
        if (keysList.LastIndexOf(key) is >= 0 and var index)
            valuesList[index] = data;
    }

    public TKey? GetKey(TKey key) => keysList.Find(stored => stored.Equals(key));

    /// <summary>
    /// A missing key gives the default value, which looks the same as a stored default; ContainsKey
    /// tells them apart.
    /// </summary>
    public TValue? GetValue(TKey key) => keysList.LastIndexOf(key) is >= 0 and var index ? valuesList[index] : default;

    /// <summary>Lists that were replaced and don't fit together give what fits, and an error in the log.</summary>
    public Dictionary<TKey, TValue> ConvertToDictionary()
    {
        var dictionary = new Dictionary<TKey, TValue>();
        for (var i = 0; i < keysList.Count; i++)
        {
            // Fails when values run out or a key repeats, and conversion ends there: keys a, b, c
            // with values 1, 2 give a=1 and b=2.
            if (i < valuesList.Count && dictionary.TryAdd(keysList[i], valuesList[i]))
                continue;
            Log.Error("KeysList.Count is not equal to ValuesList.Count. It shouldn't happen!");
            break;
        }
        return dictionary;
    }

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator()
    {
        for (var i = 0; i < keysList.Count; i++)
            yield return new(keysList[i], valuesList[i]);
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
