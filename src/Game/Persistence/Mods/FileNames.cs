using System;

namespace ZentrikFootball;

/// <summary>Names that players type and that become names of files.</summary>
static class FileNames
{
    public const string Refusal = "THIS NAME CAN'T BE USED FOR A FILE";

    // Windows knows them as devices, whatever the extension.
    static readonly string[] reserved =
    [
        "CON", "PRN", "AUX", "NUL", "COM1", "COM2", "COM3", "COM4", "COM5", "COM6", "COM7", "COM8", "COM9",
        "LPT1", "LPT2", "LPT3", "LPT4", "LPT5", "LPT6", "LPT7", "LPT8", "LPT9",
    ];

    /// <summary>Whether a name stays in its folder and is good on every system, and in the text of a uniform.</summary>
    public static bool IsSafe(string name) =>
        name.Trim() == name && name.Length is > 0 and < 100 && !name.Contains("..") && !name.EndsWith('.')
        && !name.Any(static character => char.IsControl(character) || "/\\:*?\"<>|=".Contains(character))
        && !reserved.Contains(name.Split('.')[0], StringComparer.OrdinalIgnoreCase);
}
