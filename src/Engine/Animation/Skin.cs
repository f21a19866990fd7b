namespace Engine;

public static class Skin
{
    /// <summary>For each bone the matrix that takes a point of the resting body to where the pose has brought it.</summary>
    /// <param name="place">Where the body lies, as <see cref="IPoseSource.Show"/> says it.</param>
    public static void Stretch(Figure figure, in BodyPlace place, Span<Matrix4x4> bones)
    {
        var toWorld = place.Matrix;
        for (var bone = 0; bone < Body.BoneCount; bone++)
            bones[bone] = Matrix4x4.CreateTranslation(-Body.Joint[bone]) * Matrix4x4.CreateFromQuaternion(figure.Facing[bone])
                * Matrix4x4.CreateTranslation(figure.Joint[bone]) * toWorld;
    }
}
