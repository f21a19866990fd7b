namespace Engine;

static class LegBones
{
    /// <summary>Rotations of thigh and shin that put the ankle at its target with the knee towards the pole.</summary>
    public static (Quaternion Thigh, Quaternion Shin) Aim(Side side, Vector3 hip, Vector3 wantedAnkle, Vector3 pole)
    {
        var (knee, ankle, axis) = TwoBoneIK.Solve(hip, wantedAnkle, Skeleton.Thigh, Skeleton.Shin, pole);
        return (Rotations.Aim(AtRest(side, Bone.LeftThigh), -Vector3.UnitX, knee - hip, axis),
            Rotations.Aim(AtRest(side, Bone.LeftShin), -Vector3.UnitX, ankle - knee, axis));
    }

    static Vector3 AtRest(Side side, Bone bone) => Skeleton.At(side.Of(bone + 1)) - Skeleton.At(side.Of(bone));
}
