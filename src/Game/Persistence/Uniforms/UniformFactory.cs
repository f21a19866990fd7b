namespace ZentrikFootball;

/// <summary>Keeps the jerseys that were painted for the players of both sides of a match.</summary>
public sealed class UniformFactory : IWorldSystem
{
    readonly Dictionary<string, Picture> userTeamJerseys = [], compTeamJerseys = [];

    /// <param name="playerNameNumber">The name, directly followed by the number.</param>
    public Picture? GetSavedJersey(string playerNameNumber, UniformAssetType type) => JerseysOf(type)?.GetValueOrDefault(playerNameNumber);

    /// <summary>The first jersey under a name stays.</summary>
    public void SaveToJerseyCache(string playerNameNumber, Picture jerseyTexture, UniformAssetType type) =>
        JerseysOf(type)?.TryAdd(playerNameNumber, jerseyTexture);

    public void ClearSavedJerseys()
    {
        userTeamJerseys.Clear();
        compTeamJerseys.Clear();
    }

    Dictionary<string, Picture>? JerseysOf(UniformAssetType type) => type switch
    {
        UniformAssetType.USER => userTeamJerseys,
        UniformAssetType.COMP => compTeamJerseys,
        _ => null,
    };
}
