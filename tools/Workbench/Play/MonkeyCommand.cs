/*
 * Plays the game with random input for a number of minutes and turns what went wrong into an exit
 * code. Run reads the options, builds the session, adds a watchdog if the input has to stay in
 * matches or in the franchise, and hands them all to the Monkey. Readable details go to the error
 * stream, so that standard output carries nothing but one line of JSON.
 */
using System.Text.Json;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class MonkeyCommand : ICommand
{
    public string Name => "monkey";
    public string Usage =>
        $"--minutes M [--input mouse|keys|pad|mixed] [--matches | --franchise] [--double-clicks] {SessionArguments.Usage}: "
        + "presses at random, reports errors and dead ends";

    public int Run(CommandLine arguments)
    {
        var minutes = arguments.Number("--minutes", 0, float.MaxValue) ?? throw new UsageException("--minutes is needed.");
        var input = CommandLine.ParseName<MonkeyInput>(arguments.Text("--input") ?? "mouse");
        var staysInMatches = arguments.Flag("--matches");
        var staysInFranchise = arguments.Flag("--franchise");
        var doubleClicks = arguments.Flag("--double-clicks");
        var options = arguments.Session();
        arguments.End();

        // The devices depend on the seed as well as on the input, so a pad can turn up without
        // being named. The session must then allow controllers even if the option was not given.
        var usesPad = Monkey.DevicesOf(input, options.Seed).Contains(MonkeyInput.Pad);
        var session = new GameSession(usesPad ? options with { AllowsControllers = true } : options);
        var matches = staysInMatches ? new MatchWatchdog(session, usesPad ? MonkeyInput.Pad : input, new(options.Seed)) : null;
        var franchise = staysInFranchise ? new FranchiseWatchdog(session) : null;
        var monkey = new Monkey(session, input, options.Seed) { Matches = matches, Franchise = franchise, DoubleClicks = doubleClicks };
        // The session is closed before the report, which still reads its errors and frames
        // afterwards.
        using (session)
            monkey.Run(minutes);

        // Repeats are printed once but counted in full below: the same error three times gives one
        // line and errors = 3.
        foreach (var error in session.Errors.Distinct())
            Console.Error.WriteLine($"Error: {error}");
        foreach (var screen in monkey.DeadEnds.Distinct())
            Console.Error.WriteLine($"Dead end:\n{screen}\n");
        foreach (var finding in monkey.Findings)
            Console.Error.WriteLine(finding);
        if (matches is not null)
            Console.Error.WriteLine($"{matches.Started} matches started, {matches.Finished} finished, {matches.Snaps} snaps");
        if (franchise is not null)
            Console.Error.WriteLine($"{franchise.WeeksSeen} weeks of the franchise seen");
        var report = new
        {
            frames = session.Frames,
            windows = monkey.Windows,
            errors = session.Errors.Count,
            deadEnds = monkey.DeadEnds.Count,
            findings = monkey.Findings.Count,
        };
        Console.WriteLine(JsonSerializer.Serialize(report));
        return report.errors + report.deadEnds + report.findings > 0 ? 1 : 0;
    }
}
