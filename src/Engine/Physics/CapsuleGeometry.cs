namespace Engine;

/// <summary>The one shape in the simulation: a straight piece with round ends.</summary>
/// <param name="half">From its middle to one end, without the round part, as the body stands unturned.</param>
/// <param name="muscle">Whose limb it is, if it is one.</param>
sealed class CapsuleGeometry(Vector3 half, float radius, Muscle? muscle = null)
{
    public Vector3 Half => half;

    public float Radius => radius;

    public Muscle? Muscle => muscle;
}
