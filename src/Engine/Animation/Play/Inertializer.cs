namespace Engine;

/// <summary>
/// Joins one movement to the next. What the body was off from the new movement as it began, and how fast, dies away over it, like a
/// spring that comes to rest. So nothing jumps, whenever the next change comes, and the old movement needs no more playing.
/// </summary>
sealed class Inertializer
{
    // Each turn is the tangent of a quarter of its angle along its axis: three numbers that behave well up to a whole turn.
    readonly Vector3[] off = new Vector3[Skeleton.BoneCount], speed = new Vector3[Skeleton.BoneCount];
    Vector3 pelvisOff, pelvisSpeed;
    float left, rate;

    public void Stop() => left = 0;

    /// <param name="before">How the body was a moment ago.</param>
    /// <param name="now">How it is.</param>
    /// <param name="next">How the new movement begins.</param>
    /// <param name="after">How it is a moment later.</param>
    /// <param name="moment">Seconds between each two.</param>
    /// <param name="over">Seconds until hardly anything is left of the old movement.</param>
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

    /// <summary>One step of a spring that comes back as fast as it can without swinging past.</summary>
    void Ease(ref Vector3 off, ref Vector3 speed, float decay, float seconds)
    {
        var pull = speed + off * rate;
        off = decay * (off + pull * seconds);
        speed = decay * (speed - pull * (rate * seconds));
    }

    static Vector3 Limit(Vector3 value, float most) => value.LengthSquared() > most * most ? Vector3.Normalize(value) * most : value;

    static Vector3 Pack(Quaternion turn) =>
        new Vector3(turn.X, turn.Y, turn.Z) / (turn.W < 0 ? turn.W - 1 : turn.W + 1);

    static Quaternion Unpack(Vector3 packed)
    {
        var square = packed.LengthSquared();
        return new(packed * (2 / (1 + square)), (1 - square) / (1 + square));
    }
}
