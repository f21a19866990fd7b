using System;

namespace ZentrikFootball;

/// <summary>Builds the player statistics into the match or the franchise hub; call its <c>Init</c> before it is shown.</summary>
static class PlayerStatsLayout
{
    const int FirstValueColumn = 2;

    public static GUI_PlayerStatsWindow Build(Layout screen)
    {
        var stats = screen.Add<GUI_PlayerStatsWindow>();
        var window = PlayerListLayout.AddWindow(screen, stats, "player statistics");
        window.Header("Player statistics", "");
        stats.title_Txt = window.Context();
        AddTeamChoice(window.Area(PlayerCard.Left, 40, PlayerCard.Width, Measures.ControlHeight, "team"), stats);
        stats.categoryTabs = PlayerListLayout.AddTabs(window, Enum.GetNames<StatCategory>(), tab => stats.ShowTab((StatCategory)tab));
        AddList(window, stats);
        stats.card = PlayerCard.Build(window, out _, pictureHeight: 536);

        var hints = window.HintStrip(stats.HidePlayerStats, out stats.controllerIconHelp);
        hints.Hint("Next category", Glyphs.RightTrigger, Key.Tab);
        hints.Hint("Switch team", Glyphs.Action4, Key.E);
        hints.Hint("Sort by the next column", Glyphs.LeftStick, Key.Right);
        hints.Hint("Reverse order", Glyphs.Action3, Key.R);
        return stats;
    }

    static void AddTeamChoice(Layout area, GUI_PlayerStatsWindow stats)
    {
        area.IconButton(0, 0, Icon.Left, "previous team", stats.SelectPreviousTeam).WithoutFocus();
        area.IconButton(area.Width - Measures.ControlHeight, 0, Icon.Right, "next team", stats.SelectNextTeam).WithoutFocus();
        stats.currentTeam_Txt = area.Text(56, area.Height / 2, area.Width - 112, "", TextStyle.Heading, Align.Center);
        stats.teamSelectionList = area.DropDown(56, 0, area.Width - 112, [], () => stats.SelectTeam(stats.teamSelectionList.Value));
        stats.teamSelectionList.WithoutFocus();
    }

    static void AddList(Layout window, GUI_PlayerStatsWindow stats)
    {
        TableColumn[] columns =
            [new("Player", 264, Align.Left), new("Pos", 64), .. Enumerable.Repeat(new TableColumn("", 88), PlayerStatLine.Columns)];
        var lines = PlayerListLayout.AddTable(window, stats, columns, stats.HighlightLine, out var table);
        stats.empty_Txt = window.Text(Measures.Margin, 460, PlayerListLayout.ListWidth, "Nobody has figures in this category yet.",
            TextStyle.Body, Align.Center, Palette.LightGray);
        stats.categoryHeaders = table.Headers[FirstValueColumn..];
        stats.sortButtons = [.. stats.categoryHeaders.Select((header, column) =>
        {
            var cell = new Layout((Box)header.Transform.Parent!);
            return cell.HitArea(0, 0, cell.Width, cell.Height, () => stats.SetSortValue(column), "sort").WithoutFocus();
        })];
        stats.sortArrows = Array.ConvertAll(stats.sortButtons, static button =>
            button.Inside().Text(button.Box.Width - 20, button.Box.Height / 2, 20, "", TextStyle.Caption, color: Palette.BrightBlue));
        stats.playerLines = [.. lines.Select(static row =>
        {
            var line = row.Button.Add<PlayerStatLine>();
            line.playerName = row.Cells[0];
            line.position = row.Cells[1];
            line.categories = row.Cells[FirstValueColumn..];
            line.marker = row.Marker;
            return line;
        })];
    }
}
