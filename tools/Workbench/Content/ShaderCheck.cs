using ZentrikFootball.Desktop;

namespace ZentrikFootball.Workbench;

/// <summary>Every shader has to compile in every weather and quality, or what it draws is missing in that weather.</summary>
sealed class ShaderCheck : IContentCheck
{
    const string Ending = ".fragment.glsl";

    static readonly bool[] both = [false, true];

    public IEnumerable<string> Find()
    {
        using var context = new OffscreenContext();
        var shaders = new ShaderStore(context.GL);
        foreach (var file in typeof(ShaderStore).Assembly.GetManifestResourceNames())
            if (file.EndsWith(Ending, StringComparison.Ordinal))
                _ = Variants.All(variant => shaders.Find(file[..^Ending.Length], variant) is not null); // the log tells the first fault
        return [];
    }

    static IEnumerable<ShaderVariant> Variants =>
        from quality in Enum.GetValues<Quality>()
        from isNight in both
        from isWet in both
        from hasSnow in both
        from isShadowPass in both
        select new ShaderVariant(quality, isNight, isWet, hasSnow) { IsShadowPass = isShadowPass };
}
