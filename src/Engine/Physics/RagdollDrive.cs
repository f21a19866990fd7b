namespace Engine;

/// <summary>The strength of a falling man: muscles that turn joints towards the animated pose, and pins that pull parts to their place.</summary>
static class RagdollDrive
{
    /// <summary>Radians a second that a joint is turned for each radian that it is off.</summary>
    const float Speed = 14;

    /// <summary>Share of the wanted speed that a full muscle or pin gives in one step.</summary>
    const float Strength = .35f, PinStrength = .6f;

    /// <summary>How much of the fall itself is as animated: a man has some say in which side he lands on.</summary>
    const float Guidance = .12f;

    /// <summary>Field units a second at which he still does his best.</summary>
    const float Lively = .5f;

    /// <summary>
    /// Who goes slower than this, in field units a second, with his hips lower than that, lies. A moment later, in seconds, he has sunk
    /// in: flesh doesn't swing on.
    /// </summary>
    const float Still = .35f, Low = .4f, SettlingTime = .35f;

    public static void Apply(Ragdoll ragdoll, float seconds)
    {
        var speed = ragdoll.Hips.Velocity.Length();
        ragdoll.Stillness = speed < Still && ragdoll.HipsPosition.Y < Low ? ragdoll.Stillness + seconds : 0;
        var slack = MathF.Min(ragdoll.Stillness / SettlingTime, 1);
        // Who lies still doesn't go on working, or a pile of men would never come to rest.
        var effort = MathF.Min(speed / Lively, 1) * (1 - slack);
        foreach (var muscle in ragdoll.Muscles)
        {
            var body = muscle.Body!;
            (muscle.PositionBefore, muscle.OrientationBefore) = (body.Position.ToVector(), body.Orientation.ToQuaternion());
            if (!body.IsActive)
                continue;
            body.Damping = (float.Lerp(.004f, .25f, slack), float.Lerp(.05f, .5f, slack));
            var pin = ragdoll.PinWeight * muscle.PinWeight;
            if (pin > 0)
                muscle.Velocity = Vector3.Lerp(muscle.Velocity, (muscle.Wanted - muscle.PositionBefore) / seconds * .5f, pin * PinStrength);
            var strength = ragdoll.MuscleWeight * muscle.MuscleWeight * MathF.Max(effort, pin);
            if (strength == 0)
                continue;
            if (muscle.Parent < 0)
                TurnHips(muscle, MathF.Max(pin * PinStrength, strength * Guidance));
            else
                TurnJoint(ragdoll.Muscles[muscle.Parent], muscle, strength * Strength);
        }
    }

    static void TurnHips(Muscle hips, float strength)
    {
        var spin = hips.Body!.AngularVelocity.ToVector();
        hips.Body.AngularVelocity = Vector3.Lerp(spin, Way(hips.OrientationBefore, hips.WantedFacing) * Speed, strength).ToJitter();
    }

    /// <summary>What one side of a joint gains the other loses, each by its weight.</summary>
    static void TurnJoint(Muscle parent, Muscle child, float strength)
    {
        var (above, below) = (parent.Body!, child.Body!);
        var wanted = above.Orientation.ToQuaternion() * Quaternion.Conjugate(parent.WantedFacing) * child.WantedFacing;
        var (spinAbove, spinBelow) = (above.AngularVelocity.ToVector(), below.AngularVelocity.ToVector());
        var change = (Way(below.Orientation.ToQuaternion(), wanted) * Speed - (spinBelow - spinAbove)) * strength;
        var share = parent.Part.Mass / (parent.Part.Mass + child.Part.Mass);
        below.AngularVelocity = (spinBelow + change * share).ToJitter();
        above.AngularVelocity = (spinAbove - change * (1 - share)).ToJitter();
    }

    /// <summary>The turn from one facing to another, as an axis as long as its angle in radians.</summary>
    public static Vector3 Way(Quaternion from, Quaternion to)
    {
        var turn = to * Quaternion.Conjugate(from);
        if (turn.W < 0)
            turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        var sine = axis.Length();
        return sine < 1e-5f ? default : axis * (2 * MathF.Atan2(sine, turn.W) / sine);
    }
}
