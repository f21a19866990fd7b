using System;

namespace ZentrikFootball;

/// <summary>
/// Makes one body serve every player. Linemen are broader, not just bigger: the flesh on each bone gets wider, lengths stay.
/// </summary>
public static class Physique
{
    /// <summary>The model as it is weighs 200 pounds; a lineman of 310 is wider by this.</summary>
    const float LinemanWidth = 1.14f;

    /// <summary>Returns one of a few cached builds, so models can share them.</summary>
    static readonly Vector3[][] builds = [.. Enumerable.Range(0, 8).Select(static step => Make(1 + (LinemanWidth - 1) * (step - 1) / 5f))];

    /// <param name="weight">Pounds.</param>
    public static Vector3[] Of(int weight) => builds[Math.Clamp((int)MathF.Round((weight - 178) / 22f), 0, builds.Length - 1)];

    static Vector3[] Make(float bulk)
    {
        var build = new Vector3[Skeleton.BoneCount];
        for (var bone = Bone.Pelvis; bone < (Bone)Skeleton.BoneCount; bone++)
        {
            var width = 1 + (bulk - 1) * ShareOf(bone);
            var isArm = bone is >= Bone.LeftCollar and < Bone.LeftThigh;
            build[(int)bone] = new(width, isArm ? width : 1, width);
        }
        build[(int)Bone.Spine].Z = 1 + (bulk - 1) * 1.5f; // a belly grows forward more than sideways
        return build;
    }

    static float ShareOf(Bone bone) => bone switch
    {
        <= Bone.Chest => 1,
        Bone.Neck or Bone.Head or Bone.LeftCollar or Bone.RightCollar => 0,
        >= Bone.LeftThigh => .8f,
        _ => .7f,
    };
}
