namespace ZentrikFootball;

/// <summary>The card of one award. Until somebody has won it, it shows only what it is for.</summary>
public sealed class AwardSlot(Layout parent, float x, float y, float width, float height, bool hasTitle = true)
{
    readonly PlayerDisplaySlot card = new(parent, x, y, width, height, hasTitle);

    public void SetAwardData(Award? award, AwardType type)
    {
        card.Caption.Text = HubText.Of(type);
        Show(award, award is null ? "" : HubText.City(award.teamIndex));
    }

    /// <summary>For a side's best passer, runner or receiver of one game.</summary>
    public void SetStatHighlightView(Award? award) => Show(award, $"{award?.position}");

    void Show(Award? award, string origin)
    {
        if (award is not { statScore: not 0 })
        {
            card.Portrait.Show(HubArt.LeagueLogo, PortraitPlate.NoClub);
            card.SetLines("", hasTitle ? "NOT AWARDED YET" : "", "");
            return;
        }
        card.Portrait.Show(PortraitManager.self.LoadPlayerPortrait(award.skinValue, award.playerPortrait), award.teamIndex);
        card.SetLines(award.playerName ?? "", origin, award.statHighlights ?? "");
    }
}
