namespace ZentrikFootball;

/// <summary>Browses the players without a club and makes them offers.</summary>
public sealed class FreeAgencyManager : HubWindow
{
    const float AnswerSeconds = 1;

    static readonly EmptyNote whenEmpty = new(Icon.Person, "No free agent at this position", "New ones come on the market every season.");

    PlayerBrowser browser = null!;
    ContractDialog contract = null!;

    protected override Control? DefaultControl => browser.Table.SelectedButton;

    RosterPlayer Player => browser.Table.Selected;

    protected override void Build(Layout window)
    {
        AddBusinessBanner("Free agency");
        browser = new(window, PlayerBrowser.RatingColumns, whenEmpty, Top)
        {
            FindPlayers = position => League.FreeAgency.FindPlayers(position),
        };
        browser.Table.Highlighted = ShowActivePlayer;
        browser.Table.Picked = _ => ShowContractSection();
        browser.Card.AddButton("Offer contract", ShowContractSection);
        Commands.Bumpers("position", browser.Tabs.StepAround).Action3("Offer contract", ShowContractSection);
        contract = new(this, AnswerSeconds, offer => League.FreeAgency.OfferContract(Player, offer), answer =>
        {
            Commit(answer);
            browser.Refresh();
        });
    }

    protected override void Open() => browser.Tabs.Select(0);

    protected override void Leave() => Franchise.ShowPersonnelTab();

    void ShowActivePlayer(RosterPlayer player)
    {
        browser.Card.Show(player, PortraitPlate.NoClub);
        browser.Card.Note.Text = $"ASKS ABOUT {Money.Short(AskedContract.Of(player).Salary)} A YEAR\n{HubText.PlaceForNewcomer(League)}";
    }

    void ShowContractSection()
    {
        if (!browser.Table.IsEmpty)
            contract.Show(Player.ShortName, ContractOffer.For(Player));
    }
}
