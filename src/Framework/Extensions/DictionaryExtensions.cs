/*
 * Update adds a missing key and overwrites an existing one, where Add would throw.
 */
namespace Vanta;

public static class DictionaryExtensions
{
    public static void Update<TKey, TValue>(this Dictionary<TKey, TValue> source, TKey key, TValue value) where TKey : notnull =>
        source[key] = value;
}
