using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class SeasonRunTests
{
    [Fact]
    public void Seasons_keep_every_invariant_and_reopening_the_slot_changes_nothing()
    {
        using var folder = new TemporaryFolder();
        var plain = Play(new() { Seed = 7 }, years: 5, reopens: false);
        var reopened = Play(new() { Seed = 7, DataFolder = folder.Path }, years: 2, reopens: true);

        Assert.All(plain, report => Assert.Empty(report.Faults));
        Assert.All(plain, report => Assert.Equal((303, 303, 303, 252), (report.Games, report.Wins, report.Losses, report.Picks)));
        Assert.Equal(plain.Take(2).Select(report => report.Hash), reopened.Select(report => report.Hash));
    }

    static List<SeasonReport> Play(WorldOptions options, int years, bool reopens)
    {
        using var run = new SeasonRun(options, team: 12, reopens);
        return [.. Enumerable.Range(0, years).Select(_ => run.PlaySeason())];
    }
}
