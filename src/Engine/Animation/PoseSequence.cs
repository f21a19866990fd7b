namespace Engine;

/// <summary>
/// Evenly spaced poses in contiguous memory. Sampling blends two neighbours and allocates nothing.
/// </summary>
public sealed class PoseSequence
{
    readonly Quaternion[] rotations;
    readonly Vector3[] pelvis;
    readonly Vector2[] planted;

    public PoseSequence(IReadOnlyList<SkeletonPose> poses)
    {
        Count = poses.Count;
        rotations = new Quaternion[Count * Skeleton.BoneCount];
        pelvis = new Vector3[Count];
        planted = new Vector2[Count];
        for (var i = 0; i < Count; i++)
        {
            poses[i].Local.CopyTo(rotations, i * Skeleton.BoneCount);
            pelvis[i] = poses[i].Pelvis;
            planted[i] = new(poses[i].Planted[0], poses[i].Planted[1]);
        }
    }

    public int Count { get; }

    /// <param name="place">Counted in poses: 2.5 lies half way between the third and the fourth.</param>
    public void Sample(float place, SkeletonPose result)
    {
        var first = Math.Clamp((int)place, 0, Count - 1);
        var second = Math.Min(first + 1, Count - 1);
        var t = Math.Clamp(place - first, 0, 1);
        result.Pelvis = Vector3.Lerp(pelvis[first], pelvis[second], t);
        var feet = Vector2.Lerp(planted[first], planted[second], t);
        result.Planted[0] = feet.X;
        result.Planted[1] = feet.Y;
        var from = rotations.AsSpan(first * Skeleton.BoneCount, Skeleton.BoneCount);
        var to = rotations.AsSpan(second * Skeleton.BoneCount, Skeleton.BoneCount);
        for (var bone = 0; bone < from.Length; bone++)
            result.Local[bone] = Rotations.Nlerp(from[bone], to[bone], t);
    }
}
