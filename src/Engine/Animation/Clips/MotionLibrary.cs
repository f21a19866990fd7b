using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// All clips by name, mirrored ones included. A clip is baked from its text file on first use
/// and is immutable afterwards, so all worlds of a process share one library.
/// </summary>
public sealed class MotionLibrary
{
    static readonly ConcurrentDictionary<string, Lazy<MotionLibrary>> cache = new();

    readonly Dictionary<string, Lazy<MotionClip>> clips = [];
    readonly Lazy<StrideCycles> cycles;

    MotionLibrary(string folder)
    {
        Gaits = new(Path.Combine(folder, "locomotion.gait"));
        cycles = new(() => new(Gaits));
        foreach (var path in Directory.GetFiles(folder, "*.clips").Order(StringComparer.Ordinal))
            foreach (var script in ClipFile.Read(path))
            {
                var clip = new Lazy<MotionClip>(() => ClipBaker.Bake(script, Gaits));
                clips.Add(script.Name, clip);
                if (script.Mirror.Length > 0)
                    clips.Add(script.Mirror, new(() => clip.Value.Mirrored()));
            }
    }

    public IEnumerable<string> Names => clips.Keys;

    internal GaitTable Gaits { get; }

    internal StrideCycles Cycles => cycles.Value;

    public MotionClip this[string name] =>
        clips.TryGetValue(name, out var clip) ? clip.Value : throw new KeyNotFoundException($"There is no clip \"{name}\".");

    public static MotionLibrary Of(string folder) => cache.GetOrAdd(Path.GetFullPath(folder), static path => new(() => new(path))).Value;

    /// <summary>Bakes every clip now, on all cores, so that no play has to wait for one.</summary>
    public void Prepare() => Parallel.ForEach(clips.Values, static clip => _ = clip.Value);
}
