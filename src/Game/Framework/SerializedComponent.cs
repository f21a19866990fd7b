namespace Vanta;

/// <summary>The framework's own services derive from this.</summary>
public abstract class SerializedComponent : Component;
