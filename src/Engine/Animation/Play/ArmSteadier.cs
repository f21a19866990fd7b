namespace Engine;

/// <summary>
/// Keeps the visible body's hands still. Physics moves players in every other frame or so, and hands that reach for one of them, or are
/// pushed by one, would go back and forth.
/// </summary>
sealed class ArmSteadier
{
    readonly SkeletonPose last = new();

    public void Reset(SkeletonPose pose) => last.CopyFrom(pose);

    /// <summary>Puts the arms halfway between this frame's pose and the last one's.</summary>
    public void Apply(SkeletonPose pose)
    {
        for (var bone = (int)Bone.LeftCollar; bone <= (int)Bone.RightFingers; bone++)
        {
            var target = pose.Local[bone];
            pose.Local[bone] = Rotations.Nlerp(last.Local[bone], target, .5f);
            last.Local[bone] = target;
        }
    }
}
