namespace ZentrikFootball;

/// <summary>The players and coaches who left the user's club at the end of the season.</summary>
public sealed class RetiringPlayerManager : HubWindow
{
    static readonly EmptyNote whenEmpty = new(Icon.Check, "Nobody retired this year", "All of your players and coaches go on.");

    CardGrid<PlayerDisplaySlot> cards = null!;

    protected override void Build(Layout window)
    {
        AddBanner("Retirements");
        cards = new(window, Top, columns: 5, cardHeight: 338, whenEmpty, static cell => new(cell, 0, 0, cell.Width, cell.Height));
    }

    protected override void Open() => cards.Show(Data.retiringPlayerList, static (card, retiree) =>
    {
        card.Portrait.Show(() => PortraitOf(retiree), retiree.teamIndex);
        card.SetLines(retiree.playerName ?? "", retiree.posAndNum ?? "", retiree.ageAndOvr ?? "");
    });

    static Sprite PortraitOf(RetiringPlayer retiree) => retiree.isCoach
        ? PortraitManager.self.LoadCoachPortrait(retiree.skinID, retiree.portraitID, retiree.age)
        : PortraitManager.self.LoadPlayerPortrait(retiree.skinID, retiree.portraitID);
}
