namespace ZentrikFootball;

/// <summary>What came of reading a saved file, or all files of a franchise slot.</summary>
public enum FileState
{
    Good,
    Missing,
    Damaged,

    /// <summary>It is there but can't be opened at the moment, so nothing is known of its content.</summary>
    Locked,
}
