namespace ZentrikFootball.Tests;

public sealed class RosterTests : IDisposable
{
    readonly World world = new();
    readonly TeamAttributes roster;

    public RosterTests() => roster = TestRoster.Create();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Players_move_whole_and_leave_an_open_slot()
    {
        var other = new TeamAttributes(53);
        Assert.Equal((53, 0), (other.FindNumberOfOpenRosterSpots(), other.FindNextOpenRosterIndex()));
        roster.injury[3] = new(InjuryType.Hamstring, "LEG INJURY", 1, "1-6 WEEKS", 3, 10000);
        var (name, overall, number) = (roster.fullName[3], roster.GetOverall(3), roster.number[3]);

        roster.SendPlayerToAnotherRoster(3, other, 7);

        Assert.Equal(
            (name, overall, number, 3), (other.fullName[7], other.GetOverall(7), other.number[7], other.injury[7]!.weeksRemaining));
        Assert.Equal((Position.None, -1, -1, 0, ""),
            (roster.pos[3], roster.number[3], roster.yearsRemainingOnContract[3], roster.speed[3], roster.fullName[3]));
        Assert.Null(roster.injury[3]);
        Assert.Equal(3, roster.FindNextOpenRosterIndex());
    }

    [Fact]
    public void A_newcomer_keeps_his_number_only_when_it_is_free()
    {
        var newcomers = TestRoster.OnePlayer(Position.QB, 70);
        newcomers.number[0] = roster.number[5] = 12;
        for (var slot = 6; slot < 17; slot++)
            roster.number[slot] = slot - 5;
        var squad = TestRoster.OnePlayer(Position.P, 50);
        squad.number[0] = 13;
        foreach (var slot in Enumerable.Range(0, 53).Except(Enumerable.Range(5, 12)))
            roster.number[slot] = 90;

        roster.AddPlayerToRoster(52, newcomers, 0, squad);
        Assert.Equal(14, roster.number[52]);
        newcomers.number[0] = 77;
        roster.AddPlayerToRoster(52, newcomers, 0, squad);
        Assert.Equal(77, roster.number[52]);
        for (var slot = 20; slot < 26; slot++)
            roster.number[slot] = slot - 6;
        Assert.Equal(20, roster.FindOpenNumberForPosition(Position.QB, squad)); // all numbers of quarterbacks are worn
        Assert.Equal(1, roster.FindOpenNumberForPosition(Position.GUN, null));
    }

    [Fact]
    public void The_draft_passes_over_players_who_are_taken()
    {
        var best = roster.FindBestPlayerAtPosition(Position.K, null, isDraftClass: true);
        Assert.Equal(Position.K, roster.pos[best]);
        for (var slot = 0; slot < 53; slot++)
            if (roster.pos[slot] == Position.K)
                roster.roundDrafted[slot] = 1;
        var next = roster.FindBestPlayerAtPosition(Position.K, null, isDraftClass: true);
        Assert.True(next >= 0 && roster.pos[next] != Position.K);

        Array.Fill(roster.roundDrafted, 2);
        Assert.Equal(-1, roster.FindBestPlayerAtPosition(Position.K, null, isDraftClass: true));
        Assert.Equal(-1, roster.FindBestPlayer(null, isDraftClass: true));
        Assert.True(roster.FindBestPlayer(null, isDraftClass: false) >= 0);
    }

    [Fact]
    public void Strategy_changes_go_past_the_limits_and_back()
    {
        var traded = TeamStrategy.Offensive.Concat(TeamStrategy.Defensive)
            .SelectMany(static preset => preset.Raised.Concat(preset.Lowered)).Distinct().ToList();
        var before = Ratings();
        roster.UpdateAllPlayersAttributes(traded.ToDictionary(static rating => rating, static _ => 60), roster.pos[0]);
        Assert.Equal(before.Select(static rating => rating + 60), Ratings());
        roster.UpdateAllPlayersAttributes(traded.ToDictionary(static rating => rating, static _ => -60), roster.pos[0]);
        Assert.Equal(before, Ratings());

        List<int> Ratings() => traded.ConvertAll(rating => roster[rating][0]);
    }
}
