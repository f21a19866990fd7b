namespace Vanta;

/// <summary>The same for the framework's own services.</summary>
public abstract class SerializedSceneSingletonBehaviour<T> : SceneSingletonBehaviour<T> where T : SerializedSceneSingletonBehaviour<T>;
