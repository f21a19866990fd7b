namespace Engine;

/// <summary>
/// From simulated parts back to a pose. Only directions are taken over, and the place of the hips: bones keep their length, whatever
/// pulls at them.
/// </summary>
static class RagdollMapping
{
    /// <param name="t">How much of the last physics step has been shown.</param>
    public static void Apply(Ragdoll ragdoll, SkeletonPose pose, ModelPose figure, in ModelTransform place, float t)
    {
        Span<Quaternion> animated = stackalloc Quaternion[Skeleton.BoneCount];
        figure.Rotation.CopyTo(animated);
        Span<bool> isSimulated = stackalloc bool[Skeleton.BoneCount];
        foreach (var muscle in ragdoll.Muscles)
        {
            var bone = (int)muscle.Part.Bone;
            var facing = place.FromWorld(Rotations.Nlerp(muscle.PreviousRotation, muscle.Body!.Orientation.ToQuaternion(), t));
            figure.Rotation[bone] = Rotations.Nlerp(animated[bone], facing, ragdoll.MappingWeight);
            isSimulated[bone] = true;
        }
        // He no longer hangs on the player object but lies where he fell.
        var hips = ragdoll.Hips;
        var middle = Vector3.Lerp(hips.PreviousPosition, hips.Body!.Position.ToVector(), t);
        var part = hips.Part;
        var toJoint = Vector3.Transform(Skeleton.At(part.Bone) - (part.From + part.To) / 2, figure.Rotation[0]);
        pose.Pelvis = Vector3.Lerp(pose.Pelvis, place.FromWorld(middle) + toJoint, MathF.Max(ragdoll.MappingWeight, 1 - ragdoll.PinWeight));
        (pose.Local[0], figure.Joint[0]) = (figure.Rotation[0], pose.Pelvis);
        // Bones between two parts share the bend; those further out keep theirs.
        figure.Rotation[(int)Bone.Spine] = Rotations.Nlerp(figure.Rotation[0], figure.Rotation[(int)Bone.Chest], .5f);
        figure.Rotation[(int)Bone.Neck] = Rotations.Nlerp(figure.Rotation[(int)Bone.Chest], figure.Rotation[(int)Bone.Head], .45f);
        for (var bone = 1; bone < Skeleton.BoneCount; bone++)
        {
            var parent = Skeleton.Parent[bone];
            if (isSimulated[bone] || bone is (int)Bone.Spine or (int)Bone.Neck)
                pose.Local[bone] = Quaternion.Normalize(Quaternion.Conjugate(figure.Rotation[parent]) * figure.Rotation[bone]);
            else
                figure.Rotation[bone] = figure.Rotation[parent] * pose.Local[bone];
            figure.Joint[bone] = figure.Joint[parent] + Vector3.Transform(Skeleton.FromParent[bone], figure.Rotation[parent]);
        }
    }
}
