namespace Vanta;

/// <summary>
/// A manager of which a world has exactly one, reached from everywhere through <see cref="instance"/>. It goes with its scene
/// unless it marks its object as kept.
/// </summary>
/// <typeparam name="T">The manager class itself.</typeparam>
/// <typeparam name="P">A new manager gets an object of its own; with a kind of component named
/// here it goes on the first live object that holds one.</typeparam>
public abstract class SingletonBehaviour<T, P> : Component, ISingleton where T : SingletonBehaviour<T, P> where P : Component
{
    static readonly Singleton<T, P> single = new();

    /// <summary>The one copy; the first read finds or makes it.</summary>
    public static T instance => single.Get()!;

    /// <summary>Whether there is one already; never makes it.</summary>
    public static bool Exists() => single.Exists;

    void ISingleton.Initialize() => OnInstanceInit();

    /// <summary>Runs once for each copy that becomes the instance, before anyone gets it.</summary>
    protected virtual void OnInstanceInit() { }

    /// <summary>Destroys all other copies with their objects.</summary>
    /// <returns>True when this is the instance.</returns>
    protected bool EnforceSingleton()
    {
        single.DestroyOthers();
        return this == instance;
    }

    /// <summary>Destroys this component, but not its object, when another copy is the instance.</summary>
    /// <returns>False when it did.</returns>
    protected bool EnforceSingletonComponent()
    {
        if (!single.IsElsewhere(this))
            return true;
        DestroyNow();
        return false;
    }

    protected void InstancitateIfNeeded() => single.Suggest(Get<T>());
}

/// <summary>The usual manager, on an object of its own.</summary>
public abstract class SingletonBehaviour<T> : SingletonBehaviour<T, Component> where T : SingletonBehaviour<T>;
