namespace Engine;

/// <summary>A piece of a body as physics knows it: a capsule that goes with one bone.</summary>
/// <param name="Bone">It moves with this bone.</param>
/// <param name="From">One end at rest, in metres; see <see cref="Body"/>.</param>
/// <param name="To">The other end.</param>
/// <param name="Radius">Metres of flesh and pads round the line between them.</param>
/// <param name="Reach">
/// Metres from that line at which a ball counts as touched. More than the flesh where fingers close on it.
/// </param>
/// <param name="Mass">Kilograms.</param>
/// <param name="Layer">Which kind of thing it is for whoever touches it.</param>
public sealed record BoneCollider(
    Bone Bone, Vector3 From, Vector3 To, float Radius, float Reach, float Mass, MuscleGroup Group, int Layer);
