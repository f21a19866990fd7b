using System;
using System.IO;

namespace ZentrikFootball;

/// <summary>
/// Reads and writes records. A record is taken as it stands when it is saved; all that are saved within one frame reach the disk
/// together at its end. What can't be written stays pending, is read back from memory, and is tried again with the next save.
/// Without a data folder everything stays pending.
/// </summary>
public sealed class SavedRecords : IWorldSystem, IDisposable
{
    const string DiskIsFull = "Your game can't be saved: the disk is full.";
    const string CantSave = "Your game can't be saved: its files are in use, or their folder is write-protected.";
    const string CantOverwrite = "A change was not saved, because the file that it would replace could not be read.";
    const string CantDelete = "A saved file could not be deleted.";
    const string CantReplaceNewer = "A change was not saved, because a newer version of the game wrote the file.";
    const string CantDeleteNewer = "Files that a newer version of the game saved are not deleted.";

    readonly Dictionary<string, PendingFile> pending = [];

    /// <summary>Files that could not be read. What the game holds in their place must never replace them.</summary>
    readonly HashSet<string> unread = [];
    readonly MemoryStream packBuffer = new();
    readonly SaveFolder? folder;
    bool hasNewSaves;
    string? notice;

    public SavedRecords()
    {
        if (World.Current.Options.DataFolder is not { } root)
            return;
        folder = new(root);
        Try(folder.Open, "The data folder can't be opened", CantSave);
    }

    /// <summary>Only one copy of the game may use a data folder; another one writes nothing there.</summary>
    public bool IsUsedByAnotherCopy => folder?.IsOwnedByAnotherProcess == true;

    /// <summary>Something that was saved has not reached the disk, and would be lost if the program ended now.</summary>
    public bool HasUnwritten => folder is not null && pending.Count > 0;

    /// <summary>Writes what was saved since the last time, without waiting for the end of the frame.</summary>
    public void Flush()
    {
        if (folder is null || !hasNewSaves)
            return;
        hasNewSaves = false;
        if (pending.Count > 0 && Try(() => folder.Write(pending), "Saving failed, and the files stay as they were", CantSave))
            pending.Clear();
    }

    /// <summary>Also tries again what could not be written before.</summary>
    /// <returns>Whether nothing is left.</returns>
    public bool WriteAll()
    {
        hasNewSaves = true;
        Flush();
        return !HasUnwritten;
    }

    public void EndFrame()
    {
        Flush();
        if (notice is not null)
            SaveNotice.Show(notice);
        notice = null;
    }

    public void Dispose()
    {
        WriteAll();
        folder?.Dispose();
    }

    /// <summary>Null when there is no such file or it can't be read; a damaged one is set aside.</summary>
    internal T? Read<T>(string name) where T : SavedGameData
    {
        switch (TryRead(name, out T? record))
        {
            case FileState.Damaged:
                SetAside(name);
                Notify($"The saved file {Path.GetFileName(name)} was damaged and has been set aside.");
                break;
            case FileState.Newer:
                Notify($"The saved file {Path.GetFileName(name)} is of a newer version of the game, and is left as it is.");
                break;
        }
        return record;
    }

    /// <summary>Leaves the file where it is, whatever its state.</summary>
    internal FileState TryRead<T>(string name, out T? record) where T : SavedGameData
    {
        record = null;
        var data = pending.GetValueOrDefault(name).Data;
        if (data is null && !Try(() => data = folder?.Read(name), $"The saved file {name} can't be opened"))
        {
            unread.Add(name);
            return FileState.Locked;
        }
        unread.Remove(name);
        if (data is null)
            return FileState.Missing;
        try
        {
            record = SaveFile.Unpack<T>(data);
            return FileState.Good;
        }
        catch (InvalidDataException fault)
        {
            Log.Warning($"The saved file {name} is damaged: {fault.Message}");
            return FileState.Damaged;
        }
        catch (NewerVersionException fault)
        {
            Log.Warning($"The saved file {name} can't be read: {fault.Message}");
            return FileState.Newer;
        }
    }

    /// <summary>Saves all of the records or none.</summary>
    internal void Write(IReadOnlyList<(string Name, SavedGameData Record)> files, bool keepBackup = false)
    {
        if (files.Any(file => unread.Contains(file.Name)))
        {
            Log.Error($"{files[0].Name} is not saved: the file that it would replace could not be read.");
            Notify(CantOverwrite);
            return;
        }
        if (files.Any(file => IsNewer(file.Name)))
        {
            Log.Error($"{files[0].Name} is not saved: a newer version of the game wrote the file that it would replace.");
            Notify(CantReplaceNewer);
            return;
        }
        // Without a new backup, an old one that this version can't read lives on.
        keepBackup &= !files.Any(file => IsNewer(file.Name + SaveFolder.BackupSuffix));
        var packed = files.Select(file => (file.Name, Data: SaveFile.Pack(file.Record, packBuffer))).ToList();
        foreach (var (name, data) in packed)
            pending[name] = new(data, keepBackup);
        hasNewSaves = true;
    }

    internal void Write(string name, SavedGameData record) => Write([(name, record)]);

    internal bool Has(string name) => pending.ContainsKey(name) || folder?.Has(name) == true;

    /// <summary>Deletes all of the files, or none when a newer version of the game wrote one.</summary>
    internal void Delete(params string[] names)
    {
        if (Array.Exists(names, IsNewer))
        {
            Notify(CantDeleteNewer);
            return;
        }
        foreach (var name in names)
        {
            pending.Remove(name);
            if (Try(() => folder?.Delete(name), "Error deleing file", CantDelete))
                unread.Remove(name);
        }
    }

    internal void SetAside(string name)
    {
        if (folder?.Has(name) != true)
            return;
        if (!Try(() => Log.Error($"The saved file {name} is kept as {folder.SetAside(name)}."), $"{name} can't be set aside"))
            unread.Add(name);
    }

    /// <summary>For files that users supply.</summary>
    internal void MakeFolder(string name) => Try(() => folder?.MakeFolder(name), "A folder can't be made");

    /// <summary>Tells the user at the end of the frame, when no scene is half built.</summary>
    internal void Notify(string sentence) => notice = sentence;

    bool IsNewer(string name)
    {
        byte[] start = [];
        return folder is not null && Try(() => start = folder.ReadStart(name, SaveFile.LongestStart), $"{name} can't be opened")
            && SaveFile.IsNewer(start);
    }

    /// <summary>A full disk or a locked file doesn't stop the game.</summary>
    bool Try(Action work, string logText, string? sentence = null)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{logText}: {fault.Message}");
            if (sentence is not null)
                notice = HeldFiles.IsDiskFull(fault) ? DiskIsFull : sentence;
            return false;
        }
    }
}
