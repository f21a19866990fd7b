using System;
using System.IO;

namespace ZentrikFootball;

/// <summary>
/// Translates interface texts by a file of key=value lines in the mod folder. The table outlives the scene that loaded it.
/// </summary>
public sealed class GUI_Localization : Component
{
    static readonly WorldSlot<Dictionary<string, string>> nameValuePairs = new();

    /// <summary>The language code, which is also the name of its file.</summary>
    public string language = "en";

    /// <summary>The translation of a text, or the text itself when there is none.</summary>
    public static string GetLocalizedText(string text) => nameValuePairs.Value?.GetValueOrDefault(text) ?? text;

    /// <summary>Of two entries with the same key, the later one holds.</summary>
    public void LoadLanguage(string lang)
    {
        var table = nameValuePairs.Value ??= [];
        foreach (var line in ReadLanguageFile(lang).Split('\n'))
        {
            if (line.StartsWith('#') || line.Split('=') is not [var rawKey, var rawValue])
                continue;
            var key = AssetManager.TrimString(rawKey);
            var value = AssetManager.TrimString(rawValue);
            if (key.Length > 0 && value.Length > 0)
                table[key] = value;
        }
    }

    protected override void OnCreated()
    {
        nameValuePairs.Value = [];
        LoadLanguage(language);
    }

    static string ReadLanguageFile(string lang)
    {
        try
        {
            if (ModManager.appPath.Length > 0)
                return File.ReadAllText(Path.Join(ModManager.appPath, ModManager.modPath, Path.GetFileName(lang + ".txt")));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // An unreadable file is reported like a missing one.
        }
        Log.Info("No Language Found, returning.");
        return "";
    }
}
