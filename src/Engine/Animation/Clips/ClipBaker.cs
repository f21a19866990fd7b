namespace Engine;

/// <summary>
/// Bakes a script into poses. Positions and headings in a script are in ground space (the root at time 0),
/// so a planted foot keeps its coordinates while the root moves on.
/// </summary>
sealed class ClipBaker
{
    /// <summary>Metres from the middle of a knee to the skin.</summary>
    const float SkinOffset = .045f;

    readonly ClipScript script;
    readonly TrunkTracks trunk;
    readonly ArmTrack[] arms;
    readonly LegPlan[] legs;

    ClipBaker(ClipScript script, GaitTable gaits)
    {
        this.script = script;
        script.Keys.Sort((a, b) => a.Time.CompareTo(b.Time));
        var runs = script.Runs
            .Select(run => new RunKeyGenerator(run, script.Keys.TrueForAll(key => key.Time < run.To), time => script.PlacedAt(time), gaits))
            .ToList();
        var running = runs.SelectMany(run => run.Poses).ToList();
        trunk = new(script, running);
        arms = [.. Sides.Both.Select(side => new ArmTrack(side, script, trunk, running))];
        legs = [.. Sides.Both.Select(side => new LegPlan(side, LegKeys(side, runs), trunk.At, script.Loops ? script.Length : 0))];
    }

    public static MotionClip Bake(ClipScript script, GaitTable gaits)
    {
        var baker = new ClipBaker(script, gaits);
        var frames = new SkeletonPose[(int)MathF.Round(script.Length * MotionClip.FramesPerSecond) + 1];
        for (var frame = 0; frame < frames.Length; frame++)
        {
            var time = (float)frame / MotionClip.FramesPerSecond;
            frames[frame] = baker.PoseAt(time).RelativeTo(script.PlacedAt(time));
        }
        return new(script, frames, [.. Enumerable.Range(0, Skeleton.BoneCount).Select(bone => script.Drives((Bone)bone))]);
    }

    SkeletonPose PoseAt(float time)
    {
        var rig = trunk.At(time);
        for (var i = 0; i < 2; i++)
        {
            rig.Arm[i] = arms[i].At(time, rig);
            (var foot, var down, rig.KneeOut[i]) = legs[i].At(time);
            rig.Foot[i] = foot.AboveGround();
            rig.Planted[i] = down ? 1 : 0;
        }
        var pose = rig.Solve();
        var sunk = SkinOffset - LowestKnee(pose);
        if (sunk <= 0)
            return pose;
        // Knees that would go through the turf on the way from lying to kneeling push the player up instead.
        rig.Pelvis.Y += sunk;
        for (var i = 0; i < 2; i++)
            if (rig.Planted[i] == 0)
                rig.Foot[i] = rig.Foot[i] with { Ankle = rig.Foot[i].Ankle + Vector3.UnitY * sunk };
        return rig.Solve();
    }

    static float LowestKnee(SkeletonPose pose)
    {
        var figure = new ModelPose(pose);
        return MathF.Min(figure.At(Bone.LeftShin).Y, figure.At(Bone.RightShin).Y);
    }

    List<LegKey> LegKeys(Side side, List<RunKeyGenerator> runs)
    {
        var keys = runs.SelectMany(run => run.Steps(side)).ToList();
        foreach (var key in script.Keys)
            if (key.Line($"{side} foot") is { } foot)
                keys.Add(LegKey.OnGround(side, key.Time, foot));
            else if (key.Line($"{side} leg") is { } leg)
                keys.Add(LegKey.Hanging(key.Time, leg));
        return keys.Count > 0 ? keys : [LegKey.AtEase(side)];
    }
}
