namespace Engine;

public readonly record struct RayHit(CapsuleCollider? Collider, float Distance);
