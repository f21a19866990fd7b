namespace ZentrikFootball.Tests;

public sealed class FrontOfficeTests : FranchiseTest
{
    [Theory]
    [InlineData(0, false, 19_000_000)]
    [InlineData(1, false, 19_570_000)]
    [InlineData(0, true, 24_000_000)]
    public void A_home_game_earns_more_with_morale_and_in_the_playoffs(float morale, bool isPlayoff, int income)
    {
        (Data.teamMoraleValue, Data.availableFunds) = (morale, 0);
        League.Finances.CalculateWeeklyFinancialData(userWasHomeTeam: true, isPlayoff);
        Assert.Equal(income, Data.availableFunds);
    }

    [Fact]
    public void Money_has_its_shares_no_ceiling_and_a_rescue()
    {
        Assert.Equal((70_000_000, 60_000_004, 85_000_000),
            (Finances.GetLeagueShare(3, 10, false), Finances.GetLeagueShare(1, 10, false), Finances.GetLeagueShare(3, 10, true)));
        Data.availableFunds = int.MaxValue;
        League.Finances.ChangeFunds(1, FinancialCategory.None);
        Assert.Equal(int.MaxValue + 1L, Data.availableFunds);
        Data.availableFunds = -500_000_000;
        League.Finances.CalculateEndOfYearFinancialData();
        Assert.InRange(Data.availableFunds, 10_000_000, 14_999_999);
    }

    [Fact]
    public void Whatever_the_club_signs_or_owns_costs_it_money()
    {
        var finances = League.Finances;
        var coach = League.Staff[CoachPositions.Head_Coach]!;
        var player = new RosterPlayer(League.UserRoster, 5);
        AssertPaid(FinancialCategory.CoachSalaries, () => League.Staff.OfferRenewal(coach, new(1_000_000, 5, 0, 0, isCoach: true)));
        foreach (var signing in new[] { player, new(League.DraftClass, 0) })
            AssertPaid(FinancialCategory.PlayerSalaries,
                () => League.Contracts.OfferContract(signing, new(1_000_000, 5, 0, 0, isCoach: false)));

        Array.Fill(Data.facilitiesConditions, (int)FacilityConditions.OKAY);
        finances.CalculateEndOfYearFinancialData();
        FinancialCategory[] yearlyCosts = [FinancialCategory.PlayerSalaries, FinancialCategory.CoachSalaries, FinancialCategory.Facilities];
        Assert.All(yearlyCosts, category => Assert.InRange(finances.YearsOf(category)[0], int.MinValue, -1));

        void AssertPaid(FinancialCategory category, Func<Refusal?> sign)
        {
            var (funds, booked) = (finances.Funds, finances.YearsOf(category)[0]);
            Assert.Null(sign());
            Assert.Equal((funds - 1_000_000, booked - 1_000_000), (finances.Funds, finances.YearsOf(category)[0]));
        }
    }

    [Fact]
    public void Only_contracts_that_still_run_are_paid_for_the_next_season()
    {
        foreach (var player in League.Moves.UserPlayers)
            player.SetContract(1_000_000, years: 1);
        new RosterPlayer(League.UserRoster, 0).SetContract(3_000_000, years: 2);

        League.Finances.CalculateEndOfYearFinancialData();

        Assert.Equal(-3_000_000, League.Finances.YearsOf(FinancialCategory.PlayerSalaries)[0]);
    }

    [Fact]
    public void A_season_takes_a_year_off_every_contract()
    {
        Assert.Null(League.Moves.SendPlayerToPracticeSquad(52));
        var before = YearsLeft();
        League.Finances.CalculateEndOfYearFinancialData();
        Assert.Equal(before.ConvertAll(static years => years - 1), YearsLeft());

        List<int> YearsLeft() =>
        [
            .. League.Moves.UserPlayers.Select(static player => player.YearsRemaining),
            .. League.Staff.Members.Select(static coach => coach.YearsRemainingOnContract),
        ];
    }

    [Fact]
    public void Players_improve_in_what_was_practiced()
    {
        Assert.True(AccuracyAfterAYear(weeklyPoints: 5) > AccuracyAfterAYear(weeklyPoints: 0) + 30);

        int AccuracyAfterAYear(int weeklyPoints)
        {
            var roster = League.UserRoster;
            Array.Fill(Data.practiceStrategy_Total, weeklyPoints * Data.weeksInSeason);
            Array.Fill(roster.pos, Position.QB);
            Array.Fill(roster.age, 23);
            Array.Fill(roster.potential, 80);
            Array.Fill(roster.throwingAccuracy, 60);
            PlayerProgressionManager.DoPlayerProgressions(League);
            return roster.throwingAccuracy.Sum();
        }
    }

