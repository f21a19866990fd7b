using System.Runtime.CompilerServices;

namespace Vanta;

/// <summary>Says which categories of the framework's log are on. The first copy persists across scenes.</summary>
public sealed class DebugManager : SerializedSingletonBehaviour<DebugManager>
{
    static readonly FirstCopy<DebugManager> first = new();

    readonly Dictionary<string, bool> debugMap = DebugCategories.Known.ToDictionary(static name => name, DebugCategories.IsOnByDefault);
    bool defaultState = true;

    public DebugPrefences debugPrefences { get; set; }

    /// <summary>Whether a category is on. An unknown one is added with the default state.</summary>
    public static bool StateForKey(string debugKey)
    {
        var manager = instance;
        if (!manager.debugMap.TryGetValue(debugKey, out var state))
            manager.debugMap[debugKey] = state = manager.defaultState;
        return manager.debugPrefences switch
        {
            DebugPrefences.All => true,
            DebugPrefences.None => false,
            _ => state,
        };
    }

    public static void SetStateForKey(string debugKey, bool keyState) => instance.debugMap[debugKey] = keyState;

    /// <summary>For categories met later.</summary>
    public static void SetDefaultState(bool state) => instance.defaultState = state;

    /// <summary>The look-up of this manager itself logs too and must not start another one.</summary>
    internal static bool IsOn<T>(string category) =>
        typeof(T) == typeof(DebugManager) ? DebugCategories.IsOnByDefault(category) : StateForKey(category);

    /// <summary>Logs that a method of the framework was called, if the category is on.</summary>
    public static void Trace(string category, object caller, string? detail = null, [CallerMemberName] string method = "")
    {
        if (StateForKey(category))
            Log.Info($"{caller.GetType().Name} at {method}{(detail is null ? "" : ": " + detail)}");
    }

    public static void Info(string category, string text)
    {
        if (StateForKey(category))
            Log.Info(text);
    }

    internal static void Error(string category, string text)
    {
        if (StateForKey(category))
            Log.Error(text);
    }

    internal static void Warn(string category, string text)
    {
        if (StateForKey(category))
            Log.Warning(text);
    }

    protected override void OnCreated() => first.Claim(this);
}
