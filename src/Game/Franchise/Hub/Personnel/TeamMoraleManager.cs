namespace ZentrikFootball;

/// <summary>Explains the team's morale.</summary>
public sealed class TeamMoraleManager : HubWindow
{
    const float MeterWidth = 440;

    static readonly (string Heading, string Text)[] Sections =
    [
        ("What raises it",
            "Wins, more so in a streak and against strong opponents. Light practice. Reaching the playoffs, a title, a promotion. "
            + "Every facility that you repair or install, and good facilities at the start of a season. "
            + "A coach who is a Locker Room Hero."),
        ("What lowers it", "Losses, more so in a streak and against weak opponents. Heavy practice. Missing the playoffs, losing a final, "
            + "being relegated. Run-down facilities at the start of a season."),
        ("What it brings", "Up to 3% more income from every game. At the end of the season your players develop better above 70% "
            + "and best above 85%, worse below 30% and worst below 15%."),
    ];

    CircularStatDisplay meter = null!;

    protected override void Build(Layout window)
    {
        const float Step = (FullHeight + Measures.Gap) / 3, TextLeft = MeterWidth + Measures.Gap;
        AddBanner("Team morale");
        meter = new(window.Panel(Left, Top, MeterWidth, FullHeight, "Today"), 24, 170, MeterWidth - 48, 300);
        foreach (var (i, (heading, text)) in Sections.Index())
        {
            var panel = window.Panel(Left + TextLeft, Top + i * Step, FullWidth - TextLeft, Step - Measures.Gap, heading);
            panel.Paragraph(38, 72, panel.Width - 76, panel.Height - 88, text);
        }
    }

    protected override void Open() => meter.SetValues("", $"{League.Morale.GetTeamMorale_Int()}%", "", League.Morale.GetTeamMorale_Float());

    protected override void Leave() => Franchise.ShowPersonnelTab();
}
