using System.Diagnostics;

namespace ZentrikFootball.Workbench;

sealed class BenchCommand : ICommand
{
    /// <summary>Until then the runtime hasn't compiled the busy code as well as it can.</summary>
    static readonly TimeSpan warmUp = TimeSpan.FromSeconds(1.5);

    const int Rounds = 5;

    public string Name => "bench";

    public string Usage => "[NAME]: cost of a frame, best of five rounds, and bytes allocated in it";

    public int Run(CommandLine arguments)
    {
        var prefix = arguments.OptionalOperand() ?? "";
        arguments.End();

        var asked = Implementations.Of<IBenchmark>()
            .Where(benchmark => benchmark.Name.StartsWith(prefix, StringComparison.Ordinal))
            .OrderBy(benchmark => benchmark.Name, StringComparer.Ordinal).ToList();
        if (asked.Count == 0)
            throw new UsageException($"No benchmark begins with \"{prefix}\".");
        Console.WriteLine($"{"",-28}{"ms a frame",12}{"bytes a frame",16}   aim");
        foreach (var benchmark in asked)
        {
            using var world = new World();
            var frame = benchmark.Prepare();
            var (milliseconds, bytes) = Measure(frame);
            Console.WriteLine($"{benchmark.Name,-28}{milliseconds,12:0.000}{bytes,16:0}   {benchmark.Budget}");
        }
        return 0;
    }

    static (double Milliseconds, double Bytes) Measure(Action frame)
    {
        var clock = Stopwatch.StartNew();
        var warm = 0;
        for (; clock.Elapsed < warmUp; warm++)
            frame();
        // About half a second a round, whatever a frame costs.
        var frames = Math.Clamp(warm / 3, 10, 20_000);
        var best = double.MaxValue;
        var bytes = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            var allocated = GC.GetAllocatedBytesForCurrentThread();
            clock.Restart();
            for (var i = 0; i < frames; i++)
                frame();
            best = Math.Min(best, clock.Elapsed.TotalMilliseconds / frames);
            bytes = Math.Min(bytes, (GC.GetAllocatedBytesForCurrentThread() - allocated) / (double)frames);
        }
        return (best, bytes);
    }
}
