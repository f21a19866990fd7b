namespace Engine;

/// <summary>
/// From simulated parts back to a pose. Only directions are taken over, and the place of the hips: bones keep their length, whatever
/// pulls at them.
/// </summary>
static class RagdollMapping
{
    /// <param name="share">How much of the last physics step has been shown.</param>
    public static void Apply(Ragdoll ragdoll, SkeletonPose pose, Figure figure, in BodyPlace place, float share)
    {
        Span<Quaternion> animated = stackalloc Quaternion[Body.BoneCount];
        figure.Facing.CopyTo(animated);
        Span<bool> isSimulated = stackalloc bool[Body.BoneCount];
        foreach (var muscle in ragdoll.Muscles)
        {
            var bone = (int)muscle.Part.Bone;
            var facing = place.FromWorld(Turn.Mix(muscle.OrientationBefore, muscle.Body!.Orientation.ToQuaternion(), share));
            figure.Facing[bone] = Turn.Mix(animated[bone], facing, ragdoll.MappingWeight);
            isSimulated[bone] = true;
        }
        // He no longer hangs on the player object but lies where he fell.
        var hips = ragdoll.Hips;
        var middle = Vector3.Lerp(hips.PositionBefore, hips.Body!.Position.ToVector(), share);
        var part = hips.Part;
        var toJoint = Vector3.Transform(Body.At(part.Bone) - (part.From + part.To) / 2, figure.Facing[0]);
        pose.Pelvis = Vector3.Lerp(pose.Pelvis, place.FromWorld(middle) + toJoint, MathF.Max(ragdoll.MappingWeight, 1 - ragdoll.PinWeight));
        (pose.Local[0], figure.Joint[0]) = (figure.Facing[0], pose.Pelvis);
        // Bones between two parts share the bend; those further out keep theirs.
        figure.Facing[(int)Bone.Spine] = Turn.Mix(figure.Facing[0], figure.Facing[(int)Bone.Chest], .5f);
        figure.Facing[(int)Bone.Neck] = Turn.Mix(figure.Facing[(int)Bone.Chest], figure.Facing[(int)Bone.Head], .45f);
        for (var bone = 1; bone < Body.BoneCount; bone++)
        {
            var parent = Body.Parent[bone];
            if (isSimulated[bone] || bone is (int)Bone.Spine or (int)Bone.Neck)
                pose.Local[bone] = Quaternion.Normalize(Quaternion.Conjugate(figure.Facing[parent]) * figure.Facing[bone]);
            else
                figure.Facing[bone] = figure.Facing[parent] * pose.Local[bone];
            figure.Joint[bone] = figure.Joint[parent] + Vector3.Transform(Body.FromParent[bone], figure.Facing[parent]);
        }
    }
}
