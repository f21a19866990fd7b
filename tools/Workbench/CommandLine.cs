using System.Globalization;

namespace ZentrikFootball.Workbench;

/// <summary>
/// A command's arguments: operands first, then options in any order. Reading one consumes it, so whatever is left at
/// <see cref="End"/> is a mistake. Every mistake throws a <see cref="UsageException"/>.
/// </summary>
sealed class CommandLine(string[] arguments)
{
    readonly List<string> unread = [.. arguments];

    /// <param name="what">Begins the message when it is missing, such as "A folder".</param>
    public string Operand(string what) =>
        unread is [var first, ..] && !first.StartsWith("--", StringComparison.Ordinal)
            ? Take(0)
            : throw new UsageException($"{what} is needed.");

    public string? OptionalOperand() => unread.Count > 0 ? Take(0) : null;

    public bool Flag(string option) => unread.Remove(option);

    /// <returns>Null when the option is not given.</returns>
    public string? Text(string option)
    {
        var index = unread.IndexOf(option);
        if (index < 0)
            return null;
        unread.RemoveAt(index);
        return index < unread.Count ? Take(index) : throw new UsageException($"{option} needs a value.");
    }

    public T? Number<T>(string option, T min, T max) where T : struct, INumber<T>
    {
        if (Text(option) is not { } text)
            return null;
        var number = Parse<T>(text);
        return number >= min && number <= max ? number : throw new UsageException($"{option} needs a number from {min} to {max}.");
    }

    public int? Count(string option) => Number(option, 1, int.MaxValue);

    public int? Team(string option) => Number(option, 0, TeamAssetManager.NUMBER_OF_BASE_TEAMS - 1);

    public ulong Seed() => Number("--seed", ulong.MinValue, ulong.MaxValue) ?? 1;

    public void End()
    {
        if (unread.Count > 0)
            throw new UsageException($"\"{unread[0]}\" is not expected.");
    }

    public static T Parse<T>(string text) where T : struct, INumber<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new UsageException($"\"{text}\" is no valid number.");

    public static T ParseName<T>(string text) where T : struct, Enum =>
        Enum.GetNames<T>().Contains(text, StringComparer.OrdinalIgnoreCase)
            ? Enum.Parse<T>(text, ignoreCase: true)
            : throw new UsageException($"\"{text}\" is none of {string.Join(", ", Enum.GetNames<T>())}.");

    string Take(int index)
    {
        var argument = unread[index];
        unread.RemoveAt(index);
        return argument;
    }
}
