using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class HubTests
{
    static FranchiseLeague League => FranchiseManager.self.League;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_year_is_managed_with_one_device_and_survives_restarts(bool usesPad)
    {
        using var user = new HubUser(usesPad);
        user.CreateFranchise();
        user.AssertShows("2019 TIER 3 WEEK 1 OF 16");
        ReplaceAPlayer(user);
        Trade(user);
        user.Restart();
        RunFrontOffice(user);
        user.Restart();
        League.Staff[CoachPositions.QB_Coach]!.YearsRemainingOnContract = 1; // no contract expires in the first year by itself
        while (!League.Calendar.IsSeasonOver())
            SimulateWeek(user);
        user.Restart();
        RunOffseason(user);
        user.AssertShows("2020 TIER");
        user.Restart();
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void A_double_or_triple_click_steps_one_week_and_pays_once(int clicks)
    {
        using var user = new HubUser();
        user.OpenSlots();
        ClickRepeatedly("Start"); // "Start franchise" takes the place of this button
        user.AssertShows("Choose your club");
        user.Press("Start franchise");
        TitleScreenScript.instance.ShowConfirmExit(); // as when the window is closed while the disk is full
        user.Session.Step(1);
        ClickRepeatedly("Stay");
        Assert.Equal(1, League.Calendar.Week);
        ClickRepeatedly("Simulate");
        Assert.Equal(2, League.Calendar.Week);

        user.Session.Restart();
        user.OpenSlots();
        user.Press("Continue", "Front Office", "Scouting");
        ClickRepeatedly("Spend point");
        Assert.Equal(1, League.DraftClass.scoutingPointsUsed!.Sum());

        WearField();
        user.Press("Back", "Facilities", "Repair for");
        var expected = League.Finances.Funds - League.Facilities.GetCostForFacilityItem(Facility.All[0].Item);
        ClickRepeatedly("Purchase");
        Assert.Equal(expected, League.Finances.Funds);

        void ClickRepeatedly(string caption)
        {
            var position = user.Session.ReadTexts().Find(text => text.Text.Equals(caption, StringComparison.OrdinalIgnoreCase))!.Position;
            user.Session.MovePointer(position);
            for (var click = 0; click < clicks; click++)
            {
                user.Session.HoldPointer(true);
                user.Session.Step(4);
                user.Session.HoldPointer(false);
                user.Session.Step(8);
            }
            user.Session.Play("wait 1");
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Sending_a_player_down_takes_nobody_else_along(bool usesPad)
    {
        const int Line = 12;
        using var user = new HubUser(usesPad);
        user.CreateFranchise();
        user.Use("Personnel", "RightTrigger RightTrigger");
        user.Press("Depth chart");
        var chart = FranchiseManager.self.depthChartWindow;
        for (var step = 0; step < Line && usesPad; step++)
            user.Session.Press(1, GamepadButton.Down);
        var name = chart.playerLines[Line].playerName.Text;
        user.Session.Play(usesPad ? "tap pad 1 West West" : $"click {name}\ndoubleclick Send to practice squad");
        Assert.Equal([name], RosterPlayer.AllOf(League.PracticeSquad).Select(static player => player.FullName));
        Assert.Equal(Line, chart.selectedLineIndex);
        HubUser.AssertSaved();
    }

    [Theory]
    [InlineData("doubleclick CLAYBROUGH\ndoubleclick WOLFENBERGER\nclick WOLFENBERGER")]
    [InlineData("tap Enter Enter\nkey Down Down\ntap Enter Enter\nkey Up Up Enter")]
    [InlineData("tap pad 1 South South\npad 1 Down Down\ntap pad 1 South South\npad 1 Up Up South")]
    public void Double_presses_on_two_men_swap_them_and_nobody_else(string steps)
    {
        using var user = new HubUser(usesPad: steps.Contains("pad"));
        user.CreateFranchise();
        user.Use("Personnel", "RightTrigger RightTrigger");
        user.Press("Depth chart");
        var chart = FranchiseManager.self.depthChartWindow;
        var second = chart.playerLines[2].playerName.Text;
        user.Session.Play($"wait 1\n{steps}\nwait 1");
        Assert.Equal(second, chart.playerLines[0].playerName.Text);
    }

    [Theory]
    [InlineData("key Enter Enter Enter")]
    [InlineData("pad 1 South South South")]
    public void Items_added_one_after_the_other_all_stay_in_the_offer(string addPlayer)
    {
        using var user = new HubUser(usesPad: true);
        user.CreateFranchise();
        user.Use("Personnel", "RightTrigger RightTrigger");
        user.Press("Trades");
        user.Session.Play($"{addPlayer}\n{addPlayer}");
        AssertFree(6);
        user.Press("ADD TRADE ITEM", "Draft pick", "1ST ROUND", "ADD TRADE ITEM", "Draft pick", "2ND ROUND");
        user.Session.Play($"{addPlayer}\n{addPlayer}");
        AssertFree(2);

        void AssertFree(int slots) =>
            Assert.Equal(slots, user.Session.ReadTexts().Count(static text => text.Text == "ADD TRADE ITEM"));
    }

    [Fact]
    public void The_dashboard_tells_home_from_away_and_the_clubs_own_score_and_place()
    {
        using var user = new HubUser();
        user.CreateFranchise();
        var club = League.UserTeam;
        var rivals = League.Standings.GetSortedTeamInTier(3).Except([club]).ToList();
        rivals.ForEach(static team => League.SeasonOf(team).wins = 9);
        user.Press("Simulate");

        var games = Enumerable.Range(1, 5).Select(week => League.Schedule.FindFixture(club, week)!).ToList();
        var (last, next) = (games[0], games[1]);
        var texts = user.Session.ReadTexts();
        Assert.Equal(games.Where(game => game.Away == club).Select(static game => $"@{HubText.Abbreviation(game.Home)}"),
            texts.Select(static text => text.Text).Where(static text => text.StartsWith('@')));
        AssertInLine("Week 1", $"{last.ScoreOf(club)}-{last.ScoreOf(last.OpponentOf(club))}");
        AssertInLine($"{rivals.Count + 1}", HubText.City(club));
        AssertInLine(HubText.City(next.Away), HubText.City(next.Home));

        void AssertInLine(string left, string right) => Assert.Contains(texts, text => text.Text == left
            && texts.Exists(other => other.Text == right && other.Position.Y == text.Position.Y && other.Position.X > text.Position.X));
    }

    [Fact]
    public void Slots_keep_to_themselves_and_a_damaged_one_says_so_until_it_is_deleted()
    {
        using var user = new HubUser();
        user.CreateFranchise();
        user.Press("Simulate");
        // The fifth line is the user's club when it stands lower.
        Assert.All(League.Standings.GetSortedTeamInTier(3)[..4], team => user.AssertShows(HubText.City(team)));
        var first = SeasonRun.HashOf(League);
        user.Session.Restart();
        user.OpenSlots();
        user.Press("Start", "Next club", "Start franchise");
        Assert.Equal((1, 1), (League.UserTeam, League.Calendar.Week));
        user.Press("Leave franchise", "Franchise", "Continue");
        Assert.Equal(first, SeasonRun.HashOf(League));

        user.Session.Restart();
        foreach (var file in Directory.GetFiles(user.Session.DataFolder, "*2*", SearchOption.AllDirectories))
            File.WriteAllText(file, "damaged");
        user.OpenSlots();
        Assert.True(user.Session.Shows("DAMAGED") && user.Session.Shows("WEEK 2"), user.Session.Describe());
        user.Press("Delete", ordinal: 2);
        user.AssertShows("Delete slot 2?");
        user.Press("Delete");
        Assert.True(!user.Session.Shows("DAMAGED") && user.Session.Shows("WEEK 2"), user.Session.Describe());
    }

    [Theory]
    [InlineData("tap PageDown PageDown", "tap Enter")]
    [InlineData("tap pad 1 RightTrigger RightTrigger", "tap pad 1 South")]
    [InlineData("doubleclick Next tab", "click Depth chart")]
    public void A_page_that_was_just_turned_keeps_no_quick_player_waiting(string turn, string confirm)
    {
        using var user = new HubUser(usesPad: true);
        user.CreateFranchise();
        user.Session.Play($"wait 1\n{turn}\nwait .45\n{confirm}\nwait .1");
        user.AssertShows("Pick two players to swap");
    }

    [Theory]
    [InlineData("key Escape")]
    [InlineData("pad 1 East")]
    [InlineData("click Back")]
    public void Going_back_from_the_question_about_a_slot_keeps_the_slots_open(string step)
    {
        using var user = new HubUser(usesPad: true);
        user.CreateFranchise();
        user.Back();
        user.Press("Franchise", "Delete");
        user.AssertShows("Delete slot 1?");
        user.Session.Play(step);
        Assert.False(user.Session.Shows("Delete slot 1?"));
        user.AssertShows("Choose a slot");
    }

    [Fact]
    public void A_franchise_deleted_from_the_title_is_gone_from_its_slot()
    {
        using var user = new HubUser();
        user.CreateFranchise();
        user.Session.Restart();
        user.Session.Play("until Press any key\nwait 1");
        SavedGameManager.self.DeleteAllSaveGameData();
        user.OpenSlots();

        Assert.False(user.Session.Shows("Continue"), user.Session.Describe());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void Every_window_is_complete_and_legible(int week)
    {
        List<string> findings = [];
        var errors = HubTour.Run(new(), season: 1, week, Audit);
        Assert.True(errors.Count + findings.Count == 0, string.Join('\n', errors.Concat(findings)));

        void Audit(string name, GameSession session) => findings.AddRange(
            LayoutCheck.Run(session.World).Concat(LegibilityAudit.Run(session.World, 1280, 720)).Concat(FindRiskyButtons(session.World))
                .Select(finding => $"{name}: {finding}"));
    }

    /// <summary>What can't be undone must not happen to whoever clicks once more where he opened the question.</summary>
    static IEnumerable<string> FindRiskyButtons(World world)
    {
        var list = new WidgetList();
        list.Read(world.System<WidgetHost>().Layers, world.Display.Size);
        var buttons = list.Items.ToArray()
            .Where(static item => item.Widget is Button { Look: ButtonLook.Plain or ButtonLook.Main or ButtonLook.Danger }).ToList();
        return
            from red in buttons
            where red.Widget is Button { Look: ButtonLook.Danger }
            from other in buttons
            where other.Widget != red.Widget && other.Full.IntersectsWith(red.Full)
            select $"{red.Widget} lies over {other.Widget}";
    }

    static void ReplaceAPlayer(HubUser user)
    {
        user.Use("Personnel", "RightTrigger RightTrigger");
        user.Press("Contracts", "Release", "Release player");
        Assert.Equal(52, League.UserRoster.FindNumberOfFilledRosterSpots());
        HubUser.AssertSaved();
        user.Back();
        user.Press("Free agency", "Offer contract");
        Negotiate(user);
        Assert.Equal(53, League.UserRoster.FindNumberOfFilledRosterSpots());
        HubUser.AssertSaved();
        user.Back();
    }

    static void Trade(HubUser user)
    {
        user.Press("Trades");
        AddPick(slot: 5, "2ND ROUND");
        AddPick(slot: 1, "7TH ROUND");
        user.Press("Offer trade");
        user.AssertShows("WE WOULD LIKE A BETTER OFFER");
        AddPick(slot: 1, "1ST ROUND");
        user.Press("Offer trade");
        user.AssertShows("TRADE ACCEPTED");

        void AddPick(int slot, string round)
        {
            user.Press("ADD TRADE ITEM", slot);
            user.Press("Draft pick", round);
        }
    }

    /// <summary>The first facility of the list. A new club may have one that needs no repair.</summary>
    static void WearField() => League.Data.facilitiesConditions[(int)FacilityItem.FIELD_CONDITION] = (int)FacilityConditions.OKAY;

    static void RunFrontOffice(HubUser user)
    {
        user.Use("Front Office", "RightTrigger RightTrigger RightTrigger");
        WearField();
        user.Press("Facilities");
        user.Use("Repair for", "South"); // on the facility's line
        user.Press("Purchase");
        user.AssertShows("NOW EXCELLENT");
        HubUser.AssertSaved();
        user.Back();
        user.Press("Finances");
        user.Back();
        user.Press("Scouting", "Spend point");
        Assert.Equal(1, League.DraftClass.scoutingPointsUsed!.Sum());
        HubUser.AssertSaved();
        user.Back();
        user.Press("Coaching staff", "Release", "Release coach", "Hire new", "Offer contract");
        Negotiate(user);
        Assert.DoesNotContain(CoachingStaff.Roles, role => League.Staff[role] is null);

        var hired = League.Staff[CoachPositions.Head_Coach];
        user.Press("Hire new", "Offer contract");
        Negotiate(user);
        user.Back(); // from the buy-out to the offer, which still stands
        user.Press("Make offer", "Replace coach");
        Assert.NotSame(hired, League.Staff[CoachPositions.Head_Coach]);
    }

    static void SimulateWeek(HubUser user)
    {
        var week = League.Calendar.Week;
        user.Press("Simulate");
        Assert.Equal(week + 1, League.Calendar.Week);
        if (FranchiseManager.self.Window<BadgeManager>().IsVisible())
            user.Back();
    }

    static void RunOffseason(HubUser user)
    {
        user.Press("Draft");
        while (!League.Data.draftCompleted)
        {
            user.Press("Draft player", "Draft him");
            HubUser.AssertSaved();
        }
        user.Press("Sign players");
        user.Use("Sign all unsigned", "West");
        user.Press("Accept all");
        HubUser.AssertSaved();
        user.Back();
        user.Press("Renew coaches");
        RenewCoaches(user);
        HubUser.AssertSaved();
        user.Back();
        user.AssertShows("ALL SIGNED");
        user.Session.Play("controller tap pad 1 RightTrigger LeftTrigger South"); // too quick to be meant
        user.Press("Start next season");
    }

    static void RenewCoaches(HubUser user)
    {
        for (var expired = League.Staff.GetNumberOfExpiredContracts(); expired > 0; expired--)
        {
            user.Press("Renew contract");
            Negotiate(user);
        }
    }

    static void Negotiate(HubUser user)
    {
        for (var offers = 0; offers < 20 && user.Session.Shows("Make offer") && !user.Session.Shows("Replace coach"); offers++)
        {
            user.Use("Raise salary", "RightShoulder");
            user.Press("Make offer");
        }
    }
}
