namespace Engine;

/// <summary>
/// Somewhere that assets come from: the content folder, or code that draws a picture when it is first asked for.
/// Paths are in lower case with "/" between names and no extension.
/// </summary>
public interface IAssetSource
{
    bool HasFolder(string folder);

    /// <summary>Null when there is no such asset of that kind.</summary>
    object? Load(string path, Type kind);

    /// <summary>Names of the assets of a kind in a folder, without the folder.</summary>
    IEnumerable<string> Names(string folder, Type kind);
}
