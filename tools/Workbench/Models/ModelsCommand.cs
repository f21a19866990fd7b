namespace ZentrikFootball.Workbench;

/// <summary>Bodies take seconds to make, so they are made here once and kept as files.</summary>
sealed class ModelsCommand : ICommand
{
    public string Name => "models";

    public string Usage => "FOLDER: makes the meshes of content/models anew";

    public int Run(string[] arguments)
    {
        if (arguments.Length != 1)
            throw new UsageException("A folder is needed.");
        Write(arguments[0], BallShape.Build());
        Parallel.ForEach(PlayerGarments.All, garment => Write(Path.Combine(arguments[0], "player"), garment.Build()));
        Parallel.ForEach(PersonGarments.All, garment => Write(Path.Combine(arguments[0], "person"), garment.Build()));
        Parallel.ForEach(CheerleaderGarments.All, garment => Write(Path.Combine(arguments[0], "cheerleader"), garment.Build()));
        return 0;
    }

    static void Write(string folder, Mesh mesh)
    {
        Directory.CreateDirectory(folder);
        var path = Path.Combine(folder, mesh.Name + ".mesh");
        MeshFile.Write(path, mesh);
        Console.WriteLine($"{path}: {mesh.Indices.Length / 3} triangles, {new FileInfo(path).Length} bytes");
    }
}
