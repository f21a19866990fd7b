namespace Engine;

/// <summary>
/// A procedural stride for a given velocity. A planted foot moves back exactly as fast as
/// the root moves on, so it can't slide; step length and cadence follow from the speed.
/// </summary>
sealed class Stride
{
    /// <summary>Speeds over which side-stepping turns into running with the hips turned to the direction of travel.</summary>
    const float SlowestTurnedRun = 2.6f, FullyTurnedRun = 4.8f;

    /// <summary>The times of a style's four leg keys, as fractions of the swing phase.</summary>
    public static readonly float[] KeyTimes = [.22f, .46f, .70f, .88f];

    readonly Vector2 speed;
    readonly Lean lean;
    readonly float hipTurn, strideTime;

    /// <param name="speed">Metres a second (right, forward).</param>
    /// <param name="acceleration">Acceleration on the same axes, centripetal included.</param>
    public Stride(GaitTable table, Vector2 speed, Vector2 acceleration)
    {
        lean = new(acceleration, speed.Y);
        hipTurn = HipTurn(speed);
        // The gait is chosen by the velocity relative to the hips.
        this.speed = Rotate(speed, -hipTurn);
        Style = table.For(this.speed.X, this.speed.Y);
        // Beyond the last column both step length and cadence grow, as with real runners.
        var beyond = MathF.Max(speed.Length() / MathF.Max(Style[GaitValue.Speed], .1f), 1);
        strideTime = 2 / (Style[GaitValue.Steps] * MathF.Sqrt(beyond));
        // A leaning player can't reach as far.
        var reach = Style[GaitValue.Reach] * (1 - .6f * MathF.Abs(lean.Up.X) - .3f * MathF.Abs(lean.Up.Z));
        Contact = MathF.Min(Style[GaitValue.Contact], reach / (speed.Length() * strideTime + .001f));
        FootShift = lean.FootShift(this.speed);
    }

    public GaitStyle Style { get; }
    public float CyclesPerSecond => 1 / strideTime;

    /// <summary>Fraction of the stride that a foot is planted at this speed.</summary>
    public float Contact { get; }

    /// <summary>How far the feet stand to the right of where they would without a lean.</summary>
    public float FootShift { get; }

    /// <param name="phase">0 as the left foot lands, one half as the right one does.</param>
    public RigPose At(float phase)
    {
        var rig = Trunk(phase);
        foreach (var side in Sides.Both)
        {
            var i = (int)side;
            var legPhase = side.LegPhase(phase);
            rig.Foot[i] = (legPhase < Contact ? Standing(side, legPhase) : Swinging(side, legPhase)).AboveGround();
            rig.Planted[i] = legPhase < Contact ? 1 : 0;
            rig.Arm[i] = Arm(side, legPhase);
        }
        return rig;
    }

    /// <summary>Hips, chest and head. All of it swings once a stride, the height twice.</summary>
    RigPose Trunk(float phase)
    {
        float once = Wave(phase - Contact / 2), early = Wave(phase + .04f);
        var hips = Rotations.Euler(Style[GaitValue.HipPitch], Style[GaitValue.HipYaw] * early, Style[GaitValue.HipDrop] * once);
        var chest = Rotations.Euler(Style[GaitValue.ChestPitch], -Style[GaitValue.ChestYaw] * early,
            -.5f * Style[GaitValue.HipDrop] * once);
        return new()
        {
            Pelvis = lean.Tilt(new(Style[GaitValue.Sway] * once, Style[GaitValue.Height] - Style[GaitValue.Bob] * Wave(2 * phase - Contact),
                0)),
            Hips = lean.Rotation * Rotations.Euler(0, hipTurn) * hips,
            // The chest follows the hips' yaw only a little.
            Chest = lean.Rotation * Rotations.Euler(0, hipTurn * .28f) * chest,
            Head = Rotations.Euler(MathF.Min(Style[GaitValue.ChestPitch] * .25f, 8), 0),
        };
    }

