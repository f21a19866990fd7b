namespace Engine;

public readonly record struct RayHit(CapsuleCollider? Collider, Vector3 Point, float Distance);
