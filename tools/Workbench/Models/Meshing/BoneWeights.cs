namespace ZentrikFootball.Workbench;

/// <summary>How strongly each bone pulls a vertex. Along a chain, every joint passes part of the pull on to the next bone.</summary>
sealed class BoneWeights
{
    readonly float[] values = new float[Skeleton.BoneCount];

    public static SkinWeights At(Vector3 point, SkinningRule skinning)
    {
        var weights = new BoneWeights();
        weights.Spread(point, skinning);
        var values = weights.values;
        var bones = Enumerable.Range(0, Skeleton.BoneCount).OrderByDescending(bone => values[bone]).Take(4).ToArray();
        var sum = bones.Sum(bone => values[bone]);
        var parts = bones.Select(bone => (byte)MathF.Round(values[bone] / sum * 255)).ToArray();
        parts[0] += (byte)(255 - parts.Sum(part => part)); // rounding must not shrink the body
        return new(new((byte)bones[0], (byte)bones[1], (byte)bones[2], (byte)bones[3]), new(parts[0], parts[1], parts[2], parts[3]));
    }

    void Spread(Vector3 point, SkinningRule skinning)
    {
        var side = point.X < 0 ? Side.Right : Side.Left;
        var left = Mirror.ToLeft(point);
        switch (skinning)
        {
            case SkinningRule.Helmet:
                values[(int)Bone.Head] = 1;
                break;
            case SkinningRule.Head:
                Chain(1, Bone.Neck, Smooth.Step(1.56f, 1.64f, point.Y));
                break;
            case SkinningRule.Shirt:
                var arm = PastJoint(left, Bone.LeftUpperArm, -.045f, .10f) * Smooth.Step(.13f, .20f, left.X)
                    * Smooth.Step(.175f, .115f, DistanceFromArm(left)); // the flanks stay with the trunk
                var collar = Smooth.Step(.04f, .17f, left.X) * Smooth.Step(1.28f, 1.42f, point.Y);
                Trunk(point, (1 - arm) * (1 - collar));
                values[(int)side.Of(Bone.LeftCollar)] += (1 - arm) * collar;
                Arm(left, arm, side);
                break;
            case SkinningRule.Arm:
                Arm(left, 1, side);
                break;
            case SkinningRule.Pants:
                // The seat hangs on both thighs, so it doesn't tear when they part.
                var legs = Smooth.Step(1.0f, .80f, point.Y);
                var toLeft = Smooth.Step(-.025f, .025f, point.X);
                Trunk(point, 1 - legs);
                Leg(point, legs * toLeft, Side.Left);
                Leg(point, legs * (1 - toLeft), Side.Right);
                break;
            case SkinningRule.Leg:
                Leg(point, 1, side);
                break;
        }
    }

    void Trunk(Vector3 point, float weight) =>
        Chain(weight, Bone.Pelvis, Smooth.Step(1.00f, 1.16f, point.Y), Smooth.Step(1.16f, 1.34f, point.Y));

    void Arm(Vector3 point, float weight, Side side) => Chain(
        weight, side.Of(Bone.LeftUpperArm),
        PastJoint(point, Bone.LeftForearm, -.055f, .055f),
        PastJoint(point, Bone.LeftHand, -.030f, .030f),
        PastJoint(point, Bone.LeftFingers, -.022f, .022f));

    void Leg(Vector3 point, float weight, Side side)
    {
        var knee = Smooth.Step(.60f, .46f, point.Y);
        var ankle = Smooth.Step(.135f, .075f, point.Y);
        var toes = Smooth.Step(.085f, .125f, point.Z) * ankle;
        Chain(weight, side.Of(Bone.LeftThigh), knee, ankle, toes);
    }

    /// <summary>Gives a share to a bone; each following bone takes the given part of what reaches it.</summary>
    void Chain(float weight, Bone bone, params ReadOnlySpan<float> passedOn)
    {
        foreach (var part in passedOn)
        {
            values[(int)bone++] += weight * (1 - part);
            weight *= part;
        }
        values[(int)bone] += weight;
    }

    static float DistanceFromArm(Vector3 point)
    {
        var fromShoulder = point - Skeleton.At(Bone.LeftUpperArm);
        return (fromShoulder - Skeleton.ArmAxis * Vector3.Dot(fromShoulder, Skeleton.ArmAxis)).Length();
    }

    /// <summary>0 well before a joint of the arm, 1 well past it.</summary>
    static float PastJoint(Vector3 point, Bone joint, float from, float to) =>
        Smooth.Step(from, to, Vector3.Dot(point - Skeleton.At(joint), Skeleton.ArmAxis));
}
