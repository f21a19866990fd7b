using System;
using System.IO;
using System.Text;

namespace ZentrikFootball;

/// <summary>
/// Replaces several files as one: after a crash at any moment all of them are the old ones or all are the new ones. New files are
/// written beside the old; a journal that lists them, put in place as a whole, commits them. File names begin with "/".
/// </summary>
sealed class SaveFolder(string root) : IDisposable
{
    /// <summary>Ends the name under which a file that keeps a backup lives on when it is replaced.</summary>
    public const string BackupSuffix = ".previous";

    const string NewSuffix = ".new";
    const string DamagedSuffix = ".damaged";
    const string Journal = "/Saving";
    const string LockFile = "/InUse";

    /// <summary>Before a name in the journal: the old file becomes the backup.</summary>
    const char BackupFlag = '+';

    readonly HeldFiles heldFiles = new();
    FileStream? ownership;

    /// <summary>Set when <see cref="Open"/> failed because another process holds the lock.</summary>
    public bool IsOwnedByAnotherProcess { get; private set; }

    /// <summary>Makes the folder, locks it against other processes, and finishes a commit that was interrupted.</summary>
    public void Open()
    {
        if (ownership is null)
            heldFiles.Try(TakeOwnership);
        heldFiles.Try(ApplyJournal);
    }

    public void Write(IReadOnlyDictionary<string, PendingFile> files)
    {
        Open();
        try
        {
            foreach (var (name, file) in files)
                heldFiles.Try(() => WriteThrough(name + NewSuffix, file.Data));
            var lines = files.Select(static file => file.Value.KeepsBackup ? BackupFlag + file.Key : file.Key);
            heldFiles.Try(() => WriteThrough(Journal + NewSuffix, Encoding.UTF8.GetBytes(string.Join('\n', lines))));
        }
        catch (IOException)
        {
            // On a full disk, half a save must not take the last free space.
            foreach (var name in files.Keys.Where(name => Has(name + NewSuffix)))
                File.Delete(PathOf(name + NewSuffix));
            throw;
        }
        heldFiles.Try(() => Move(Journal + NewSuffix, Journal));
        heldFiles.Try(ApplyJournal);
        heldFiles.Reset();
    }

    /// <summary>Null when there is no such file.</summary>
    public byte[]? Read(string name)
    {
        if (Has(Journal))
            Open();
        byte[]? data = null;
        heldFiles.Try(() => data = Has(name) ? File.ReadAllBytes(PathOf(name)) : null);
        return data;
    }

    /// <summary>The first bytes of a file, or all of a short one; none when there is no such file.</summary>
    public byte[] ReadStart(string name, int length)
    {
        byte[] start = [];
        heldFiles.Try(() =>
        {
            if (!Has(name))
                return;
            using var file = File.OpenRead(PathOf(name));
            start = new byte[Math.Min(length, file.Length)];
            file.ReadExactly(start);
        });
        return start;
    }

    public bool Has(string name) => File.Exists(PathOf(name));

    public void Delete(string name)
    {
        Open();
        if (Has(name))
            heldFiles.Try(() => File.Delete(PathOf(name)));
    }

    public void MakeFolder(string name) => Directory.CreateDirectory(PathOf(name));

    /// <summary>Renames a damaged file, so that nothing overwrites it.</summary>
    /// <returns>The new name.</returns>
    public string SetAside(string name)
    {
        Open();
        var damagedName = name + DamagedSuffix;
        for (var i = 2; Has(damagedName); i++)
            damagedName = name + DamagedSuffix + i;
        heldFiles.Try(() => Move(name, damagedName));
        return damagedName;
    }

    public void Dispose() => ownership?.Dispose();

    /// <summary>The operating system releases the lock however the process ends.</summary>
    void TakeOwnership()
    {
        Directory.CreateDirectory(root);
        IsOwnedByAnotherProcess = false;
        try
        {
            ownership = new(PathOf(LockFile), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException) when (Has(LockFile))
        {
            IsOwnedByAnotherProcess = true;
            throw;
        }
    }

    /// <summary>Can be interrupted and repeated at any point.</summary>
    void ApplyJournal()
    {
        if (!Has(Journal))
            return;
        foreach (var line in File.ReadAllLines(PathOf(Journal)))
        {
            var name = line.TrimStart(BackupFlag);
            if (!Has(name + NewSuffix))
                continue;
            if (line.StartsWith(BackupFlag) && Has(name))
                Move(name, name + BackupSuffix);
            Move(name + NewSuffix, name);
        }
        File.Delete(PathOf(Journal));
    }

    void Move(string from, string to) => File.Move(PathOf(from), PathOf(to), overwrite: true);

    void WriteThrough(string name, byte[] data)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(PathOf(name))!);
        File.Delete(PathOf(name)); // Writing would follow a link that came with a shared folder.
        using var file = new FileStream(PathOf(name), FileMode.Create, FileAccess.Write, FileShare.None);
        file.Write(data);
        file.Flush(flushToDisk: true);
    }

    string PathOf(string name) => root + name;
}
