namespace Engine;

/// <summary>
/// How a man on his feet gives way where others press on him: his chest turns aside, his arms bend round them. He needs no simulation
/// for it. What presses on him is where others stand and how they hold themselves; the lighter side moves more.
/// </summary>
static class RagdollYield
{
    /// <summary>Field units between two men, beyond which no part of one reaches the other.</summary>
    const float Range = 1.1f;

    /// <summary>Shares of the way in a second: how fast limbs are pushed off and come back.</summary>
    const float Responsiveness = 22;

    /// <summary>Degrees by which a single joint gives way at most.</summary>
    const float MaxRootYaw = 30;

    /// <summary>A push in metres that nobody sees.</summary>
    const float MinPush = .002f;

    /// <summary>To be called for a man who stands, with the pose that his movements give him.</summary>
    public static void Apply(Ragdoll ragdoll, UprightBody body, ReadOnlySpan<UprightBody> bodies, SkeletonPose pose, ModelPose figure, in ModelTransform place, float seconds)
    {
        var change = 1 - MathF.Exp(-Responsiveness * seconds);
        // The chest comes before what hangs on it.
        for (var i = 0; i < ragdoll.Muscles.Length; i++)
        {
            var muscle = ragdoll.Muscles[i];
            if (muscle.Group is not (MuscleGroup.Spine or MuscleGroup.Head or MuscleGroup.Arm or MuscleGroup.Hand))
                continue;
            var looseness = Math.Clamp(2 * ragdoll.MappingWeight, 0, 1) * (1 - muscle.PinWeight);
            var (at, push) = looseness > 0 ? FindPush(muscle.Part, body, bodies, figure, place) : (muscle.PushPoint, default);
            muscle.Push = Vector3.Lerp(muscle.Push, push * looseness, change);
            if (push != default)
                muscle.PushPoint = at;
            if (muscle.Push.LengthSquared() > MinPush * MinPush)
                Bend(muscle, pose, figure);
        }
    }

    /// <summary>The deepest that anybody's part is in this one, as the way that leads out of it: in the body's own metres.</summary>
    static (Vector3 At, Vector3 Push) FindPush(BoneCollider part, UprightBody body, ReadOnlySpan<UprightBody> bodies, ModelPose figure, in ModelTransform place)
    {
        var (from, to) = (place.ToWorld(figure.TransformPoint(part.Bone, part.From)), place.ToWorld(figure.TransformPoint(part.Bone, part.To)));
        var (middle, radius) = ((from + to) / 2, part.Radius * place.Scale);
        var boundingRadius = Vector3.Distance(from, to) / 2 + radius;
        var (deepest, point, normal) = (0f, middle, Vector3.Zero);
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
                    (deepest, point, normal) = (depth, mine, apart / distance);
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
                // Half of it is in the waist.
                var turn = TurnFor(muscle.PushPoint - figure.At(Bone.Spine), muscle.Push / 2);
                TurnBone(pose, figure, Bone.Spine, turn);
                TurnBone(pose, figure, Bone.Chest, turn);
                break;
            default:
                TurnBone(pose, figure, bone, TurnFor(muscle.PushPoint - figure.At(bone), muscle.Push));
                break;
        }
    }

    /// <summary>The smallest turn about a joint that moves a point, seen from there, by so much.</summary>
    static Quaternion TurnFor(Vector3 point, Vector3 push)
    {
        var axis = Vector3.Cross(point, push) / MathF.Max(point.LengthSquared(), .01f);
        var angle = axis.Length();
        return angle < 1e-5f ? Quaternion.Identity : Rotations.AxisAngle(axis / angle, MathF.Min(angle * 180 / MathF.PI, MaxRootYaw));
    }

    static void TurnBone(SkeletonPose pose, ModelPose figure, Bone bone, Quaternion turn)
    {
        var parent = figure.Rotation[Skeleton.Parent[(int)bone]];
        pose.Local[(int)bone] = Quaternion.Normalize(Quaternion.Conjugate(parent) * turn * figure.Rotation[(int)bone]);
        figure.Update(pose, bone);
    }
}
