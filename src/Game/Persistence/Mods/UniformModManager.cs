using System;
using System.IO;

namespace ZentrikFootball;

/// <summary>
/// The uniforms of mod teams: a text for each in the folder "Uniforms" of the team, and a picture for each piece in "Jerseys",
/// "Helmets" and "Pants" below it.
/// </summary>
public static class UniformModManager
{
    const string Success = "SUCCESS!";

    static readonly UniformPiece[] kinds = [UniformPiece.Jerseys, UniformPiece.Helmets, UniformPiece.Pants];

    public static UniformSet LoadUniformSet(int team)
    {
        TeamModManager.Report(Logger.LogType.INFO, $"Loading Uniforms for Mods Team #{team}");
        var texts = UniformFilesOf(team).Select(static file => (file, LoadUniformFile(file)));
        return new(texts, kinds.SelectMany(kind => LoadPieces(team, kind)), team + TeamAssetManager.NUMBER_OF_BASE_TEAMS);
    }

    /// <summary>Without the folder.</summary>
    public static string GetUniformFilenameByIndex(int team, int uniformIndex) => Path.GetFileName(UniformFilesOf(team)[uniformIndex]);

    /// <summary>The keys and values of a uniform's text; null when it can't be read.</summary>
    /// <param name="uniformName">The path of the text.</param>
    public static Dictionary<string, string>? GetUniformDetails(int team, string uniformName)
    {
        try
        {
            return AssetManager.ReadProperties(File.ReadAllText(uniformName));
        }
        catch (Exception exception) when (IsUnreadable(exception))
        {
            ReportError($"Tried to load Uniform details for '{uniformName}' on Mods Team #{team}, but failed");
            return null;
        }
    }

    /// <summary>Names of the pictures, without extension.</summary>
    public static List<string> GetNamesOfUniformPieces(UniformPiece uniformPiece, int team) =>
        [.. PieceFilesOf(team, uniformPiece).Select(static file => Path.GetFileNameWithoutExtension(file))];

    public static int GetNumberOfUniformPieces(UniformPiece uniformPiece, int team) => PieceFilesOf(team, uniformPiece).Length;

    public static Picture? LoadUniformTexture(int team, UniformPiece uniformPiece, int pieceIndex)
    {
        if (PieceFilesOf(team, uniformPiece).ElementAtOrDefault(pieceIndex) is { } file)
            return CreateTexture(file);
        ReportError($"Could not load {uniformPiece} number {pieceIndex} for team #{team}");
        return null;
    }

    /// <param name="pieceName">In any case, with blanks or "_".</param>
    public static Picture? LoadUniformTexture(int team, UniformPiece uniformPiece, string pieceName)
    {
        var folder = ModManager.PathOf($"{FolderOf(team)}/{uniformPiece}");
        if (!Directory.Exists(folder))
        {
            ReportError($"Could not find the directory: '{folder}'");
            return null;
        }
        if (Array.Find(PieceFilesOf(team, uniformPiece), file => IsNamed(file, pieceName)) is { } found)
            return CreateTexture(found);
        ReportError($"Found Could not find the texture in the Mods folder named: {uniformPiece} : {pieceName}");
        return null;
    }

    /// <summary>In capitals and without what names in uniform texts can't hold.</summary>
    public static string CleanUniformPieceName(string filename) => AssetManager.TrimString(CleanName(filename)).ToUpperInvariant();

    public static void DeleteUniform(int team, string uniformName)
    {
        if (!FileNames.IsSafe(uniformName))
            return;
        var path = PathOf(team, uniformName);
        if (File.Exists(path))
            File.Delete(path);
        else
            ReportError($"{path} does not exist");
    }

    /// <param name="name">In capitals.</param>
    public static bool IsFilenameAvailable(int team, string name) => FindFile(team, name) is null;

    public static string WriteUniform(int team, string name, UniformSet set) => Write(PathOf(team, name), name, set);

    public static bool IsDirectoryAvailable(string city) => !Directory.Exists(ModManager.PathOf($"Team Mods/{city.ToUpperInvariant()}"));

    /// <summary>Makes a new mod team out of another one, with the chosen uniform of a set added to its own.</summary>
    /// <returns>What to tell the user.</returns>
    public static string WriteNewTeam(
        string copyFromCity, string name, string city, string abbreviation, string uniformName, UniformSet set)
    {
        if (!FileNames.IsSafe(copyFromCity) || !FileNames.IsSafe(city) || !FileNames.IsSafe(uniformName))
            return FileNames.Refusal;
        var (from, to) = (ModManager.PathOf($"Team Mods/{copyFromCity}"), ModManager.PathOf($"Team Mods/{city.ToUpperInvariant()}"));
        if (!Directory.Exists(from))
            return $"Source directory does not exist or could not be found: {from}";
        CopyFolder(from, to);
        RenameTeam(Path.Combine(to, "TEAM.TXT"), name, city, abbreviation);
        return Write(Path.Combine(to, "Uniforms", $"{uniformName.ToUpperInvariant()}.txt"), uniformName, set);
    }

