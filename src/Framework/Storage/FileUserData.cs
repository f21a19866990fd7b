using System;
using System.IO;

namespace Vanta;

/// <summary>Keeps the user data in a file of the data folder. A world without a data folder keeps nothing.</summary>
public sealed class FileUserData : UserData
{
    public const string FileName = "UserData.dat";

    protected override byte[]? LoadRawData()
    {
        byte[]? bytes = null;
        WithFile(path => bytes = File.Exists(path) ? File.ReadAllBytes(path) : null);
        return bytes;
    }

    /// <summary>Writes beside the old file first, so that a crash leaves one of the two whole.</summary>
    protected override void SaveRawData(byte[] bytes) => WithFile(path =>
    {
        var newPath = path + ".new";
        File.Delete(newPath); // Writing would follow a link that came with a shared folder.
        File.WriteAllBytes(newPath, bytes);
        File.Move(newPath, path, overwrite: true);
    });

    protected override void DeleteRawData() => WithFile(File.Delete);

    void WithFile(Action<string> work)
    {
        if (SceneObject.World.Options.DataFolder is not { } folder)
            return;
        try
        {
            Directory.CreateDirectory(folder);
            work(Path.Combine(folder, FileName));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{FileName} can't be used: {fault.Message}");
        }
    }
}
