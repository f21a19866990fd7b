namespace ZentrikFootball.Workbench;

/// <summary>A clip that the script asks for.</summary>
/// <param name="Asset">Its path below the content folder, without extension.</param>
sealed record SpokenLine(string Asset, string Text, Speaker Speaker)
{
    public bool ContinuesSentence => char.IsLower(Text[0]) || char.IsDigit(Text[0]);

    public bool EndsSentence => Text[^1] is '.' or '!' or '?';

    /// <summary>The lines of all voices, and every last name for the two in the booth.</summary>
    public static IEnumerable<SpokenLine> All()
    {
        foreach (var (folder, speaker) in Speaker.Cast)
        {
            foreach (var set in new SpeechScript(folder).AllSets())
            {
                foreach (var (i, line) in set.Lines.Index())
                    yield return new(set.AssetPath(i + 1).ToLowerInvariant(), line.Text, speaker);
            }
        }
        var names = LastNames();
        foreach (var folder in (string[])["announceraudio/", "analystaudio/"])
        {
            foreach (var name in names)
                yield return new($"{folder}{SpeechScript.LastNamesSet}/{name}".ToLowerInvariant(), name, Speaker.Cast[folder]);
        }
    }

    static string[] LastNames()
    {
        var onRosters = Enumerable.Range(0, TeamAssetManager.NUMBER_OF_BASE_TEAMS)
            .SelectMany(team => new TeamCharacteristics(team).currentRosterFile.GetAllPlayers())
            .Select(player => player.LASTNAME).OfType<string>();
        return [.. TeamResourcesManager.LoadPlayerLastNameBank().Concat(onRosters).Distinct(StringComparer.OrdinalIgnoreCase)];
    }
}
