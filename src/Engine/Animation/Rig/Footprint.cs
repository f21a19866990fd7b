namespace Engine;

/// <summary>A spot on the turf under the ankle of a flat foot, with the heading of its toes.</summary>
readonly record struct Footprint(float Right, float Ahead, float Yaw)
{
    /// <summary>From ankle to the joint behind the toes, and from ankle to the ground under the heel.</summary>
    static readonly Vector3 toBall = new(.007f, -.07f, .13f), ToHeel = new(0, -.10f, -.07f);

    /// <summary>A calf lets the shin lean this far over a flat foot; beyond it the heel comes up.</summary>
    const float AnkleLimit = 34, HeelLimit = 76, ToesLimit = 28, LegLimit = .992f * (Skeleton.Thigh + Skeleton.Shin);

    /// <summary>The spot on which a foot stands, whichever part of it bears the weight.</summary>
    public static Footprint Of(Side side, FootPose foot)
    {
        var ahead = Rotations.Rotate(Vector3.UnitZ, foot.Facing);
        var yaw = MathF.Atan2(-ahead.X, ahead.Z) * 180 / MathF.PI;
        var pivot = foot.Heel >= 0 ? Skeleton.Mirror(toBall, side) : ToHeel;
        var spot = foot.Ankle + Rotations.Rotate(pivot, foot.Facing) - Rotations.Rotate(pivot, Rotations.Euler(0, yaw));
        return new(-spot.X, spot.Z, yaw);
    }

    /// <summary>The same foot after turning on its ball.</summary>
    public Footprint Turned(Side side, float yaw)
    {
        var ball = Skeleton.Mirror(toBall, side);
        var moved = Rotations.Rotate(ball, Rotations.Euler(0, Yaw)) - Rotations.Rotate(ball, Rotations.Euler(0, yaw));
        return new(Right - moved.X, Ahead + moved.Z, yaw);
    }

    /// <summary>A raised heel turns the foot about the ball, raised toes about the heel: the point that bears weight never moves.</summary>
    public FootPose Raised(Side side, float heel)
    {
        var facing = Rotations.Euler(0, Yaw);
        var pitched = facing * Rotations.Euler(heel, 0);
        var pivot = heel >= 0 ? Skeleton.Mirror(toBall, side) : ToHeel;
        var ankle = new Vector3(-Right, .10f, Ahead) + Rotations.Rotate(pivot, facing) - Rotations.Rotate(pivot, pitched);
        return new(ankle, pitched, MathF.Max(heel, 0));
    }

    /// <summary>
    /// Lifts the heel only as far as the leg needs, or the toes of a foot left in front. Feet roll off by themselves
    /// as the hips move on, and nobody has to key it.
    /// </summary>
    /// <param name="onHeel">Whether a stretched leg stands on its heel. Without an answer a foot in front does.</param>
    public FootPose Under(Side side, Vector3 hip, float leastHeel, bool? onHeel = null)
    {
        var foot = Raised(side, leastHeel);
        var reaches = Reaches(hip, foot);
        if (!reaches && (onHeel ?? Vector3.Dot(foot.Ankle - hip, Rotations.Rotate(Vector3.UnitZ, Rotations.Euler(0, Yaw))) > .1f))
            return Roll(side, hip, leastHeel, -ToesLimit, mindsCalf: false);
        return reaches && Bends(hip, foot) ? foot : Roll(side, hip, leastHeel, HeelLimit, mindsCalf: true);
    }

    /// <summary>Finds the smallest lift of heel or toes that will do.</summary>
    FootPose Roll(Side side, Vector3 hip, float fails, float fits, bool mindsCalf)
    {
        for (var iteration = 0; iteration < 12; iteration++)
        {
            var middle = (fits + fails) / 2;
            var foot = Raised(side, middle);
            if (Reaches(hip, foot) && (!mindsCalf || Bends(hip, foot)))
                fits = middle;
            else
                fails = middle;
        }
        return Raised(side, fits);
    }

    static bool Reaches(Vector3 hip, FootPose foot) => Vector3.Distance(hip, foot.Ankle) <= LegLimit;

    static bool Bends(Vector3 hip, FootPose foot)
    {
        var ahead = Rotations.Rotate(Vector3.UnitZ, foot.Facing);
        var (knee, _, _) = TwoBoneIK.Solve(hip, foot.Ankle, Skeleton.Thigh, Skeleton.Shin, ahead);
        var shin = knee - foot.Ankle;
        var lean = MathF.Atan2(Vector3.Dot(shin, ahead), Vector3.Dot(shin, Rotations.Rotate(Vector3.UnitY, foot.Facing)));
        return lean * 180 / MathF.PI <= AnkleLimit;
    }
}
