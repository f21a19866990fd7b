namespace ZentrikFootball.Workbench;

sealed class RostersCommand : ICommand
{
    /// <summary>Another one gives the league other people.</summary>
    const ulong Seed = 1936;

    public string Name => "rosters";

    public string Usage => "STRENGTHS.tsv FOLDER: makes up the players and coaches of all clubs, into the folders of their teams";

    public int Run(CommandLine arguments)
    {
        var strengths = arguments.Operand("A table of strengths");
        var teams = arguments.Operand("A folder");
        arguments.End();

        using var world = new World(new() { Seed = Seed });
        var people = new HashSet<string>();
        foreach (var club in new Table(File.ReadAllText(strengths), strengths).Rows)
        {
            var folder = Path.Combine(teams, $"team_{club.Int("team")}");
            File.WriteAllText(Path.Combine(folder, "ROSTER.CSV"), RosterMaker.Make(club, people));
            File.WriteAllText(Path.Combine(folder, "COACHINGSTAFF.CSV"), StaffMaker.Make(club, people));
        }
        return 0;
    }
}
