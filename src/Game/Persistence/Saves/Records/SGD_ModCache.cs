using MemoryPack;

namespace ZentrikFootball;

/// <summary>The mod folders of the last scan.</summary>
[MemoryPackable(GenerateType.VersionTolerant, SerializeLayout.Sequential)]
public sealed partial class SGD_ModCache
{
    public bool isCacheValid;

    public string[] ModFolders { get; set; } = [];

    public void InvalidateCache() => isCacheValid = false;
}
