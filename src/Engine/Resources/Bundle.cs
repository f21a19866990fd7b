namespace Engine;

/// <summary>Assets that belong together, under the name of their folder.</summary>
public sealed class Bundle
{
    readonly Assets assets;

    internal Bundle(Assets assets, string name)
    {
        this.assets = assets;
        Name = name;
    }

    public string Name { get; }

    /// <summary>Null, and a warning in the log, when the bundle has no such asset of that kind.</summary>
    public T? Get<T>(string name) where T : class => assets.Get<T>($"{Name}/{name}");

    /// <summary>In ascending order.</summary>
    public IEnumerable<string> Names<T>() where T : class => assets.Names<T>(Name);

    /// <summary>Every asset of a kind, in ascending order of names.</summary>
    public List<T> All<T>() where T : class => assets.All<T>(Name);
}
