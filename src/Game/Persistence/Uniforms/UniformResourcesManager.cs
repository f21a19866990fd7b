namespace ZentrikFootball;

/// <summary>
/// The uniforms of the teams that came with the game. The bundle "teamuniforms/team_" and the team's index holds a text for each
/// uniform, read in the order of the files' names ("HOME" first, "AWAY" second), and the pieces they name.
/// </summary>
public static class UniformResourcesManager
{
    public static UniformSet LoadUniformSet(int teamIndex)
    {
        var bundle = World.Current.Assets.LoadBundle($"teamuniforms/team_{teamIndex}");
        var texts = bundle?.Names<string>().Select(name => ($"{bundle.Name}/{name}", bundle.Get<string>(name) ?? ""));
        return new(texts ?? [], bundle?.All<Picture>().Select(static piece => (piece.Name, (Picture?)piece)) ?? [], teamIndex);
    }

    /// <summary>A bundle with a single uniform of a team.</summary>
    public static Bundle? LoadUniformBundle(int teamIndex) => World.Current.Assets.LoadBundle($"teamuniforms/team_{teamIndex}_uniform");

    /// <summary>Uniforms are unloaded together, whichever team asks; those in use stay.</summary>
    public static void UnloadUniform(int teamIndex) => World.Current.Assets.UnloadUnused();
}
