namespace Engine;

/// <summary>
/// Generates the keys of a run inside a clip. The root path is known in full, so steps are laid out
/// backwards from the one that must land in time, and every foot gets one fixed place.
/// </summary>
sealed class RunKeyGenerator
{
    const float Step = .005f, PoseStep = .03f, HalfWindow = .02f, Slack = .04f, AccelerationWindow = .14f;

    readonly record struct Sample(float Time, float Phase, Stride Stride, RootPose Root);

    readonly RunSection section;
    readonly bool runsOn;
    readonly List<Sample> samples = [];

    /// <param name="runsOn">Nothing is keyed after the run: the last landing is written here too.</param>
    public RunKeyGenerator(RunSection section, bool runsOn, Func<float, RootPose> rootAt, GaitTable gaits)
    {
        this.section = section;
        this.runsOn = runsOn;
        var phase = section.Landing == Side.Left ? 0f : .5f;
        for (var time = section.To; time > section.From - .001f; time -= Step)
        {
            var root = rootAt(time);
            Vector2 ToRootSpace(Vector3 onGround)
            {
                var inRoot = Rotations.Rotate(onGround, Quaternion.Conjugate(root.Facing));
                return new(-inRoot.X, inRoot.Z);
            }
            // Acceleration is averaged over a window inside the run, or the trunk would nod at every key.
            var around = MathF.Min(AccelerationWindow, (section.To - section.From - HalfWindow) / 2 - .001f);
            var middle = Math.Clamp(time, section.From + HalfWindow + around, section.To - around);
            var acceleration = (Speed(rootAt, middle + around) - Speed(rootAt, middle - around)) / (2 * around);
            var stride = new Stride(gaits, ToRootSpace(Speed(rootAt, MathF.Max(time, section.From + HalfWindow))),
                ToRootSpace(acceleration));
            samples.Insert(0, new(time, phase, stride, rootAt(time)));
            phase -= Step * stride.CyclesPerSecond;
        }
    }

    /// <summary>Body and arms on the ground of the clip.</summary>
    public IEnumerable<(float Time, RigPose Pose)> Poses
    {
        get
        {
            // The landing itself belongs to the author's own keys, if there are any.
            var last = runsOn ? section.To + .001f : section.To - .04f;
            var every = (int)MathF.Round(PoseStep / Step);
            for (var i = (samples.Count - 1) % every; i < samples.Count && samples[i].Time < last; i += every)
            {
                var moment = samples[i];
                var pose = moment.Stride.At(moment.Phase);
                pose.Pelvis = moment.Root.ToGround(pose.Pelvis);
                pose.Hips = moment.Root.Facing * pose.Hips;
                pose.Chest = moment.Root.Facing * pose.Chest;
                pose.Head = moment.Root.Facing * pose.Head;
                yield return (moment.Time, pose);
            }
        }
    }

    public IEnumerable<LegKey> Steps(Side side)
    {
        var start = 0;
        while (start < samples.Count)
        {
            var stands = Stands(side, samples[start]);
            var end = start;
            while (end + 1 < samples.Count && Stands(side, samples[end + 1]) == stands)
                end++;
            foreach (var key in stands ? Standing(side, start, end) : Swinging(side, start, end))
                yield return key;
            start = end + 1;
        }
        if (runsOn && side == section.Landing)
        {
            var root = samples[^1].Root;
            var foot = samples[^1].Stride.At(samples[^1].Phase).Foot[(int)side];
            var place = Footprint.Of(side, foot with { Ankle = root.ToGround(foot.Ankle), Facing = root.Facing * foot.Facing });
            yield return new(section.To, place, foot.Heel, 0, 0, null);
        }
    }

    IEnumerable<LegKey> Standing(Side side, int start, int end)
    {
        var style = samples[start].Stride.Style;
        // The root passes over the foot when as much of the stand is over as lies ahead of the hips.
        var over = Enumerable.Range(start, end - start + 1)
            .MinBy(i => MathF.Abs(side.LegPhase(samples[i].Phase) / samples[i].Stride.Contact - style[GaitValue.Front]));
        var spot = samples[over].Root.Then(new(-side.Sign() * style[GaitValue.Width] + samples[over].Stride.FootShift, 0,
            -4 * side.Sign()));
        var place = new Footprint(spot.Right, spot.Ahead, spot.Yaw);
        // A player who speeds up outruns his foot: it leaves, or lands, where the leg still reaches.
        float Ahead(int i) => Vector3.Distance(samples[i].Root.Then(new(samples[i].Stride.FootShift, 0, 0)).Position, spot.Position);
        while (end > over && Ahead(end) > style[GaitValue.Reach] * (1 - style[GaitValue.Front]) + Slack)
            end--;
        while (start < over && Ahead(start) > style[GaitValue.Reach] * style[GaitValue.Front] + Slack)
            start++;
        var whole = samples[end].Time - samples[start].Time;
        if (start == end)
            yield break;
        yield return new(samples[start].Time, place, start == 0 ? 0 : style[GaitValue.Strike], 0, 0, null);
        yield return new(samples[start].Time + whole * .3f, place, 0, 0, 0, null);
        yield return new(samples[start].Time + whole * .6f, place, 0, 0, 0, null);
        yield return new(samples[end].Time, place, end == samples.Count - 1 ? 0 : style[GaitValue.PushOff], 0, 0, null);
    }

    IEnumerable<LegKey> Swinging(Side side, int start, int end)
    {
        for (var i = 0; i < Stride.KeyTimes.Length; i++)
        {
            var wanted = Stride.KeyTimes[i];
            var at = Enumerable.Range(start, end - start + 1).MinBy(k => MathF.Abs(Fraction(side, samples[k]) - wanted));
            if (MathF.Abs(Fraction(side, samples[at]) - wanted) > .06f)
                continue;
            var style = samples[at].Stride.Style;
            // The style means the leg against plumb, a clip against hips that may lean.
            var hips = samples[at].Stride.At(samples[at].Phase).Hips;
            var pitch = -MathF.Asin(Rotations.Rotate(Vector3.UnitZ, hips).Y) * 180 / MathF.PI;
            var roll = MathF.Asin(Rotations.Rotate(Vector3.UnitX, hips).Y) * 180 / MathF.PI;
            var angles =
                new LegAngles(style[GaitValue.Thigh1 + i] + pitch, style[GaitValue.Knee1 + i], -roll * side.Sign(), 14 - 12 * wanted);
            yield return new(samples[at].Time, default, 0, 0, 0, angles);
        }
    }

    static bool Stands(Side side, Sample moment) => side.LegPhase(moment.Phase) < moment.Stride.Contact;

    static float Fraction(Side side, Sample moment) =>
        (side.LegPhase(moment.Phase) - moment.Stride.Contact) / (1 - moment.Stride.Contact);

    static Vector3 Speed(Func<float, RootPose> rootAt, float time) =>
        (rootAt(time + HalfWindow).Position - rootAt(time - HalfWindow).Position) / (2 * HalfWindow);
}
