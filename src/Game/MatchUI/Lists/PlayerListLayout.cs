using System;

namespace ZentrikFootball;

/// <summary>The frame that both player lists are built in.</summary>
static class PlayerListLayout
{
    public const float ListWidth = PlayerCard.Left - Measures.Gap - Measures.Margin;

    const float TableTop = Measures.ContentTop + Measures.ControlHeight;

    public static Layout AddWindow(Layout screen, PlayerListWindow list, string name)
    {
        var window = screen.Window(name);
        window.Backdrop().BlocksPointer = true;
        list.mainWindow = window.SceneObject;
        return window;
    }

    /// <summary>The window moves the focus through its lines itself; everything else has a key or controller button.</summary>
    public static SceneObject[] AddTabs(Layout window, string[] names, Action<int> open)
    {
        var tabs = window.Tabs(Measures.Margin, Measures.ContentTop, ListWidth, names, open, out var markers);
        foreach (var tab in tabs)
            tab.WithoutFocus();
        return markers;
    }

    /// <inheritdoc cref="AddTabs"/>
    public static TableLine[] AddTable(Layout window, PlayerListWindow list, TableColumn[] columns, Action<int> click,
        out LineTable table)
    {
        table = window.Table(Measures.Margin, TableTop, ListWidth, Measures.ContentBottom - TableTop, columns);
        var lines = new TableLine[PlayerListWindow.Lines];
        for (var i = 0; i < lines.Length; i++)
        {
            var index = i;
            lines[i] = table.AddLine(() => click(index));
            lines[i].Button.FindsNeighbours = false;
            lines[i].Button.Focused += () => list.HighlightLine(index);
        }
        list.selectors = [.. lines.Select(static line => line.Button)];
        list.scrollbar = table.Bar;
        return lines;
    }
}
