using System;
using System.IO;
using MemoryPack;

namespace ZentrikFootball;

/// <summary>
/// Reads and writes records. What is saved within one frame is written together at its end, so that records that belong together
/// never come from different moments. Reading and deleting first write what waits.
/// </summary>
sealed class SavedRecords : IWorldSystem, IDisposable
{
    readonly Dictionary<string, Func<byte[]>> waiting = [];
    SaveFolder? folder;

    /// <summary>Without a folder nothing is kept.</summary>
    public SavedRecords()
    {
        if (World.Current.Options.DataFolder is not { } root)
            return;
        Try(() => folder = new(root), "Nothing can be saved or loaded");
    }

    /// <summary>None when there is no such file or it can't be read; a damaged one is set aside.</summary>
    public T? Read<T>(string name) where T : class
    {
        Flush();
        byte[]? data = null;
        Try(() => data = folder?.Read(name), $"The saved file {name} can't be opened");
        try
        {
            return data is null ? null : SaveFile.Unpack<T>(data);
        }
        catch (Exception fault) when (fault is InvalidDataException or MemoryPackSerializationException)
        {
            Try(() => Log.Error($"The saved file {name} can't be read and is kept as {folder!.SetAside(name)}: {fault.Message}"),
                $"The damaged file {name} can't be set aside");
        }
        return null;
    }

    /// <summary>Takes the record as it stands at the end of the frame.</summary>
    public void Write<T>(string name, T record) where T : class => waiting[name] = () => SaveFile.Pack(record);

    public bool Has(string name)
    {
        Flush();
        return folder?.Has(name) == true;
    }

    public void Delete(string name)
    {
        Flush();
        Try(() => folder?.Delete(name), "Error deleing file");
    }

    /// <summary>For files that players bring along.</summary>
    public void MakeFolder(string name) => Try(() => folder?.MakeFolder(name), "A folder can't be made");

    public void EndFrame() => Flush();

    public void Dispose() => Flush();

    void Flush()
    {
        if (waiting.Count == 0)
            return;
        var records = waiting.ToArray();
        waiting.Clear(); // first, or a record that can't be packed would hold up every later save
        (string, byte[])[] files = [.. records.Select(static record => (record.Key, record.Value()))];
        Try(() => folder?.Write(files), "Saving failed, and the files stay as they were");
    }

    /// <summary>Full disks and locked files are told and don't stop the game.</summary>
    static void Try(Action work, string whatFailed)
    {
        try
        {
            work();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{whatFailed}: {fault.Message}");
        }
    }
}
