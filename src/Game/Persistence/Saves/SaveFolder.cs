using System.IO;
using System.Text;

namespace ZentrikFootball;

/// <summary>
/// Replaces several files as one: after a crash at any moment all of them are the old ones or all are the new ones. New files are
/// written beside the old; a list of them, put in place as a whole, is what makes them count.
/// </summary>
sealed class SaveFolder
{
    const string NewMark = ".new";
    const string DamagedMark = ".damaged";

    readonly string root;
    readonly string promise;

    public SaveFolder(string root)
    {
        this.root = root;
        promise = PathOf("/Saving");
        Directory.CreateDirectory(root);
        KeepPromise();
    }

    /// <param name="files">What the files shall hold. Their names begin with "/", which is the folder.</param>
    public void Write(IReadOnlyCollection<(string Name, byte[] Data)> files)
    {
        KeepPromise();
        foreach (var (name, data) in files)
            WriteThrough(PathOf(name) + NewMark, data);
        WriteThrough(promise + NewMark, Encoding.UTF8.GetBytes(string.Join('\n', files.Select(static file => file.Name))));
        File.Move(promise + NewMark, promise, overwrite: true);
        KeepPromise();
    }

    /// <summary>None when there is no such file.</summary>
    public byte[]? Read(string name) => File.Exists(PathOf(name)) ? File.ReadAllBytes(PathOf(name)) : null;

    public bool Has(string name) => File.Exists(PathOf(name));

    public void Delete(string name) => File.Delete(PathOf(name));

    public void MakeFolder(string name) => Directory.CreateDirectory(PathOf(name));

    /// <summary>Gives a file that can't be read another name, so that nothing overwrites it.</summary>
    /// <returns>The other name.</returns>
    public string SetAside(string name)
    {
        var aside = name + DamagedMark;
        for (var i = 2; Has(aside); i++)
            aside = name + DamagedMark + i;
        File.Move(PathOf(name), PathOf(aside));
        return aside;
    }

    /// <summary>Puts the new files in place that a list still names; a crash may have come between.</summary>
    void KeepPromise()
    {
        if (!File.Exists(promise))
            return;
        foreach (var name in File.ReadAllLines(promise))
            if (File.Exists(PathOf(name) + NewMark))
                File.Move(PathOf(name) + NewMark, PathOf(name), overwrite: true);
        File.Delete(promise);
    }

    string PathOf(string name) => root + name;

    static void WriteThrough(string path, byte[] data)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None);
        file.Write(data);
        file.Flush(flushToDisk: true);
    }
}