    static string Write(string path, string name, UniformSet set)
    {
        if (!FileNames.IsSafe(name))
            return FileNames.Refusal;
        File.WriteAllText(path, UniformText.Write(name, set));
        return Success;
    }

    /// <summary>Pieces under their kind and their file's name, cleaned of what names in uniform texts can't hold.</summary>
    static IEnumerable<(string Name, Picture? Texture)> LoadPieces(int team, UniformPiece kind) =>
        PieceFilesOf(team, kind)
            .Select(file => ($"{kind}_{CleanName(Path.GetFileNameWithoutExtension(file))}".ToLowerInvariant(), CreateTexture(file)));

    static string CleanName(string name) => name.Replace(' ', '_').RemoveCharactersInString("',");

    static bool IsNamed(string file, string pieceName)
    {
        var name = Path.GetFileNameWithoutExtension(file);
        return name.Equals(pieceName, StringComparison.OrdinalIgnoreCase)
            || name.Replace(' ', '_').Equals(pieceName, StringComparison.OrdinalIgnoreCase);
    }

    static string[] PieceFilesOf(int team, UniformPiece kind) =>
        ModManager.FilesIn($"{FolderOf(team)}/{kind}", ModManager.ValidExtensions);

    /// <summary>Null when the picture is damaged.</summary>
    static Picture? CreateTexture(string file)
    {
        var texture = ModManager.LoadPicture(file);
        if (texture is null)
            ReportError($"Error loading Uniform texture: '{file}'");
        return texture;
    }

    /// <summary>Empty when it can't be read.</summary>
    static string LoadUniformFile(string fileName)
    {
        try
        {
            return File.ReadAllText(fileName);
        }
        catch (Exception exception) when (IsUnreadable(exception))
        {
            ReportError($"Error loading Uniform File: '{fileName}'");
            return "";
        }
    }

    static bool IsUnreadable(Exception exception) => exception is IOException or UnauthorizedAccessException or FormatException;

    static void ReportError(string text) => TeamModManager.Report(Logger.LogType.ERROR, text);

    static string FolderOf(int team) => $"Team Mods/{ModManager.self!.GetTeamFolderAt(team)}/Uniforms";

    static string[] UniformFilesOf(int team) => ModManager.UniformFilesOf(ModManager.self!.GetTeamFolderAt(team));

    /// <summary>An existing file of that name, whatever its case and extension; else the path for a new one.</summary>
    static string PathOf(int team, string uniformName) =>
        FindFile(team, uniformName) ?? ModManager.PathOf($"{FolderOf(team)}/{uniformName}.txt");

    static string? FindFile(int team, string uniformName) =>
        UniformFilesOf(team)
            .FirstOrDefault(file => Path.GetFileNameWithoutExtension(file).Equals(uniformName, StringComparison.OrdinalIgnoreCase));

    static void CopyFolder(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories)
            .Where(static file => !file.EndsWith(".meta", StringComparison.Ordinal)))
        {
            var target = Path.Combine(to, WithoutMarks(Path.GetRelativePath(from, file)));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
    }

    /// <summary>Teams made to be copied may carry ".TXT" behind their tables, and the kind of a piece in its name.</summary>
    static string WithoutMarks(string file)
    {
        var name = Path.GetFileName(file);
        if (name.EndsWith(".CSV.TXT", StringComparison.Ordinal))
            name = name[..^".TXT".Length];
        foreach (var kind in kinds)
            if (Path.GetFileName(Path.GetDirectoryName(file)) == $"{kind}")
                name = name.Replace($"{kind}_".ToLowerInvariant(), "");
        return Path.Combine(Path.GetDirectoryName(file)!, name);
    }

    /// <summary>Changes three values and leaves the rest of the team's text as it is.</summary>
    static void RenameTeam(string path, string name, string city, string abbreviation)
    {
        var values = new Dictionary<string, string> { ["TeamCity"] = city, ["TeamName"] = name, ["TeamAbbrev"] = abbreviation };
        File.WriteAllLines(path, File.ReadAllLines(path).Select(line =>
            line.Split('=')[0].Trim() is var key && values.TryGetValue(key, out var value) ? $"{key}={value}" : line));
    }
}
