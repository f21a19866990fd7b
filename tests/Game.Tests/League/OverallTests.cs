namespace ZentrikFootball.Tests;

public sealed class OverallTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    // Weights add up to more than 1, and DL, DB and QB end exactly on a half.
    [Theory]
    [InlineData("QB 52, RB 55, FB 55, WR 55, SLT 55, TE 53, OL 52, LT 52, K 50, P 50, RET 55, GUN 55, "
        + "DL 54, NT 54, LB 55, DB 54, CB 54, BLK 48", 50)]
    [InlineData("QB 99, WR 99, K 99, BLK 95", 99)]
    [InlineData("K 110, P 110, QB 99", 110)]
    [InlineData("None 0, EMPTY 0", 50)]
    public void A_player_is_rated_by_the_weights_of_a_position(string expected, int everyRating)
    {
        var roster = TestRoster.OnePlayer(Position.QB, everyRating);
        Assert.Equal(expected, string.Join(", ", expected.Split(", ").Select(item => Enum.Parse<Position>(item.Split(' ')[0]))
            .Select(position => $"{position} {roster.GetOverall(0, position)}")));
    }

    [Theory]
    [InlineData("QB", "THR_ACC 80 THR_PWR 75 AWARE 70 SPEED 60 FITNESS 65 AGIL 50", 76, 76)]
    [InlineData("K", "KCK_ACC 81 KCK_PWR 80 AWARE 70", 79, 79)]
    [InlineData("WR", "BLKING 99", 12, 13)]
    [InlineData("FB", "BLKING 99", 1, 1)]
    public void Players_and_rosters_agree_but_for_the_blocking_of_receivers(string position, string ratings, int asPlayer, int onRoster)
    {
        var player = new PlayerCharacteristics();
        player.SetPosition(position);
        foreach (var rating in TeamAttributes.Numeric)
            player.Set(rating, 1);
        foreach (var pair in ratings.Split(' ').Chunk(2))
            player.SetCharacteristic(pair[0], pair[1]);
        var file = new RosterFile();
        file.AddPlayer(player);
        var roster = new TeamAttributes(1);
        roster.CopyTeamDataFromTeamCharacteristics(new(file));

        Assert.Equal((asPlayer, onRoster), (player.GetOverallRating(), roster.GetOverall(0)));
    }

    [Fact]
    public void Team_ratings_are_means_of_the_best_players()
    {
        var roster = TestRoster.Create();
        foreach (var (position, rating) in new[] { (Position.QB, 80), (Position.RB, 70), (Position.WR, 75), (Position.OL, 72),
            (Position.TE, 68) })
            for (var slot = 0; slot < roster.playersOnRoster; slot++)
                if (roster.pos[slot] == position)
                    Rate(roster, slot, rating);

        Assert.Equal(73, roster.GetTeamRating_OFF(new()));
        Assert.Equal(0, roster.GetTeamRatings(new())[0]);
    }

    /// <summary>Moves all ratings of a player together until his overall is the one asked for.</summary>
    static void Rate(TeamAttributes roster, int slot, int overall)
    {
        for (var all = 1; all < 100 && roster.GetOverall(slot) != overall; all++)
            TestRoster.SetAllRatings(roster, slot, all);
        Assert.Equal(overall, roster.GetOverall(slot));
    }
}
