using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

/// <summary>A computer match, breaks between the plays included.</summary>
sealed class MatchBenchmark : IBenchmark
{
    /// <summary>So long that the measurement is over before the match is.</summary>
    const int QuarterSeconds = 3000;

    /// <summary>A match runs far more code than the other benchmarks, and the runtime needs about this long to optimize it.</summary>
    const int WarmUpFrames = 150_000;

    public string Name => "match";

    public string Budget => "at most 1.2 times the row \"physics\"";

    public Action Prepare()
    {
        var match = new HeadlessMatch(new() { QuarterSeconds = QuarterSeconds });
        for (var frame = 0; frame < WarmUpFrames; frame++)
            match.Step();
        return match.Step;
    }
}
