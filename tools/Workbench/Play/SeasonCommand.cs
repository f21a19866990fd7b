using System.Text.Json;
using ZentrikFootball.Desktop;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class SeasonCommand : ICommand
{
    public string Name => "season";

    public string Usage => "--seed N --years Y [--team T] [--reopen]: plays a franchise by itself; one JSON line a season";

    public int Run(string[] arguments)
    {
        var reopens = arguments.Contains("--reopen");
        var numbers = new Dictionary<string, int> { ["--seed"] = 1, ["--years"] = 1, ["--team"] = 0 };
        foreach (var pair in arguments.Where(word => word != "--reopen").Chunk(2))
        {
            if (pair is not [var option, var text] || !numbers.ContainsKey(option) || !int.TryParse(text, out var number) || number < 0)
                throw new UsageException($"\"{string.Join(' ', pair)}\" is no option with a number.");
            numbers[option] = number;
        }
        if (numbers["--team"] >= TeamAssetManager.NUMBER_OF_BASE_TEAMS)
            throw new UsageException($"There is no team {numbers["--team"]}.");

        Precompiler.Start().Wait(); // as the game does, before any week is timed
        var folder = reopens ? Directory.CreateTempSubdirectory("season-") : null;
        try
        {
            using var run =
                new SeasonRun(new() { Seed = (ulong)numbers["--seed"], DataFolder = folder?.FullName }, numbers["--team"], reopens);
            return Play(run, numbers["--years"]);
        }
        finally
        {
            folder?.Delete(recursive: true);
        }
    }

    static int Play(SeasonRun run, int years)
    {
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
