namespace Vanta;

/// <summary>
/// The same as <see cref="SingletonBehaviour{T, P}"/> for the framework's own services, whose log goes through the debug categories.
/// </summary>
/// <typeparam name="T">The manager class itself.</typeparam>
/// <typeparam name="P">A new manager gets an object of its own; with a kind of component named here it goes on the first live object that holds one.</typeparam>
public abstract class SerializedSingletonBehaviour<T, P> : SerializedComponent, ISingleton where T : SerializedSingletonBehaviour<T, P> where P : SerializedComponent
{
    static readonly Singleton<T, P> single = new(isSerialized: true);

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

/// <summary>The usual service, on an object of its own.</summary>
public abstract class SerializedSingletonBehaviour<T> : SerializedSingletonBehaviour<T, SerializedComponent> where T : SerializedSingletonBehaviour<T>;
