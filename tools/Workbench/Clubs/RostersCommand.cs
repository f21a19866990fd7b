namespace ZentrikFootball.Workbench;

sealed class RostersCommand : ICommand
{
    /// <summary>Another one gives the league other people.</summary>
    const ulong Seed = 1936;

    public string Name => "rosters";

    public string Usage => "STRENGTHS.tsv FOLDER: makes up the players and coaches of all clubs, into the folders of their teams";

    public int Run(string[] arguments)
    {
        if (arguments.Length != 2)
            throw new UsageException("A table of strengths and a folder are needed.");
        using var world = new World(new() { Seed = Seed });
        var people = new HashSet<string>();
        foreach (var club in new Table(File.ReadAllText(arguments[0]), arguments[0]).Rows)
        {
            var folder = Path.Combine(arguments[1], $"team_{club.Int("team")}");
            File.WriteAllText(Path.Combine(folder, "ROSTER.CSV"), RosterMaker.Make(club, people));
            File.WriteAllText(Path.Combine(folder, "COACHINGSTAFF.CSV"), StaffMaker.Make(club, people));
        }
        return 0;
    }
}
