namespace ZentrikFootball;

/// <summary>
/// The files of one franchise. Every save keeps the one before it as a backup, and when a file is damaged or lost the backup takes
/// the place of all five, so that records of different moments never meet.
/// </summary>
sealed class FranchiseSlot
{
    readonly SavedRecords records;
    readonly string slot;

    /// <summary>In the order of <see cref="FranchiseSave.All"/>.</summary>
    readonly string[] files;

    public FranchiseSlot(SavedRecords records, string slot, string[] files)
    {
        this.records = records;
        this.slot = slot;
        this.files = files;
    }

    /// <summary>Whether any file of it is there, readable or not.</summary>
    public bool Exists => BackupsAndFiles.Any(records.Has);

    IEnumerable<string> BackupsAndFiles => files.Select(static file => file + SaveFolder.BackupSuffix).Concat(files);

    /// <param name="save">Null unless the result is <see cref="FileState.Good"/>.</param>
    public FileState Read(out FranchiseSave? save)
    {
        var state = ReadSet("", out save);
        if (state is FileState.Good or FileState.Locked or FileState.Newer)
            return state;
        var backupState = ReadSet(SaveFolder.BackupSuffix, out save);
        if (save is not null)
            Restore(save);
        return backupState == FileState.Missing ? state : backupState;
    }

    public void Write(FranchiseSave save) => records.Write([.. files.Zip(save.All)], keepBackup: true);

    /// <summary>The backup goes first, or an interrupted deletion would bring it back.</summary>
    public void Delete() => records.Delete([.. BackupsAndFiles]);

    /// <summary>With all five files out of the way, the save that follows leaves the backup as it is.</summary>
    void Restore(FranchiseSave backup)
    {
        foreach (var file in files)
            records.SetAside(file);
        Write(backup);
        records.Notify($"The last save of franchise {slot} was damaged, so the save before it has been restored.");
    }

    FileState ReadSet(string suffix, out FranchiseSave? save)
    {
        save = null;
        FileState[] states =
        [
            records.TryRead(files[0] + suffix, out SGD_FranchiseData? data),
            records.TryRead(files[1] + suffix, out SGD_DepthChart? depthCharts),
            records.TryRead(files[2] + suffix, out SGD_TeamRosters? rosters),
            records.TryRead(files[3] + suffix, out SGD_TeamSeasonStats? teamStats),
            records.TryRead(files[4] + suffix, out SGD_PlayerStats? playerStats),
        ];
        if (states.Contains(FileState.Locked))
            return FileState.Locked;
        if (states.Contains(FileState.Newer))
            return FileState.Newer;
        if (states.All(static state => state == FileState.Missing))
            return FileState.Missing;
        if (states.Any(static state => state != FileState.Good))
            return FileState.Damaged;
        save = new(data!, depthCharts!, rosters!, teamStats!, playerStats!);
        return FileState.Good;
    }
}
