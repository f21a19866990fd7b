using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

sealed class MatchCommand : ICommand
{
    sealed record Request(MatchOptions First, int Games = 1, bool ListsPlays = false, bool ShowsFigures = false);

    sealed record Result(string Summary, IReadOnlyList<PlayRecord> Plays, List<string> Faults);

    public string Name => "match";

    public string Usage => "--seed N [--games G] [--home T] [--away T] [--quarter SECONDS] [--plays] [--scenery] [--figures] "
        + "[--person DIFFICULTY [--aimed]]: "
        + "plays matches without a window, one JSON line each; game G has seed N + G - 1";

    public int Run(string[] arguments)
    {
        var request = Parse(arguments);
        var results = new List<Result>();
        var games = Partitioner.Create(Enumerable.Range(1, request.Games), EnumerablePartitionerOptions.NoBuffering);
        try
        {
            var played = games.AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered)
                .Select(game => PlayMatch(game, request.First with { Seed = request.First.Seed + (ulong)game - 1 }));
            foreach (var result in played)
            {
                results.Add(result);
                if (request.ListsPlays)
                    foreach (var play in result.Plays)
                        Console.WriteLine(PlayLog.ToLine(results.Count, play));
                Console.WriteLine(result.Summary);
                result.Faults.ForEach(fault => Console.Error.WriteLine($"Game {results.Count}: {fault}"));
            }
        }
        catch (AggregateException fault) when (fault.InnerException is StalledMatchException stall)
        {
            Console.Error.WriteLine(stall.Message);
            return 1;
        }
        if (request.ShowsFigures)
            Console.Error.WriteLine(MatchFigures.Describe(results.ConvertAll(static result => result.Plays)));
        return results.Exists(static result => result.Faults.Count > 0) ? 1 : 0;
    }

    static Result PlayMatch(int game, MatchOptions options)
    {
        using var match = new HeadlessMatch(options);
        match.World.System<AnimationSystem>().Library.Prepare();
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        match.PlayToEnd();
        var milliseconds = watch.ElapsedMilliseconds;
        var bytes = GC.GetAllocatedBytesForCurrentThread() - allocated;
        var summary = JsonSerializer.Serialize(new
        {
            game,
            home = PersistentData.GetHomeTeamIndex(),
            away = PersistentData.GetAwayTeamIndex(),
            homeScore = match.Plays[^1].HomeScore,
            awayScore = match.Plays[^1].AwayScore,
            frames = match.World.Clock.Frame,
            milliseconds,
            bytes,
            errors = match.Errors.Count,
            hash = PlayLog.Hash(match.Plays),
        });
        return new(summary, match.Plays, [.. match.Errors, .. Referee.Check(match.Plays), .. BoxScoreAudit.Check(match.Plays)]);
    }

    static Request Parse(string[] arguments)
    {
        var request = new Request(new());
        var rest = new Queue<string>(arguments);
        while (rest.TryDequeue(out var option))
        {
            const int LastClub = TeamAssetManager.NUMBER_OF_BASE_TEAMS - 1;
            var first = request.First;
            request = option switch
            {
                "--seed" => request with { First = first with { Seed = (ulong)Number(0, int.MaxValue) } },
                "--home" => request with { First = first with { Home = Number(0, LastClub) } },
                "--away" => request with { First = first with { Away = Number(0, LastClub) } },
                "--quarter" => request with { First = first with { QuarterSeconds = Number(60, 3599) } },
                "--scenery" => request with { First = first with { WithScenery = true } },
                "--person" => request with { First = first with { Type = QuickMatchType.PlayerVsAI, Difficulty = Number(-5, 10) } },
                "--aimed" => request with { First = first with { AimsPasses = true } },
                "--games" => request with { Games = Number(1, int.MaxValue) },
                "--plays" => request with { ListsPlays = true },
                "--figures" => request with { ShowsFigures = true },
                _ => throw new UsageException($"There is no option \"{option}\"."),
            };

            int Number(int min, int max) =>
                rest.TryDequeue(out var text) && int.TryParse(text, CultureInfo.InvariantCulture, out var value) && value >= min
                    && value <= max
                    ? value
                    : throw new UsageException($"{option} needs a number from {min} to {max}.");
        }
        if (request.First.Home is { } home && home == request.First.Away)
            throw new UsageException("A club can't play itself.");
        return request;
    }
}
