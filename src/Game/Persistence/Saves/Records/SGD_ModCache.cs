namespace ZentrikFootball;

/// <summary>The mod folders of the last scan.</summary>
public sealed class SGD_ModCache : SavedGameData
{
    public bool isCacheValid;

    public string[] ModFolders { get; set; } = [];

    public void InvalidateCache() => isCacheValid = false;
}
