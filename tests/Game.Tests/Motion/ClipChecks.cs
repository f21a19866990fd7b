namespace ZentrikFootball.Tests;

/// <summary>Runs every clip and every way of moving through the body check.</summary>
static class ClipChecks
{
    const float Step = .01f;

    /// <returns>The worst slide of a standing foot, in metres.</returns>
    public static float Run(MotionLibrary library, List<Finding> findings)
    {
        var slide = 0f;
        foreach (var clip in library.Names.Select(name => library[name]))
        {
            var check = new BodyCheck(clip.Name, findings);
            for (var time = 0f; time <= clip.Length + .001f; time += Step)
                check.CheckFrame(time, clip.At(MathF.Min(time, clip.Length - .0001f)), clip.Placed(time), Step);
            slide = MathF.Max(slide, check.Slide);
            if (clip.Loops)
                CheckSeam(clip, findings);
            CheckLyingLegs(clip, findings);
        }
        for (var heading = 0; heading < 360; heading += 15)
            for (var speed = 0f; speed <= (heading is <= 45 or >= 315 ? 12.5f : 6.5f); speed += .5f)
            {
                var along = new Vector2(Rotations.Sin(heading), Rotations.Cos(heading)) * speed;
                var stride = new Stride(library.Gaits, along, default);
                var check = new BodyCheck($"going {heading} degrees at {speed:0.0} m/s", findings);
                for (var time = 0f; time < 2 / stride.CyclesPerSecond; time += .005f)
                    check.CheckFrame(time, stride.At(time * stride.CyclesPerSecond).Solve(), new(along.X * time, along.Y * time, 0), .005f);
                slide = MathF.Max(slide, check.Slide);
            }
        return slide;
    }

    /// <summary>Whoever lands on his front may kick up his heels, but not lie there with both shins in the air.</summary>
    static void CheckLyingLegs(MotionClip clip, List<Finding> findings)
    {
        const float LyingHeight = .4f, MinRise = .17f, MaxTime = .2f;
        var time = 0f;
        for (var at = 0f; at < clip.Length; at += Step)
        {
            var figure = new ModelPose(clip.At(at));
            float Rise(Side side) => figure.At(side.Of(Bone.LeftFoot)).Y - figure.At(side.Of(Bone.LeftShin)).Y;
            var isLying = figure.At(Bone.Pelvis).Y < LyingHeight && figure.At(Bone.Neck).Y < LyingHeight * 1.5f;
            if (isLying && Rise(Side.Left) > MinRise && Rise(Side.Right) > MinRise)
                time += Step;
        }
        if (time > MaxTime)
            findings.Add(new(clip.Name, clip.Length, $"he lies with both shins in the air for {time:0.00} s"));
    }

    static void CheckSeam(MotionClip clip, List<Finding> findings)
    {
        var (first, last) = (new ModelPose(clip.At(0)), new ModelPose(clip.At(clip.Length - .0001f)));
        for (var bone = 0; bone < Skeleton.BoneCount; bone++)
            if (Vector3.Distance(first.Joint[bone], last.Joint[bone]) > .01f)
            {
                findings.Add(new(clip.Name, clip.Length, $"{(Bone)bone} jumps at the seam of the loop"));
                return;
            }
    }
}
