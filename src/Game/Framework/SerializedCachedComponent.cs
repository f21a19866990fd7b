namespace Vanta;

/// <inheritdoc cref="CachedComponent"/>
public abstract class SerializedCachedComponent : SerializedComponent
{
    Companions companions;

    public Transform transform => Transform;
    public Box? rectTransform => Transform as Box;
    public Camera? camera => companions.Camera.Of(this);
    public CapsuleCollider? collider => companions.Collider.Of(this);
    public FreeBody? rigidbody => companions.Body.Of(this);
    public Renderer? renderer => companions.Renderer.Of(this);
}
