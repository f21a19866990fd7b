namespace Engine;

/// <summary>
/// Inertialised transitions: the offset and velocity between the old pose and the new clip decay like a critically damped
/// spring. Transitions may interrupt each other, and the old clip need not be sampled any more.
/// </summary>
sealed class Inertializer
{
    // Rotations as modified Rodrigues parameters (axis times the tangent of a quarter angle), well behaved up to a full turn.
    readonly Vector3[] off = new Vector3[Skeleton.BoneCount], speed = new Vector3[Skeleton.BoneCount];
    Vector3 pelvisOff, pelvisSpeed;
    float left, rate;

    public void Stop() => left = 0;

    /// <param name="before">The pose one step ago.</param>
    /// <param name="now">The current pose.</param>
    /// <param name="next">The new clip's first pose.</param>
    /// <param name="after">Its pose one step later.</param>
    /// <param name="moment">The step in seconds.</param>
    /// <param name="over">Transition time in seconds.</param>
    public void Start(SkeletonPose before, SkeletonPose now, SkeletonPose next, SkeletonPose after, float moment, float over)
    {
        left = over * 1.8f;
        rate = 5 / over;
        for (var bone = 0; bone < off.Length; bone++)
        {
            var back = Quaternion.Conjugate(next.Local[bone]);
            off[bone] = Pack(back * now.Local[bone]);
            speed[bone] = Limit((off[bone] - Pack(back * before.Local[bone]) - Pack(back * after.Local[bone])) / moment, 8);
        }
        pelvisOff = now.Pelvis - next.Pelvis;
        pelvisSpeed = Limit((now.Pelvis - before.Pelvis - after.Pelvis + next.Pelvis) / moment, 6);
    }

    public void Apply(SkeletonPose pose, float seconds)
    {
        if (left <= 0)
            return;
        left -= seconds;
        var decay = MathF.Exp(-rate * seconds);
        for (var bone = 0; bone < off.Length; bone++)
        {
            Ease(ref off[bone], ref speed[bone], decay, seconds);
            pose.Local[bone] *= Unpack(off[bone]);
        }
        Ease(ref pelvisOff, ref pelvisSpeed, decay, seconds);
        pose.Pelvis += pelvisOff;
    }

    /// <summary>One step of a critically damped spring.</summary>
    void Ease(ref Vector3 off, ref Vector3 speed, float decay, float seconds)
    {
        var pull = speed + off * rate;
        off = decay * (off + pull * seconds);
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
