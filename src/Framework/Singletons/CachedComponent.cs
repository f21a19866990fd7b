/*
 * Finds sibling components on first read and keeps them; after a miss or a destruction the next
 * read searches again.
 */
namespace Vanta;

/// <summary>Caches the sibling components that per-frame code needs.</summary>
public abstract class CachedComponent : Component
{
    /// <summary>
    /// Not readonly, since SiblingCache is a mutable struct and a readonly field would fill only a
    /// copy.
    /// </summary>
    SiblingCache<Camera> cameraHere;
    SiblingCache<CapsuleCollider> colliderHere;
    SiblingCache<FreeBody> bodyHere;
    SiblingCache<Renderer> rendererHere;

    public Transform transform => Transform;
    public Box? rectTransform => Transform as Box;
    public Camera? camera => cameraHere.Of(this);
    public CapsuleCollider? collider => colliderHere.Of(this);
    public FreeBody? rigidbody => bodyHere.Of(this);
    public Renderer? renderer => rendererHere.Of(this);
}
