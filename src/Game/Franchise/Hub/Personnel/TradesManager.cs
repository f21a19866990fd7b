namespace ZentrikFootball;

/// <summary>Builds an offer to one computer team, shows what it costs, and makes it.</summary>
public sealed partial class TradesManager : HubWindow
{
    const float AnswerSeconds = 3;

    Trade trade = null!;

    /// <summary>The slot that is being edited, or that had the focus last.</summary>
    TradeItemSlot highlightedSlot = null!;

    protected override Control? DefaultControl =>
        playerPage.ActiveSelf ? browser.Table.SelectedButton : pickPage.ActiveSelf ? null : highlightedSlot.OpenButton;

    TradeSide HighlightedSide => SideOf(highlightedSlot);

    protected override void Open()
    {
        highlightedSlot = userColumn.Slots[0];
        StartOffer(League.UserTeam == 0 ? 1 : 0);
    }

    protected override void Leave()
    {
        if (summaryPage.ActiveSelf)
            Franchise.ShowPersonnelTab();
        else
            ShowTradeSummaryWindow();
    }

    static void ShowAmount(Label label, long amount, Color color) =>
        label.Show(amount == 0 ? "$0" : Money.Short(amount), amount == 0 ? Color.White : color);

    TradeSide SideOf(TradeItemSlot slot) => slot.IsUserTeam ? trade.User : trade.Comp;

    void StartOffer(int compTeam)
    {
        trade = new(League, new(League, League.UserTeam), new(League, compTeam));
        ShowTradeSummaryWindow();
    }

    /// <summary>The user's side of the offer stays.</summary>
    void StepCompTeam(int step)
    {
        var team = Cycle.Step(trade.Comp.Team, step, Data.teamsInFranchise);
        if (team == League.UserTeam)
            team = Cycle.Step(team, step, Data.teamsInFranchise);
        trade = new(League, trade.User, new(League, team));
        SetTradeSummaryDisplay();
    }

    void ShowPage(SceneObject page)
    {
        foreach (var other in new[] { summaryPage, playerPage, pickPage })
            other.SetActive(other == page);
        itemChooser.Hide();
        Banner.Show(page == summaryPage ? League.UserTeam : HighlightedSide.Team);
        Banner.Title.Text = page == summaryPage ? "Trades" : page == playerPage ? "Choose a player" : "Choose a draft pick";
        SelectDefault();
    }

    void ShowTradeSummaryWindow()
    {
        ShowPage(summaryPage);
        SetTradeSummaryDisplay();
    }

    void SetTradeSummaryDisplay()
    {
        userColumn.Show(League, trade.User);
        compColumn.Show(League, trade.Comp);
        advice.Text = trade.User.IsEmpty || trade.Comp.IsEmpty
            ? "Put a player or a draft pick on each side. A club pays most for young players at the positions that it needs."
            : HubText.JoiningPracticeSquad(trade.PlayersForPracticeSquad);
        ShowAmount(refund_Txt, trade.Refund, Palette.Green);
        ShowAmount(payout_Txt, trade.Payout, Palette.Red);
        ShowAmount(cost_Txt, trade.Cost, Palette.Red);
        ShowAmount(net_Txt, trade.Net, Money.ColorOf(trade.Net));
    }

    void ShowItemSelectionWindow(TradeItemSlot slot)
    {
        highlightedSlot = slot;
        itemChooser.Show(addPlayerButton);
    }

    void DeleteTradeItem(TradeItemSlot slot)
    {
        highlightedSlot = slot;
        HighlightedSide.Clear(slot.SlotIndex);
        SetTradeSummaryDisplay();
    }

    void SelectAddPlayer()
    {
        ShowPage(playerPage);
        browser.Tabs.Select(0);
    }

    void ShowActivePlayer(RosterPlayer player)
    {
        browser.Card.Show(player, HighlightedSide.Team);
        browser.Card.Note.Text = $"CONTRACT: {player.YearsRemaining} YR  /  {Money.Short(player.Salary)}";
    }

    void AddPlayerToTrade()
    {
        HighlightedSide.Set(highlightedSlot.SlotIndex, browser.Table.Selected);
        GoOnToFreeSlot();
    }

    void SelectAddDraftPick()
    {
        if (Data.draftStarted)
        {
            itemChooser.Refuse(new(Data.draftCompleted
                ? "DRAFT PICKS CAN BE TRADED AGAIN WHEN THE NEXT SEASON HAS STARTED"
                : "YOU CANNOT TRADE DRAFT PICKS UNTIL THE DRAFT IS COMPLETE"));
            return;
        }
        ShowPage(pickPage);
        foreach (var (year, title) in yearTitles.Index())
            title.Text = year == 0 ? $"NEXT DRAFT ({League.Calendar.SeasonYear})" : $"{League.Calendar.SeasonYear + year} DRAFT";
        foreach (var slot in pickSlots)
            slot.Show(HighlightedSide.FindNumberOfDraftPicksInRound(slot.Pick));
    }

    void AddDraftPickToTrade(DraftPick pick)
    {
        if (HighlightedSide.FindNumberOfDraftPicksInRound(pick) == 0)
            return;
        HighlightedSide.Set(highlightedSlot.SlotIndex, pick);
        GoOnToFreeSlot();
    }

    /// <summary>If possible on the same side. If the focus stayed, the next item would replace the one just added.</summary>
    void GoOnToFreeSlot()
    {
        highlightedSlot = userColumn.Slots.Concat(compColumn.Slots)
            .OrderBy(slot => slot.IsUserTeam != highlightedSlot.IsUserTeam)
            .FirstOrDefault(slot => SideOf(slot).IsFree(slot.SlotIndex), highlightedSlot);
        ShowTradeSummaryWindow();
    }

    void OfferTrade()
    {
        var squadNews = HubText.JoiningPracticeSquad(trade.PlayersForPracticeSquad);
        if (trade.OfferTrade() is { } refusal)
        {
            result.Show(refusal.Title, Palette.Red, AnswerSeconds);
            reasons.Show(refusal.Message, Color.White, AnswerSeconds);
            return;
        }
        Commit();
        StartOffer(trade.Comp.Team);
        result.Show("TRADE ACCEPTED", Palette.Green, AnswerSeconds);
        reasons.Show(squadNews, Color.White, AnswerSeconds);
    }
}
