namespace Vanta;

/// <summary>A dictionary that reports a key stored twice, and logs a missing one instead of throwing.</summary>
public class Registry<TKey, TStored> : Dictionary<TKey, TStored> where TKey : notnull
{
    public void Register(TKey key, TStored obj)
    {
        if (ContainsKey(key))
            Log.Warning($"Overriding stored object for key: {key}");
        this[key] = obj;
    }

    public TStored? GetValue(TKey key)
    {
        if (TryGetValue(key, out var stored))
            return stored;
        Log.Error($"Failed to find key: {key} in the registry!");
        return default;
    }
}
