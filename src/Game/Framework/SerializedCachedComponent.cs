namespace Vanta;

/// <inheritdoc cref="CachedComponent"/>
public abstract class SerializedCachedComponent : SerializedComponent
{
    public Transform transform => Transform;
}
