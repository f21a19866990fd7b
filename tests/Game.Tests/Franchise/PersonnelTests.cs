namespace ZentrikFootball.Tests;

public sealed class PersonnelTests : FranchiseTest
{
    const int Receiver = 3, Lineman = 9;

    [Theory]
    [InlineData(2_000_000, 1, false, null)]
    [InlineData(1_800_000, 3, false, null)]
    [InlineData(1_800_000, 2, false, "SALARY OR A LONGER CONTRACT.")]
    [InlineData(1_800_000, 8, false, "SALARY OR A SHORTER CONTRACT.")]
    [InlineData(1_700_000, 5, false, "A HIGHER SALARY.")]
    [InlineData(1_800_000, 4, true, "SALARY OR A LONGER CONTRACT.")]
    [InlineData(1_800_000, 9, true, null)]
    [InlineData(2_100_000, 5, true, "THIS COACH MORE MONEY")]
    public void An_offer_is_weighed_against_the_wish(int salary, int years, bool isCoach, string? answer)
    {
        var refusal = new ContractOffer(salary, years, 2_000_000, 5, isCoach).Evaluate(availableFunds: 2_000_000);
        Assert.Equal(answer is null, refusal is null);
        Assert.Contains(answer ?? "", refusal?.Message ?? "");
    }

    [Fact]
    public void Opening_an_offer_again_makes_nobody_cheaper()
    {
        var agent = League.FreeAgency.FindPlayers(Position.QB).First(static player => player.Age < 35);
        Assert.Single(Enumerable.Range(0, 10).Select(_ => FindLowestSalary(ContractOffer.For(agent))).Distinct());

        static int FindLowestSalary(ContractOffer offer)
        {
            while (offer.Salary > ContractCalculator.leagueMinimumSalary)
                offer.DecreaseAnnualSalary();
            while (offer.Evaluate(long.MaxValue) is not null)
                offer.IncreaseAnnualSalary();
            return offer.Salary;
        }
    }

    [Fact]
    public void A_released_starter_is_replaced_and_his_successor_in_the_slot_starts_from_nothing()
    {
        var passer = new RosterPlayer(League.UserRoster, 0);
        var name = passer.FullName;
        passer.SetContract(2_000_000, 3);
        Data.availableFunds = 10_000_000;
        Assert.Null(League.Contracts.ReleasePlayer(passer));
        Assert.Equal((9_800_000, -1), (Data.availableFunds, League.PlayerStatsOf(0).qbAtt[0]));
        Assert.NotEqual(0, League.UserDepthChart.GetStartingQB());
        Assert.Contains("53 PLAYERS", League.Week.FindRosterProblem());

        var agent = League.FreeAgency.FindPlayers(Position.QB).Single(player => player.FullName == name);
        Assert.Null(League.FreeAgency.OfferContract(agent, Generous()));

        Assert.Equal((name, 0, 9_300_000), (passer.FullName, League.PlayerStatsOf(0).qbAtt[0], Data.availableFunds));
        Assert.Null(League.Week.FindRosterProblem());
        Assert.DoesNotContain(League.FreeAgency.FindPlayers(Position.QB), player => player.FullName == name);
    }

    /// <summary>Beginners release nearly everybody, and spend all on stars.</summary>
    [Fact]
    public void A_club_without_money_fills_its_roster_with_cheap_players_and_signs_nobody_else()
    {
        foreach (var player in League.Moves.UserPlayers.ToList())
        {
            player.SetContract(0, 1);
            League.Contracts.ReleasePlayer(player);
        }
        Data.availableFunds = 0;
        var star = League.FreeAgency.FindPlayers(Position.QB)[0];
        Assert.Equal(Refusal.TooDearForCredit, League.FreeAgency.OfferContract(star, ContractOffer.For(star)));

        var agents = new Queue<RosterPlayer>(RosterPlayer.AllOf(League.FreeAgents).OrderBy(static agent => AskedContract.Of(agent).Salary));
        while (League.Week.FindRosterProblem() is not null)
            Assert.Null(OfferCredit(agents.Dequeue()));
        Assert.InRange(Data.availableFunds, -53 * FreeAgency.Credit, -1);
        Assert.Equal(Refusal.InsufficientFunds, OfferCredit(agents.Dequeue())?.Title);

        Refusal? OfferCredit(RosterPlayer agent)
        {
            var asked = AskedContract.Of(agent);
            return League.FreeAgency.OfferContract(agent, new(FreeAgency.Credit, asked.Years, asked.Salary, asked.Years, isCoach: false));
        }
    }

