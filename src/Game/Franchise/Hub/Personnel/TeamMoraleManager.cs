namespace ZentrikFootball;

/// <summary>Explains the team's morale.</summary>
public sealed class TeamMoraleManager : HubWindow
{
    const float MeterWidth = 440, TextLeft = Left + MeterWidth + Measures.Gap, TextWidth = FullWidth - MeterWidth - Measures.Gap;
    const float CausesHeight = 440, ColumnWidth = (TextWidth - Measures.Gap) / 2;

    static readonly string[] raises =
    [
        "Wins, most of all in a streak and over strong clubs", "Light practice, or none", "The playoffs, a title, a promotion",
        "Every facility that you repair or install", "Good facilities when a season starts", "A coach who is a Locker Room Hero",
    ];

    static readonly string[] lowers =
    [
        "Losses, most of all in a streak and to weak clubs", "Heavy or extreme practice", "Missing the playoffs", "Losing a final",
        "Being relegated", "Run-down facilities when a season starts",
    ];

    /// <summary>How players develop at the end of a season, by morale.</summary>
    static readonly (int From, int To, string Effect, Color Color)[] bands =
    [
        (0, 14, "Worst", Palette.Red), (15, 29, "Worse", Palette.Orange), (30, 70, "As usual", Palette.LightGray),
        (71, 85, "Better", Palette.Green), (86, 100, "Best", Palette.DarkGreen),
    ];

    CircularStatDisplay meter = null!;
    Layout scale = null!;
    Sketch marker = null!;

    protected override void Build(Layout window)
    {
        const float EffectsTop = Top + CausesHeight + Measures.Gap;
        AddBanner("Team morale");
        meter = new(window.Panel(Left, Top, MeterWidth, FullHeight, "Today"), 24, 170, MeterWidth - 48, 300);
        AddCauses(window.Panel(TextLeft, Top, ColumnWidth, CausesHeight, "What raises it"), raises, Icon.Up, Palette.Green);
        AddCauses(window.Panel(Left + FullWidth - ColumnWidth, Top, ColumnWidth, CausesHeight, "What lowers it"), lowers, Icon.Down,
            Palette.Red);
        AddEffects(window.Panel(TextLeft, EffectsTop, TextWidth, Measures.ContentBottom - EffectsTop, "What it brings"));
    }

    protected override void Open()
    {
        var morale = League.Morale.GetTeamMorale_Float();
        meter.SetValues("", $"{League.Morale.GetTeamMorale_Int()}%", "", morale);
        marker.Box.SetRect(morale * scale.Width - marker.Box.Width / 2, 0, marker.Box.Width, marker.Box.Height);
    }

    protected override void Leave() => Franchise.ShowPersonnelTab();

    static void AddCauses(Layout panel, string[] causes, Icon icon, Color color)
    {
        foreach (var (i, cause) in causes.Index())
        {
            var line = panel.Tile(12, 56 + i * 63, panel.Width - 24, 57);
            line.Symbol(14, 17, 22, icon, color);
            line.Text(48, line.Height / 2, line.Width - 56, cause, TextStyle.Cell);
        }
    }

    void AddEffects(Layout panel)
    {
        panel.Paragraph(38, 60, panel.Width - 76, 60,
            "Up to 3% more income from every game. At the end of the season it also decides how your players develop:");
        scale = panel.Area(38, 112, panel.Width - 76, 120, "scale");
        marker = scale.Symbol(0, 0, 28, Icon.Down, Color.White);
        var percent = scale.Width / 101;
        foreach (var (from, to, effect, color) in bands)
        {
            var width = (to - from + 1) * percent;
            scale.Slant(from * percent, 30, width, 20, color);
            scale.Text(from * percent, 74, width, effect, TextStyle.Button, Align.Center);
            scale.Caption(from * percent, 102, width, $"{from}-{to}%", Align.Center);
        }
    }
}
