using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

/// <summary>A computer match, breaks between the plays included.</summary>
sealed class MatchBenchmark : IBenchmark
{
    /// <summary>So long that the measurement is over before the match is.</summary>
    const int QuarterSeconds = 3000;

    public string Name => "match";

    public string Aim => "at most 1.2 times the row \"physics\"";

    public Action Prepare() => new HeadlessMatch(new() { QuarterSeconds = QuarterSeconds }).Step;
}
