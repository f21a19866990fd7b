namespace Engine;

/// <summary>The strength of a falling man: muscles that turn joints towards the animated pose, and pins that pull parts to their place.</summary>
static class RagdollDrive
{
    /// <summary>Radians a second that a joint is turned for each radian that it is off.</summary>
    const float Stiffness = 14;

    /// <summary>Share of the wanted speed that a full muscle or pin gives in one step.</summary>
    const float Strength = .35f, PinStrength = .6f;

    /// <summary>How much of the fall itself is as animated: a man has some say in which side he lands on.</summary>
    const float HipsGuidance = .12f;

    /// <summary>Field units a second at which he still does his best.</summary>
    const float FullEffortSpeed = .5f;

    /// <summary>
    /// Who goes slower than this, in field units a second, with his hips lower than that, lies. A moment later, in seconds, he has sunk
    /// in: flesh doesn't swing on.
    /// </summary>
    const float RestSpeed = .35f, RestHeight = .4f, SettlingTime = .35f;

    public static void Apply(Ragdoll ragdoll, float seconds)
    {
        var speed = ragdoll.Hips.Velocity.Length();
        ragdoll.RestTime = speed < RestSpeed && ragdoll.HipsPosition.Y < RestHeight ? ragdoll.RestTime + seconds : 0;
        var slack = MathF.Min(ragdoll.RestTime / SettlingTime, 1);
        // Who lies still doesn't go on working, or a pile of men would never come to rest.
        var effort = MathF.Min(speed / FullEffortSpeed, 1) * (1 - slack);
        foreach (var muscle in ragdoll.Muscles)
        {
            var body = muscle.Body!;
            (muscle.PreviousPosition, muscle.PreviousRotation) = (body.Position.ToVector(), body.Orientation.ToQuaternion());
            if (!body.IsActive)
                continue;
            body.Damping = (float.Lerp(.004f, .25f, slack), float.Lerp(.05f, .5f, slack));
            var pin = ragdoll.PinWeight * muscle.PinWeight;
            if (pin > 0)
                muscle.Velocity = Vector3.Lerp(muscle.Velocity, (muscle.TargetPosition - muscle.PreviousPosition) / seconds * .5f, pin * PinStrength);
            var strength = ragdoll.MuscleWeight * muscle.MuscleWeight * MathF.Max(effort, pin);
            if (strength == 0)
                continue;
            if (muscle.Parent < 0)
                TurnHips(muscle, MathF.Max(pin * PinStrength, strength * HipsGuidance));
            else
                TurnJoint(ragdoll.Muscles[muscle.Parent], muscle, strength * Strength);
        }
    }

    static void TurnHips(Muscle hips, float strength)
    {
        var spin = hips.Body!.AngularVelocity.ToVector();
        hips.Body.AngularVelocity = Vector3.Lerp(spin, RotationVector(hips.PreviousRotation, hips.TargetRotation) * Stiffness, strength).ToJitter();
    }

    /// <summary>What one side of a joint gains the other loses, each by its weight.</summary>
    static void TurnJoint(Muscle parent, Muscle child, float strength)
    {
        var (above, below) = (parent.Body!, child.Body!);
        var target = above.Orientation.ToQuaternion() * Quaternion.Conjugate(parent.TargetRotation) * child.TargetRotation;
        var (spinAbove, spinBelow) = (above.AngularVelocity.ToVector(), below.AngularVelocity.ToVector());
        var change = (RotationVector(below.Orientation.ToQuaternion(), target) * Stiffness - (spinBelow - spinAbove)) * strength;
        var massRatio = parent.Part.Mass / (parent.Part.Mass + child.Part.Mass);
        below.AngularVelocity = (spinBelow + change * massRatio).ToJitter();
        above.AngularVelocity = (spinAbove - change * (1 - massRatio)).ToJitter();
    }

    /// <summary>The turn from one facing to another, as an axis as long as its angle in radians.</summary>
    public static Vector3 RotationVector(Quaternion from, Quaternion to)
    {
        var delta = to * Quaternion.Conjugate(from);
        if (delta.W < 0)
            delta = -delta;
        var axis = new Vector3(delta.X, delta.Y, delta.Z);
        var sine = axis.Length();
        return sine < 1e-5f ? default : axis * (2 * MathF.Atan2(sine, delta.W) / sine);
    }
}
