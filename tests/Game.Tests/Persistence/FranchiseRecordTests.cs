namespace ZentrikFootball.Tests;

public sealed class FranchiseRecordTests : IDisposable
{
    readonly World world = new();
    readonly SGD_FranchiseData data = new();

    public FranchiseRecordTests() => data.SetDefaultValues(5);

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_new_league_has_its_shape_and_its_buildings()
    {
        Assert.Equal(
            (5, 36, 12, 16, 7, 25_000_000, .6f, 3, 999), (data.userTeamIndex, data.teamsInFranchise, data.teamsPerTier, data.weeksInSeason,
            data.numberOfDraftRounds, data.availableFunds, data.teamMoraleValue, data.currentTier, data.lowestPassYards));
        foreach (var picks in new[] { data.tradedDraftPicksYear1, data.tradedDraftPicksYear2, data.tradedDraftPicksYear3 })
        {
            Assert.Equal((36, 7), (picks.GetLength(0), picks.GetLength(1)));
            Assert.All(picks.Cast<int>(), owner => Assert.Equal(-1, owner));
        }
        for (var item = 0; item < 17; item++)
            Assert.InRange(data.facilitiesConditions[item], item is 7 or 11 or 12 or 13 ? 0 : 2, item is 7 or 11 or 12 or 13 ? 0 : 5);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Every_club_gets_one_tier(int ownTier)
    {
        data.currentTier = ownTier;
        data.AssignTeamsToTiers();

        Assert.Equal(5, data.GetTeamsInTier(ownTier)[0]);
        Assert.Equal(Enumerable.Range(0, 36), data.teamsInTier1.Concat(data.teamsInTier2).Concat(data.teamsInTier3).Order());
        Assert.Equal(data.teamsInTier1[1..].Order(), data.teamsInTier1[1..]);
        Assert.Same(data.schedule_tier3, data.GetScheduleByTier(0));
    }

    [Fact]
    public void A_new_year_moves_traded_picks_and_books_on()
    {
        data.tradedDraftPicksYear3[4, 2] = 9;
        data.financialData_TicketSales = [100, 50, 20];
        data.ClearDraftData();
        data.ClearDraftData();
        data.CycleFinancialReportsYear();
        Assert.Equal((9, -1, 11, -1),
            (data.tradedDraftPicksYear1[4, 2], data.tradedDraftPicksYear3[4, 2], data.draftOrder[11, 6], data.draftPicks[35, 0]));
        Assert.Equal([0, 100, 50], data.financialData_TicketSales);
    }

    [Fact]
    public void Options_go_back_to_their_defaults_group_by_group()
    {
        var settings = new SGD_GameSettings { UseFatigue = false, ClockSpeed = 1, SoundOn = false, ResolutionWidth = 800 };
        settings.TryMarkSeen("Running");
        settings.SetDefaultGameSettings();
        Assert.Equal((false, 8, false), (settings.UseFatigue, settings.ClockSpeed, settings.SoundOn));
        settings.SetDefaultValues();
        Assert.Equal((true, true, 800, .65f), (settings.UseFatigue, settings.SoundOn, settings.ResolutionWidth, settings.GlobalTimeScale));
        Assert.Empty(settings.SeenTips);
    }

    [Fact]
    public void Portraits_wrap_around_and_stay_with_their_slot()
    {
        var portraits = PortraitManager.self;
        Assert.Same(portraits.LoadPlayerPortrait(6, 51), portraits.LoadPlayerPortrait(9, 150));
        Assert.Same(portraits.LoadCoachPortrait(4, 5, 45), portraits.LoadCoachPortrait(6, 70, 41));
        Assert.NotSame(portraits.LoadCoachPortrait(4, 5, 45), portraits.LoadCoachPortrait(4, 5, 75));
        var first = portraits.GetPlayerPortrait(1, 1, 7, onUserTeam: true);
        Assert.Same(first, portraits.GetPlayerPortrait(1, 2, 7, onUserTeam: true));
        portraits.ClearTeamPlayerPortraits();
        Assert.NotSame(first, portraits.GetPlayerPortrait(1, 2, 7, onUserTeam: true));
    }

    [Fact]
    public void The_match_set_up_knows_home_from_away()
    {
        Assert.Equal((0, false), (PersistentData.GetHomeTeamIndex(), PersistentData.userIsHome));
        PersistentData.userTeamIndex = 3;
        PersistentData.compTeamIndex = 8;
        PersistentData.offDifficulty = 12;
        PersistentData.defDifficulty = -9;
        Assert.Equal((8, 3, 10, -5), (PersistentData.GetHomeTeamIndex(), PersistentData.GetAwayTeamIndex(), PersistentData.offDifficulty,
            PersistentData.defDifficulty));
        Assert.Equal(.65f, world.Clock.TimeScale);
    }

    [Fact]
    public void Stadiums_go_round_and_the_choice_is_kept()
    {
        StadiumSetDatabase.SetCurrentStadiumIndex(99);
        StadiumSetDatabase.SetPrevStadium();
        Assert.Equal(StadiumSetDatabase.GetTotalStadiums() - 1, SavedGameManager.self.exhibitionSettings.StadiumSetIndex);
        StadiumSetDatabase.SetNextStadium();
        Assert.Equal(0, SavedGameManager.self.exhibitionSettings.StadiumSetIndex);
    }
}
