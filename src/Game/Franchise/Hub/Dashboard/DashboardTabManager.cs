namespace ZentrikFootball;

/// <summary>The franchise's home page: during the season the week's game, afterwards the steps to the next season.</summary>
public sealed class DashboardTabManager : HubTab
{
    const float MainCardHeight = 400;

    public SceneObject activeSeasonCards = null!, offSeasonCards = null!;
    public Label awardsTitle_Txt = null!;

    MatchupCard matchup = null!;
    ScheduleCard schedule = null!;
    StandingsCard standings = null!;
    OffseasonCard offseason = null!;
    SeasonReviewCards review = null!;
    AwardSlot leftAwardSlot = null!, rightAwardSlot = null!;

    protected override Control? DefaultControl => League.Calendar.IsSeasonOver() ? offseason.DefaultButton : matchup.DefaultButton;

    /// <summary>A franchise has been opened.</summary>
    public void StartAfresh() => matchup.ForgetChoice();

    protected override void BuildCards(Layout window)
    {
        window.Add<ExitCaption>().backButton = Franchise.title.backButton.Get<HintBar>()!;

        var season = window.Section("season");
        activeSeasonCards = season.SceneObject;
        matchup = new(season.Panel(Left, TabTop, HalfWidth, MainCardHeight), Franchise);
        var scheduleCard =
            season.Card(RightHalf, TabTop, HalfWidth, HalfHeight, "Schedule", Franchise.Show<FranchiseScheduleManager>, out _);
        schedule = new(scheduleCard);
        var standingsCard = season.Card(
            RightHalf, LowerHalf, HalfWidth, HalfHeight, "Standings", Franchise.Show<FranchiseStandingsManager>, out var standingsTitle);
        standings = new(standingsCard, standingsTitle);

        var afterSeason = window.Section("offseason");
        offSeasonCards = afterSeason.SceneObject;
        offseason = new(afterSeason.Panel(Left, TabTop, HalfWidth, MainCardHeight, "Offseason"), Franchise);
        review = new(afterSeason.Area(RightHalf, TabTop, HalfWidth, TabHeight), Franchise);

        const float AwardsTop = TabTop + MainCardHeight + Measures.Gap;
        var awards = window.Card(
            Left, AwardsTop, HalfWidth, Measures.ContentBottom - AwardsTop, "Awards", Franchise.Show<FranchiseAwardsManager>,
                out awardsTitle_Txt);
        leftAwardSlot = AwardSlot.UnderTitle(awards, 12, 56, 354, 172);
        rightAwardSlot = AwardSlot.UnderTitle(awards, 378, 56, 354, 172);
    }

    protected override void SetAllCards()
    {
        var isOffseason = League.Calendar.IsSeasonOver();
        activeSeasonCards.SetActive(!isOffseason);
        offSeasonCards.SetActive(isOffseason);
        SetAwardsCard();
        if (isOffseason)
        {
            offseason.Show(League);
            review.Show(League);
            return;
        }
        matchup.Show(League);
        schedule.Show(League);
        standings.Show(League);
    }

    protected override void Leave() => Franchise.title.ShowMainMenu_PlaySection();

    void SetAwardsCard()
    {
        if (!League.Calendar.InRegularSeason())
        {
            awardsTitle_Txt.Text = "Season awards";
            leftAwardSlot.SetAwardData(Data.mvp, AwardType.League_MVP);
            rightAwardSlot.SetAwardData(Data.rookieOfTheYear, AwardType.Rookie_Of_The_Year);
            return;
        }
        var lastWeek = Data.currentWeek - 1;
        awardsTitle_Txt.Text = lastWeek > 0 ? $"Week {lastWeek} awards" : "Awards";
        leftAwardSlot.SetAwardData(Data.offPlayersOfTheWeek.ElementAtOrDefault(lastWeek - 1), AwardType.Offensive_Player_Of_The_Week);
        rightAwardSlot.SetAwardData(Data.defPlayersOfTheWeek.ElementAtOrDefault(lastWeek - 1), AwardType.Defensive_Player_Of_The_Week);
    }
}
