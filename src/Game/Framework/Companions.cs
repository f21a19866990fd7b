namespace Vanta;

/// <summary>What both cached component bases remember.</summary>
struct Companions
{
    public Companion<Camera> Camera;
    public Companion<CapsuleCollider> Collider;
    public Companion<FreeBody> Body;
    public Companion<Renderer> Renderer;
}
