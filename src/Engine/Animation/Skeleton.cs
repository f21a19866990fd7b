namespace Engine;

/// <summary>
/// The rest pose of a player of 1.85 m: upright, arms slanting down at 45 degrees, palms to the body.
/// Metres; +x his left, +y up, +z ahead. All bones have the model's own axes at rest, so a rotation means the same on every bone.
/// </summary>
public static class Skeleton
{
    public const int BoneCount = 23;
    public const float UpperArm = .295f, Forearm = .265f, Thigh = .4104f, Shin = .4318f;

    /// <summary>Direction of the left arm at rest.</summary>
    public static readonly Vector3 ArmAxis = Vector3.Normalize(new(.70f, -.71f, 0));

    public static readonly Vector3[] Joint = new Vector3[BoneCount];
    public static readonly int[] Parent = new int[BoneCount];

    /// <summary>Each joint's offset from its parent at rest.</summary>
    public static readonly Vector3[] FromParent = new Vector3[BoneCount];

    static Skeleton()
    {
        Set(Bone.Pelvis, -1, new(0, .98f, 0));
        Set(Bone.Spine, (int)Bone.Pelvis, new(0, 1.08f, -.01f));
        Set(Bone.Chest, (int)Bone.Spine, new(0, 1.25f, -.015f));
        Set(Bone.Neck, (int)Bone.Chest, new(0, 1.54f, -.02f));
        Set(Bone.Head, (int)Bone.Neck, new(0, 1.625f, -.01f));
        var shoulder = new Vector3(.208f, 1.495f, -.015f);
        foreach (var side in Sides.Both)
        {
            Chain(side, Bone.LeftCollar, Bone.Chest,
                new(.05f, 1.49f, -.01f), shoulder, shoulder + ArmAxis * UpperArm,
                shoulder + ArmAxis * (UpperArm + Forearm), shoulder + ArmAxis * .655f);
            Chain(side, Bone.LeftThigh, Bone.Pelvis,
                new(.10f, .94f, 0), new(.113f, .53f, .012f), new(.125f, .10f, -.025f), new(.132f, .03f, .105f));
        }
    }

    public static Vector3 At(Bone bone) => Joint[(int)bone];

    /// <summary>Mirrors a point or direction given for the left side.</summary>
    public static Vector3 Mirror(Vector3 left, Side side) => new(left.X * side.Sign(), left.Y, left.Z);

    static void Chain(Side side, Bone first, Bone parent, params Vector3[] joints)
    {
        for (var i = 0; i < joints.Length; i++)
            Set(side.Of(first + i), (int)(i == 0 ? parent : side.Of(first + i - 1)), Mirror(joints[i], side));
    }

    static void Set(Bone bone, int parent, Vector3 joint)
    {
        Joint[(int)bone] = joint;
        Parent[(int)bone] = parent;
        FromParent[(int)bone] = parent < 0 ? joint : joint - Joint[parent];
    }
}
