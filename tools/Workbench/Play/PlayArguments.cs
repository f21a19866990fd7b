/*
 * Sorts command line words into a dictionary of options, which Session, the indexer and Number
 * then read. The constructor rejects unknown words and missing values at once, but a malformed
 * number is found only when it is asked for.
 */
using System.Globalization;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

/// <summary>The command line of the commands that play the game without a window.</summary>
sealed class PlayArguments
{
    public const string Usage = "[--seed N] [--data FOLDER] [--scene NAME] [--controllers]";

    readonly Dictionary<string, string> values = [];

    /// <param name="ownOptions">The options with a value that the command has beside the common ones.</param>
    public PlayArguments(string[] arguments, params string[] ownOptions)
    {
        string[] known = ["--seed", "--data", "--scene", .. ownOptions];
        // The word after an option is taken as its value whatever it looks like, and an option
        // given twice keeps the last value. The flag takes no value: only the presence of its key
        // counts.
        for (var i = 0; i < arguments.Length; i++)
        {
            if (arguments[i] == "--controllers")
                values[arguments[i]] = "";
            else if (known.Contains(arguments[i]) && i + 1 < arguments.Length)
                values[arguments[i]] = arguments[++i];
            else
                throw new UsageException($"\"{arguments[i]}\" is no option, or its value is missing.");
        }
    }

    public SessionOptions Session => new()
    {
        Seed = Number<ulong>("--seed") ?? 1,
        DataFolder = this["--data"],
        Scene = this["--scene"] ?? SceneNames.Splash,
        AllowsControllers = values.ContainsKey("--controllers"),
    };

    public string? this[string option] => values.GetValueOrDefault(option);

    /// <summary>
    /// Null means that the option is absent, so callers can supply a default with ??; text that is
    /// no number throws instead.
    /// </summary>
    public T? Number<T>(string option) where T : struct, IParsable<T>
    {
        if (this[option] is not { } text)
            return null;
        return T.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number
            : throw new UsageException($"{option} needs a number.");
    }
}
