/*
 * Plays franchise seasons one after another in a single SeasonRun, printing a JSON line after
 * each, so finished seasons can be read while later ones run. Any fault in any season makes the
 * exit code 1.
 */
using System.Text.Json;
using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class SeasonCommand : ICommand
{
    public string Name => "season";

    public string Usage => "--seed N --years Y [--team T] [--reopen]: plays a franchise by itself; one JSON line a season";

    public int Run(CommandLine arguments)
    {
        var seed = arguments.Seed();
        var years = arguments.Count("--years") ?? 1;
        var team = arguments.Team("--team") ?? 0;
        var reopens = arguments.Flag("--reopen");
        arguments.End();

        Precompiler.Start().Wait(); // as the game does, before any week is timed
        // Only a run that reopens gets a folder. It is declared before the run and so is deleted
        // after the run is disposed.
        using var folder = reopens ? new TemporaryFolder() : null;
        using var run = new SeasonRun(new() { Seed = seed, DataFolder = folder?.Path }, team, reopens);
        var faults = 0;
        for (var year = 0; year < years; year++)
        {
            var report = run.PlaySeason();
            Console.WriteLine(JsonSerializer.Serialize(report, JsonSerializerOptions.Web));
            faults += report.Faults.Count;
        }
        return faults == 0 ? 0 : 1;
    }
}
