namespace Engine;

/// <summary>
/// Strides worked out beforehand for many speeds and directions. A man between them gets a mixture; the planter holds his feet, so
/// the little that a mixture is off can't be seen.
/// </summary>
sealed class StrideCycles
{
    const int Phases = 32, Ways = 24;

    /// <summary>Metres a second.</summary>
    static readonly float[] speeds = [0, .75f, 1.5f, 2.4f, 3.4f, 4.8f, 6.3f, 8, 9.5f, 12.5f];

    readonly Quaternion[] turns = new Quaternion[Ways * speeds.Length * Phases * Body.BoneCount];
    readonly Vector3[] pelvis = new Vector3[Ways * speeds.Length * Phases];
    readonly StrideRhythm[] rhythms = new StrideRhythm[Ways * speeds.Length];

    public StrideCycles(GaitTable gaits) => Parallel.For(0, rhythms.Length, cell =>
    {
        var way = cell / speeds.Length * 360f / Ways;
        var stride = new Stride(gaits, new Vector2(Turn.Sin(way), Turn.Cos(way)) * speeds[cell % speeds.Length], default);
        rhythms[cell] = new(stride.CyclesPerSecond, stride.Contact);
        for (var phase = 0; phase < Phases; phase++)
        {
            var pose = stride.At((float)phase / Phases).Solve();
            var row = cell * Phases + phase;
            pelvis[row] = pose.Pelvis;
            for (var bone = 0; bone < Body.BoneCount; bone++)
                // A turn and its negative are the same, but only alike ones can be added up.
                turns[row * Body.BoneCount + bone] = pose.Local[bone].W < 0 ? -pose.Local[bone] : pose.Local[bone];
        }
    });

    /// <param name="speed">Metres a second to his right and ahead.</param>
    public StrideRhythm Rhythm(Vector2 speed)
    {
        var (corner, share) = Find(speed);
        StrideRhythm Row(int way) => StrideRhythm.Mix(rhythms[way * speeds.Length + corner.Speed], rhythms[way * speeds.Length + corner.Speed + 1], share.Speed);
        var rhythm = StrideRhythm.Mix(Row(corner.Way), Row((corner.Way + 1) % Ways), share.Way);
        // Beyond the table both step length and rhythm grow, as with real runners.
        var beyond = speed.Length() / speeds[^1];
        return beyond <= 1 ? rhythm : rhythm with { CyclesPerSecond = rhythm.CyclesPerSecond * MathF.Sqrt(beyond) };
    }

    /// <param name="phase">0 as the left foot lands, one half as the right one does.</param>
    /// <param name="reach">How much of its usual time a foot can stand; a leaning man's leaves sooner.</param>
    public void Sample(Vector2 speed, float phase, float reach, SkeletonPose into)
    {
        var (corner, share) = Find(speed);
        var moment = phase * Phases;
        var (first, late) = ((int)moment % Phases, moment - MathF.Floor(moment));
        Span<Vector4> sum = stackalloc Vector4[Body.BoneCount];
        sum.Clear();
        into.Pelvis = default;
        for (var i = 0; i < 8; i++)
        {
            var weight = ((i & 1) == 0 ? 1 - late : late) * ((i & 2) == 0 ? 1 - share.Speed : share.Speed) * ((i & 4) == 0 ? 1 - share.Way : share.Way);
            if (weight < .001f)
                continue;
            var cell = (corner.Way + (i >> 2)) % Ways * speeds.Length + corner.Speed + (i >> 1 & 1);
            var row = cell * Phases + (first + (i & 1)) % Phases;
            into.Pelvis += pelvis[row] * weight;
            var poses = turns.AsSpan(row * Body.BoneCount, Body.BoneCount);
            for (var bone = 0; bone < sum.Length; bone++)
                sum[bone] += poses[bone].AsVector4() * weight;
        }
        for (var bone = 0; bone < sum.Length; bone++)
            into.Local[bone] = Vector4.Normalize(sum[bone]).AsQuaternion();
        var contact = Rhythm(speed).Contact * reach;
        foreach (var side in Sides.Both)
            into.Planted[(int)side] = side.Own(phase) < contact ? 1 : 0;
    }

    /// <summary>The lower corner of the field of the table in which a speed lies, and how far it is from there to the upper one.</summary>
    static ((int Way, int Speed) Corner, (float Way, float Speed) Share) Find(Vector2 speed)
    {
        var way = Angles.Positive(MathF.Atan2(speed.X, speed.Y) * 180 / MathF.PI) * Ways / 360;
        var length = MathF.Min(speed.Length(), speeds[^1]);
        var column = 0;
        while (column < speeds.Length - 2 && speeds[column + 1] < length)
            column++;
        return (((int)way % Ways, column), (way - MathF.Floor(way), (length - speeds[column]) / (speeds[column + 1] - speeds[column])));
    }
}