    [Theory]
    [InlineData(3, .5f, 2, .035f)]
    [InlineData(-2, .25f, 0, -.025f)]
    [InlineData(4, 0, 4, .02f)]
    public void Morale_follows_streak_opponent_and_practice(int streak, float opponent, int intensity, float change) =>
        Assert.Equal(change, TeamMorale.GetWeeklyChange(streak, opponent, intensity), 5);

    [Fact]
    public void Facilities_cost_by_their_wear_and_cheer_the_team()
    {
        Array.Fill(Data.facilitiesConditions, (int)FacilityConditions.OKAY);
        Assert.Equal(11_373_000, League.Facilities.GetTotalOperatingCosts());
        Data.facilitiesConditions[(int)FacilityItem.PRACTICE_FIELDS] = (int)FacilityConditions.POOR;
        Data.availableFunds = 15_000_000;
        Assert.Equal("INSUFFICIENT FUNDS", League.Facilities.Purchase(FacilityItem.PRACTICE_FIELDS));
        Data.availableFunds++;
        Assert.Null(League.Facilities.Purchase(FacilityItem.PRACTICE_FIELDS));
        Assert.Equal((0, 61), (Data.availableFunds, League.Morale.GetTeamMorale_Int()));

        Array.Fill(Data.facilitiesConditions, (int)FacilityConditions.EXCELLENT);
        League.Morale.CalculateBeginningOfSeasonMorale();
        Assert.Equal(76, League.Morale.GetTeamMorale_Int());

        for (var year = 0; year < 10; year++)
            League.Facilities.SimulateDegrading();
        Assert.True(League.Facilities.GetTotalOperatingCosts() > 0);
    }

    [Fact]
    public void Practice_keeps_to_its_budget()
    {
        var practice = League.Practice;
        Array.Clear(League.UserRoster.coachingStaff!);
        practice.IncreaseValue(PracticeDrills.Passing);
        Assert.Equal((2, 0), (practice.GetPracticeValueForWeek(PracticeDrills.Passing), practice.RemainingPoints));
        practice.DecreasePracticeIntensity();
        for (var i = 0; i < 7; i++)
            practice.IncreaseValue(PracticeDrills.Passing);
        Assert.Equal((8, 3), (practice.Budget, practice.RemainingPoints));
    }

    [Fact]
    public void Scouting_needs_a_scout_points_and_more_than_the_price()
    {
        var scouting = League.Scouting;
        var prospects = scouting.FindProspects(ScoutingRegion.West);
        (League.DraftClass.scoutPercentage![prospects[0]], League.DraftClass.scoutPercentage[prospects[1]]) = (0, 100);
        scouting.SpendScoutingPoint(prospects[1]); // nothing is left to learn
        for (var i = 0; i < 5; i++)
            scouting.SpendScoutingPoint(prospects[0]);
        Assert.Equal((3, 0), (League.DraftClass.scoutingPointsUsed![prospects[0]], scouting.PointsOf(ScoutingRegion.West)));
        Assert.InRange(League.DraftClass.scoutPercentage[prospects[0]], 60, 100);
        League.Staff.ReleaseCoach(League.Staff[CoachPositions.Central_Scout]!);
        Assert.Equal("NO SCOUT ASSIGNED", scouting.FindObstacle(ScoutingRegion.Central));
        Assert.Equal(2 * Scouting.PointsPerSeason, scouting.SpendablePoints);

        Data.availableFunds = 2_000_000;
        Assert.NotNull(scouting.PurchaseScoutingReport());
        Data.availableFunds++;
        Assert.Equal((null, null, 1), (scouting.PurchaseScoutingReport(), scouting.PurchaseScoutingReport(), Data.availableFunds));
    }

    [Fact]
    public void Nobody_is_scouted_once_he_is_drafted_and_nothing_is_sold_after_the_draft()
    {
        SimulateUntil(20);
        Assert.All(Enum.GetValues<ScoutingRegion>(), region => Assert.DoesNotContain(
            League.Scouting.FindProspects(region), prospect => League.DraftClass.roundDrafted[prospect] > 0));

        while (League.Draft.IsUsersTurn)
            League.Draft.DraftPlayer_User(League.Draft.FindProspects(Position.WR)[0].Slot);

        Assert.NotNull(League.Scouting.FindObstacle(ScoutingRegion.West));
        Assert.NotNull(League.Scouting.PurchaseScoutingReport());
    }