    [Fact]
    public void The_best_free_agents_and_prospects_are_listed_first()
    {
        var agents = League.FreeAgency.FindPlayers(Position.WR);
        var prospects = League.Draft.FindProspects(Position.WR);
        Assert.True(agents[0].Overall > agents[^1].Overall);
        Assert.True(Estimate(prospects[0]) > Estimate(prospects[^1]));

        int Estimate(RosterPlayer prospect) => League.DraftClass.estimatedOverall![prospect.Slot];
    }

    [Fact]
    public void Only_ratings_that_count_at_his_position_give_a_prospect_away_and_no_more_than_his_estimate()
    {
        var prospects = League.DraftClass;
        var passer = prospects.FindBestPlayerAtPosition(Position.QB, null, isDraftClass: true);
        prospects.estimatedOverall![passer] = prospects.GetOverall(passer) - 12;

        Assert.Equal((prospects.throwingAccuracy[passer] - 12, prospects.tackling[passer]),
            (prospects.GetEstimatedRating(passer, PlayerCharacteristic.THR_ACC),
                prospects.GetEstimatedRating(passer, PlayerCharacteristic.TACKLE)));
    }

    [Theory]
    [InlineData("TE, K", Position.TE, Position.K)]
    [InlineData("QB, RB", Position.QB, Position.RB, Position.WR, Position.TE, Position.OL, Position.DL, Position.LB, Position.DB,
        Position.K, Position.P)]
    public void A_team_first_needs_the_positions_at_which_it_has_nobody(string needs, params Position[] missing)
    {
        foreach (var player in RosterPlayer.AllOf(League.UserRoster).Where(player => missing.Contains(player.Position)).ToList())
            League.UserRoster.RemovePlayerFromTeam(player.Slot);
        Assert.Equal(needs, DepthChartManager.FindTeamPositionNeeds(League.UserRoster, League.UserDepthChart));
    }

    [Fact]
    public void A_back_who_plays_fullback_is_no_need()
    {
        var (roster, chart) = (League.UserRoster, League.UserDepthChart);
        roster.speed[chart.GetStartingFB()] = -999;

        Assert.DoesNotContain("RB", DepthChartManager.FindTeamPositionNeeds(roster, chart));
        Assert.Equal(chart.GetStartingRB(), roster.FindWorstStarterAtPosition(Position.RB, chart));
    }

    [Fact]
    public void Neither_an_injured_player_nor_one_without_a_contract_can_be_traded()
    {
        var side = TradeWith(1).User;
        var receivers = side.FindTradablePlayers(Position.WR);
        League.UserRoster.injury[receivers[0].Slot] = new(InjuryType.Leg_Injury, "", (int)StartingPosition.None, "", 1, 0);
        receivers[1].SetContract(0, years: 0);

        Assert.Equal(receivers[2..], side.FindTradablePlayers(Position.WR));
    }

    [Fact]
    public void Statistics_go_along_to_the_practice_squad_and_back()
    {
        const int Slot = 30;
        var name = League.UserRoster.fullName[Slot];
        League.PlayerStatsOf(0).tackles[Slot] = 25;

        Assert.Null(League.Moves.SendPlayerToPracticeSquad(Slot));
        Assert.Null(League.Moves.SendPlayerToActiveRoster(Array.IndexOf(League.PracticeSquad.fullName, name)));

        Assert.Equal((name, 25), (League.UserRoster.fullName[Slot], League.PlayerStatsOf(0).tackles[Slot]));
    }

    [Fact]
    public void A_full_club_takes_nobody()
    {
        for (var i = 0; i < 15; i++)
            Assert.Null(League.FreeAgency.OfferContract(League.FreeAgency.FindPlayers(Position.WR)[0], Generous()));
        Assert.Equal(Refusal.NoRosterSpot, League.FreeAgency.OfferContract(League.FreeAgency.FindPlayers(Position.WR)[0], Generous()));
        Assert.NotNull(League.Moves.SendPlayerToActiveRoster(0));
        var trade = TradeWith(1);
        trade.User.Set(0, new DraftPick(0, 0));
        trade.Comp.Set(0, new RosterPlayer(League.RosterOf(1), 52));
        Assert.Contains("ROSTER SPOTS", trade.OfferTrade()!.Title);

        SimulateUntil(20);
        while (League.Draft.IsUsersTurn)
            League.Draft.DraftPlayer_User(TeamAttributes.allPositions.SelectMany(League.Draft.FindProspects).First().Slot);
        var surplus = League.Contracts.UnsignedDraftPicks.Count() - League.Moves.FreePlaces;
        Assert.Contains($"ARE {surplus} TOO MANY", League.Contracts.SignAllPlayers());
        Data.availableFunds = 0;
        Assert.StartsWith("INSUFFICIENT FUNDS", League.Contracts.SignAllPlayers());
        League.Contracts.ReleaseAllPlayers();
        Assert.Equal((true, 0), (League.Contracts.IsContractSigningComplete(), Data.availableFunds));
    }

