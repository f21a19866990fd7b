namespace Engine;

static class LegBones
{
    /// <summary>Facings of thigh and shin that bring the ankle to its place with the knee towards the pole.</summary>
    public static (Quaternion Thigh, Quaternion Shin) Aim(Side side, Vector3 hip, Vector3 wantedAnkle, Vector3 pole)
    {
        var (knee, ankle, axis) = TwoBones.Solve(hip, wantedAnkle, Body.Thigh, Body.Shin, pole);
        return (Turn.Aim(AtRest(side, Bone.LeftThigh), -Vector3.UnitX, knee - hip, axis),
            Turn.Aim(AtRest(side, Bone.LeftShin), -Vector3.UnitX, ankle - knee, axis));
    }

    static Vector3 AtRest(Side side, Bone bone) => Body.At(side.Of(bone + 1)) - Body.At(side.Of(bone));
}
