namespace Vanta;

/// <summary>A scene singleton for the framework's own services.</summary>
public abstract class SerializedSceneSingletonBehaviour<T> : SceneSingletonBehaviour<T> where T : SerializedSceneSingletonBehaviour<T>;
