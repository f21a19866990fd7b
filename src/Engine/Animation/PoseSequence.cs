namespace Engine;

/// <summary>
/// Poses at even steps of time, in one piece of memory. Taking one from it is a blend of two neighbours and allocates nothing.
/// </summary>
public sealed class PoseSequence
{
    readonly Quaternion[] turns;
    readonly Vector3[] pelvis;
    readonly Vector2[] planted;

    public PoseSequence(IReadOnlyList<SkeletonPose> poses)
    {
        Count = poses.Count;
        turns = new Quaternion[Count * Skeleton.BoneCount];
        pelvis = new Vector3[Count];
        planted = new Vector2[Count];
        for (var i = 0; i < Count; i++)
        {
            poses[i].Local.CopyTo(turns, i * Skeleton.BoneCount);
            pelvis[i] = poses[i].Pelvis;
            planted[i] = new(poses[i].Planted[0], poses[i].Planted[1]);
        }
    }

    public int Count { get; }

    /// <param name="place">Counted in poses: 2.5 lies half way between the third and the fourth.</param>
    public void Sample(float place, SkeletonPose into)
    {
        var first = Math.Clamp((int)place, 0, Count - 1);
        var (second, share) = (Math.Min(first + 1, Count - 1), Math.Clamp(place - first, 0, 1));
        into.Pelvis = Vector3.Lerp(pelvis[first], pelvis[second], share);
        var feet = Vector2.Lerp(planted[first], planted[second], share);
        (into.Planted[0], into.Planted[1]) = (feet.X, feet.Y);
        var from = turns.AsSpan(first * Skeleton.BoneCount, Skeleton.BoneCount);
        var to = turns.AsSpan(second * Skeleton.BoneCount, Skeleton.BoneCount);
        for (var bone = 0; bone < from.Length; bone++)
            into.Local[bone] = Rotations.Nlerp(from[bone], to[bone], share);
    }
}
