namespace ZentrikFootball.Workbench;

/// <summary>Bodies take seconds to make, so they are made here once and kept as files.</summary>
sealed class ModelsCommand : ICommand
{
    public string Name => "models";

    public string Usage => "FOLDER: makes the meshes of content/models anew";

    public int Run(CommandLine arguments)
    {
        var folder = arguments.Operand("A folder");
        arguments.End();

        Write(folder, BallShape.Build());
        Parallel.ForEach(PlayerGarments.All, garment => Write(Path.Combine(folder, "player"), garment.Build()));
        Parallel.ForEach(PersonGarments.All, garment => Write(Path.Combine(folder, "person"), garment.Build()));
        Parallel.ForEach(CheerleaderGarments.All, garment => Write(Path.Combine(folder, "cheerleader"), garment.Build()));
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
