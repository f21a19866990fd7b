namespace Vanta;

public static class Utility
{
    public static string version => typeof(Utility).Assembly.GetName().Version!.ToString(fieldCount: 3);

    public static string engineVersion => typeof(World).Assembly.GetName().Version!.ToString(fieldCount: 3);

    /// <summary>Absent texts add nothing.</summary>
    public static string BuildString(params string?[] strings) => string.Concat(strings);
}
