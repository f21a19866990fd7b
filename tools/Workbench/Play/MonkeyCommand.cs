using System.Text.Json;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class MonkeyCommand : ICommand
{
    public string Name => "monkey";
    public string Usage =>
        $"--minutes M [--input mouse|keys|pad] [--matches | --franchise] {PlayArguments.Usage}: "
        + "presses at random, reports errors and dead ends";

    public int Run(string[] arguments)
    {
        var parsed =
            new PlayArguments([.. arguments.Where(static word => word is not ("--matches" or "--franchise"))], "--minutes", "--input");
        var minutes = parsed.Number<float>("--minutes") ?? throw new UsageException("--minutes is needed.");
        if (!Enum.TryParse<MonkeyInput>(parsed["--input"] ?? "mouse", ignoreCase: true, out var input))
            throw new UsageException("The input is mouse, keys or pad.");
        var options = input == MonkeyInput.Pad ? parsed.Session with { AllowsControllers = true } : parsed.Session;
        var session = new GameSession(options);
        var matches = arguments.Contains("--matches") ? new MatchKeeper(session, input, new(options.Seed)) : null;
        var franchise = arguments.Contains("--franchise") ? new FranchiseKeeper(session) : null;
        var monkey = new Monkey(session, input, options.Seed) { Matches = matches, Franchise = franchise };
        using (session)
            monkey.Run(minutes);

        foreach (var error in session.Errors.Distinct())
            Console.Error.WriteLine($"Error: {error}");
        foreach (var screen in monkey.DeadEnds.Distinct())
            Console.Error.WriteLine($"Dead end:\n{screen}\n");
        if (matches is not null)
            Console.Error.WriteLine($"{matches.Started} matches started, {matches.Finished} finished, {matches.Snaps} snaps");
        if (franchise is not null)
            Console.Error.WriteLine($"{franchise.WeeksSeen} weeks of the franchise seen");
        var report =
            new { frames = session.Frames, windows = monkey.Windows, errors = session.Errors.Count, deadEnds = monkey.DeadEnds.Count };
        Console.WriteLine(JsonSerializer.Serialize(report));
        return report.errors + report.deadEnds > 0 ? 1 : 0;
    }
}
