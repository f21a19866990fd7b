namespace ZentrikFootball.Workbench;

/// <param name="Path">Where the clip lies.</param>
/// <param name="Source">Everything that decides how it sounds.</param>
/// <param name="Record">Writes it to the given file.</param>
sealed record PlannedClip(string Path, string Source, Action<string> Record);
