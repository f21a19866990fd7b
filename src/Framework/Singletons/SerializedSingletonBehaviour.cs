namespace Vanta;

/// <summary>One of the framework's own services. Its log goes through the debug categories.</summary>
public abstract class SerializedSingletonBehaviour<T> : SingletonBehaviour<T>, ISerializedSingleton
    where T : SerializedSingletonBehaviour<T>;
