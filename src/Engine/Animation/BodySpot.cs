namespace Engine;

/// <summary>A place that goes with a bone.</summary>
/// <param name="AtRest">In the metres of the resting body.</param>
/// <param name="Turned">How something there is turned at rest.</param>
public readonly record struct BodySpot(Bone Bone, Vector3 AtRest, Quaternion Turned)
{
    public static BodySpot Joint(Bone bone) => new(bone, Body.At(bone), Quaternion.Identity);

    /// <summary>Where it is in the world.</summary>
    public (Vector3 Position, Quaternion Rotation) In(Figure figure, in BodyPlace place) =>
        (place.ToWorld(figure.Carry(Bone, AtRest)), place.ToWorld(figure.Facing[(int)Bone] * Turned));
}
