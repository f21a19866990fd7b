namespace Vanta;

/// <summary>Keeps hold of the companions that per-frame code asks for all the time.</summary>
public abstract class CachedComponent : Component
{
    Companions companions;

    public Transform transform => Transform;
    public Box? rectTransform => Transform as Box;
    public Camera? camera => companions.Camera.Of(this);
    public CapsuleCollider? collider => companions.Collider.Of(this);
    public FreeBody? rigidbody => companions.Body.Of(this);
    public Renderer? renderer => companions.Renderer.Of(this);
}
