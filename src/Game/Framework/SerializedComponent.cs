namespace Vanta;

/// <summary>
/// The framework's own services derive from this. Its managers settle on the first live object that carries one, so a
/// scene without any has none of them.
/// </summary>
public abstract class SerializedComponent : Component;
