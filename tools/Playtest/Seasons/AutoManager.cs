namespace ZentrikFootball.Playtest;

/// <summary>Runs the user's club sensibly, with nothing but what a player can do and see in the hub.</summary>
public sealed class AutoManager(FranchiseLeague league)
{
    /// <summary>Enough for a reserve player or a position coach.</summary>
    const int CheapContract = 1_200_000;
    const int ComfortableFunds = 80_000_000;
    const int WorthKeeping = 74;

    long Funds => league.Finances.Funds;

    /// <summary>What it takes to fill the roster and the staff with cheap contracts.</summary>
    long Reserve => (long)CheapContract * (league.UserRoster.FindNumberOfOpenRosterSpots() + league.Contracts.FindUnsignedPlayers().Count
        + league.Staff.GetNumberOfVacantPositions());

    public void PrepareWeek()
    {
        switch (league.Calendar.Week)
        {
            case 2:
                ChangePractice();
                break;
            case 4:
                Scout();
                break;
            case 6:
                Trade();
                break;
            case 15:
                RepairFacility();
                break;
        }
        FillRoster();
    }

    public void RunOffseason()
    {
        while (league.Draft.IsUsersTurn)
            league.Draft.DraftPlayer_User(ChooseProspect().Slot);
        SettleContracts();
        SettleStaff();
    }

    void ChangePractice()
    {
        var practice = league.Practice;
        practice.DecreasePracticeIntensity();
        practice.IncreasePracticeIntensity();
        var drills = Enum.GetValues<PracticeDrills>();
        for (var drill = league.Data.seasonNumber; practice.RemainingPoints > 0; drill++)
            practice.IncreaseValue(drills[drill % drills.Length]);
    }

    void Scout()
    {
        foreach (var region in Enum.GetValues<ScoutingRegion>())
            foreach (var prospect in league.Scouting.FindProspects(region).Take(Scouting.PointsPerSeason))
                league.Scouting.SpendScoutingPoint(prospect);
        if (Funds > ComfortableFunds)
            league.Scouting.PurchaseScoutingReport();
    }

    /// <summary>Offers a reserve and a pick for a better player in the weakest group, to one club after another.</summary>
    void Trade()
    {
        var weakest = league.UserRoster.FindWorstStartingPositionGroup(league.UserDepthChart);
        var pick = new DraftPick(Round: 2, Year: league.Data.seasonNumber % DraftPick.YearsAhead);
        foreach (var team in league.Teams.Where(team => team != league.UserTeam))
        {
            var trade = new Trade(league, new(league, league.UserTeam), new(league, team));
            var own = trade.User.FindTradablePlayers(weakest);
            var theirs = trade.Comp.FindTradablePlayers(weakest);
            if (own.Count == 0 || theirs.Count == 0)
                continue;
            trade.User.Set(0, own.MinBy(player => player.Overall));
            trade.Comp.Set(0, theirs.MaxBy(player => player.Overall));
            if (trade.User.FindNumberOfDraftPicksInRound(pick) > 0)
                trade.User.Set(1, pick);
            if (trade.OfferTrade() is null)
                return;
        }
    }

    void RepairFacility()
    {
        var item = Enum.GetValues<FacilityItem>().MaxBy(league.Facilities.GetCostForFacilityItem);
        if (Funds - league.Facilities.GetCostForFacilityItem(item) > ComfortableFunds)
            league.Facilities.Purchase(item);
    }

    void FillRoster()
    {
        var roster = league.UserRoster;
        while (roster.FindNumberOfOpenRosterSpots() > 0)
        {
            // A position that nobody plays comes first, or the others would take the last place before the kicker.
            var missing = TeamAttributes.allPositions.Where(group => roster.FindNumberOfPlayersAtPosition(group) == 0).ToList();
            var need = missing.Count > 0 ? missing[0] : DepthChartManager.FindMostNeededBackupPosition(roster);
            var squad = RosterPlayer.AllOf(league.PracticeSquad).Where(player => missing.Count == 0 || player.Position == need).ToList();
            if (squad.Count > 0)
                league.Moves.SendPlayerToActiveRoster(squad.MaxBy(player => (player.Position == need, player.Overall)).Slot);
            else if (!SignFreeAgent(need))
                RaiseMoney();
        }
    }

