namespace Engine;

/// <summary>Procedural locomotion, driven by the body's measured ground velocity whatever its cause.</summary>
sealed class StridePlayer(StrideCycles cycles)
{
    /// <summary>Smoothing times in seconds: physics moves bodies in steps.</summary>
    const float SpeedTime = .05f, LeanTime = .07f;

    /// <summary>Metres a second up to which feet may stay where they are, and from which on they walk.</summary>
    const float Still = .25f, Walking = 1;

    /// <summary>How much leaning shortens the contact time.</summary>
    const float Shorter = .6f;

    /// <summary>Metres; tighter turns add no more lean.</summary>
    const float MinTurnRadius = .8f;

    /// <summary>Metres a second squared.</summary>
    const float MaxPush = 11;

    Vector2 push, balance;

    public float Phase { get; private set; }

    /// <summary>Metres a second (right, forward).</summary>
    public Vector2 Speed { get; private set; }

    /// <summary>Yaw of the body against the object in degrees, as a passer's in the pocket.</summary>
    public float Sideways { get; set; }

    public Lean Lean => new(balance, Speed.Y);

    public void Reset()
    {
        Phase = 0;
        Speed = default;
        push = default;
        balance = default;
    }

    /// <param name="velocity">Metres a second over the last frame.</param>
    /// <param name="turning">Yaw rate in degrees a second.</param>
    public void Advance(Vector2 velocity, float turning, bool leans, float seconds)
    {
        var before = Speed;
        Speed = Vector2.Lerp(velocity, Speed, MathF.Exp(-seconds / SpeedTime)).Flushed();
        // Centripetal acceleration, limited so that turning on the spot adds no lean.
        var tightest = Speed.Length() / MinTurnRadius;
        var yawRate = Math.Clamp(turning * MathF.PI / 180, -tightest, tightest);
        var pushed = leans ? (Speed - before) / seconds + new Vector2(Speed.Y, -Speed.X) * yawRate : default;
        // Shoves from outside must not cause more lean than legs can produce.
        if (pushed.LengthSquared() > MaxPush * MaxPush)
            pushed *= MaxPush / pushed.Length();
        // Second-order smoothing, so that the lean also starts gently.
        var left = MathF.Exp(-seconds / LeanTime);
        push = Vector2.Lerp(pushed, push, left).Flushed();
        balance = Vector2.Lerp(push, balance, left).Flushed();
        Phase += seconds * cycles.Timing(InBody).CyclesPerSecond;
        Phase -= MathF.Floor(Phase);
    }

    public void Sample(SkeletonPose into, float later = 0)
    {
        var phase = Phase + later * cycles.Timing(InBody).CyclesPerSecond;
        var lean = Lean.Up;
        cycles.Sample(InBody, phase - MathF.Floor(phase), 1 - Shorter * MathF.Abs(lean.X) - Shorter / 2 * MathF.Abs(lean.Z), into);
        if (Sideways == 0)
            return;
        var turn = Rotations.Euler(0, Sideways);
        into.Pelvis = Rotations.Rotate(into.Pelvis, turn);
        into.Local[0] = turn * into.Local[0];
    }

    /// <summary>Blends stepping legs under a standing pose as the body is moved. Arms and chest keep their animation.</summary>
    public void BlendLegs(SkeletonPose standing, SkeletonPose scratch, float later)
    {
        var weight = Math.Clamp((Speed.Length() - Still) / (Walking - Still), 0, 1);
        if (weight <= 0)
            return;
        Sample(scratch, later);
        var chest = standing.Local[0] * standing.Local[(int)Bone.Spine] * standing.Local[(int)Bone.Chest];
        standing.Pelvis = Vector3.Lerp(standing.Pelvis, scratch.Pelvis with { Y = MathF.Min(standing.Pelvis.Y, scratch.Pelvis.Y) }, weight);
        standing.Local[0] = Rotations.Nlerp(standing.Local[0], scratch.Local[0], weight);
        for (var bone = (int)Bone.LeftThigh; bone < Skeleton.BoneCount; bone++)
            standing.Local[bone] = Rotations.Nlerp(standing.Local[bone], scratch.Local[bone], weight);
        var spine = Rotations.Nlerp(standing.Local[0], chest, .5f);
        standing.Local[(int)Bone.Spine] = Quaternion.Conjugate(standing.Local[0]) * spine;
        standing.Local[(int)Bone.Chest] = Quaternion.Conjugate(spine) * chest;
        if (weight > .5f)
            scratch.Planted.CopyTo(standing.Planted, 0);
    }

    /// <summary>Sets the phase that best matches the legs of a pose.</summary>
    public void Join(SkeletonPose legs, SkeletonPose scratch)
    {
        const int Tries = 16;
        var best = 0f;
        var nearest = float.MaxValue;
        for (var i = 0; i < Tries; i++)
        {
            cycles.Sample(InBody, (float)i / Tries, 1, scratch);
            var off = 0f;
            foreach (var side in Sides.Both)
                for (var bone = side.Of(Bone.LeftThigh); bone <= side.Of(Bone.LeftShin); bone++)
                    off += 1 - MathF.Abs(Quaternion.Dot(scratch.Local[(int)bone], legs.Local[(int)bone]));
            if (off < nearest)
            {
                best = (float)i / Tries;
                nearest = off;
            }
        }
        Phase = best;
    }

    Vector2 InBody
    {
        get
        {
            var sin = Rotations.Sin(Sideways);
            var cos = Rotations.Cos(Sideways);
            return new(Speed.X * cos - Speed.Y * sin, Speed.X * sin + Speed.Y * cos);
        }
    }
}
