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
        var texts = UniformFilesOf(team).Select(static file => (file, File.ReadAllText(file)));
        return new(texts, kinds.SelectMany(kind => LoadPieces(team, kind)), team + TeamAssetManager.NUMBER_OF_BASE_TEAMS);
    }

    public static void DeleteUniform(int team, string uniformName)
    {
        if (!FileNames.IsSafe(uniformName))
            return;
        var path = PathOf(team, uniformName);
        if (File.Exists(path))
            File.Delete(path);
        else
            TeamModManager.Report(Logger.LogType.ERROR, $"{path} does not exist");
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
        ModManager.FilesIn($"{FolderOf(team)}/{kind}", ModManager.ValidExtensions).Select(file =>
            ($"{kind}_{Path.GetFileNameWithoutExtension(file).Replace(' ', '_').RemoveCharactersInString("',")}".ToLowerInvariant(),
            ModManager.LoadPicture(file)));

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
