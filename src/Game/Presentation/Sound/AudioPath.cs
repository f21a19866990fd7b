namespace ZentrikFootball;

/// <summary>
/// A set of clips in one bundle, numbered from 1. A clip is loaded when it is first asked for.
/// </summary>
public sealed class AudioPath
{
    static readonly WorldSlot<Dictionary<string, DrawHistory>> histories = new();

    readonly string filter = "";
    DrawHistory? history;

    /// <summary>A set of sounds without words.</summary>
    public AudioPath(string path, int count)
    {
        this.path = path;
        this.count = count;
        Clips = new AudioClip?[count];
    }

    /// <param name="filter">What the names of its clips begin with, when several sets share a bundle.</param>
    public AudioPath(string path, string filter, ScriptLine[] lines) : this(path, lines.Length)
    {
        this.filter = filter.Length > 0 ? filter + "_" : "";
        Lines = lines;
    }

    public string path { get; }
    public int count { get; }

    /// <summary>What each clip says; empty for sounds.</summary>
    public IReadOnlyList<ScriptLine> Lines { get; } = [];

    /// <summary>Those loaded so far.</summary>
    internal AudioClip?[] Clips { get; }

    /// <summary>
    /// Draws a clip's number. None comes again before half of the others have been heard, in this match or in earlier ones: a welcome is
    /// heard only once in each.
    /// </summary>
    public int Draw(Rng random)
    {
        if (history is null)
        {
            var known = histories.Value ??= [];
            history = known.GetValueOrDefault(AssetPath(1)) ?? (known[AssetPath(1)] = new(count));
        }
        return history.Draw(random);
    }

    public string AssetPath(int index) => $"{path}/{filter}{AudioManager.ConvertToFileString(index)}";
}
