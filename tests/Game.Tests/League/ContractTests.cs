namespace ZentrikFootball.Tests;

public sealed class ContractTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(Position.QB, 97, 5, 0, 30_200_000)]
    [InlineData(Position.K, 99, 10, 0, 5_500_000)]
    [InlineData(Position.QB, 10, 2, 0, 600_000)]
    [InlineData(Position.WR, 72, 0, 1, 1_560_000)]
    [InlineData(Position.QB, 68, 0, 7, 300_000)]
    [InlineData(Position.None, 80, 3, 0, 0)]
    public void Better_and_older_players_ask_for_more(Position position, int everyRating, int yearsPro, int round, int asked)
    {
        var roster = TestRoster.OnePlayer(position, everyRating);
        roster.yearsPro[0] = yearsPro;
        roster.roundDrafted[0] = round;
        Assert.Equal(asked, ContractCalculator.GetDesiredYearlySalary(roster, 0, addVariance: false));
    }

    [Theory]
    [InlineData(1_000_000, "$1M", "$1,000,000")]
    [InlineData(1_500_000, "$1.5M", "$1,500,000")]
    [InlineData(12_345_678, "$12.35M", "$12,345,678")]
    [InlineData(999_999, "$1000K", "$999,999")]
    [InlineData(-2_500_000, "$-2.5M", "-$2,500,000")]
    [InlineData(0, "$0K", "$0")]
    public void Money_reads_short_or_long(int amount, string shortText, string longText) =>
        Assert.Equal(
        (shortText, longText), (ContractCalculator.GetCurrencyDisplay_Short(amount), ContractCalculator.GetCurrencyDisplay_Long(amount)));

    [Fact]
    public void Scouting_narrows_the_guess()
    {
        var store = SavedGameManager.self;
        store.franchiseData.SetDefaultValues(0);
        var own = new TeamAttributes(53)
        {
            coachingStaff = [.. Enumerable.Range(0, 15).Select(role => CoachCreator.CreateCoach((CoachPositions)role))],
        };
        store.teamRosters.SaveAllTeamRosters([own]);
        var draftClass = new TeamAttributes(TeamAssetManager.NUMBER_OF_PLAYERS_IN_DRAFT);
        draftClass.CopyTeamDataFromTeamCharacteristics(TeamAssetManager.LoadDraftClass(1));

        draftClass.SetDraftClassData();

        Assert.Equal(4, draftClass.scoutingRegion!.Distinct().Count());
        Assert.All(draftClass.scoutPercentage!, known => Assert.InRange(known, 25, 72));
        for (var i = 0; i < draftClass.playersOnRoster; i++)
            Assert.InRange(draftClass.estimatedOverall![i] - draftClass.GetOverall(i), -15, 14);
        draftClass.scoutPercentage![7] = 100;
        draftClass.CalculateEstimatedOverallRating(7);
        Assert.Equal(draftClass.GetOverall(7), draftClass.estimatedOverall![7]);
    }
}
