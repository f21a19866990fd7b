using System;

namespace ZentrikFootball;

/// <summary>The card of the selected player with a note of the window's own, and up to two buttons in its footer.</summary>
public sealed class PlayerPanel
{
    const float PictureHeight = PlayerCard.Width;

    readonly PlayerCard card;
    readonly PortraitPlate placeholder;
    readonly Layout footer;
    int buttons;

    public PlayerPanel(Layout page, float top)
    {
        var empty = page.Panel(PlayerCard.Left, top, PlayerCard.Width, Measures.ContentBottom - top);
        placeholder = new(empty, 0, 0, PlayerCard.Width, PictureHeight);
        card = PlayerCard.Build(page, out footer, top, PictureHeight);
        Note = footer.Paragraph(0, 0, footer.Width, 56, "", TextStyle.Label);
    }

    public Label Note { get; }

    /// <summary>Buttons stack up from the bottom of the card.</summary>
    public Button AddButton(string text, Action press, ButtonLook look = ButtonLook.Main)
    {
        const float Step = Measures.ControlHeight + 12;
        buttons++;
        return footer.Button(0, footer.Height + 12 - buttons * Step, footer.Width, text, press, look);
    }

    public void Show(RosterPlayer player, int team)
    {
        card.SceneObject.SetActive(true);
        card.ShowFacts(player.Roster, player.Slot);
        card.playerPortrait.Show(PortraitPlate.PortraitOf(player));
        card.logoImage.Show(team == PortraitPlate.NoClub ? HubArt.LeagueLogo : AssetManager.GetMediumTeamLogo(team));
        card.logoBackground.Color = PortraitPlate.ColorOf(team);
    }

    public void Hide()
    {
        card.SceneObject.SetActive(false);
        placeholder.ShowPlaceholder();
    }
}
