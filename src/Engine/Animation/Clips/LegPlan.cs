namespace Engine;

/// <summary>
/// Works out one foot over a whole clip. Between two keys on the same place it stands; between two keys of leg angles it
/// hangs from the hips; otherwise it swings over the ground, and lifts by itself when the author gave no way to go.
/// </summary>
sealed class LegPlan
{
    enum Segment { Stand, Hang, Swing }

    const float TimeStep = .01f;

    readonly Side side;
    readonly Func<float, RigPose> trunkAt;
    readonly List<LegKey> keys;
    readonly Track heels = new(1), yaws = new(1), knees = new(1), angles = new(4);
    readonly Dictionary<int, (Track Ankle, Track Facing, Track Toes)> swings = [];

    public LegPlan(Side side, List<LegKey> keys, Func<float, RigPose> trunkAt, float loopLength)
    {
        this.side = side;
        this.trunkAt = trunkAt;
        this.keys = loopLength == 0 ? keys : [
            .. keys.Select(key => key with { Time = key.Time - loopLength }), .. keys,
            .. keys.Select(key => key with { Time = key.Time + loopLength })];
        for (var i = 1; i < this.keys.Count; i++)
            if (this.keys[i - 1].StandsUntil(this.keys[i]))
                this.keys[i] = this.keys[i] with { Base = this.keys[i - 1].Base };
        foreach (var key in this.keys)
        {
            heels.Add(key.Time, key.Heel);
            yaws.Add(key.Time, key.Place.Yaw);
            knees.Add(key.Time, key.KneeOut);
            if (key.Angles is { } leg)
                angles.Add(key.Time, leg.Thigh, leg.Knee, leg.Spread, leg.Point);
        }
    }

    public (FootPose Foot, bool Down, float KneeOut) At(float time)
    {
        var next = keys.FindIndex(key => key.Time > time);
        if (next < 0)
            next = keys.Count;
        var segment = SegmentBefore(next);
        if (segment != Segment.Swing)
            return (Held(segment, keys[Math.Max(next - 1, 0)], time), segment == Segment.Stand, knees.At(time)[0]);
        var first = next - 1;
        while (SegmentBefore(first) == Segment.Swing)
            first--;
        if (!swings.TryGetValue(first, out var swing))
            swings[first] = swing = Swing(first);
        return (new(swing.Ankle.PointAt(time), swing.Facing.RotationAt(time), swing.Toes.At(time)[0]), false, knees.At(time)[0]);
    }

    /// <summary>What the foot does between the key before 'next' and that key.</summary>
    Segment SegmentBefore(int next)
    {
        if (next == 0 || next == keys.Count)
            return keys[next == 0 ? 0 : ^1].Down ? Segment.Stand : Segment.Hang;
        var from = keys[next - 1];
        var to = keys[next];
        return from.StandsUntil(to) ? Segment.Stand
            : from.Angles != null && to.Angles != null ? Segment.Hang : Segment.Swing;
    }

    FootPose Held(Segment segment, LegKey key, float time)
    {
        var trunk = trunkAt(time);
        if (segment == Segment.Stand)
            return key.Base.Turned(side, yaws.At(time)[0]).Under(side, trunk.Hip(side), heels.At(time)[0]);
        if (key.Angles == null)
            return key.Pose(side, trunk);
        var leg = angles.At(time);
        return new LegAngles(leg[0], leg[1], leg[2], leg[3]).Hang(side, trunk);
    }

    (Track Ankle, Track Facing, Track Toes) Swing(int first)
    {
        Track ankle = new(3), facing = new(4), toes = new(1);
        void Add(float time, FootPose foot)
        {
            ankle.Add(time, foot.Ankle.X, foot.Ankle.Y, foot.Ankle.Z);
            facing.AddRotation(time, foot.Facing);
            toes.Add(time, foot.ToeBend);
        }

        var last = first;
        Add(keys[first].Time, keys[first].Pose(side, trunkAt(keys[first].Time)));
        while (SegmentBefore(last + 1) == Segment.Swing)
        {
            last++;
            if (keys[last - 1].Down && keys[last].Down)
                AddLift(keys[last - 1], keys[last], Add);
            Add(keys[last].Time, keys[last].Pose(side, trunkAt(keys[last].Time)));
        }
        ankle.SetEndSlope(true, Speed(SegmentBefore(first), keys[first], -TimeStep));
        ankle.SetEndSlope(false, Speed(SegmentBefore(last + 1), keys[last], TimeStep));
        return (ankle, facing, toes);
    }

    /// <summary>How the ankle moves just before it sets out or just after it arrives.</summary>
    float[] Speed(Segment segment, LegKey key, float step)
    {
        var speed = (Held(segment, key, key.Time + step).Ankle - Held(segment, key, key.Time).Ankle) / step;
        return [speed.X, speed.Y, speed.Z];
    }

    void AddLift(LegKey from, LegKey to, Action<float, FootPose> add)
    {
        var distance = new Vector2(to.Place.Right - from.Place.Right, to.Place.Ahead - from.Place.Ahead).Length();
        var height = .05f + .13f * MathF.Min(distance, 1.4f);
        void At(float t, float along, float lift, float heel)
        {
            var place = new Footprint(
                float.Lerp(from.Place.Right, to.Place.Right, along), float.Lerp(from.Place.Ahead, to.Place.Ahead, along),
                float.Lerp(from.Place.Yaw, to.Place.Yaw, along));
            var foot = place.Raised(side, heel);
            add(float.Lerp(from.Time, to.Time, t), new(foot.Ankle + new Vector3(0, lift, 0), foot.Facing, 0));
        }
        At(.36f, .28f, height, 18 + 30 * MathF.Min(distance, 1));
        At(.74f, .82f, height * .55f, 4);
    }
}
