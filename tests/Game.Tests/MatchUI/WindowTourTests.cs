using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class WindowTourTests
{
    [Fact]
    public void Every_window_of_a_match_is_complete_and_legible()
    {
        (int Width, int Height)[] sizes = [(1280, 720), (1024, 768)];
        var findings = new List<string>();
        var tour = new WindowTour(new(), (name, session) =>
        {
            if (name is "toss" or "two-players-notice")
                findings.AddRange(LayoutCheck.Run(session.World));
            foreach (var (width, height) in sizes)
                findings.AddRange(LegibilityAudit.Run(session.World, width, height).Select(finding => $"{name}: {finding}"));
        });
        tour.Run();
        findings.AddRange(tour.Errors);
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }
}
