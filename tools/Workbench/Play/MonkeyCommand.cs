using System.Text.Json;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class MonkeyCommand : ICommand
{
    public string Name => "monkey";
    public string Usage => $"--minutes M [--input mouse|keys|pad] {PlayArguments.Usage}: presses at random, reports errors and dead ends";

    public int Run(string[] arguments)
    {
        var parsed = new PlayArguments(arguments, "--minutes", "--input");
        var minutes = parsed.Number<float>("--minutes") ?? throw new UsageException("--minutes is needed.");
        if (!Enum.TryParse<MonkeyInput>(parsed["--input"] ?? "mouse", ignoreCase: true, out var input))
            throw new UsageException("The input is mouse, keys or pad.");
        var options = input == MonkeyInput.Pad ? parsed.Session with { AllowsControllers = true } : parsed.Session;
        var session = new GameSession(options);
        var monkey = new Monkey(session, input, options.Seed);
        using (session)
            monkey.Run(minutes);

        foreach (var error in session.Errors.Distinct())
            Console.Error.WriteLine($"Error: {error}");
        foreach (var screen in monkey.DeadEnds.Distinct())
            Console.Error.WriteLine($"Dead end:\n{screen}\n");
        var report =
            new { frames = session.Frames, windows = monkey.Windows, errors = session.Errors.Count, deadEnds = monkey.DeadEnds.Count };
        Console.WriteLine(JsonSerializer.Serialize(report));
        return report.errors + report.deadEnds > 0 ? 1 : 0;
    }
}
