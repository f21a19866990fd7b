namespace Engine;

/// <summary>
/// Foot locking: a planted foot keeps its world position until the animation lifts it, whatever blends, turns
/// and pushes do to the body. The correction then fades out in the air.
/// </summary>
sealed class FootPlanter
{
    const float FadeTime = .07f, MaxLegLength = .995f * (Skeleton.Thigh + Skeleton.Shin), MaxHeel = 64, MaxToes = -20, MaxTwist = 70;

    /// <summary>Metres by which a standing player's foot may be out of place, and seconds for which he leaves it there.</summary>
    const float MaxMisplacement = .1f, SettleTime = .2f;

    /// <summary>Metres by which the front of the thigh pulls the knee its way.</summary>
    const float KneePull = .1f;

    /// <summary>Metres above the turf at which a foot counts as down.</summary>
    const float LandingHeight = .035f;

    /// <summary>Metres a second relative to the body. Sprinters' feet stay below it.</summary>
    const float MaxSwingSpeed = 15;

    /// <summary>
    /// A foot that catches up over the turf is lifted by this fraction of its way, up to so many metres, at so many a second.
    /// </summary>
    const float LiftFactor = .4f, MaxLift = .10f, LiftSpeed = 1.2f;

    readonly Footprint?[] locked = new Footprint?[2];
    readonly bool[] steps = new bool[2];
    readonly float[] misplacedFor = new float[2], lift = new float[2];
    readonly Vector3?[] animated = new Vector3?[2];
    readonly Vector3[] correction = new Vector3[2];
    readonly Quaternion[] twist = [Quaternion.Identity, Quaternion.Identity];

    /// <summary>How often a locked foot went out of reach and had to be released early.</summary>
    public int HurriedSteps { get; private set; }

    /// <summary>Releases both feet, as after a teleport.</summary>
    public void Reset()
    {
        locked.AsSpan().Clear();
        steps.AsSpan().Clear();
        misplacedFor.AsSpan().Clear();
        lift.AsSpan().Clear();
        animated.AsSpan().Clear();
        correction.AsSpan().Clear();
        twist.AsSpan().Fill(Quaternion.Identity);
    }

    /// <param name="figure">The current model-space pose.</param>
    /// <param name="wanted">The animated feet, in root space.</param>
    /// <param name="settles">Whether he brings in a foot that an earlier clip has left far out, instead of keeping it where it is.</param>
    public void Apply(SkeletonPose pose, ModelPose figure, ReadOnlySpan<FootPose> wanted, RootPose root, bool settles, float seconds)
    {
        foreach (var side in Sides.Both)
        {
            var i = (int)side;
            var foot = wanted[i];
            var hip = figure.At(side.Of(Bone.LeftThigh));
            LimitSwing(i, foot.Ankle, seconds);
            // A transition may still hold the foot in the air when the new clip plants it.
            if (pose.Planted[i] < .5f || locked[i] == null && foot.Clearance + correction[i].Y > LandingHeight)
            {
                locked[i] = null;
                steps[i] = steps[i] && pose.Planted[i] >= .5f;
            }
            else if (!steps[i])
            {
                var standing = Lock(side, foot, hip, root);
                if (settles && IsDueInPlace(i, seconds))
                    Release(i);
                else
                    foot = standing;
            }
            if (locked[i] == null)
            {
                var decay = MathF.Exp(-seconds / FadeTime);
                correction[i] = (correction[i] * decay).Flushed();
                twist[i] = Rotations.Nlerp(Quaternion.Identity, twist[i], decay);
                var wantedLift = steps[i] ? MathF.Min(correction[i].Length() * LiftFactor, MaxLift) : 0;
                lift[i] = lift[i].MovedTowards(wantedLift, LiftSpeed * seconds);
                foot = (foot with { Ankle = foot.Ankle + correction[i] + Vector3.UnitY * lift[i], Facing = twist[i] * foot.Facing })
                    .AboveGround();
                pose.Planted[i] = 0;
            }
            else
            {
                lift[i] = 0;
            }
            Place(pose, figure, side, hip, foot);
        }
    }

    /// <summary>
    /// The animation of a runner who is stopped dead changes from stride to stance within a frame or two; his feet follow.
    /// </summary>
    void LimitSwing(int foot, Vector3 ankle, float seconds)
    {
        var swing = ankle - (animated[foot] ?? ankle);
        var farthest = MaxSwingSpeed * seconds;
        if (swing.Length() > farthest)
            correction[foot] -= swing * (1 - farthest / swing.Length());
        animated[foot] = ankle;
    }

    FootPose Lock(Side side, FootPose foot, Vector3 hip, RootPose root)
    {
        var i = (int)side;
        locked[i] ??= root.ToGround(Footprint.Of(side, foot with { Ankle = foot.Ankle + correction[i], Facing = twist[i] * foot.Facing }));
        var place = root.FromGround(locked[i]!.Value);
        var standing = place.Under(side, hip, foot.Heel, foot.Heel < -2);
        var rolledOff = standing.Heel > MathF.Max(MaxHeel, foot.Heel + 1) || standing.Heel < MathF.Min(MaxToes, foot.Heel - 1);
        if (rolledOff || Vector3.Distance(hip, standing.Ankle) > MaxLegLength || Twist(foot, place) > MaxTwist)
        {
            Release(i);
            HurriedSteps++;
            return foot;
        }
        correction[i] = standing.Ankle - foot.Ankle;
        twist[i] = standing.Facing * Quaternion.Conjugate(foot.Facing);
        return standing;
    }

    /// <summary>Lets a foot step to where the animation has it.</summary>
    void Release(int foot)
    {
        locked[foot] = null;
        steps[foot] = true;
        misplacedFor[foot] = 0;
    }

    /// <summary>Whether a foot has stood out of place for long enough. The other one has to stand meanwhile.</summary>
    bool IsDueInPlace(int foot, float seconds)
    {
        var misplacement = (correction[foot] with { Y = 0 }).Length();
        misplacedFor[foot] = misplacement > MaxMisplacement ? misplacedFor[foot] + seconds : 0;
        return misplacedFor[foot] > SettleTime && (locked[1 - foot] != null || correction[1 - foot].Length() < MaxMisplacement);
    }

    static float Twist(FootPose foot, Footprint place)
    {
        var toes = Rotations.Rotate(Vector3.UnitZ, foot.Facing);
        return MathF.Abs(Angles.Delta(MathF.Atan2(-toes.X, toes.Z) * 180 / MathF.PI, place.Yaw));
    }

    static void Place(SkeletonPose pose, ModelPose figure, Side side, Vector3 hip, FootPose foot)
    {
        Bone thighBone = side.Of(Bone.LeftThigh), shinBone = thighBone + 1, footBone = thighBone + 2;
        // A transition may overstretch a straight knee, which then lies behind the leg. The thigh still knows its front.
        var front = Rotations.Rotate(Vector3.UnitZ, figure.Rotation[(int)thighBone]);
        var pole = figure.At(shinBone) - (hip + figure.At(footBone)) / 2 + front * KneePull;
        var (thigh, shin) = LegBones.Aim(side, hip, foot.Ankle, pole);
        pose.Local[(int)thighBone] = Quaternion.Conjugate(figure.Rotation[(int)Bone.Pelvis]) * thigh;
        pose.Local[(int)shinBone] = Quaternion.Conjugate(thigh) * shin;
        pose.Local[(int)footBone] = Quaternion.Conjugate(shin) * foot.Facing;
    }
}