    FootPose Standing(Side side, float legPhase)
    {
        var progress = legPhase / Contact;
        var rise = MathF.Max(2 * progress - 1, 0);
        var heel = progress < .3f ? Style[GaitValue.Strike] * (1 - progress / .3f) : Style[GaitValue.PushOff] * rise * rise;
        var travel = speed * (strideTime * Contact * (Style[GaitValue.Front] - progress));
        var spot = Rotate(travel - new Vector2(side.Sign() * Style[GaitValue.Width], 0), hipTurn);
        return new Footprint(spot.X + FootShift, spot.Y, hipTurn - 4 * side.Sign())
            .Under(side, Trunk(side.StridePhase(legPhase)).Hip(side), heel, progress < .3f && Style[GaitValue.Strike] < 0);
    }

    FootPose Swinging(Side side, float legPhase)
    {
        var swing = 1 - Contact;
        FootPose from = Standing(side, Contact * .9999f), to = Standing(side, 0);
        Track ankle = new(3), facing = new(4);
        void Add(float at, FootPose foot)
        {
            ankle.Add(at, foot.Ankle.X, foot.Ankle.Y, foot.Ankle.Z);
            facing.AddRotation(at, foot.Facing);
        }
        Add(0, from);
        for (var i = 0; i < KeyTimes.Length; i++)
        {
            // The angles are relative to the vertical, not to the pelvis, and have no sideways part.
            var trunk = Trunk(side.StridePhase(Contact + swing * KeyTimes[i]));
            trunk.Hips = Rotations.Euler(0, hipTurn);
            var angles = new LegAngles(Style[GaitValue.Thigh1 + i], Style[GaitValue.Knee1 + i], 0, 14 - 12 * KeyTimes[i]);
            var foot = angles.Hang(side, trunk);
            var across = Rotations.Rotate(Vector3.UnitX, trunk.Hips);
            var lateral = Vector3.Dot(Vector3.Lerp(from.Ankle, to.Ankle, KeyTimes[i]) - foot.Ankle, across);
            Add(KeyTimes[i], foot with { Ankle = foot.Ankle + across * lateral });
        }
        Add(1, to);
        ankle.SetEndSlope(true, Speed(side, Contact * .9999f, -.015f));
        ankle.SetEndSlope(false, Speed(side, 0, .015f));
        var at = (legPhase - Contact) / swing;
        return new(ankle.PointAt(at), facing.RotationAt(at), from.ToeBend * MathF.Max(1 - at * 5, 0));
    }

    /// <summary>The ankle's velocity at lift-off or touch-down, per swing phase.</summary>
    float[] Speed(Side side, float legPhase, float step)
    {
        var speed = (Standing(side, legPhase + step).Ankle - Standing(side, legPhase).Ankle) / step * (1 - Contact);
        return [speed.X, speed.Y, speed.Z];
    }

    /// <summary>Arms swing against the legs; the elbow opens on the way back and closes in front.</summary>
    ArmPose Arm(Side side, float legPhase)
    {
        var forward = .5f - .5f * Wave(legPhase + .06f);
        var swing = float.Lerp(Style[GaitValue.ArmBack], Style[GaitValue.ArmFront], forward);
        var elbow = float.Lerp(Style[GaitValue.ElbowBack], Style[GaitValue.ElbowFront], forward);
        var turn = Style[GaitValue.ArmTurn] * (.4f + .9f * forward);
        var arm = ArmPose.Swung(side, swing, Style[GaitValue.ArmSpread], turn, elbow);
        return arm with { Grip = 60 };
    }

    static float Wave(float cycles) => MathF.Cos(cycles * MathF.Tau);

    static float HipTurn(Vector2 speed)
    {
        var fast = Math.Clamp((speed.Length() - SlowestTurnedRun) / (FullyTurnedRun - SlowestTurnedRun), 0, 1);
        var travel = MathF.Atan2(speed.X, speed.Y) * 180 / MathF.PI;
        var off = MathF.Abs(travel);
        // Up to a little behind the shoulder he runs; further round he backpedals, hips turned the other way.
        var turn = off <= 100 ? off * .62f : off >= 125 ? -(180 - off) * .62f : float.Lerp(62, -34, (off - 100) / 25);
        return fast * turn * MathF.Sign(travel);
    }

    static Vector2 Rotate(Vector2 travel, float yaw)
    {
        var sin = Rotations.Sin(yaw);
        var cos = Rotations.Cos(yaw);
        return new(travel.X * cos + travel.Y * sin, travel.Y * cos - travel.X * sin);
    }
}
