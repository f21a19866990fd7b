namespace Engine;

/// <summary>A capsule, the only dynamic shape in the simulation.</summary>
/// <param name="half">From the centre to one end of the core segment, in local space.</param>
/// <param name="muscle">The ragdoll part that it belongs to, if any.</param>
sealed class CapsuleGeometry(Vector3 half, float radius, Muscle? muscle = null)
{
    public Vector3 Half => half;

    public float Radius => radius;

    public Muscle? Muscle => muscle;
}
