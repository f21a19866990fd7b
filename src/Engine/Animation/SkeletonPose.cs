namespace Engine;

/// <summary>A local-space pose: the pelvis position in root space and one rotation for each bone.</summary>
public sealed class SkeletonPose
{
    public Vector3 Pelvis;
    public readonly Quaternion[] Local = new Quaternion[Skeleton.BoneCount];

    /// <summary>How firmly the left and the right foot stand, 0 to 1. The planter holds feet above one half.</summary>
    public readonly float[] Planted = new float[2];

    public void CopyFrom(SkeletonPose other)
    {
        Pelvis = other.Pelvis;
        other.Local.CopyTo(Local, 0);
        other.Planted.CopyTo(Planted, 0);
    }

    /// <summary>Blends the whole pose towards another.</summary>
    public void Blend(SkeletonPose other, float weight)
    {
        for (var bone = 0; bone < Skeleton.BoneCount; bone++)
            Local[bone] = Rotations.Nlerp(Local[bone], other.Local[bone], weight);
        Pelvis = Vector3.Lerp(Pelvis, other.Pelvis, weight);
        for (var side = 0; side < 2; side++)
            Planted[side] += (other.Planted[side] - Planted[side]) * weight;
    }

    /// <summary>
    /// Applies a layer to the bones it owns. Limbs are overridden. Spine, neck and head are additive,
    /// so that the shoulders go on swinging against the stride.
    /// </summary>
    public void Overlay(SkeletonPose layer, MotionClip clip, float weight)
    {
        for (var bone = Bone.Spine; bone <= Bone.RightToes; bone++)
            if (clip.Owns(bone))
                Local[(int)bone] = bone <= Bone.Head
                    ? Local[(int)bone] * Rotations.Nlerp(Quaternion.Identity, layer.Local[(int)bone], weight)
                    : Rotations.Nlerp(Local[(int)bone], layer.Local[(int)bone], weight);
    }

    /// <summary>Converts this pose from ground space to root space.</summary>
    public SkeletonPose RelativeTo(RootPose root)
    {
        Pelvis = root.FromGround(Pelvis);
        Local[0] = Quaternion.Conjugate(root.Facing) * Local[0];
        return this;
    }

    /// <summary>The pose mirrored left to right.</summary>
    public SkeletonPose Mirrored()
    {
        var mirrored = new SkeletonPose { Pelvis = new(-Pelvis.X, Pelvis.Y, Pelvis.Z) };
        for (var bone = Bone.Pelvis; bone <= Bone.Head; bone++)
            mirrored.Local[(int)bone] = Flip(Local[(int)bone]);
        for (var bone = Bone.LeftCollar; bone <= Bone.LeftToes; bone++)
        {
            if (bone is >= Bone.RightCollar and <= Bone.RightFingers)
                continue;
            var twin = Side.Right.Of(bone);
            mirrored.Local[(int)bone] = Flip(Local[(int)twin]);
            mirrored.Local[(int)twin] = Flip(Local[(int)bone]);
        }
        mirrored.Planted[0] = Planted[1];
        mirrored.Planted[1] = Planted[0];
        return mirrored;
    }

    static Quaternion Flip(Quaternion turn) => new(turn.X, -turn.Y, -turn.Z, turn.W);
}
