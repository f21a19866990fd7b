namespace Engine;

/// <summary>
/// Everything that is loaded by name. Code asks for a name and a kind; only the sources know where it lies or how it is made.
/// What was loaded stays loaded. A missing asset is logged and harmless. Every picture can be had as a sprite too.
/// </summary>
public sealed class Assets
{
    readonly List<IAssetSource> sources = [];
    readonly Dictionary<(string Path, Type Kind), object?> loaded = [];
    readonly Dictionary<string, Bundle> bundles = [];

    internal Assets(string contentFolder)
    {
        Files = new(contentFolder);
        Files.AddReader([".wav", ".ogg"], AudioClip.Load);
        sources.Add(Files);
    }

    /// <summary>The game's own files.</summary>
    public FolderSource Files { get; }

    /// <summary>Later sources are asked when earlier ones have no answer.</summary>
    public void AddSource(IAssetSource source) => sources.Add(source);

    /// <summary>Null, and an error in the log, when no source has such a folder.</summary>
    public Bundle? LoadBundle(string name)
    {
        var key = Normalize(name);
        if (bundles.TryGetValue(key, out var known))
            return known;
        if (!sources.Exists(source => source.HasFolder(key)))
        {
            Log.Error($"ERROR:  Problem loading the bundle: {key}");
            return null;
        }
        return bundles[key] = new(this, key);
    }

    public T? Get<T>(string path) where T : class
    {
        var found = Find<T>(Normalize(path));
        if (found is null)
            Log.Warning($"There is no {typeof(T).Name} \"{path}\".");
        return found;
    }

    public bool Has<T>(string path) where T : class => Find<T>(Normalize(path)) is not null;

    /// <summary>Every asset of a kind in a folder, in ascending order of names.</summary>
    public List<T> All<T>(string folder) where T : class =>
        [.. Names<T>(folder).Select(name => Find<T>($"{Normalize(folder)}/{name}")).OfType<T>()];

    /// <summary>The names of the assets of a kind in a folder, in ascending order.</summary>
    public IEnumerable<string> Names<T>(string folder) where T : class
    {
        var kind = typeof(T) == typeof(Sprite) ? typeof(Picture) : typeof(T);
        return sources.SelectMany(source => source.Names(Normalize(folder), kind)).Distinct().Order(StringComparer.Ordinal);
    }

    /// <summary>Unloads every asset that is no longer referenced. It takes a moment, so a change of scene is the time for it.</summary>
    public void UnloadUnused()
    {
        var known = Release();
        GC.Collect();
        foreach (var (key, asset) in known)
            if (asset.Target is { } used)
                loaded[key] = used;
    }

    // By itself, so that no local keeps an asset alive.
    List<((string, Type) Key, WeakReference Asset)> Release()
    {
        var known = loaded.Select(static pair => (pair.Key, new WeakReference(pair.Value))).ToList();
        loaded.Clear();
        return known;
    }

    T? Find<T>(string path) where T : class
    {
        if (loaded.TryGetValue((path, typeof(T)), out var known))
            return (T?)known;
        var found = typeof(T) != typeof(Sprite) ? Load(path, typeof(T)) : Find<Picture>(path) is { } picture ? new Sprite(picture) : null;
        loaded[(path, typeof(T))] = found;
        return (T?)found;
    }

    object? Load(string path, Type kind)
    {
        foreach (var source in sources)
        {
            try
            {
                if (source.Load(path, kind) is { } found)
                    return found;
            }
            catch (Exception exception)
            {
                Log.Fault($"Asset \"{path}\" can't be loaded", exception);
            }
        }
        return null;
    }

    static string Normalize(string path) => path.Replace('\\', '/').Trim('/').ToLowerInvariant();
}
