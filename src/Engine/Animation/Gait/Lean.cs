namespace Engine;

/// <summary>Tilts the body along gravity plus acceleration: into a start, against a stop, to the inside of a turn.</summary>
readonly struct Lean
{
    const float MaxAngle = 27, BackwardFactor = .65f;

    public readonly Quaternion Rotation;

    /// <summary>The body's up vector after leaning.</summary>
    public readonly Vector3 Up;

    /// <param name="acceleration">Acceleration (right, forward).</param>
    /// <param name="speedAhead">Leaning back fades out as the forward speed drops.</param>
    public Lean(Vector2 acceleration, float speedAhead)
    {
        Rotation = Quaternion.Identity;
        Up = Vector3.UnitY;
        if (acceleration.Y < 0)
            acceleration.Y *= Math.Clamp(speedAhead / 3, 0, 1) * BackwardFactor;
        var strength = acceleration.Length();
        if (strength < .01f)
            return;
        var angle = MathF.Min(MathF.Atan2(strength, 9.81f) * 180 / MathF.PI, MaxAngle);
        Rotation = Rotations.Euler(angle * acceleration.Y / strength, 0, angle * acceleration.X / strength);
        Up = Rotations.Rotate(Vector3.UnitY, Rotation);
    }

    /// <summary>The pelvis after leaning. It stays near the root, or every change of lean would throw the body about.</summary>
    public Vector3 Tilt(Vector3 pelvis) => new(pelvis.X + Up.X * pelvis.Y * .3f, pelvis.Y * Up.Y, pelvis.Z + Up.Z * pelvis.Y * .25f);

    /// <summary>Sideways offset of the feet: in a turn they land outside the body. None while side-stepping.</summary>
    public float FootShift(Vector2 speed) => Up.X * .63f * speed.Y * speed.Y / (speed.LengthSquared() + 1);

    /// <summary>Tilts the trunk over the feet and keeps the head level.</summary>
    public void Apply(SkeletonPose pose, ModelPose upright)
    {
        pose.Pelvis = Tilt(pose.Pelvis);
        pose.Local[0] = Rotation * pose.Local[0];
        var chest = Rotation * upright.Rotation[(int)Bone.Chest];
        var head = upright.Rotation[(int)Bone.Head];
        var neck = Rotations.Nlerp(chest, head, .45f);
        pose.Local[(int)Bone.Neck] = Quaternion.Conjugate(chest) * neck;
        pose.Local[(int)Bone.Head] = Quaternion.Conjugate(neck) * head;
    }
}
