namespace Engine;

/// <summary>Maps simulated parts onto the skeleton. Only rotations and the hips' position are used, so bones keep their length.</summary>
static class RagdollMapping
{
    /// <param name="t">Lerp factor between the last two physics states.</param>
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
        // The pelvis follows the simulated hips rather than the object.
        var hips = ragdoll.Hips;
        var middle = Vector3.Lerp(hips.PreviousPosition, hips.Body!.Position.ToVector(), t);
        var part = hips.Part;
        var toJoint = Rotations.Rotate(Skeleton.At(part.Bone) - part.Center, figure.Rotation[0]);
        pose.Pelvis = Vector3.Lerp(pose.Pelvis, place.FromWorld(middle) + toJoint, MathF.Max(ragdoll.MappingWeight, 1 - ragdoll.PinWeight));
        pose.Local[0] = figure.Rotation[0];
        figure.Joint[0] = pose.Pelvis;
        // Bones between two parts split the bend; leaf bones keep their local rotation.
        figure.Rotation[(int)Bone.Spine] = Rotations.Nlerp(figure.Rotation[0], figure.Rotation[(int)Bone.Chest], .5f);
        figure.Rotation[(int)Bone.Neck] = Rotations.Nlerp(figure.Rotation[(int)Bone.Chest], figure.Rotation[(int)Bone.Head], .45f);
        for (var bone = 1; bone < Skeleton.BoneCount; bone++)
        {
            var parent = Skeleton.Parent[bone];
            if (isSimulated[bone] || bone is (int)Bone.Spine or (int)Bone.Neck)
                pose.Local[bone] = Quaternion.Normalize(Quaternion.Conjugate(figure.Rotation[parent]) * figure.Rotation[bone]);
            else
                figure.Rotation[bone] = figure.Rotation[parent] * pose.Local[bone];
            figure.Joint[bone] = figure.Joint[parent] + Rotations.Rotate(Skeleton.FromParent[bone], figure.Rotation[parent]);
        }
    }
}
