namespace Vanta;

/// <summary>Keeps hold of the companions that per-frame code asks for all the time.</summary>
public abstract class CachedComponent : Component
{
    Companion<Camera> cameraHere;
    Companion<CapsuleCollider> colliderHere;
    Companion<FreeBody> bodyHere;
    Companion<Renderer> rendererHere;

    public Transform transform => Transform;
    public Box? rectTransform => Transform as Box;
    public Camera? camera => cameraHere.Of(this);
    public CapsuleCollider? collider => colliderHere.Of(this);
    public FreeBody? rigidbody => bodyHere.Of(this);
    public Renderer? renderer => rendererHere.Of(this);
}
