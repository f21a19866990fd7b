namespace Engine;

/// <summary>A named object of a scene: a transform in the hierarchy, an active flag and components.</summary>
public sealed class SceneObject : LiveObject
{
    readonly List<Component> components = [];
    bool activeSelf = true;

    /// <summary>Built, but not yet part of the running world: in a loading scene, a copy being made, or a template.</summary>
    internal bool IsDormant { get; set; }

    public World World { get; }
    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public Transform Transform { get; }
    public Scene Scene { get; internal set; }

    /// <summary>Active in the hierarchy: itself and all its ancestors.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Its own active flag; it has no effect while a parent is inactive.</summary>
    public bool ActiveSelf => activeSelf;

    public IReadOnlyList<Component> Components => components;

    /// <summary>An empty object in the scene being built, else in the active scene.</summary>
    public SceneObject(string name, Transform? parent = null) : this(name, new Transform(), parent) { }

    SceneObject(string name, Transform transform, Transform? parent)
    {
        World = World.Current;
        Name = name;
        Transform = transform;
        transform.SceneObject = this;
        transform.IsCreated = transform.IsStarted = true;
        components.Add(transform);
        Scene = World.Scenes.ForNewObjects;
        Scene.Roots.Add(this);
        if (parent)
            transform.SetParent(parent, keepWorld: false);
        World.Deferred?.Add(this);
        RefreshActive();
    }

    /// <summary>An object with another kind of transform, such as a widget's rectangle.</summary>
    public static SceneObject With<T>(string name, Transform? parent = null) where T : Transform, new() => new(name, new T(), parent);

    /// <summary>Names from the root down, for messages.</summary>
    public string Path => Transform.Parent ? $"{Transform.Parent.SceneObject.Path}/{Name}" : Name;

    public void SetActive(bool active)
    {
        if (activeSelf == active || IsDestroyed)
            return;
        activeSelf = active;
        RefreshActive();
    }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() is { } existing ? existing : Add<T>();

    public List<T> GetAll<T>() where T : class => components.OfType<T>().ToList();

    /// <summary>The first component of the type on this object or a descendant, depth first.</summary>
    public T? InChildren<T>(bool activeOnly = true) where T : class
    {
        if (activeOnly && !IsActive)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Transform.Children)
            if (child.SceneObject.InChildren<T>(activeOnly) is { } found)
                return found;
        return null;
    }

    public List<T> AllInChildren<T>(bool activeOnly = true) where T : class
    {
        var found = new List<T>();
        Collect(found, activeOnly);
        return found;
    }

    /// <summary>The first component of the type on this object or an ancestor.</summary>
    public T? InParents<T>() where T : class
    {
        for (var current = Transform; current; current = current.Parent)
            if (current.SceneObject.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The object stays when another scene is loaded. Works on root objects.</summary>
    public void KeepAcrossScenes()
    {
        if (Transform.Parent)
            Log.Warning($"\"{Path}\" has a parent and can't be kept across scenes.");
        else
            MoveTo(World.Scenes.Kept);
    }

    /// <summary>A working copy of this object with its descendants, named after it with "(Clone)".</summary>
    public SceneObject Copy(Transform? parent = null) => ObjectCopier.Copy(this, parent);

    /// <summary>Destroys it at the end of this frame.</summary>
    public void Destroy() => World.DestroyLater(this);

    public void DestroyNow()
    {
        if (IsDestroyed)
            return;
        Lifecycle.Deactivate(this);
        // Hooks may destroy siblings meanwhile.
        for (var i = Transform.Children.Count - 1; i >= 0; i = Math.Min(i, Transform.Children.Count) - 1)
            Transform.Children[i].SceneObject.DestroyNow();
        for (var i = components.Count - 1; i >= 0; i = Math.Min(i, components.Count) - 1)
            Lifecycle.Destroy(components[i]);
        if (IsDestroyed)
            return;
        Transform.Detach();
        IsDestroyed = true;
    }

    internal void Remove(Component component)
    {
        if (component is Transform)
        {
            Log.Error($"The transform of \"{Path}\" can't be removed.");
            return;
        }
        Lifecycle.Destroy(component);
        components.Remove(component);
    }

    internal void Collect<T>(List<T> found, bool activeOnly) where T : class
    {
        if (activeOnly && !IsActive)
            return;
        foreach (var component in components)
            if (component is T match)
                found.Add(match);
        foreach (var child in Transform.Children)
            child.SceneObject.Collect(found, activeOnly);
    }

    internal void MoveTo(Scene scene)
    {
        if (!Transform.Parent)
        {
            Scene.Roots.Remove(this);
            scene.Roots.Add(this);
        }
        SetScene(scene);
    }

    internal void SetScene(Scene scene)
    {
        Scene = scene;
        foreach (var child in Transform.ChildSpan)
            child.SceneObject.SetScene(scene);
    }

    /// <summary>Attaches a component without running its hooks; copies are assembled this way.</summary>
    internal void Attach(Component component)
    {
        component.SceneObject = this;
        components.Add(component);
    }

    internal void MarkActive(List<Component> affected)
    {
        if (!ShouldBeActive)
            return;
        IsActive = true;
        affected.AddRange(components);
        foreach (var child in Transform.ChildSpan)
            child.SceneObject.MarkActive(affected);
    }

    internal void MarkInactive(List<Component> affected)
    {
        if (!IsActive)
            return;
        IsActive = false;
        affected.AddRange(components);
        foreach (var child in Transform.ChildSpan)
            child.SceneObject.MarkInactive(affected);
    }

    /// <summary>Activates or deactivates the object after its own flag or its parent has changed.</summary>
    internal void RefreshActive()
    {
        if (ShouldBeActive == IsActive)
            return;
        if (IsActive)
            Lifecycle.Deactivate(this);
        else
            Lifecycle.Activate(this);
    }

    bool ShouldBeActive => activeSelf && !IsDormant && (!Transform.Parent || Transform.Parent.SceneObject.IsActive);

    Component Add(Component component)
    {
        Attach(component);
        Lifecycle.Create(component);
        Lifecycle.Enable(component);
        return component;
    }

    public override string ToString() => $"\"{Path}\"";
}
