namespace Engine;

/// <summary>Legs in free running. They follow the speed that the man really has over the ground, whoever gave it to him.</summary>
sealed class StridePlayer(StrideCycles cycles)
{
    /// <summary>Seconds over which pushes even out; physics moves men in steps, not evenly.</summary>
    const float SpeedTime = .05f, LeanTime = .07f;

    /// <summary>Metres a second up to which feet may stay where they are, and from which on they walk.</summary>
    const float Still = .25f, Walking = 1;

    /// <summary>How much shorter a foot stands for all the lean there is.</summary>
    const float Shorter = .6f;

    /// <summary>Metres from the middle of the tightest turn that he runs rather than steps.</summary>
    const float MinTurnRadius = .8f;

    /// <summary>Metres a second gained in a second.</summary>
    const float MaxPush = 11;

    Vector2 push, balance;

    public float Phase { get; private set; }

    /// <summary>Metres a second to his right and ahead.</summary>
    public Vector2 Speed { get; private set; }

    /// <summary>Degrees by which the body stands turned against the way he looks, as a passer's in the pocket.</summary>
    public float Sideways { get; set; }

    public Lean Lean => new(balance, Speed.Y);

    public void Reset() => (Phase, Speed, push, balance) = (0, default, default, default);

    /// <param name="way">Metres a second over the last moment.</param>
    /// <param name="turning">Degrees a second to his right.</param>
    public void Advance(Vector2 way, float turning, bool leans, float seconds)
    {
        var before = Speed;
        Speed = Vector2.Lerp(way, Speed, MathF.Exp(-seconds / SpeedTime));
        // A turn at speed pushes to its inside: the faster and tighter, the more he leans. Who turns on the spot just turns.
        var tightest = Speed.Length() / MinTurnRadius;
        var round = Math.Clamp(turning * MathF.PI / 180, -tightest, tightest);
        var pushed = leans ? (Speed - before) / seconds + new Vector2(Speed.Y, -Speed.X) * round : default;
        // Whatever throws him about, he only leans against what legs can do.
        if (pushed.LengthSquared() > MaxPush * MaxPush)
            pushed *= MaxPush / pushed.Length();
        // Evened out twice: a body doesn't start to lean from one moment to the next either.
        var left = MathF.Exp(-seconds / LeanTime);
        push = Vector2.Lerp(pushed, push, left);
        balance = Vector2.Lerp(push, balance, left);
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
        (into.Pelvis, into.Local[0]) = (Vector3.Transform(into.Pelvis, turn), turn * into.Local[0]);
    }

    /// <summary>Lets a man who stands, or treads on the spot, step along when he is moved. His arms and chest go on with what they do.</summary>
    public void BlendLegs(SkeletonPose standing, SkeletonPose scratch, float later)
    {
        var share = Math.Clamp((Speed.Length() - Still) / (Walking - Still), 0, 1);
        if (share <= 0)
            return;
        Sample(scratch, later);
        var chest = standing.Local[0] * standing.Local[(int)Bone.Spine] * standing.Local[(int)Bone.Chest];
        standing.Pelvis = Vector3.Lerp(standing.Pelvis, scratch.Pelvis with { Y = MathF.Min(standing.Pelvis.Y, scratch.Pelvis.Y) }, share);
        standing.Local[0] = Rotations.Nlerp(standing.Local[0], scratch.Local[0], share);
        for (var bone = (int)Bone.LeftThigh; bone < Skeleton.BoneCount; bone++)
            standing.Local[bone] = Rotations.Nlerp(standing.Local[bone], scratch.Local[bone], share);
        var spine = Rotations.Nlerp(standing.Local[0], chest, .5f);
        standing.Local[(int)Bone.Spine] = Quaternion.Conjugate(standing.Local[0]) * spine;
        standing.Local[(int)Bone.Chest] = Quaternion.Conjugate(spine) * chest;
        if (share > .5f)
            scratch.Planted.CopyTo(standing.Planted, 0);
    }

    /// <summary>Takes up the stride where the legs of a pose are now.</summary>
    public void Join(SkeletonPose legs, SkeletonPose scratch)
    {
        const int Tries = 16;
        var (best, nearest) = (0f, float.MaxValue);
        for (var i = 0; i < Tries; i++)
        {
            cycles.Sample(InBody, (float)i / Tries, 1, scratch);
            var off = 0f;
            foreach (var side in Sides.Both)
                for (var bone = side.Of(Bone.LeftThigh); bone <= side.Of(Bone.LeftShin); bone++)
                    off += 1 - MathF.Abs(Quaternion.Dot(scratch.Local[(int)bone], legs.Local[(int)bone]));
            if (off < nearest)
                (best, nearest) = ((float)i / Tries, off);
        }
        Phase = best;
    }

    Vector2 InBody
    {
        get
        {
            var (sin, cos) = (Rotations.Sin(Sideways), Rotations.Cos(Sideways));
            return new(Speed.X * cos - Speed.Y * sin, Speed.X * sin + Speed.Y * cos);
        }
    }
}
