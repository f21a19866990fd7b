namespace Engine;

/// <summary>
/// Drives a simulated ragdoll: muscles rotate joints towards the animated pose, pins pull parts to their animated positions.
/// </summary>
static class RagdollDrive
{
    /// <summary>Target angular speed per radian of error.</summary>
    const float Stiffness = 14;

    /// <summary>Fraction of the target velocity that a full muscle or pin applies in one step.</summary>
    const float Strength = .35f, PinStrength = .6f;

    /// <summary>How strongly the hips follow the animated fall, so that the clip influences which side he lands on.</summary>
    const float HipsGuidance = .12f;

    /// <summary>Hip speed from which muscles work at full strength.</summary>
    const float FullEffortSpeed = .5f;

    /// <summary>A body slower and lower than this is at rest; its damping then ramps up over the settling time.</summary>
    const float RestSpeed = .35f, RestHeight = .4f, SettlingTime = .35f;

    /// <summary>Seconds at rest from which each step is undone, or tangled limbs would keep pushing a body along the ground.</summary>
    const float FreezeTime = 1;

    public static void Apply(Ragdoll ragdoll, float seconds)
    {
        var speed = ragdoll.Hips.Velocity.Length();
        ragdoll.RestTime = speed < RestSpeed && ragdoll.HipsPosition.Y < RestHeight ? ragdoll.RestTime + seconds : 0;
        var slack = MathF.Min(ragdoll.RestTime / SettlingTime, 1);
        // Muscles relax at rest, or a pile of ragdolls would never go to sleep.
        var effort = MathF.Min(speed / FullEffortSpeed, 1) * (1 - slack);
        foreach (var muscle in ragdoll.Muscles)
        {
            var body = muscle.Body!;
            if (ragdoll.RestTime > FreezeTime && ragdoll.PinWeight == 0 && body.IsActive)
            {
                body.Position = muscle.PreviousPosition.ToJitter();
                body.Orientation = muscle.PreviousRotation.ToJitter();
            }
            muscle.PreviousPosition = body.Position.ToVector();
            muscle.PreviousRotation = body.Orientation.ToQuaternion();
            if (!body.IsActive)
                continue;
            body.Damping = (float.Lerp(.004f, .25f, slack), float.Lerp(.05f, .5f, slack));
            var pin = ragdoll.PinWeight * muscle.PinWeight;
            if (pin > 0)
                muscle.Velocity = Vector3.Lerp(muscle.Velocity, (muscle.TargetPosition - muscle.PreviousPosition) / seconds * .5f,
                    pin * PinStrength);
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
        hips.Body.AngularVelocity =
            Vector3.Lerp(spin, RotationVector(hips.PreviousRotation, hips.TargetRotation) * Stiffness, strength).ToJitter();
    }

    /// <summary>Applies equal and opposite changes of angular velocity, split by mass.</summary>
    static void TurnJoint(Muscle parent, Muscle child, float strength)
    {
        var above = parent.Body!;
        var below = child.Body!;
        var target = above.Orientation.ToQuaternion() * Quaternion.Conjugate(parent.TargetRotation) * child.TargetRotation;
        var spinAbove = above.AngularVelocity.ToVector();
        var spinBelow = below.AngularVelocity.ToVector();
        var change = (RotationVector(below.Orientation.ToQuaternion(), target) * Stiffness - (spinBelow - spinAbove)) * strength;
        var massRatio = parent.Part.Mass / (parent.Part.Mass + child.Part.Mass);
        below.AngularVelocity = (spinBelow + change * massRatio).ToJitter();
        above.AngularVelocity = (spinAbove - change * (1 - massRatio)).ToJitter();
    }

    /// <summary>The rotation between two orientations, as an axis scaled by its angle in radians.</summary>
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
