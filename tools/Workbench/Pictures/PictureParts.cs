namespace ZentrikFootball.Workbench;

/// <summary>Reads the parts between the colons of a picture's name. A part that is left out or empty is null.</summary>
static class PictureParts
{
    public static string? Text(this string[] parts, int index) => index < parts.Length && parts[index].Length > 0 ? parts[index] : null;

    public static T? Number<T>(this string[] parts, int index) where T : struct, INumber<T> =>
        parts.Text(index) is { } text ? CommandLine.Parse<T>(text) : null;
}
