namespace Engine;

/// <summary>A capsule collider attached to one bone.</summary>
/// <param name="From">One end of the core segment in the bind pose, in metres.</param>
/// <param name="To">The other end.</param>
/// <param name="Radius">Metres, pads included.</param>
/// <param name="Reach">Radius used against the ball, in place of <paramref name="Radius"/>.</param>
/// <param name="Mass">Kilograms.</param>
/// <param name="Layer">Collision layer.</param>
public sealed record BoneCollider(
    Bone Bone, Vector3 From, Vector3 To, float Radius, float Reach, float Mass, MuscleGroup Group, int Layer)
{
    public Vector3 Center => (From + To) / 2;
}