    [Theory]
    [InlineData(1, 1, 1, 0, true)]
    [InlineData(1, 2, 1, 0, false)]
    [InlineData(0, 0, 1, 1, true)]
    public void An_offer_may_fall_four_short(int round, int year, int askedRound, int askedYear, bool isAccepted)
    {
        var trade = TradeWith(1);
        trade.User.Set(0, new DraftPick(round, year));
        trade.Comp.Set(0, new DraftPick(askedRound, askedYear));
        Assert.Equal(isAccepted ? null : "TRADE REJECTED", trade.OfferTrade()?.Title);
    }

    /// <summary>Each pick is its round and how many drafts it is away.</summary>
    [Theory]
    [InlineData("1+0", "1+0 3+0 4+0 5+0", false)]
    [InlineData("1+0", "1+0 5+0", false)]
    [InlineData("1+0", "1+2 2+2", false)]
    [InlineData("1+0 5+0", "1+0 5+0", true)]
    [InlineData("1+0", "2+0 2+1", true)]
    [InlineData("2+0 2+1", "1+2", true)]
    [InlineData("2+0 2+1", "1+2 2+1", false)]
    [InlineData("2+0 3+0", "1+2", false)]
    [InlineData("1+0 2+0", "1+1 1+2", false)]
    public void Picks_are_split_and_joined_but_none_comes_along_for_nothing(string offered, string asked, bool isAccepted)
    {
        var trade = TradeWith(1);
        Fill(trade.User, offered);
        Fill(trade.Comp, asked);
        Assert.Equal(isAccepted ? null : "TRADE REJECTED", trade.OfferTrade()?.Title);

        static void Fill(TradeSide side, string picks)
        {
            foreach (var (slot, pick) in picks.Split(' ').Index())
                side.Set(slot, new DraftPick(pick[0] - '1', pick[2] - '0'));
        }
    }

    [Theory]
    [InlineData(65, 6, 2, true)]
    [InlineData(50, 6, 2, false)]
    [InlineData(80, 4, 0, false)]
    public void A_reserve_buys_a_late_pick(int rating, int round, int year, bool isAccepted)
    {
        var team = League.RosterOf(1);
        foreach (var slot in team.FilledSlots.Where(slot => team.pos[slot] == Position.OL))
            Make(team, slot, 90, 24);
        var trade = TradeWith(1);
        trade.User.Set(0, Make(League.UserRoster, Lineman, rating, 24));
        trade.Comp.Set(0, new DraftPick(round, year));
        Assert.Equal(isAccepted ? null : "TRADE REJECTED", trade.OfferTrade()?.Title);
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData(0, false)]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void A_free_agent_buys_neither_a_high_pick_nor_a_star_before_his_fourth_season(int? seasonsSinceSigned, bool isAccepted)
    {
        var player = Make(League.UserRoster, Receiver, 78, 24);
        var star = Make(League.RosterOf(1), Receiver, 79, 24);
        if (seasonsSinceSigned is { } seasons)
        {
            Data.availableFunds = 20_000_000;
            var name = player.FullName;
            League.Contracts.ReleasePlayer(player);
            League.FreeAgency.OfferContract(League.FreeAgency.FindPlayers(Position.WR).Find(agent => agent.FullName == name), Generous());
            for (var i = 0; i < seasons; i++)
                League.Seasons.CreateNewSeason();
        }

        var (forPick, forStar) = (TradeWith(1), TradeWith(1));
        forPick.User.Set(0, player);
        forPick.Comp.Set(0, new DraftPick(1, 0));
        forStar.User.Set(0, player);
        forStar.User.Set(1, new DraftPick(0, 0));
        forStar.Comp.Set(0, star);
        Assert.All([forPick, forStar], trade => Assert.Equal(isAccepted, new TradeValuation(trade.User, trade.Comp).IsAccepted));
    }

    [Theory]
    [InlineData(Position.QB)]
    [InlineData(Position.K)] // a club has only one
    public void A_club_swaps_its_man_for_a_much_better_one_who_was_a_free_agent(Position position)
    {
        int Find(TeamAttributes roster) => roster.FilledSlots.First(slot => roster.pos[slot] == position);
        var team = League.RosterOf(1);
        var player = Make(League.UserRoster, Find(League.UserRoster), 85, 25);
        Data.signedFreeAgents[0].Add(player.FullName);
        var trade = TradeWith(1);
        trade.User.Set(0, player);
        trade.Comp.Set(0, Make(team, Find(team), 70, 29));
        Assert.Null(trade.OfferTrade());
    }

