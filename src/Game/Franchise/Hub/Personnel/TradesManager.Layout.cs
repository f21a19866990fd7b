namespace ZentrikFootball;

public sealed partial class TradesManager
{
    const float ColumnWidth = 536;
    const int Rounds = 7;

    static readonly EmptyNote whenEmpty =
        new(Icon.Swap, "Nobody at this position can be traded", "Injured and unsigned players are not listed.");

    public SceneObject summaryPage = null!, playerPage = null!, pickPage = null!;
    public Label refund_Txt = null!, payout_Txt = null!, cost_Txt = null!, net_Txt = null!;
    public ResultText result = null!, reasons = null!;
    public Button addPlayerButton = null!;

    readonly List<Label> yearTitles = [];
    readonly List<TradeDraftPickSlot> pickSlots = [];
    TradeColumn userColumn = null!, compColumn = null!;
    PlayerBrowser browser = null!;
    HubDialog itemChooser = null!;
    Label advice = null!;

    protected override void Build(Layout window)
    {
        AddBusinessBanner("");
        BuildSummary();
        BuildPlayerChooser();
        BuildPickChooser();
        itemChooser = AddDialog("Add trade item", 560, 316);
        addPlayerButton = itemChooser.Body.Button(24, 84, 248, "Player", SelectAddPlayer, icon: Icon.Person, height: 64);
        itemChooser.Body.Button(288, 84, 248, "Draft pick", SelectAddDraftPick, icon: Icon.Star, height: 64);
    }

    void BuildSummary()
    {
        const float MiddleWidth = FullWidth - 2 * (ColumnWidth + Measures.Gap), Inner = MiddleWidth - 48;
        var page = AddPage("offer", out var commands);
        commands.Bumpers("team", StepCompTeam).Action3("Remove item", () => DeleteTradeItem(highlightedSlot));
        summaryPage = page.SceneObject;
        userColumn = new(page.Panel(Left, Top, ColumnWidth, FullHeight), ShowItemSelectionWindow, DeleteTradeItem, stepTeam: null);
        compColumn = new(page.Panel(Left + FullWidth - ColumnWidth, Top, ColumnWidth, FullHeight), ShowItemSelectionWindow, DeleteTradeItem,
            StepCompTeam);
        foreach (var slot in userColumn.Slots.Concat(compColumn.Slots))
            slot.OpenButton.Focused += () => highlightedSlot = slot;

        var money = page.Panel(Left + ColumnWidth + Measures.Gap, Top, MiddleWidth, FullHeight, "Cost of the trade");
        refund_Txt = money.ValueLine(24, 84, Inner, "Salary refund");
        payout_Txt = money.ValueLine(24, 120, Inner, "Contract payout");
        cost_Txt = money.ValueLine(24, 156, Inner, "New salaries");
        money.Fill(24, 180, Inner, 1, Palette.Line);
        net_Txt = money.ValueLine(24, 206, Inner, "Net");
        money.Button(24, 244, Inner, "Offer trade", () => Franchise.Debounce(OfferTrade), ButtonLook.Main, Icon.Swap, height: 56);
        advice = money.Advice(24, FullHeight - 136, Inner, 120);
        result = ResultText.On(money.Paragraph(24, 320, Inner, 96, "", TextStyle.Button));
        reasons = ResultText.On(money.Paragraph(24, 360, Inner, 344, "", TextStyle.Cell));
    }

    void BuildPlayerChooser()
    {
        var page = AddPage("player chooser", out var commands);
        playerPage = page.SceneObject;
        browser = new(page, PlayerBrowser.RatingColumns, whenEmpty, Top)
        {
            FindPlayers = position => HighlightedSide.FindTradablePlayers(position),
        };
        browser.Table.Highlighted = ShowActivePlayer;
        browser.Table.Picked = _ => AddPlayerToTrade();
        browser.Card.AddButton("Add to trade", AddPlayerToTrade);
        commands.Bumpers("position", browser.Tabs.StepAround);
    }

    void BuildPickChooser()
    {
        const float Step = (FullWidth + Measures.Gap) / DraftPick.YearsAhead;
        var page = AddPage("pick chooser", out _);
        pickPage = page.SceneObject;
        for (var year = 0; year < DraftPick.YearsAhead; year++)
        {
            var column = page.Panel(Left + year * Step, Top, Step - Measures.Gap, FullHeight);
            yearTitles.Add(column.Heading());
            for (var round = 0; round < Rounds; round++)
                pickSlots.Add(new(column, 60 + round * 92, new(round, year), AddDraftPickToTrade));
        }
    }
}
