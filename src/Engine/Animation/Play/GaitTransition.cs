namespace Engine;

/// <summary>
/// Blends the visible body from one gait into another. A man who runs aside turns his hips one way, one who backpedals aside the other,
/// and when his body turns he may change from one to the other within a frame.
/// </summary>
sealed class GaitTransition
{
    /// <summary>Degrees a second. Hips turn faster only when the gait changes.</summary>
    const float MaxHipSpeed = 480;

    const float FadeTime = .2f;

    readonly Inertializer fade = new();
    readonly SkeletonPose last = new();
    Quaternion hips = Quaternion.Identity;

    public void Reset(SkeletonPose pose)
    {
        fade.Stop();
        last.CopyFrom(pose);
        hips = pose.Local[0];
    }

    /// <param name="isStepping">Whether a gait moves the hips, and not a clip, which may spin him round.</param>
    public void Apply(SkeletonPose pose, bool isStepping, float seconds)
    {
        var turn = Rotations.AngleOf(Quaternion.Conjugate(hips) * pose.Local[0]);
        if (isStepping && seconds > 0 && turn > MaxHipSpeed * seconds)
            fade.Start(last, last, pose, pose, seconds, FadeTime);
        hips = pose.Local[0];
        fade.Apply(pose, seconds);
        last.CopyFrom(pose);
    }
}
