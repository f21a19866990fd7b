using System.Globalization;

namespace ZentrikFootball.Workbench;

/// <summary>What whole windows are made of: head, tabs, a long table with sorting, bars and rings.</summary>
sealed class PatternSheet : ScreenPicture
{
    const int Lines = 53;

    public override string Name => "patterns";

    public override string Usage => ": a window with a long table, as many of the game's windows have";

    protected override void Build(string[] parts)
    {
        var screen = Layout.Screen("patterns");
        screen.Backdrop();
        screen.Header("Player statistics", "2021 season");
        screen.Tabs(48, 112, 1144, ["Passing", "Rushing", "Receiving", "Defense"], static _ => { }, out var markers);
        for (var i = 0; i < markers.Length; i++)
            markers[i].SetActive(i == 3);

        string[] titles = ["TKL", "SCK", "INT", "DP", "FF", "REC", "TDS"];
        var table = screen.Table(48, 160, 1144, 668,
            [new("Player", 270, Align.Left), new("Pos", 104), .. titles.Select(static title => new TableColumn(title, 106))], static _ =>
                { });
        table.SortMarks[2].SetActive(true);
        TableLine? focused = null;
        for (var i = 0; i < Lines; i++)
        {
            var line = table.AddLine(static () => { });
            line.Cells[0].Text = $"{(char)('A' + i % 26)}. Brackwell";
            line.Cells[1].Text = "LB";
            for (var column = 2; column < 9; column++)
                line.Cells[column].Text = (Lines - i + column).ToString(CultureInfo.InvariantCulture);
            if (i % 7 == 2)
                line.Marker.Color = Palette.BrightBlue;
            if (i == 4)
                focused = line;
        }
        BuildCard(screen.Panel(1208, 112, 344, 716, "Ratings", "Week 5"));
        World.Current.Devices.PostKey(Key.Tab, true);
        World.Current.Step();
        World.Current.System<WidgetHost>().Focus.Select(focused!.Button);
    }

    static void BuildCard(Layout card)
    {
        var middle = 92f;
        foreach (var (name, value) in new[] { ("Offense", 84), ("Defense", 78), ("Special", 64) })
        {
            card.Text(24, middle, 100, name, TextStyle.Label, color: Palette.LightGray);
            card.Bar(124, middle, 140, color: value > 80 ? Palette.Green : value > 70 ? Palette.Yellow : Palette.Orange)
                .FillAmount = value / 100f;
            card.Text(272, middle, 48, $"{value}", TextStyle.Heading, Align.Right);
            middle += 40;
        }
        card.Ring(24, 220, 60).FillAmount = .9f;
        card.Text(24, 250, 60, "#4", TextStyle.Label, Align.Center);
        card.Text(96, 237, 140, "Passing", TextStyle.Caption, color: Palette.LightGray);
        card.Text(96, 262, 140, "1,204 yds", TextStyle.Button);
        card.Text(24, 328, 296, "A name that is much too long for its line", TextStyle.Heading);
        card.Text(24, 368, 296, "<s>$1,200,000</s> <color=#7ED317>$900,000</color>", TextStyle.Body).HasMarkup = true;
        card.Button(24, 644, 296, "Substitutions", static () => { }).Get<Label>()!.Glyph = new("RB");
    }
}
