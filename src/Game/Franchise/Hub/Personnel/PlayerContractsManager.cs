namespace ZentrikFootball;

/// <summary>Signs and releases the user's players and draft picks, one by one or all unsigned ones at once.</summary>
public sealed class PlayerContractsManager : HubWindow
{
    const float AnswerSeconds = 2;

    static readonly EmptyNote whenEmpty = new(Icon.Person, "No player at this position", "Sign one in free agency, or trade for one.");

    public Button offerButton = null!, releaseButton = null!;
    public Label unsigned_Txt = null!;

    PlayerBrowser browser = null!;
    ContractDialog contract = null!;
    ReleaseDialog release = null!;
    BulkContractDialogs bulk = null!;

    protected override Control? DefaultControl => browser.Table.SelectedButton;

    RosterPlayer Player => browser.Table.Selected;

    /// <summary>Name, position, overall, age, years and salary.</summary>
    internal static TableColumn[] ColumnsFor(float width, string years = "Years") =>
    [
        new("Player", width - 620, Align.Left), new("Pos", 100), new("OVR", 100), new("Age", 100), new(years, 120),
        new("Salary", 180, Align.Right),
    ];

    internal static void FillLine(HubLine line, RosterPlayer player, object years, int salary) =>
        line.Set(player.ShortName + (player.IsRookie ? " (R)" : ""), player.Position, player.Grade, player.Age, years,
            Money.ShortOrDash(salary));

    protected override void Build(Layout window)
    {
        const float ButtonsTop = Measures.ContentBottom - Measures.ControlHeight, Right = Left + PlayerBrowser.TableWidth;
        AddBusinessBanner("Contracts");
        browser = new(window, ColumnsFor(PlayerBrowser.TableWidth, "Years left"), whenEmpty, Top, footer: 64)
        {
            FindPlayers = position => League.Contracts.FindPlayers(position),
            FillLine = FillContractLine,
        };
        browser.Table.Highlighted = ShowActivePlayer;
        browser.Table.Picked = player => (player.NeedsContract ? offerButton : releaseButton).Press();
        releaseButton = browser.Card.AddButton("Release", () => release.Show(Player.ShortName, ReleaseCost.Of(Player)), ButtonLook.Plain);
        offerButton = browser.Card.AddButton("Offer contract", () => contract.Show(Player.ShortName, ContractOffer.For(Player)));
        unsigned_Txt = window.Text(Left, ButtonsTop + 24, 540, "", TextStyle.Label);
        window.Button(Right - 576, ButtonsTop, 280, "Sign all unsigned", () => bulk.InitContractSimulation(League));
        window.Button(Right - 280, ButtonsTop, 280, "Release all unsigned", () => bulk.ShowReleaseAllPlayersWindow(League));
        Commands.Bumpers("position", browser.Tabs.StepAround)
            .Action3("Sign all", () => bulk.InitContractSimulation(League))
            .Action4("Release all", () => bulk.ShowReleaseAllPlayersWindow(League));

        contract = new(this, AnswerSeconds, offer => League.Contracts.OfferContract(Player, offer), Finish);
        release = new(this, "PLAYER", "Release player", () => League.Contracts.ReleasePlayer(Player), () => Finish("PLAYER RELEASED"));
        bulk = new(this, Finish);
    }

    protected override void Open()
    {
        browser.Tabs.Select(0);
        ShowUnsigned();
    }

    protected override void Leave() => Franchise.ShowLastTab();

    static void FillContractLine(HubLine line, RosterPlayer player)
    {
        FillLine(line, player, player.YearsRemaining, player.Salary);
        if (player.NeedsContract)
            line.Tint(Palette.Red);
    }

    void ShowActivePlayer(RosterPlayer player)
    {
        var place = League.Contracts.IsDraftPick(player) ? League.Moves.IsRosterFull ? HubText.PlaceForNewcomer(League) : "DRAFT PICK"
            : player.Roster == League.PracticeSquad ? "PRACTICE SQUAD"
            : "ACTIVE ROSTER";
        var terms = player.NeedsContract
            ? $"ASKS ABOUT {Money.Short(AskedContract.Of(player).Salary)} A YEAR"
            : $"SIGNED: {player.Roster.yearsOnContract[player.Slot]} YR / {Money.Long(player.Salary)}";
        browser.Card.Show(player, League.UserTeam);
        browser.Card.Note.Text = $"{place}\n{terms}";
        offerButton.IsInteractable = player.NeedsContract;
        offerButton.SetCaption(player.NeedsContract ? "Offer contract" : "Under contract");
    }

    void ShowUnsigned()
    {
        var unsigned = League.Contracts.FindUnsignedPlayers();
        var positions = TeamAttributes.allPositions.Where(position => unsigned.Exists(player => player.Position == position));
        var players = League.Moves.UserPlayers.Where(static player => !player.NeedsContract).ToList();
        browser.Table.Frame.Legend.Text =
            $"{players.Count} players are under contract for {Money.Short(players.Sum(static player => (long)player.Salary))} a year";
        browser.Tabs.ShowAlerts(tab => positions.Contains(TeamAttributes.allPositions[tab]));
        unsigned_Txt.Show(
            unsigned.Count > 0 ? $"{unsigned.Count} UNSIGNED: {string.Join(", ", positions)}" : "EVERYBODY IS SIGNED",
            unsigned.Count > 0 ? Palette.Orange : Palette.LightGray);
    }

    void Finish(string message)
    {
        Commit(message);
        browser.Refresh();
        ShowUnsigned();
    }
}
