namespace Vanta;

/// <summary>A <see cref="CachedComponent"/> for the framework's own services.</summary>
public abstract class SerializedCachedComponent : CachedComponent;
