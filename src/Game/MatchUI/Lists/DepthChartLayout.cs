namespace ZentrikFootball;

/// <summary>Builds the depth chart into the match or the franchise hub; call its <c>Init</c> before it is shown.</summary>
static class DepthChartLayout
{
    const int FirstGradeColumn = 3;

    /// <param name="advice">How to swap two players, and when it counts.</param>
    public static GUI_DepthChartWindow Build(Layout screen, string advice)
    {
        var chart = screen.Add<GUI_DepthChartWindow>();
        var window = PlayerListLayout.AddWindow(screen, chart, "depth chart");
        window.Header("Depth chart", "");
        chart.teamName_Txt = window.Context();
        window.Text(420, 72, 760, advice, TextStyle.Cell, Align.Right, Palette.LightGray);
        AddLegend(window);
        chart.positionActiveIndicators =
            PlayerListLayout.AddTabs(window, [.. DepthChartOrder.Tabs.Select(static tab => $"{tab.Position}")], chart.FilterByIndex);
        AddList(window, chart);

        chart.card = PlayerCard.Build(window, out var footer);
        chart.gameInjuryCategory_Txt = footer.Text(0, 20, footer.Width, "", TextStyle.Button, Align.Center);
        chart.gameInjuryReturn_Txt = footer.Text(0, 48, footer.Width, "", TextStyle.Label, Align.Center);
        chart.practiceSquadHelp_Txt = footer.Text(0, 48, footer.Width, "", TextStyle.Caption, Align.Center);
        var buttonTop = footer.Height - Measures.ControlHeight;
        chart.sendToPracticeSquadBtn_GO =
            footer.Button(0, buttonTop, footer.Width, "Send to practice squad", chart.SendPlayerToPracticeSquad)
                .WithShortcut(Glyphs.Action3, Key.P).WithoutFocus().SceneObject;

        var hints = window.HintStrip(chart.HideDepthChart, out chart.controllerIconHelp);
        hints.Hint("Pick, then swap", Glyphs.Action1, Key.Enter, new("Tap"));
        hints.Hint("Previous position", Glyphs.LeftBumper, Key.Q);
        hints.Hint("Next position", Glyphs.RightBumper, Key.E);
        return chart;
    }

    static void AddList(Layout window, GUI_DepthChartWindow chart)
    {
        TableColumn[] columns =
        [
            new("#", 44), new("Player", 256, Align.Left), new("Pos", 48),
            .. Enumerable.Repeat(new TableColumn("", 43), DepthChartPlayerLine.Columns),
        ];
        var lines = PlayerListLayout.AddTable(window, chart, columns, chart.SelectPlayer, out var table);
        chart.legend_Txt = table.Legend;
        chart.categoryHeaders = table.Headers[FirstGradeColumn..];
        chart.playerLines = [.. lines.Select(static row =>
        {
            var line = row.Button.Add<DepthChartPlayerLine>();
            line.playerRank = row.Cells[0];
            line.playerName = row.Cells[1];
            line.playerPosition = row.Cells[2];
            line.attributeList = row.Cells[FirstGradeColumn..];
            line.lineType_Img = row.Marker;
            return line;
        })];
    }

    static void AddLegend(Layout window)
    {
        (string Name, Color Color)[] meanings =
            [("Starter", Palette.BrightBlue), ("Injured", Palette.Red), ("Starts elsewhere", Palette.MediumGray),
                ("Picked", Palette.Yellow)];
        for (var i = 0; i < meanings.Length; i++)
        {
            var left = PlayerCard.Left + i % 2 * 180;
            var top = 42 + i / 2 * 26;
            window.Fill(left, top, 5, 18, meanings[i].Color);
            window.Text(left + 14, top + 9, 160, meanings[i].Name, TextStyle.Note, color: Palette.LightGray);
        }
    }
}
