namespace ZentrikFootball;

/// <summary>The card of one award. Until somebody has won it, it shows only what it is for.</summary>
public sealed class AwardSlot
{
    const float TitleHeight = 32;

    readonly PlayerDisplaySlot card;
    readonly Label? title;

    public AwardSlot(Layout parent, float x, float y, float width, float height, bool hasTitle = true)
    {
        card = new(parent, x, y, width, height, hasTitle);
        title = hasTitle ? card.Caption : null;
    }

    AwardSlot(PlayerDisplaySlot card, Label title)
    {
        this.card = card;
        this.title = title;
    }

    /// <summary>For a card too narrow to hold its title beside the portrait.</summary>
    public static AwardSlot UnderTitle(Layout parent, float x, float y, float width, float height) => new(
        new(parent, x, y + TitleHeight, width, height - TitleHeight),
        parent.Text(x + 8, y + TitleHeight / 2, width - 8, "", TextStyle.Caption, color: Palette.BrightBlue));

    public void SetAwardData(Award? award, AwardType type)
    {
        title?.Text = HubText.Of(type);
        Show(award, award is null ? "" : HubText.City(award.teamIndex));
    }

    /// <summary>For a side's best passer, runner or receiver of one game.</summary>
    public void SetStatHighlightView(Award? award) => Show(award, $"{award?.position}");

    void Show(Award? award, string origin)
    {
        if (award is not { statScore: not 0 })
        {
            card.Portrait.ShowPlaceholder();
            card.SetLines("", title is null ? "" : "NOT AWARDED YET", "");
            return;
        }
        card.Portrait.Show(() => PortraitManager.self.LoadPlayerPortrait(award.skinValue, award.playerPortrait), award.teamIndex);
        card.SetLines(award.playerName ?? "", origin, award.statHighlights ?? "");
    }
}
