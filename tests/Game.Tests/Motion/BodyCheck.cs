namespace ZentrikFootball.Tests;

/// <summary>Checks a movement frame by frame for sliding feet, ground penetration, joint limits and pops.</summary>
sealed class BodyCheck(string name, List<Finding> findings)
{
    public const float SlideLimit = .02f, SinkLimit = .01f, DentLimit = .03f, JoltLimit = 20;

    /// <summary>How far flesh and pads reach around a joint.</summary>
    static readonly (Bone Bone, float Radius)[] jointRadii =
    [
        (Bone.Pelvis, .11f), (Bone.Chest, .12f), (Bone.Head, .09f),
        (Bone.LeftShin, .055f), (Bone.RightShin, .055f), (Bone.LeftForearm, .04f), (Bone.RightForearm, .04f),
        (Bone.LeftHand, .03f), (Bone.RightHand, .03f), (Bone.LeftUpperArm, .07f), (Bone.RightUpperArm, .07f),
    ];

    readonly (Vector3 Heel, Vector3 Ball)?[] lastContacts = new (Vector3, Vector3)?[2];
    readonly Vector3[] slides = new Vector3[2];
    readonly HashSet<string> reported = [];
    Vector3[]? before, speed;

    /// <summary>Worst slide of a standing foot so far, in metres.</summary>
    public float Slide { get; private set; }

    public void CheckFrame(float time, SkeletonPose pose, RootPose root, float step)
    {
        var figure = new ModelPose(pose, root);
        foreach (var side in Sides.Both)
        {
            CheckSlide(time, pose, figure, side);
            foreach (var sole in FootPose.Sole)
            {
                var foot = side.Of(Bone.LeftFoot);
                var height = (figure.At(foot) + Vector3.Transform(sole, figure.Rotation[(int)foot])).Y;
                if (height < -SinkLimit)
                    Report(time, "foot in turf", $"{side} foot {-height * 100:0.0} cm below the turf");
            }
            CheckHinge(time, pose, side, Bone.LeftShin, Vector3.UnitX, "knee", 155);
            CheckKneeFront(time, figure, side);
            var elbowAxis = Vector3.Cross(Skeleton.Mirror(Skeleton.ArmAxis, side), Vector3.UnitZ);
            CheckHinge(time, pose, side, Bone.LeftForearm, elbowAxis, "elbow", 158);
        }
        foreach (var (bone, radius) in jointRadii)
            if (figure.At(bone).Y < radius - DentLimit)
                Report(time, $"{bone} in turf", $"{bone} {(radius - figure.At(bone).Y) * 100:0} cm in the turf");
        var neck = Rotations.AngleOf(pose.Local[(int)Bone.Neck]) + Rotations.AngleOf(pose.Local[(int)Bone.Head]);
        if (neck > 85)
            Report(time, "neck", $"neck bent by {neck:0} degrees");
        var spine = Rotations.AngleOf(pose.Local[(int)Bone.Spine]) + Rotations.AngleOf(pose.Local[(int)Bone.Chest]);
        if (spine > 70)
            Report(time, "spine", $"spine bent by {spine:0} degrees");
        CheckPops(time, figure, step);
    }

    /// <summary>
    /// A foot rolls from heel to ball and may turn on either, so the point that moved less in each step is the one that stands.
    /// What it moved adds up until the foot leaves.
    /// </summary>
    void CheckSlide(float time, SkeletonPose pose, ModelPose figure, Side side)
    {
        var i = (int)side;
        if (pose.Planted[i] < .5f)
        {
            lastContacts[i] = null;
            return;
        }
        var foot = side.Of(Bone.LeftFoot);
        var heel = figure.At(foot) + Vector3.Transform(FootPose.Sole[0], figure.Rotation[(int)foot]);
        var ball = figure.At(side.Of(Bone.LeftToes));
        if (lastContacts[i] is { } last)
        {
            Vector3 heelStep = (heel - last.Heel) with { Y = 0 }, ballStep = (ball - last.Ball) with { Y = 0 };
            slides[i] += heelStep.Length() < ballStep.Length() ? heelStep : ballStep;
        }
        else
            slides[i] = Vector3.Zero;
        lastContacts[i] = (heel, ball);
        Slide = MathF.Max(Slide, slides[i].Length());
        if (slides[i].Length() > SlideLimit)
            Report(time, $"{side} slide", $"standing {side} foot slid {slides[i].Length() * 100:0.0} cm");
    }

    /// <summary>A leg that is turned about itself bends as it should, and yet its knee points back.</summary>
    void CheckKneeFront(float time, ModelPose figure, Side side)
    {
        var thigh = side.Of(Bone.LeftThigh);
        var leg = Vector3.Normalize(figure.At(thigh + 2) - figure.At(thigh));
        Vector3 Front(Bone bone)
        {
            var front = Vector3.Transform(Vector3.UnitZ, figure.Rotation[(int)bone]);
            return front - leg * Vector3.Dot(front, leg);
        }
        var knee = Front(thigh);
        if (Vector3.Dot(knee, Front(Bone.Pelvis)) < -.1f && Vector3.Dot(knee, Front(thigh + 2)) < -.1f)
            Report(time, $"{side} knee back", $"{side} knee points back");
    }

    void CheckHinge(float time, SkeletonPose pose, Side side, Bone joint, Vector3 axis, string what, float limit)
    {
        var turn = pose.Local[(int)side.Of(joint)];
        axis = Vector3.Normalize(axis);
        var angle = 2 * MathF.Atan2(Vector3.Dot(new(turn.X, turn.Y, turn.Z), axis), turn.W) * 180 / MathF.PI;
        angle = angle > 180 ? angle - 360 : angle < -180 ? angle + 360 : angle;
        if (angle < -3 || angle > limit)
            Report(time, $"{side} {what}", $"{side} {what} bent by {angle:0} degrees");
    }

    /// <summary>A joint that changes its speed this much within a hundredth of a second has jumped.</summary>
    void CheckPops(float time, ModelPose figure, float step)
    {
        var now = new Vector3[Skeleton.BoneCount];
        for (var bone = 0; bone < now.Length; bone++)
        {
            if (before == null)
                continue;
            now[bone] = (figure.Joint[bone] - before[bone]) / step;
            if (speed != null && (now[bone] - speed[bone]).Length() * .01f / step > JoltLimit)
                Report(time, "jolt", $"{(Bone)bone} jumps by {(now[bone] - speed[bone]).Length():0} m/s");
        }
        if (before != null)
            speed = now;
        before = figure.Joint;
    }

    void Report(float time, string kind, string what)
    {
        if (reported.Add(kind))
            findings.Add(new(name, time, what));
    }
}
