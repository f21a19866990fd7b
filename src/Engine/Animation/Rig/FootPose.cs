namespace Engine;

/// <summary>Ankle and foot in the space of the ground; the toes bend back by an angle of their own.</summary>
readonly record struct FootPose(Vector3 Ankle, Quaternion Facing, float ToeBend)
{
    /// <summary>Under the heel and under the ball, from the ankle of a flat foot.</summary>
    public static readonly Vector3[] Sole = [new(0, -.10f, -.07f), new(.007f, -.10f, .12f)];

    static readonly Vector3 ball = new(.007f, -.07f, .13f), BallToTip = new(0, -.02f, .06f);

    /// <summary>Heel above toes in degrees; below 0 the toes are up.</summary>
    public float Heel => -MathF.Asin(Math.Clamp(Rotations.Rotate(Vector3.UnitZ, Facing).Y, -1, 1)) * 180 / MathF.PI;

    public Quaternion Toes => Facing * Rotations.Euler(-MathF.Min(ToeBend, 60) * .9f, 0);

    /// <summary>How high its lowest point is above the turf.</summary>
    public float Clearance => Ankle.Y + MathF.Min((Rotations.Rotate(ball, Facing) + Rotations.Rotate(BallToTip, Toes)).Y,
        MathF.Min(Rotations.Rotate(Sole[0], Facing).Y, Rotations.Rotate(Sole[1], Facing).Y));

    public FootPose AboveGround() => this with { Ankle = Ankle + new Vector3(0, MathF.Max(-Clearance, 0), 0) };
}
