namespace Vanta;

/// <summary>Keeps hold of the companions that per-frame code asks for all the time.</summary>
public abstract class CachedComponent : Component
{
    public Transform transform => Transform;
}
