namespace ZentrikFootball;

/// <summary>Dresses men who belong to no roster.</summary>
public static class PracticeKit
{
    /// <param name="team">0 or 1: the two sides of a practice.</param>
    /// <param name="weight">Pounds.</param>
    public static void Put(UniformManager body, int team, int number, int weight = 210)
    {
        body.SetUniform(
            UniformResourcesManager.LoadUniformSet(team), new UniformConfig { NumberFillColor = "255, 255, 255", NumberOutline1Color = "20, 20, 24" }, 0, 0);
        body.SetJersey(1, "", number, UniformAssetType.TEMP);
        body.SetSkinTone(1 + number % 4);
        body.HideHelmetVisor();
        body.Get<BodyRig>()!.Build = Physique.Of(weight);
    }
}
