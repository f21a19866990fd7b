using System;

namespace ZentrikFootball;

/// <summary>
/// Everything that one voice can say, read from <c>content/commentary</c>. The game takes the number of clips in each set and the words
/// around each clip from it; the workbench records the clips from it. The format is described in <c>docs/broadcast.md</c>.
/// </summary>
public sealed class SpeechScript
{
    public const string LastNamesSet = "PLAYER_LAST_NAMES";

    const string TeamVariable = "$team", NumberVariable = "$number", CityVariable = "$city", NameVariable = "$name";
    const int HighestNumber = 99;

    /// <summary>The clubs outside the United States have no words of their own.</summary>
    static readonly int[] teamsWithoutWords = [19, 22, 33, 35];

    sealed record Section(string Key, string Filter, List<string> Lines);

    readonly List<Section> sections = [];
    readonly Dictionary<string, Section> sectionsByName = [];
    readonly Dictionary<Section, AudioPath> sets = [];

    /// <param name="rootFolder">The voice's folder of clips, such as "announceraudio/". Its script has the same name.</param>
    public SpeechScript(string rootFolder)
    {
        RootFolder = rootFolder;
        var text = World.Current.Assets.Get<string>($"commentary/{rootFolder.TrimEnd('/')}") ?? "";
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line[0] == '[')
                AddSection(line[1..^1]);
            else if (line[0] != '#')
                sections[^1].Lines.Add(line);
        }
        // Parsed now, so that the first use of a set costs nothing in the middle of a play.
        foreach (var section in sections)
            sets[section] = Build(section, team: null);
    }

    public string RootFolder { get; }

    /// <summary>The numbered sets that are the same for all clubs.</summary>
    public IEnumerable<AudioPath> CommonSets =>
        sets.Where(static set => set.Key.Key != LastNamesSet && !set.Key.Key.Contains(TeamVariable)).Select(static set => set.Value);

    /// <summary>A set by its whole key or by the part after the last slash. An unknown one is logged and empty.</summary>
    public AudioPath this[string name]
    {
        get
        {
            var section = Find(name);
            return sets.GetValueOrDefault(section) ?? Build(section, team: null);
        }
    }

    public static bool HasOwnWords(int team) => team < TeamAssetManager.NUMBER_OF_BASE_TEAMS && !teamsWithoutWords.Contains(team);

    public bool Has(string name) => sectionsByName.ContainsKey(name);

    /// <summary>
    /// A set that every club has its own version of. Null for a club without words, when the clips are missing, and when they say a city
    /// or a name that the club doesn't bear any more, or that its opponent bears too.
    /// </summary>
    public AudioPath? ForTeam(string name, MatchSide side)
    {
        var team = side.TeamIndex;
        if (!HasOwnWords(team))
            return null;
        var section = Find(name);
        var club = TeamResourcesManager.LoadTeamFile(team);
        var isTrue = CanSay(CityVariable, club.GetCity(), side.City, side.Opponent.City)
            && CanSay(NameVariable, club.GetName(), side.Name, side.Opponent.Name);
        return isTrue && Build(section, team) is var set && AudioManager.GetAudioClip(set, 1) is not null ? set : null;

        bool CanSay(string variable, string recorded, string own, string opponents) =>
            recorded == own && own != opponents || !section.Lines.Exists(line => line.Contains(variable));
    }

    /// <summary>Every set, those of the clubs once for each club.</summary>
    public IEnumerable<AudioPath> AllSets()
    {
        var teams = Enumerable.Range(0, TeamAssetManager.NUMBER_OF_BASE_TEAMS).Where(HasOwnWords);
        return sections.SelectMany(section =>
            section.Key.Contains(TeamVariable) ? teams.Select(team => Build(section, team)) : [sets[section]]);
    }

    void AddSection(string header)
    {
        var parts = header.Split(' ');
        var section = new Section(parts[0], parts.Length > 1 ? parts[1] : "", []);
        sections.Add(section);
        sectionsByName[section.Key] = section;
        sectionsByName[section.Filter.Length > 0 ? section.Filter : section.Key[(section.Key.LastIndexOf('/') + 1)..]] = section;
    }

    Section Find(string name)
    {
        if (sectionsByName.TryGetValue(name, out var section))
            return section;
        Log.Error($"The script of \"{RootFolder}\" has no set \"{name}\".");
        return new(name, "", []);
    }

    AudioPath Build(Section section, int? team)
    {
        var key = section.Key;
        var lines = section.Lines.SelectMany(ExpandNumbers);
        if (team is { } index)
        {
            var club = TeamResourcesManager.LoadTeamFile(index);
            key = key.Replace(TeamVariable, $"{index}");
            lines = lines.Select(line => line.Replace(CityVariable, club.GetCity()).Replace(NameVariable, club.GetName()));
        }
        return new(RootFolder + key, section.Filter, [.. lines.Select(ScriptLine.Parse)]);
    }

    static IEnumerable<string> ExpandNumbers(string line) => line.Contains(NumberVariable)
        ? Enumerable.Range(1, HighestNumber).Select(number => line.Replace(NumberVariable, $"{number}"))
        : [line];
}
