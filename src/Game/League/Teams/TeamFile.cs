using System;
using System.Globalization;

namespace ZentrikFootball;

/// <summary>What the text file of a team says about it: keys and values.</summary>
public sealed class TeamFile
{
    const string NotFound = "NOT FOUND";

    readonly Dictionary<string, string> nameValuePairs = [];

    /// <summary>
    /// One "key=value" a line, "#" at its very beginning for a comment. Lines of any other form are ignored.
    /// </summary>
    public static TeamFile Parse(string text)
    {
        var file = new TeamFile();
        foreach (var line in AssetManager.SplitTextFile(text))
        {
            if (line.StartsWith('#') || line.Split('=') is not [var name, var content])
                continue;
            var (key, value) = (AssetManager.TrimString(name), AssetManager.TrimString(content));
            if (key.Length > 0 && value.Length > 0)
                file.AddNameValuePair(key, value);
        }
        return file;
    }

    /// <summary>An existing key keeps its value.</summary>
    public void AddNameValuePair(string key, string value)
    {
        if (!nameValuePairs.TryAdd(key, value))
            Log.Warning($"The team file gives \"{key}\" twice; \"{value}\" is not used.");
    }

    public Dictionary<string, string> GetAllNameValuePairs() => nameValuePairs;

    public string SafeLoadValue(string key) => nameValuePairs.GetValueOrDefault(key, NotFound);

    /// <summary>Magenta when there is no readable color.</summary>
    public Color SafeLoadColor(string key)
    {
        try
        {
            return AssetManager.ConvertToColor(SafeLoadValue(key));
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            return new(1, 0, 1);
        }
    }

    public string GetCity() => SafeLoadValue("TeamCity");
    public string GetName() => SafeLoadValue("TeamName");
    public string GetAbbreviation() => SafeLoadValue("TeamAbbrev");
    public Color GetLogoAlternate() => SafeLoadColor("TeamLogoAlt");
    public Color GetLogoBackground() => SafeLoadColor("TeamLogoBG");
    public string GetCustomField() => nameValuePairs.GetValueOrDefault("TeamField", "");
    public float GetCustomFieldHashLocation() => GetDecimal("TeamFieldHashLocation", Field.HashOffset, Field.HalfWidth);
    public float GetCustomFieldPATLocation() => GetDecimal("TeamFieldPATLocation", Field.ExtraPointSpot, Field.Length);
    public string GetOffensivePlaybook() => nameValuePairs.GetValueOrDefault("OffPlaybook", "SINGLEBACK");
    public string GetDefensivePlaybook() => nameValuePairs.GetValueOrDefault("DefPlaybook", "FOUR THREE");
    public string GetLeague() => HasValue("League", NotFound) ? "ZENTRIK LEAGUE" : SafeLoadValue("League");
    public bool IsScoreboardLogoFlipped() => HasValue("ScoreboardLogoFlip", "TRUE");

    public void SetCity(string value) => nameValuePairs["TeamCity"] = value;
    public void SetName(string value) => nameValuePairs["TeamName"] = value;
    public void SetAbbreviation(string value) => nameValuePairs["TeamAbbrev"] = value;
    public void SetOffensivePlaybook(string value) => nameValuePairs["OffPlaybook"] = value;
    public void SetDefensivePlaybook(string value) => nameValuePairs["DefPlaybook"] = value;
    public void SetCustomField(string value) => nameValuePairs["TeamField"] = value;
    public void SetCustomFieldHashLocation(string value) => nameValuePairs["TeamFieldHashLocation"] = value;
    public void SetCustomFieldPATLocation(string value) => nameValuePairs["TeamFieldPATLocation"] = value;

    bool HasValue(string key, string text) => SafeLoadValue(key).ToUpperInvariant() == text;

    /// <summary>A value that is no number from 0 to the highest counts as the default: players share these files.</summary>
    float GetDecimal(string key, float otherwise, float highest) =>
        float.TryParse(SafeLoadValue(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
        && value >= 0 && value <= highest
            ? value : otherwise;
}
