namespace Engine;

/// <summary>A foot at one moment: down on a place, above a place, or hanging from the hips by leg angles.</summary>
sealed record LegKey(float Time, Footprint Place, float Heel, float Up, float KneeOut, LegAngles? Angles)
{
    public bool Down => Angles == null && Up == 0;

    /// <summary>A foot that turned as it stood has its ball where it was, so its ankle is not quite where the author wrote it.</summary>
    public Footprint Base { get; init; } = Place;

    public static LegKey OnGround(Side side, float time, LineReader words)
    {
        var right = words.Number() * -side.Sign();
        var ahead = words.Number();
        var yaw = words.Option("yaw", 0) - words.Option("toes", 6) * side.Sign();
        return new(time, new(right, ahead, yaw), words.Option("heel", 0), words.Option("up", 0), words.Option("knee", 0), null);
    }

    public static LegKey Hanging(float time, LineReader words)
    {
        var angles = new LegAngles(words.Number(), words.Number(), words.Option("spread", 4), words.Option("point", 15));
        return new(time, default, 0, 0, words.Option("knee", 0), angles);
    }

    public static LegKey AtEase(Side side) => new(0, new(-.13f * side.Sign(), 0, -6 * side.Sign()), 0, 0, 0, null);

    /// <summary>Whether the foot stays on one spot from this key to the next. It may turn on its ball meanwhile.</summary>
    public bool StandsUntil(LegKey next) =>
        Down && next.Down && Place.Right == next.Place.Right && Place.Ahead == next.Place.Ahead;

    public FootPose Pose(Side side, RigPose trunk)
    {
        if (Angles is { } angles)
            return angles.Hang(side, trunk);
        if (Down)
            return Base.Turned(side, Place.Yaw).Under(side, trunk.Hip(side), Heel);
        var foot = Place.Raised(side, Heel);
        return foot with { Ankle = foot.Ankle + new Vector3(0, Up, 0), ToeBend = 0 };
    }
}
