namespace Engine;

public static class Skinning
{
    /// <summary>The skinning matrix of each bone, from the rest pose to world space.</summary>
    /// <param name="place">Where the body lies, as <see cref="IPoseSource.SamplePose"/> says it.</param>
    public static void ComputeMatrices(ModelPose figure, in ModelTransform place, Span<Matrix4x4> bones)
    {
        var toWorld = place.Matrix;
        for (var bone = 0; bone < Skeleton.BoneCount; bone++)
            bones[bone] = Matrix4x4.CreateTranslation(-Skeleton.Joint[bone]) * Matrix4x4.CreateFromQuaternion(figure.Rotation[bone])
                * Matrix4x4.CreateTranslation(figure.Joint[bone]) * toWorld;
    }
}
