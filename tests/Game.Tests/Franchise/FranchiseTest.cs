using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>A new franchise of team 0 without any window.</summary>
public abstract class FranchiseTest : IDisposable
{
    readonly World world = new();

    protected FranchiseTest()
    {
        GameStart.Prepare(world);
        League = NewFranchise.Create(0);
    }

    protected FranchiseLeague League { get; }

    protected SGD_FranchiseData Data => League.Data;

    public void Dispose() => world.Dispose();

    protected void SimulateUntil(int week)
    {
        while (Data.currentWeek < week)
            League.Week.SimulateWeek();
    }

    /// <summary>What the match hands back after a game of the current week.</summary>
    protected PlayedMatch Match(int team, int score, int opponentScore, int quarterMinutes = 15)
    {
        var opponent = League.Schedule.FindFixture(team, Data.currentWeek)!.OpponentOf(team);
        return new(Side(team, score), Side(opponent, opponentScore), 60 * quarterMinutes);

        PlayedSide Side(int side, int points) =>
            new(GameSummary.Create(side, League.RosterOf(side), new() { score = points }, new(53)), League.RosterOf(side),
                League.DepthChartOf(side));
    }

    protected void AssertInvariants() => Assert.Empty(LeagueInvariants.Check(League));
}
