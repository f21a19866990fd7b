using System.Security.Cryptography;
using System.Text;

namespace ZentrikFootball.Workbench;

sealed class SpeechCommand : ICommand
{
    const int VorbisQuality = 0;

    public string Name => "speech";

    public string Usage => "CONTENT: records the lines of content/commentary that are new or changed (needs flite and sox)";

    public int Run(CommandLine arguments)
    {
        var content = arguments.Operand("The content folder");
        arguments.End();

        using var world = new World(new() { ContentFolder = content });
        var lexicon = Path.Combine(content, "commentary", "pronunciation.txt");
        var ledger = Path.Combine(content, "commentary", "recorded.txt");
        var pronunciations = File.ReadAllLines(lexicon);
        var recorded = File.Exists(ledger) ? File.ReadLines(ledger).ToHashSet() : [];
        var lines = SpokenLine.All().ToList();

        var changed = lines.FindAll(line => !recorded.Contains(Fingerprint(line)) || !File.Exists(FileOf(line)));
        Parallel.ForEach(changed, line => line.Speaker.Record(line, lexicon).WriteOgg(FileOf(line), VorbisQuality));
        var files = Speaker.Cast.Keys.SelectMany(
            folder => Directory.GetFiles(Path.Combine(content, folder), "*", SearchOption.AllDirectories));
        var stale = files.Select(Path.GetFullPath).Except(lines.Select(FileOf)).ToList();
        stale.ForEach(File.Delete);
        File.WriteAllLines(ledger, lines.Select(Fingerprint));

        var megabytes = lines.Sum(line => new FileInfo(FileOf(line)).Length) / 1e6;
        Console.WriteLine($"{changed.Count} clips recorded, {stale.Count} removed; {lines.Count} clips take {megabytes:0.0} MB.");
        return 0;

        string FileOf(SpokenLine line) => Path.GetFullPath(Path.Combine(content, line.Asset + ".ogg"));

        // Everything that decides how the clip sounds.
        string Fingerprint(SpokenLine line)
        {
            var used = pronunciations.Where(entry => line.Text.Contains(entry.Split(' ')[0], StringComparison.OrdinalIgnoreCase));
            return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{line}{string.Concat(used)}")))[..12];
        }
    }
}
