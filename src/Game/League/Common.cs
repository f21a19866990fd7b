namespace ZentrikFootball;

public static class Common
{
    /// <summary>The name of an enumeration value as players read it: "Head_Coach" becomes "HEAD COACH".</summary>
    public static string EnumToString(string name) => name.Replace('_', ' ').ToUpperInvariant();
}
