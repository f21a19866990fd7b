namespace ZentrikFootball.Tests;

public sealed class GenerationTests : IDisposable
{
    World world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(PlayerCreateType.DRAFT, 20, 22, 80)]
    [InlineData(PlayerCreateType.FREE_AGENT, 22, 31, 53)]
    public void New_players_keep_to_their_ranges(PlayerCreateType type, int youngest, int oldest, int expectedStars)
    {
        const int Count = 10_000;
        var stars = 0;
        for (var i = 0; i < Count; i++)
        {
            var position = TeamAssetManager.PLAYER_POSITION_DISTRIBUTION[i % 10].Position;
            var player = PlayerCreator.instance.CreatePlayer(position, type);
            Assert.InRange(player.GetAge(), youngest, oldest);
            Assert.InRange(player.GetSkin(), 1, 6);
            Assert.InRange(player.GetPortrait(), 0, 98);
            Assert.InRange(player.GetPotential(), 65, 99);
            Assert.Contains(player.GetJerseyNumber(), JerseyNumbers.For(position)!);
            Assert.Equal((0, 0, 0), (player.GetSalary(), player.GetYearsOnContract(), player.GetPlayerIndex()));
            if (position == "WR")
                Assert.NotEqual(19, player.GetJerseyNumber());
            // Only a superstar can have more than 94, and about half of them do.
            if (Math.Max(player.GetFitness(), Math.Max(player.GetAwareness(), player.GetEndurance())) > 94)
                stars++;
            if (position != "QB")
                continue;
            Assert.InRange(player.GetThrowAccuracy(), 75, 99);
            Assert.InRange(player.GetSpeed(), 42, 93);
            Assert.InRange(player.GetAgility(), 14, 61);
        }
        Assert.InRange(stars, expectedStars * .6, expectedStars * 1.4);
    }

    [Fact]
    public void The_same_seed_makes_the_same_people()
    {
        var first = Describe();
        world.Dispose();
        world = new();
        Assert.Equal(first, Describe());
        Assert.NotEqual(first, Describe());

        static string Describe()
        {
            var players = TeamResourcesManager.GeneratePlayerClass(PlayerCreateType.DRAFT).currentRosterFile.GetAllPlayers();
            var coaches = TeamResourcesManager.GenerateCoachClass();
            Assert.Equal((300, 250), (players.Count, coaches.Length));
            Assert.True(players.Take(16).All(player => player.GetPosition() == "QB") && players[^9].GetPosition() == "K");
            Assert.True(coaches.Take(25).All(coach => coach.CoachPosition == CoachPositions.Head_Coach));
            return string.Join('\n', players.Select(player => string.Join(' ', TeamAttributes.Numeric.Select(one => player[one]))))
                + string.Join('\n', coaches.Select(coach => $"{coach.Offense} {coach.CareerWins} {coach.Badge1}"));
        }
    }

    [Fact]
    public void New_coaches_keep_to_their_ranges()
    {
        for (var i = 0; i < 10_000; i++)
        {
            var coach = CoachCreator.CreateCoach((CoachPositions)(i % 16));
            Assert.InRange(coach.Age, 30, 52);
            Assert.InRange(coach.Experience, 1, 24);
            Assert.Equal(16 * coach.Experience, coach.CareerWins + coach.CareerLosses);
            Assert.InRange(coach.PlayoffAppearances, 0, 10);
            Assert.InRange(coach.Championships, 0, 4);
            Assert.Equal(coach.PlayoffAppearances, coach.Championships + coach.PlayoffLosses);
            Assert.True(coach.GetNumberOfBadges() <= (coach.CoachPosition == CoachPositions.Generic ? 0 : 1));
            if (coach.CoachPosition == CoachPositions.West_Scout)
                Assert.InRange(coach.Evaluation, 75, 98);
        }
    }

    [Theory]
    [InlineData(50, 5, "40-40, 0")]
    [InlineData(75, 5, "60-20, 5")]
    [InlineData(68, 24, "264-120, 10")]
    [InlineData(55, 1, "9-7, 0")]
    public void A_career_follows_from_the_share_of_games_won(int percentage, int years, string record)
    {
        var coach = new CoachData { Experience = years };
        coach.PlayCareer(percentage);
        Assert.Equal(record, $"{coach.CareerWins}-{coach.CareerLosses}, {coach.PlayoffAppearances}");
    }
}
