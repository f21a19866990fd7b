using System;

namespace ZentrikFootball;

/// <summary>The credits as a list that scrolls. Lines that begin with "#" are headings.</summary>
static class CreditsLayout
{
    const float Width = 760;

    public static SceneObject Build(Layout screen, out ScrollBar scrollBar)
    {
        var window = screen.Window("credits");
        window.Header("Credits", "Options");
        var panel = window.Panel(Measures.Margin, Measures.ContentTop, Width, Measures.ContentBottom - Measures.ContentTop);
        var list = panel.List(24, 16, Width - 32, panel.Height - 32, out scrollBar);
        foreach (var line in (World.Current.Assets.Get<string>("frontend/credits") ?? "").Split('\n', StringSplitOptions.TrimEntries))
        {
            var isHeading = line.StartsWith('#');
            var row = list.Area(0, 0, list.Width, isHeading ? 44 : line.Length == 0 ? 20 : 32, "line");
            if (isHeading)
                row.Text(0, 22, row.Width, line[1..].Trim(), TextStyle.Subheading);
            else if (line.Length > 0)
                row.Text(0, 16, row.Width, line, TextStyle.Body, color: Palette.LightGray);
        }
        return window.SceneObject;
    }
}
