namespace Engine;

/// <summary>The skeleton shared by all renderers of one body. It is posed by the nearest pose source on this object or a parent.</summary>
public sealed class BodyRig : Component
{
    readonly SkeletonPose pose = new();
    readonly ModelPose figure = new();
    IPoseSource? source;

    /// <summary>Scale of the mesh around each bone, so that one model yields slim and heavy players.</summary>
    public Vector3[]? BoneScales { get; set; }

    /// <summary>A background character, skipped at low quality.</summary>
    public bool IsExtra { get; set; }

    /// <summary>Computes the skinning matrices, from bind pose to world space.</summary>
    /// <param name="blend">Interpolation factor between the last two logic frames, 0 to 1.</param>
    public void GetBones(float blend, Span<Matrix4x4> bones)
    {
        source ??= SceneObject.InParents<IPoseSource>() ?? throw new InvalidOperationException($"{this} has no pose source.");
        var place = source.SamplePose(blend, pose);
        figure.Update(pose);
        Skinning.ComputeMatrices(figure, place, bones);
        if (BoneScales is not { } scales)
            return;
        for (var bone = 0; bone < bones.Length; bone++)
        {
            var joint = Skeleton.Joint[bone];
            bones[bone] = Matrix4x4.CreateScale(scales[bone], joint) * bones[bone];
        }
    }
}