    bool SignFreeAgent(Position need)
    {
        var budget = Math.Max(CheapContract, (Funds - Reserve) / 10);
        var agents = league.FreeAgency.FindPlayers(need);
        var affordable = agents.Where(agent => AskedContract.Of(agent).Salary <= budget);
        return affordable.Concat(RosterPlayer.AllOf(league.FreeAgents).OrderBy(agent => AskedContract.Of(agent).Salary).Take(1))
            .Any(agent => Negotiate(ContractOffer.For(agent), offer => league.FreeAgency.OfferContract(agent, offer)));
    }

    /// <summary>Releasing a player in the last year of his contract brings half his salary back.</summary>
    void RaiseMoney()
    {
        var player = league.Moves.UserPlayers.MaxBy(player => ReleaseCost.Of(player).Net);
        if (ReleaseCost.Of(player).Net < CheapContract)
            throw new InvalidOperationException("The club has too few players and no money for more.");
        league.Contracts.ReleasePlayer(player);
    }

    /// <summary>Whoever improves the line-up most, by the estimate that a player sees.</summary>
    RosterPlayer ChooseProspect()
    {
        var roster = league.UserRoster;
        var need = DepthChartManager.FindMostNeededBackupPosition(roster);
        var groups = TeamAttributes.allPositions.Where(group => group == need || group is not (Position.K or Position.P));
        return groups.SelectMany(league.Draft.FindProspects).MaxBy(prospect => prospect.Roster.estimatedOverall![prospect.Slot]
            - roster.GetOverall(roster.FindWorstStarterAtPosition(prospect.Position, league.UserDepthChart))
            + (prospect.Position == need ? 4 : 0));
    }

    void SettleContracts()
    {
        foreach (var player in league.Contracts.FindUnsignedPlayers().OrderByDescending(player => player.Overall))
        {
            var isWanted = league.Contracts.IsDraftPick(player) || player.Overall >= WorthKeeping && player.Age < 32;
            if (isWanted && AskedContract.Of(player).Salary < (Funds - Reserve) / 2)
                Negotiate(ContractOffer.For(player), offer => league.Contracts.OfferContract(player, offer));
        }
        league.Contracts.ReleaseAllPlayers();
    }

    void SettleStaff()
    {
        var staff = league.Staff;
        foreach (var role in CoachingStaff.Roles)
        {
            if (staff[role] is { YearsRemainingOnContract: < 1 } coach
                && !(IsAffordable(coach) && Negotiate(ContractOffer.For(coach), offer => staff.OfferRenewal(coach, offer))))
                staff.ReleaseCoach(coach);
            if (staff[role] is not null || staff.FindCandidates(role).Find(IsAffordable) is not { } candidate)
                continue;
            var terms = ContractOffer.For(candidate);
            if (Negotiate(terms, offer => offer.Evaluate(league.Finances.Funds)))
                staff.Hire(candidate, terms);
        }
    }

    bool IsAffordable(CoachData coach) =>
        ContractCalculator.GetDesiredCoachSalary(coach, coach.CoachPosition, addVariance: false) < (Funds - Reserve) / 4;

    /// <summary>Raises the offer until it is accepted, or refused for another reason than the salary.</summary>
    static bool Negotiate(ContractOffer offer, Func<ContractOffer, Refusal?> submit)
    {
        while (submit(offer) is { } refusal)
        {
            if (!refusal.Message.Contains("HIGHER SALARY"))
                return false;
            offer.IncreaseAnnualSalary();
        }
        return true;
    }
}
