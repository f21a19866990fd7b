namespace Engine;

/// <summary>A free leg: thigh ahead of the hips' own down, bend of the knee, spread to the side, toes pointed.</summary>
readonly record struct LegAngles(float Thigh, float Knee, float Spread, float Point)
{
    public FootPose Hang(Side side, RigPose trunk)
    {
        var thigh = trunk.Hips * Rotations.AxisAngle(Vector3.UnitZ, Spread * side.Sign()) * Rotations.AxisAngle(Vector3.UnitX, -Thigh);
        var shin = thigh * Rotations.AxisAngle(Vector3.UnitX, Knee);
        var ankle = trunk.Hip(side) - Rotations.Rotate(Vector3.UnitY * Skeleton.Thigh, thigh)
            - Rotations.Rotate(Vector3.UnitY * Skeleton.Shin, shin);
        return new(ankle, shin * Rotations.AxisAngle(Vector3.UnitX, Point), 0);
    }
}
