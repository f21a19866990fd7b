namespace Engine;

/// <summary>The bones that all renderers of one body follow. Who moves them is the nearest pose source here or above.</summary>
public sealed class BodyRig : Component
{
    readonly SkeletonPose pose = new();
    readonly ModelPose figure = new();
    IPoseSource? source;

    /// <summary>
    /// How much wider, higher and deeper than the model the flesh on each bone is, so that one model makes slim and heavy men.
    /// </summary>
    public Vector3[]? BoneScales { get; set; }

    /// <summary>He only fills the scene, and is left out at low quality.</summary>
    public bool IsExtra { get; set; }

    /// <summary>For each bone the matrix that takes its part of the resting body to the world.</summary>
    /// <param name="blend">How far between the last two frames, 0 to 1.</param>
    public void GetBones(float blend, Span<Matrix4x4> bones)
    {
        source ??= SceneObject.InParents<IPoseSource>() ?? throw new InvalidOperationException($"{this} has nobody who moves it.");
        var place = source.SamplePose(blend, pose);
        figure.Update(pose);
        Skinning.ComputeMatrices(figure, place, bones);
        if (BoneScales is not { } scales)
            return;
        for (var bone = 0; bone < bones.Length; bone++)
        {
            var joint = Skeleton.Joint[bone];
            bones[bone] = Matrix4x4.CreateTranslation(-joint) * Matrix4x4.CreateScale(scales[bone]) * Matrix4x4.CreateTranslation(joint) * bones[bone];
        }
    }
}