    [Fact]
    public void Coaches_are_released_promoted_and_replaced()
    {
        var staff = League.Staff;
        var coordinator = staff[CoachPositions.OFF_Coordinator]!;
        (coordinator.Salary, coordinator.YearsRemainingOnContract, Data.availableFunds) = (2_000_000, 3, 700_000);
        Assert.NotNull(staff.ReleaseCoach(coordinator));
        Data.availableFunds = 800_000;
        Assert.Equal((null, 0), (staff.ReleaseCoach(coordinator), Data.availableFunds));
        Assert.Contains(coordinator, staff.FindCandidates(CoachPositions.OFF_Coordinator));

        Assert.Contains("CANNOT DEMOTE", staff.SwapCoachAssignments(CoachPositions.Head_Coach, CoachPositions.OFF_Coordinator));
        var scout = staff[CoachPositions.West_Scout]!;
        Assert.Null(staff.SwapCoachAssignments(CoachPositions.West_Scout, CoachPositions.OFF_Coordinator));
        Assert.Equal((CoachPositions.OFF_Coordinator, null), (scout.CoachPosition, staff[CoachPositions.West_Scout]));

        // 1,000,000 for the one, and .9 - .5 million to pay the other out
        (scout.Salary, scout.YearsRemainingOnContract, Data.availableFunds) = (1_000_000, 3, 1_399_999);
        Assert.NotNull(staff.Hire(coordinator, new(1_000_000, 5, 0, 0, isCoach: true)));
        Data.availableFunds++;
        Assert.Equal((null, 0), (staff.Hire(coordinator, new(1_000_000, 5, 0, 0, isCoach: true)), Data.availableFunds));
        Assert.Equal((coordinator, 5), (staff[CoachPositions.OFF_Coordinator], coordinator.YearsRemainingOnContract));
        Assert.Contains(scout, staff.FindCandidates(CoachPositions.OFF_Coordinator));
    }

    [Fact]
    public void A_club_in_debt_may_do_what_costs_nothing()
    {
        Data.availableFunds = -1;
        var (coach, player) = (League.Staff[CoachPositions.QB_Coach]!, new RosterPlayer(League.UserRoster, 30));
        (coach.YearsRemainingOnContract, coach.Salary) = (1, 1_000_000);
        player.SetContract(1_000_000, years: 2);
        Assert.Null(League.Staff.ReleaseCoach(coach)); // brings .2 million
        Assert.Null(League.Contracts.ReleasePlayer(player)); // likewise
        Assert.Equal(399_999, Data.availableFunds);

        player = new(League.UserRoster, 31);
        player.SetContract(1_000_000, years: 5);
        Assert.NotNull(League.Contracts.ReleasePlayer(player)); // costs .7 million
    }

    [Fact]
    public void A_badge_is_earned_once_and_waits_to_be_announced()
    {
        var coach = League.Staff[CoachPositions.DB_Coach]!;
        coach.Badge1 = coach.Badge2 = coach.Badge3 = CoachData.NoBadge;
        League.Week.SimulateWeek(Match(0, 7, 0));
        for (var i = 0; i < 1000; i++)
            League.Badges.CheckForCoachBadgesEarned(League.Schedule.FindFixture(0, 1)!);
        Assert.Single(League.Badges.Unannounced, earned => earned == (coach, CoachBadgeName.DB_Expert));
        Assert.DoesNotContain(League.Badges.Unannounced, earned => earned.Badge == CoachBadgeName.Passing_Expert);
    }

    [Theory]
    [InlineData(5, CoachBadgeName.Passing_Expert, CoachBadgeName.DB_Expert)]
    [InlineData(15, CoachBadgeName.DB_Expert, CoachBadgeName.Passing_Expert)]
    public void Badges_go_by_the_yards_of_a_full_game(int quarterMinutes, CoachBadgeName earned, CoachBadgeName missed)
    {
        foreach (var coach in League.Staff.Members)
            coach.Badge1 = coach.Badge2 = coach.Badge3 = coach.Badge4 = CoachData.NoBadge;
        var match = Match(0, 7, 0, quarterMinutes);
        (match.First.Summary.TeamGameStats!.passYards, match.Second.Summary.TeamGameStats!.passYards) = (140, 60);
        League.Week.SimulateWeek(match);
        for (var i = 0; i < 1000; i++)
            League.Badges.CheckForCoachBadgesEarned(League.Schedule.FindFixture(0, 1)!, match);

        var badges = League.Badges.Unannounced.ConvertAll(static entry => entry.Badge);
        Assert.Contains(earned, badges);
        Assert.DoesNotContain(missed, badges);
    }

    [Fact]
    public void A_coach_with_four_badges_earns_no_more()
    {
        var coach = League.Staff[CoachPositions.Head_Coach]!;
        (coach.Badge1, coach.Badge2, coach.Badge3, coach.Badge4) = (0, 1, 2, 3);
        League.Badges.EarnCoachBadge(coach, CoachBadgeName.Champion);
        Assert.Empty(League.Badges.Unannounced);
    }
}
