namespace ZentrikFootball;

/// <summary>Finds the player to whom the root of a scene object belongs, without a search.</summary>
public static class AssetCache
{
    static readonly WorldSlot<Dictionary<Transform, PlayerAI>> playerAICache = new();

    public static void CreatePlayerAICache() => playerAICache.Value = [];

    /// <summary>Each may be added once.</summary>
    public static void AddPlayersToPlayerAICache(IEnumerable<PlayerAI> players)
    {
        foreach (var player in players)
            playerAICache.Value!.Add(player.Transform.Root, player);
    }

    /// <summary>Null for a transform that is no player's root.</summary>
    public static PlayerAI? GetPlayerAI(Transform transform) => playerAICache.Value?.GetValueOrDefault(transform);
}
