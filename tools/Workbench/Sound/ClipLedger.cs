using System.Security.Cryptography;
using System.Text;

namespace ZentrikFootball.Workbench;

/// <summary>
/// A text file that tells which clips are recorded, and from what. A clip is listed as soon as it is whole, so an interrupted run goes on
/// where it stopped.
/// </summary>
sealed class ClipLedger(string path)
{
    readonly Lock writing = new();

    /// <summary>Records the clips that are new, changed or damaged, several at once.</summary>
    /// <returns>How many they were.</returns>
    public int Update(IReadOnlyList<PlannedClip> clips)
    {
        var listed = File.Exists(path) ? File.ReadLines(path).ToHashSet() : [];
        var missing = clips.Where(clip => !File.Exists(clip.Path) || !listed.Contains(Fingerprint(clip))).ToList();
        var done = 0;
        // Without the limit, more and more clips are begun while others wait for sox, and each takes its share of memory.
        Parallel.ForEach(missing, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, clip =>
        {
            Replace(clip.Path, clip.Record);
            lock (writing)
            {
                File.AppendAllText(path, Fingerprint(clip) + "\n");
                if (++done % 100 == 0)
                    Console.WriteLine($"{done} of {missing.Count} clips are recorded.");
            }
        });
        Replace(path, unfinished => File.WriteAllLines(unfinished, clips.Select(Fingerprint)));
        return missing.Count;
    }

    /// <summary>The old file stays until the new one is whole.</summary>
    static void Replace(string file, Action<string> write)
    {
        var unfinished = file + ".part";
        write(unfinished);
        File.Move(unfinished, file, overwrite: true);
    }

    /// <summary>Made from the clip's own bytes too, so one that is damaged or not from here doesn't count as recorded.</summary>
    static string Fingerprint(PlannedClip clip) =>
        Convert.ToHexStringLower(SHA256.HashData([.. Encoding.UTF8.GetBytes(clip.Source), .. File.ReadAllBytes(clip.Path)]))[..12];
}
