/*
 * Builds the play library and saves it as one .tsv file per table, named after the table. It takes
 * the folder as its single argument and creates it if needed.
 */
using System.Diagnostics;

namespace ZentrikFootball.Workbench;

sealed class PlayTablesCommand : ICommand
{
    public string Name => "play-tables";

    public string Usage => "FOLDER: writes the built play library back into tables, to compare with content/plays";

    public int Run(string[] arguments)
    {
        if (arguments.Length != 1)
            throw new UsageException("A folder is needed.");
        // PlayLibrary works in the current world, so this one comes first and stays open until the
        // tables are written.
        using var world = new World();
        var clock = Stopwatch.StartNew();
        var library = PlayLibrary.Open();
        Console.WriteLine($"The library was built in {clock.ElapsedMilliseconds} ms.");
        Directory.CreateDirectory(arguments[0]);
        foreach (var (name, lines) in new PlayTableWriter(library).Write())
            File.WriteAllText(Path.Combine(arguments[0], name + ".tsv"), string.Join('\n', lines) + '\n');
        return 0;
    }
}
