namespace Engine;

/// <summary>The body parts that an author set at one moment. Parts without a line move on between their own keys.</summary>
sealed class PoseKey(float time)
{
    readonly Dictionary<string, LineReader> lines = new(StringComparer.OrdinalIgnoreCase);

    public float Time => time;

    /// <summary>What was written for 'hips', 'chest', 'look', or for the hand, arm, foot or leg of a side.</summary>
    public LineReader? Line(string part) => lines.TryGetValue(part, out var words) ? words.Rest() : null;

    public PoseKey Copy()
    {
        var copy = new PoseKey(time);
        copy.CopyLinesFrom(this);
        return copy;
    }

    /// <summary>Takes over every part that another key sets.</summary>
    public void CopyLinesFrom(PoseKey other)
    {
        foreach (var (part, line) in other.lines)
            SetLine(part, line);
    }

    /// <summary>'hands', 'arms', 'feet' and 'legs' stand for both sides.</summary>
    public void Set(string part, LineReader words)
    {
        switch (part)
        {
            case "hips" or "chest" or "look":
                SetLine(part, words.Rest());
                break;
            case "left" or "right":
                var limb = words.Word();
                SetLine($"{part} {limb}", words.Rest());
                break;
            case "hands" or "arms" or "feet" or "legs":
                var single = part == "feet" ? "foot" : part[..^1];
                SetLine($"left {single}", words.Rest());
                SetLine($"right {single}", words.Rest());
                break;
            default:
                throw words.Error($"'{part}' is no body part");
        }
    }

    /// <summary>A hand and an arm are two ways to write the same part, as are a foot and a leg: the later line counts.</summary>
    void SetLine(string part, LineReader words)
    {
        var side = part.Split(' ')[0];
        var limb = part.Split(' ')[^1];
        words.RequireOptionsIn(limb switch
        {
            "hand" => ["elbow", "palm", "wrist", "grip"],
            "arm" => ["palm", "wrist", "grip"],
            "foot" => ["toes", "yaw", "heel", "up", "knee"],
            "leg" => ["spread", "point", "knee"],
            _ => [],
        });
        var other = limb switch { "hand" => "arm", "arm" => "hand", "foot" => "leg", "leg" => "foot", _ => "" };
        lines.Remove($"{side} {other}");
        lines[part] = words;
    }
}
