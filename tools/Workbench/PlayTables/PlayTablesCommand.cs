/*
 * Builds the play library in a world of its own and writes each table of PlayTableWriter to a .tsv
 * file in the given folder, replacing files of the same name.
 */
using System.Diagnostics;

namespace ZentrikFootball.Workbench;

sealed class PlayTablesCommand : ICommand
{
    public string Name => "play-tables";

    public string Usage => "FOLDER: writes the built play library back into tables, to compare with content/plays";

    public int Run(CommandLine arguments)
    {
        var folder = arguments.Operand("A folder");
        arguments.End();
        using var world = new World();
        // The clock starts after the world exists, so the printed time covers the library alone.
        var clock = Stopwatch.StartNew();
        var library = PlayLibrary.Open();
        Console.WriteLine($"The library was built in {clock.ElapsedMilliseconds} ms.");
        Directory.CreateDirectory(folder);
        // Write finishes all tables before the first file is touched.
        foreach (var (name, lines) in new PlayTableWriter(library).Write())
            File.WriteAllText(Path.Combine(folder, name + ".tsv"), string.Join('\n', lines) + '\n');
        return 0;
    }
}
