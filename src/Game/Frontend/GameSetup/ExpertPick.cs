namespace ZentrikFootball;

/// <summary>One simulated result on the set-up screen.</summary>
public sealed class ExpertPick
{
    public Image background = null!, logo = null!;
    public Label winner = null!, score = null!;

    public static ExpertPick Build(Layout card, string expert)
    {
        const float LogoSize = 144;
        card.Caption(0, 16, card.Width, expert, Align.Center);
        return new()
        {
            background = card.Fill(0, 40, card.Width, 208, Palette.MediumBlue, Measures.Radius),
            logo = card.Picture((card.Width - LogoSize) / 2, 72, LogoSize, LogoSize),
            winner = card.Text(0, 296, card.Width, "", TextStyle.Score, Align.Center),
            score = card.Text(0, 348, card.Width, "", TextStyle.Heading, Align.Center),
        };
    }
}
