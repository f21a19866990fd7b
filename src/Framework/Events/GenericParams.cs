namespace Vanta;

/// <summary>Values under text keys, to go along with a broadcast. A missing key reads as none.</summary>
public sealed class GenericParams : Dictionary<string, object?>
{
    public GenericParams(params GenericParamArg[] pairs) : base(pairs.Length)
    {
        foreach (var (key, value) in pairs)
            Add(key, value);
    }

    public new object? this[string key]
    {
        get => base.TryGetValue(key, out var value) ? value : null;
        set => base[key] = value;
    }

    public T? GetValue<T>(string key) => this[key] is { } value ? (T)value : default;

    public bool TryGetValue<T>(string key, out T? value)
    {
        value = GetValue<T>(key);
        return ContainsKey(key);
    }
}