    /// <summary>The panel has room for no more.</summary>
    [Fact]
    public void A_refusal_gives_one_reason_for_each_player()
    {
        var trade = TradeWith(1);
        Position[] positions = [Position.QB, Position.RB, Position.TE, Position.K];
        foreach (var (slot, position) in positions.Index())
        {
            var former = RosterPlayer.AllOf(League.UserRoster).Where(player => player.Position == Position.OL).ElementAt(slot);
            Data.signedFreeAgents[0].Add(former.FullName);
            trade.User.Set(slot, Make(League.UserRoster, former.Slot, 50, 30));
            trade.Comp.Set(slot, RosterPlayer.AllOf(League.RosterOf(1)).First(player => player.Position == position));
        }
        Assert.Equal(1 + 2 * TradeSide.Slots, new TradeValuation(trade.User, trade.Comp).Reasons.Split('\n').Length);
    }

    [Theory]
    [InlineData(80, 24, true)]
    [InlineData(75, 24, true)]
    [InlineData(75, 24, true, 2)]
    [InlineData(73, 24, false)]
    [InlineData(65, 24, false)]
    [InlineData(75, 28, false)]
    [InlineData(78, 45, false)]
    public void A_club_gives_players_for_equals_but_not_for_worse_or_older_ones(int rating, int age, bool isAccepted, int players = 1)
    {
        int[] slots = [Receiver, Lineman];
        var trade = TradeWith(1);
        for (var i = 0; i < players; i++)
        {
            trade.User.Set(i, Make(League.UserRoster, slots[i], rating, age, salary: 1_000_000));
            trade.Comp.Set(i, Make(League.RosterOf(1), slots[i], 75, 24, salary: 9_000_000));
        }
        Data.availableFunds = 20_000_000;

        Assert.Equal(isAccepted ? null : "TRADE REJECTED", trade.OfferTrade()?.Title);
        // What is left of both salaries this season, and the payout for the two years after it.
        Assert.Equal(isAccepted ? 20_000_000 + players * (937_500 - 8_437_500 - 600_000) : 20_000_000, Data.availableFunds);
    }

    [Fact]
    public void Lesser_players_buy_no_star_and_a_good_reserve_comes_along_only_for_one_as_good()
    {
        var team = League.RosterOf(1);
        foreach (var slot in team.FilledSlots.Where(slot => team.pos[slot] == Position.OL))
            Make(team, slot, 85, 24);
        var trade = TradeWith(1);
        trade.Comp.Set(0, Make(team, Receiver, 90, 24));
        for (var i = 0; i < TradeSide.Slots; i++)
            trade.User.Set(i, Make(League.UserRoster, Lineman + i, 85, 24));
        Assert.Equal("TRADE REJECTED", trade.OfferTrade()?.Title);

        trade = TradeWith(1);
        trade.User.Set(0, Make(League.UserRoster, Receiver, 90, 24));
        trade.Comp.Set(0, new RosterPlayer(team, Receiver));
        trade.Comp.Set(1, Make(team, Lineman, 80, 21));
        Assert.Equal("TRADE REJECTED", trade.OfferTrade()?.Title);

        trade.User.Set(1, Make(League.UserRoster, Lineman, 80, 21));
        Assert.Null(trade.OfferTrade());
    }

    [Fact]
    public void Picks_buy_no_line_up_nobody_gives_his_last_quarterback_and_a_star_is_taken_for_reserves()
    {
        Data.availableFunds = 200_000_000;
        var team = League.RosterOf(1);
        var stars = RosterPlayer.AllOf(team).OrderByDescending(static player => player.Overall).Take(4).ToList();
        Assert.Contains("TOO VALUABLE", Offer([new(0, 0)], stars[..1])?.Message);
        Assert.Equal("TRADE REJECTED", Offer([new(4, 0), new(4, 0), new(4, 0)], stars)?.Title);
        Assert.Equal("TRADE REJECTED", Offer([new(0, 0), new(4, 0), new(5, 0), new(6, 0)], stars)?.Title);
        Assert.Equal("TRADE REJECTED", Offer([new(0, 0), new(5, 0), new(6, 0)], stars, with: new(League.UserRoster, 52))?.Title);

        var passers = RosterPlayer.AllOf(team).Where(static player => player.Position == Position.QB).ToList();
        foreach (var passer in passers)
            team.throwingAccuracy[passer.Slot] = team.throwingPower[passer.Slot] = 1;
        Assert.Contains("OUR QBs ARE", Offer([new(0, 0)], passers)!.Message);
        Assert.Null(Offer([new(0, 0)], passers[1..]));

        var reserves = RosterPlayer.AllOf(team).OrderBy(static player => player.Overall).Take(4).ToList();
        Assert.Null(Offer([], reserves, with: RosterPlayer.AllOf(League.UserRoster).MaxBy(static player => player.Overall)));

        Refusal? Offer(DraftPick[] picks, List<RosterPlayer> players, RosterPlayer? with = null)
        {
            var trade = TradeWith(1);
            if (with is { } added)
                trade.User.Set(3, added);
            foreach (var (slot, pick) in picks.Index())
                trade.User.Set(slot, pick);
            foreach (var (slot, player) in players.Index())
                trade.Comp.Set(slot, player);
            return trade.OfferTrade();
        }
    }

