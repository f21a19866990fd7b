namespace Engine;

/// <summary>
/// A blend space of strides, baked for many speeds and directions. Foot planting hides
/// the small error of blending between them.
/// </summary>
sealed class StrideCycles
{
    const int Phases = 32, Directions = 24;

    /// <summary>Metres a second.</summary>
    static readonly float[] speeds = [0, .75f, 1.5f, 2.4f, 3.4f, 4.8f, 6.3f, 8, 9.5f, 12.5f];

    readonly Quaternion[] rotations = new Quaternion[Directions * speeds.Length * Phases * Skeleton.BoneCount];
    readonly Vector3[] pelvis = new Vector3[Directions * speeds.Length * Phases];
    readonly StrideTiming[] timings = new StrideTiming[Directions * speeds.Length];

    public StrideCycles(GaitTable gaits) => Parallel.For(0, timings.Length, cell =>
    {
        var direction = cell / speeds.Length * 360f / Directions;
        var stride =
            new Stride(gaits, new Vector2(Rotations.Sin(direction), Rotations.Cos(direction)) * speeds[cell % speeds.Length], default);
        timings[cell] = new(stride.CyclesPerSecond, stride.Contact);
        for (var phase = 0; phase < Phases; phase++)
        {
            var pose = stride.At((float)phase / Phases).Solve();
            var row = cell * Phases + phase;
            pelvis[row] = pose.Pelvis;
            for (var bone = 0; bone < Skeleton.BoneCount; bone++)
                // Quaternions must lie in one hemisphere to be summed.
                rotations[row * Skeleton.BoneCount + bone] = pose.Local[bone].W < 0 ? -pose.Local[bone] : pose.Local[bone];
        }
    });

    /// <param name="speed">Metres a second (right, forward).</param>
    public StrideTiming Timing(Vector2 speed)
    {
        var (corner, fraction) = Find(speed);
        StrideTiming Row(int direction) => StrideTiming.Lerp(timings[direction * speeds.Length + corner.Speed],
            timings[direction * speeds.Length + corner.Speed + 1], fraction.Speed);
        var timing = StrideTiming.Lerp(Row(corner.Direction), Row((corner.Direction + 1) % Directions), fraction.Direction);
        // Beyond the table both step length and cadence grow, as with real runners.
        var beyond = speed.Length() / speeds[^1];
        return beyond <= 1 ? timing : timing with { CyclesPerSecond = timing.CyclesPerSecond * MathF.Sqrt(beyond) };
    }

    /// <param name="phase">0 as the left foot lands, one half as the right one does.</param>
    /// <param name="reach">Factor on the contact time; leaning shortens it.</param>
    public void Sample(Vector2 speed, float phase, float reach, SkeletonPose result)
    {
        var (corner, fraction) = Find(speed);
        var moment = phase * Phases;
        var first = (int)moment % Phases;
        var late = moment - MathF.Floor(moment);
        Span<Vector4> sum = stackalloc Vector4[Skeleton.BoneCount];
        sum.Clear();
        result.Pelvis = default;
        for (var i = 0; i < 8; i++)
        {
            var weight = ((i & 1) == 0 ? 1 - late : late)
                * ((i & 2) == 0 ? 1 - fraction.Speed : fraction.Speed)
                * ((i & 4) == 0 ? 1 - fraction.Direction : fraction.Direction);
            if (weight < .001f)
                continue;
            var cell = (corner.Direction + (i >> 2)) % Directions * speeds.Length + corner.Speed + (i >> 1 & 1);
            var row = cell * Phases + (first + (i & 1)) % Phases;
            result.Pelvis += pelvis[row] * weight;
            var poses = rotations.AsSpan(row * Skeleton.BoneCount, Skeleton.BoneCount);
            for (var bone = 0; bone < sum.Length; bone++)
                sum[bone] += poses[bone].AsVector4() * weight;
        }
        for (var bone = 0; bone < sum.Length; bone++)
            result.Local[bone] = Vector4.Normalize(sum[bone]).AsQuaternion();
        var contact = Timing(speed).Contact * reach;
        foreach (var side in Sides.Both)
            result.Planted[(int)side] = side.LegPhase(phase) < contact ? 1 : 0;
    }

    /// <summary>The grid cell that holds a velocity, and the lerp factors within it.</summary>
    static ((int Direction, int Speed) Corner, (float Direction, float Speed) Fraction) Find(Vector2 speed)
    {
        var direction = Angles.Wrap(MathF.Atan2(speed.X, speed.Y) * 180 / MathF.PI) * Directions / 360;
        var length = MathF.Min(speed.Length(), speeds[^1]);
        var column = 0;
        while (column < speeds.Length - 2 && speeds[column + 1] < length)
            column++;
        return (((int)direction % Directions, column),
            (direction - MathF.Floor(direction), (length - speeds[column]) / (speeds[column + 1] - speeds[column])));
    }
}
