namespace Engine;

/// <summary>Reads the text of a clip group. The format is described in docs/motion.md.</summary>
static class ClipFile
{
    public static List<ClipScript> Read(string path)
    {
        var clips = new List<ClipScript>();
        var poses = new Dictionary<string, PoseKey>();
        PoseKey? key = null;
        var number = 0;
        foreach (var line in File.ReadLines(path))
        {
            number++;
            var text = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (text.Length == 0)
                continue;
            var words = new LineReader(text[1..], $"{Path.GetFileName(path)}:{number}");
            var clip = clips.Count > 0 ? clips[^1] : null;
            switch (text[0])
            {
                case "pose":
                    key = new(0);
                    poses[words.Word()] = key;
                    Inherit(key, words, poses);
                    break;
                case "clip":
                    clips.Add(new(words.Word(), words.Number(), words.Has("loop")));
                    key = null;
                    break;
                case "key" when clip != null:
                    var time = words.Number();
                    key = clip.Keys.Find(old => old.Time == time);
                    if (key == null)
                        clip.Keys.Add(key = new(time));
                    Inherit(key, words, poses);
                    break;
                case "like" when clip != null:
                    var name = words.Word();
                    clip.CopyMotionFrom(clips.Find(old => old.Name == name) ?? throw words.Error($"there is no clip '{name}' above"));
                    break;
                case var keyword when clip != null && TryReadClipLine(clip, keyword, words):
                    break;
                case var part when key != null:
                    key.Set(part, words);
                    break;
                default:
                    throw words.Error($"'{text[0]}' stands outside a pose or clip");
            }
        }
        return clips;
    }

    /// <summary>Lines that describe a clip as a whole, and so may stand between its keys.</summary>
    static bool TryReadClipLine(ClipScript clip, string keyword, LineReader words)
    {
        switch (keyword)
        {
            case "mirror":
                clip.Mirror = words.Word();
                return true;
            case "event":
                var always = words.Has("always");
                clip.Events.Add(new(words.Number(), words.Word(), words.HasMore && !always ? words.Word() : "", always));
                return true;
            case "root":
                clip.Root.Add(words.Number(), words.Number(), words.Number(), words.Number(0));
                return true;
            case "tread":
                clip.Tread = words.Number(0);
                return true;
            case "push":
                clip.Pushes.Add(new(words.Number(), words.Number(), words.Number(), words.Number()));
                return true;
            case "run":
                clip.Runs.Add(new(words.Number(), words.Number(), Enum.Parse<Side>(words.Word(), true)));
                return true;
            case "ball":
                var grip = Enum.Parse<BallGrip>(words.Word(), true);
                clip.Balls.Add(new(words.Number(0), words.Number(clip.Length), grip));
                return true;
            case "curve":
                var value = words.Word();
                if (!clip.Curves.TryGetValue(value, out var curve))
                    clip.Curves[value] = curve = new(1);
                curve.Add(words.Number(), words.Number());
                return true;
            default:
                return false;
        }
    }

    static void Inherit(PoseKey key, LineReader words, Dictionary<string, PoseKey> poses)
    {
        while (words.HasMore)
        {
            var name = words.Word();
            if (!poses.TryGetValue(name, out var pose))
                throw words.Error($"there is no pose '{name}' above");
            key.CopyLinesFrom(pose);
        }
    }
}