    [Fact]
    public void Whom_the_user_drafts_he_can_sign()
    {
        SimulateUntil(20);
        List<int> drafted = [];
        while (League.Draft.IsUsersTurn)
        {
            drafted.Add(League.Draft.FindProspects(Position.WR)[0].Slot);
            League.Draft.DraftPlayer_User(drafted[^1]);
        }

        Assert.Equal(7, drafted.Count);
        Assert.Equal(drafted, League.Contracts.FindUnsignedPlayers().Where(League.Contracts.IsDraftPick).Select(static pick => pick.Slot));
    }

    [Fact]
    public void Quarterbacks_do_not_fill_the_first_round()
    {
        SimulateUntil(20);
        while (Data.draftRound == 0)
            League.Draft.DraftPlayer_User(League.Draft.FindProspects(Position.WR)[0].Slot);

        var firstRound = Enumerable.Range(0, 36).Select(pick => League.DraftClass.pos[Data.draftPicks[pick, 0]]);
        Assert.InRange(firstRound.Count(static position => position == Position.QB), 1, 8);
    }

    [Fact]
    public void Picks_of_one_round_really_change_hands()
    {
        foreach (var partner in new[] { 1, 2 })
        {
            var trade = TradeWith(partner);
            trade.User.Set(0, new DraftPick(0, 0));
            trade.Comp.Set(0, new DraftPick(0, 0));
            Assert.Equal(0, trade.User.FindNumberOfDraftPicksInRound(new(0, 0)));
            Assert.Null(trade.OfferTrade());
        }
        SimulateUntil(20);

        int HolderInFirstRound(int issuer) => Data.draftOrder[League.Draft.FindDraftPickPositionsInRound(issuer, 1).Single(), 0];
        Assert.Equal((1, 2, 0), (HolderInFirstRound(0), HolderInFirstRound(1), HolderInFirstRound(2)));
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(1, 2)]
    public void An_uneven_trade_leaves_the_other_roster_full_and_moves_the_statistics(int given, int received)
    {
        SimulateUntil(3);
        var trade = TradeWith(1);
        var offered = RosterPlayer.AllOf(League.UserRoster).Take(given).ToList();
        var (name, yards) = (offered[0].FullName, League.PlayerStatsOf(0).qbPassYards[0]);
        foreach (var (slot, player) in offered.Index())
            trade.User.Set(slot, player);
        trade.User.Set(3, new DraftPick(0, 0));
        for (var slot = 0; slot < received; slot++)
            trade.Comp.Set(slot, new RosterPlayer(League.RosterOf(1), 52 - slot));
        var funds = Data.availableFunds + trade.Net;

        Assert.Null(trade.OfferTrade());

        var arrived = RosterPlayer.AllOf(League.RosterOf(1)).Single(player => player.FullName == name);
        Assert.Equal((yards, funds), (League.PlayerStatsOf(1).qbPassYards[arrived.Slot], Data.availableFunds));
        Assert.Equal(53 - given + received, League.Moves.UserPlayers.Count());
        AssertInvariants();
    }

    static RosterPlayer Make(TeamAttributes roster, int slot, int rating, int age, int salary = 1_000_000)
    {
        for (var i = 0; i < TeamAttributes.AttributeCount; i++)
            roster.GetAttributeArrayByIndex(i)![slot] = rating;
        roster.age[slot] = age;
        var player = new RosterPlayer(roster, slot);
        player.SetContract(salary, 3);
        return player;
    }

    static ContractOffer Generous() => new(500_000, 2, 0, 0, isCoach: false);

    Trade TradeWith(int team) => new(League, new(League, 0), new(League, team));
}
