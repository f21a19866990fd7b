namespace Engine;

/// <summary>Bends an upright body's chest, head and arms away from other bodies, without simulation. The lighter part moves more.</summary>
static class RagdollYield
{
    /// <summary>Bodies further apart than this can't touch.</summary>
    const float Range = 1.1f;

    /// <summary>Exponential rate, per second, at which limbs are displaced and recover.</summary>
    const float Responsiveness = 22;

    /// <summary>Degrees.</summary>
    const float MaxBendAngle = 30;

    /// <summary>Metres. Smaller displacements are invisible and skipped.</summary>
    const float MinPush = .002f;

    /// <summary>Modifies the animated pose of a body that is not simulated.</summary>
    public static void Apply(Ragdoll ragdoll, UprightBody body, ReadOnlySpan<UprightBody> bodies, SkeletonPose pose, ModelPose figure,
        in ModelTransform place, float seconds)
    {
        var t = 1 - MathF.Exp(-Responsiveness * seconds);
        // Parents come before their children.
        for (var i = 0; i < ragdoll.Muscles.Length; i++)
        {
            var muscle = ragdoll.Muscles[i];
            if (muscle.Group is not (MuscleGroup.Spine or MuscleGroup.Head or MuscleGroup.Arm or MuscleGroup.Hand))
                continue;
            var looseness = Math.Clamp(2 * ragdoll.MappingWeight, 0, 1) * (1 - muscle.PinWeight);
            var (at, push) = looseness > 0 ? FindPush(muscle.Part, body, bodies, figure, place) : (muscle.PushPoint, default);
            muscle.Push = Vector3.Lerp(muscle.Push, push * looseness, t);
            var isBent = muscle.Push.LengthSquared() > MinPush * MinPush;
            // Of two bodies that press on a limb now one, now the other is the nearer.
            if (push != default)
                muscle.PushPoint = isBent ? Vector3.Lerp(muscle.PushPoint, at, t) : at;
            if (isBent)
                Bend(muscle, pose, figure);
        }
    }

    /// <summary>The point and depenetration vector of the deepest overlap with another body, in model space.</summary>
    static (Vector3 At, Vector3 Push) FindPush(BoneCollider part, UprightBody body, ReadOnlySpan<UprightBody> bodies, ModelPose figure,
        in ModelTransform place)
    {
        var from = place.ToWorld(figure.TransformPoint(part.Bone, part.From));
        var to = place.ToWorld(figure.TransformPoint(part.Bone, part.To));
        var middle = (from + to) / 2;
        var radius = part.Radius * place.Scale;
        var boundingRadius = Vector3.Distance(from, to) / 2 + radius;
        var deepest = 0f;
        var point = middle;
        var normal = Vector3.Zero;
        foreach (var other in bodies)
        {
            if (other == body || Vector3.DistanceSquared(other.Transform.Position, body.Transform.Position) > Range * Range)
                continue;
            var spheres = other.Spheres;
            for (var i = 0; i < spheres.Length; i++)
            {
                var near = spheres[i].W + boundingRadius;
                if (Vector3.DistanceSquared(spheres[i].AsVector3(), middle) > near * near)
                    continue;
                var (start, end) = other.Segment(i);
                var (mine, theirs) = Segments.Closest(from, to, start, end);
                var apart = mine - theirs;
                var distance = apart.Length();
                var massRatio = other.Parts[i].Mass / (part.Mass + other.Parts[i].Mass);
                var depth = (radius + other.Parts[i].Radius * other.Scale - distance) * massRatio;
                if (depth > deepest && distance > 1e-4f)
                {
                    deepest = depth;
                    point = mine;
                    normal = apart / distance;
                }
            }
        }
        return deepest == 0 ? default : (place.FromWorld(point), place.FromWorld(place.Position + normal * deepest));
    }

    static void Bend(Muscle muscle, SkeletonPose pose, ModelPose figure)
    {
        var bone = muscle.Part.Bone;
        switch (muscle.Group)
        {
            case MuscleGroup.Hand:
                BodyIK.BendArm(pose, figure, bone == Bone.LeftForearm ? Side.Left : Side.Right, figure.At(bone + 1) + muscle.Push);
                break;
            case MuscleGroup.Spine:
                // Split between waist and chest.
                var turn = TurnFor(muscle.PushPoint - figure.At(Bone.Spine), muscle.Push / 2);
                TurnBone(pose, figure, Bone.Spine, turn);
                TurnBone(pose, figure, Bone.Chest, turn);
                break;
            default:
                TurnBone(pose, figure, bone, TurnFor(muscle.PushPoint - figure.At(bone), muscle.Push));
                break;
        }
    }

    /// <summary>The smallest rotation about a joint that displaces a point (relative to the joint) by the given push.</summary>
    static Quaternion TurnFor(Vector3 point, Vector3 push)
    {
        var axis = Vector3.Cross(point, push) / MathF.Max(point.LengthSquared(), .01f);
        var angle = axis.Length();
        if (angle < 1e-5f)
            return Quaternion.Identity;
        return Rotations.AxisAngle(axis / angle, MathF.Min(float.RadiansToDegrees(angle), MaxBendAngle));
    }

    static void TurnBone(SkeletonPose pose, ModelPose figure, Bone bone, Quaternion turn)
    {
        var parent = figure.Rotation[Skeleton.Parent[(int)bone]];
        pose.Local[(int)bone] = Quaternion.Normalize(Quaternion.Conjugate(parent) * turn * figure.Rotation[(int)bone]);
        figure.Update(pose, bone);
    }
}
