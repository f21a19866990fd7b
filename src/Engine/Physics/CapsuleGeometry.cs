namespace Engine;

/// <summary>The shape of a rigid body, kept in its tag.</summary>
/// <param name="half">From the centre to one end of the core segment, in the body's space.</param>
sealed class CapsuleGeometry(Vector3 half, float radius)
{
    public Vector3 Half => half;

    public float Radius => radius;

    /// <summary>The ragdoll part that it simulates now, if any.</summary>
    public Muscle? Muscle { get; set; }

    /// <summary>A parked body collides with nothing.</summary>
    public bool IsParked { get; set; }
}
