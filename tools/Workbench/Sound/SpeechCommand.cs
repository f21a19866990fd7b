namespace ZentrikFootball.Workbench;

sealed class SpeechCommand : ICommand
{
    const int VorbisQuality = 1;

    public string Name => "speech";

    public string Usage => "CONTENT VOICES: records the lines of content/commentary that are new or changed "
        + "(needs espeak-ng, sox and a folder with the speech model; see docs/broadcast.md)";

    public int Run(CommandLine arguments)
    {
        var content = arguments.Operand("The content folder");
        var voices = arguments.Operand("The folder with the speech model");
        arguments.End();

        using var world = new World(new() { ContentFolder = content });
        // What can't be read would leave lines out, and their clips would be removed.
        world.Log.Written += line =>
        {
            if (line.Level != LogLevel.Info)
                throw new InvalidDataException(line.Text.Split('\n')[0].TrimEnd());
        };
        var lines = SpokenLine.All().ToList();
        var phonemizer = new Phonemizer(Lexicon.Load(content, voices), Lexicon.Guess);
        using var model = new SpeechModel(voices);
        var clips = lines.AsParallel().AsOrdered().Select(Plan).ToList();
        var recorded = new ClipLedger(Path.Combine(content, "commentary", "recorded.txt")).Update(clips);

        var files = Speaker.Cast.Keys.SelectMany(
            folder => Directory.GetFiles(Path.Combine(content, folder), "*", SearchOption.AllDirectories));
        var stale = files.Select(Path.GetFullPath).Except(clips.Select(clip => clip.Path)).ToList();
        stale.ForEach(File.Delete);

        var megabytes = clips.Sum(clip => new FileInfo(clip.Path).Length) / 1e6;
        Console.WriteLine($"{recorded} clips recorded, {stale.Count} removed; {clips.Count} clips take {megabytes:0.0} MB.");
        return 0;

        PlannedClip Plan(SpokenLine line)
        {
            var sentence = Sentence.Around(line, phonemizer);
            var speaker = line.Speaker;
            var style = model.StyleOf(speaker.VoiceFor(sentence), sentence.Phonemes.Length);
            return new(
                Path.GetFullPath(Path.Combine(content, line.Asset + ".ogg")),
                Source: $"{sentence.Before}|{sentence.Clip}|{sentence.After}|{model.Checksum}|{string.Join(' ', style)}|"
                    + $"{speaker.Speed}|{speaker.Effects}|{speaker.Loudness}|{VorbisQuality}{(speaker.Hisses ? "|de-essed" : "")}",
                Record: file => speaker.Record(sentence, model).WriteOgg(file, VorbisQuality));
        }
    }
}
