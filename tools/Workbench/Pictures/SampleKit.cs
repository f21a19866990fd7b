namespace ZentrikFootball.Workbench;

/// <summary>Dresses men who belong to no roster.</summary>
static class SampleKit
{
    public const int HomeTeam = 0, AwayTeam = 1;

    /// <param name="isHome">Whether he wears the colours of the home team or of its guests.</param>
    /// <param name="weight">Pounds.</param>
    public static void Put(UniformManager body, bool isHome, int number, int weight = 210)
    {
        var uniforms = UniformAssetManager.GetUniformSet(isHome ? HomeTeam : AwayTeam);
        uniforms.LockInUniform(uniforms.GetUniformIndexByName(isHome ? "HOME" : "AWAY"));
        body.SetUniform(
            uniforms, uniforms.GetUniformConfig(uniforms.GetLockedInUniform()),
            uniforms.GetLockedInUniformPiece(UniformPiece.Helmets), uniforms.GetLockedInUniformPiece(UniformPiece.Pants));
        body.SetJersey(uniforms.GetLockedInUniformPiece(UniformPiece.Jerseys), "", number, UniformAssetType.TEMP);
        body.SetSkinTone(1 + number % 4);
        body.HideHelmetVisor();
        body.Get<BodyRig>()!.BoneScales = Physique.Of(weight);
    }
}
