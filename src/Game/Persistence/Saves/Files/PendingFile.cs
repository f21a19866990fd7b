namespace ZentrikFootball;

/// <summary>A saved record that has not reached the disk yet.</summary>
readonly record struct PendingFile(byte[] Data, bool KeepsBackup);
