namespace Engine;

/// <summary>Procedural locomotion, driven by the body's measured ground velocity whatever its cause.</summary>
sealed class StridePlayer(StrideCycles cycles)
{
    /// <summary>Smoothing times in seconds: physics moves bodies in steps.</summary>
    const float SpeedTime = .05f, LeanTime = .07f;

    /// <summary>Metres a second up to which feet may stay where they are, and from which on they walk.</summary>
    const float StillSpeed = .25f, WalkSpeed = 1;

    /// <summary>How much leaning shortens the contact time.</summary>
    const float LeanContactFactor = .6f;

    /// <summary>Metres; tighter turns add no more lean.</summary>
    const float MinTurnRadius = .8f;

    /// <summary>Metres a second squared.</summary>
    const float MaxAcceleration = 11;

    Vector2 acceleration, balance;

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
        acceleration = default;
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
        var rawAcceleration = leans ? (Speed - before) / seconds + new Vector2(Speed.Y, -Speed.X) * yawRate : default;
        // Shoves from outside must not cause more lean than legs can produce.
        if (rawAcceleration.LengthSquared() > MaxAcceleration * MaxAcceleration)
            rawAcceleration *= MaxAcceleration / rawAcceleration.Length();
        // Second-order smoothing, so that the lean also starts gently.
        var decay = MathF.Exp(-seconds / LeanTime);
        acceleration = Vector2.Lerp(rawAcceleration, acceleration, decay).Flushed();
        balance = Vector2.Lerp(acceleration, balance, decay).Flushed();
        Phase += seconds * cycles.Timing(LocalVelocity).CyclesPerSecond;
        Phase -= MathF.Floor(Phase);
    }

    public void Sample(SkeletonPose result, float timeAhead = 0)
    {
        var phase = Phase + timeAhead * cycles.Timing(LocalVelocity).CyclesPerSecond;
        var lean = Lean.Up;
        var reach = 1 - LeanContactFactor * MathF.Abs(lean.X) - LeanContactFactor / 2 * MathF.Abs(lean.Z);
        cycles.Sample(LocalVelocity, phase - MathF.Floor(phase), reach, result);
        if (Sideways == 0)
            return;
        var turn = Rotations.Euler(0, Sideways);
        result.Pelvis = Rotations.Rotate(result.Pelvis, turn);
        result.Local[0] = turn * result.Local[0];
    }

    /// <summary>Blends stepping legs under a standing pose as the body is moved. Arms and chest keep their animation.</summary>
    public void BlendLegs(SkeletonPose standing, SkeletonPose scratch, float timeAhead)
    {
        var weight = Math.Clamp((Speed.Length() - StillSpeed) / (WalkSpeed - StillSpeed), 0, 1);
        if (weight <= 0)
            return;
        Sample(scratch, timeAhead);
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
    public void MatchPhase(SkeletonPose legs, SkeletonPose scratch)
    {
        const int Tries = 16;
        var best = 0f;
        var nearest = float.MaxValue;
        for (var i = 0; i < Tries; i++)
        {
            cycles.Sample(LocalVelocity, (float)i / Tries, 1, scratch);
            var error = 0f;
            foreach (var side in Sides.Both)
                for (var bone = side.Of(Bone.LeftThigh); bone <= side.Of(Bone.LeftShin); bone++)
                    error += 1 - MathF.Abs(Quaternion.Dot(scratch.Local[(int)bone], legs.Local[(int)bone]));
            if (error < nearest)
            {
                best = (float)i / Tries;
                nearest = error;
            }
        }
        Phase = best;
    }

    Vector2 LocalVelocity
    {
        get
        {
            var sin = Rotations.Sin(Sideways);
            var cos = Rotations.Cos(Sideways);
            return new(Speed.X * cos - Speed.Y * sin, Speed.X * sin + Speed.Y * cos);
        }
    }
}
