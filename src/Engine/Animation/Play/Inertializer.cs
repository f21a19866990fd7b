namespace Engine;

/// <summary>
/// Inertialised transitions: the offset and velocity between the old pose and the new clip decay like a critically damped
/// spring. Transitions may interrupt each other, and the old clip need not be sampled any more.
/// </summary>
sealed class Inertializer
{
    // Rotations as modified Rodrigues parameters (axis times the tangent of a quarter angle), well behaved up to a full turn.
    readonly Vector3[] offsets = new Vector3[Skeleton.BoneCount], speed = new Vector3[Skeleton.BoneCount];
    Vector3 pelvisOffset, pelvisSpeed;
    float timeLeft, rate;

    public void Stop() => timeLeft = 0;

    /// <param name="before">The pose one step ago.</param>
    /// <param name="now">The current pose.</param>
    /// <param name="next">The new clip's first pose.</param>
    /// <param name="after">Its pose one step later.</param>
    /// <param name="step">The step in seconds.</param>
    /// <param name="duration">Transition time in seconds.</param>
    public void Start(SkeletonPose before, SkeletonPose now, SkeletonPose next, SkeletonPose after, float step, float duration)
    {
        timeLeft = duration * 1.8f;
        rate = 5 / duration;
        for (var bone = 0; bone < offsets.Length; bone++)
        {
            var back = Quaternion.Conjugate(next.Local[bone]);
            offsets[bone] = Pack(back * now.Local[bone]);
            speed[bone] = Limit((offsets[bone] - Pack(back * before.Local[bone]) - Pack(back * after.Local[bone])) / step, 8);
        }
        pelvisOffset = now.Pelvis - next.Pelvis;
        pelvisSpeed = Limit((now.Pelvis - before.Pelvis - after.Pelvis + next.Pelvis) / step, 6);
    }

    public void Apply(SkeletonPose pose, float seconds)
    {
        if (timeLeft <= 0)
            return;
        timeLeft -= seconds;
        var decay = MathF.Exp(-rate * seconds);
        for (var bone = 0; bone < offsets.Length; bone++)
        {
            StepSpring(ref offsets[bone], ref speed[bone], decay, seconds);
            pose.Local[bone] *= Unpack(offsets[bone]);
        }
        StepSpring(ref pelvisOffset, ref pelvisSpeed, decay, seconds);
        pose.Pelvis += pelvisOffset;
    }

    /// <summary>One step of a critically damped spring.</summary>
    void StepSpring(ref Vector3 offsets, ref Vector3 speed, float decay, float seconds)
    {
        var pull = speed + offsets * rate;
        offsets = decay * (offsets + pull * seconds);
        speed = decay * (speed - pull * (rate * seconds));
    }

    static Vector3 Limit(Vector3 value, float limit) => value.LengthSquared() > limit * limit ? Vector3.Normalize(value) * limit : value;

    static Vector3 Pack(Quaternion turn) =>
        new Vector3(turn.X, turn.Y, turn.Z) / (turn.W < 0 ? turn.W - 1 : turn.W + 1);

    static Quaternion Unpack(Vector3 packed)
    {
        var square = packed.LengthSquared();
        return new(packed * (2 / (1 + square)), (1 - square) / (1 + square));
    }
}
