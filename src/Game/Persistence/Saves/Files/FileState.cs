namespace ZentrikFootball;

/// <summary>What came of reading a saved file, or all files of a franchise slot.</summary>
public enum FileState
{
    Good,
    Missing,
    Damaged,

    /// <summary>A newer version of the game wrote it. It is left as it is.</summary>
    Newer,

    /// <summary>It is there but can't be opened at the moment, so nothing is known of its content.</summary>
    Locked,
}
