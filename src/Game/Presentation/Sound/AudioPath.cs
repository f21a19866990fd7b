namespace ZentrikFootball;

/// <summary>
/// A set of clips in one bundle, numbered from 1. A clip is loaded when it is first asked for.
/// </summary>
public sealed class AudioPath
{
    readonly string filter = "";

    /// <summary>All numbers, the latest draws last.</summary>
    readonly List<int> drawOrder = [];

    /// <summary>How many of the latest draws are still too fresh to be heard again.</summary>
    int freshDraws;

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

    /// <summary>Draws a clip's number. None comes again before half of the others have been heard.</summary>
    public int Draw(Rng random)
    {
        if (drawOrder.Count == 0)
            drawOrder.AddRange(Enumerable.Range(1, count));
        var index = random.Int(0, count - freshDraws);
        var number = drawOrder[index];
        drawOrder.RemoveAt(index);
        drawOrder.Add(number);
        freshDraws = Math.Min(freshDraws + 1, count / 2);
        return number;
    }

    public string AssetPath(int index) => $"{path}/{filter}{AudioManager.ConvertToFileString(index)}";
}
