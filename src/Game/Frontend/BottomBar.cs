using System;

namespace ZentrikFootball;

/// <summary>The strip at the bottom of a menu screen: hints at the left, the exit button at the right.</summary>
static class BottomBar
{
    const float ExitWidth = 200;

    public static Layout Build(Layout screen)
    {
        var bar = screen.Area(0, screen.Height - Measures.HintBarHeight, screen.Width, Measures.HintBarHeight, "bottom bar");
        var surface = bar.Fill(0, 0, bar.Width, bar.Height, Palette.DarkBlue);
        surface.ReachesEdges = true;
        surface.BlocksPointer = true;
        bar.Fill(0, 0, bar.Width, 1, Palette.Line).ReachesEdges = true;
        return bar;
    }

    public static HintBar AddHints(Layout bar, string name) =>
        HintBar.Build(bar.Area(Measures.Margin, 8, bar.Width - 2 * Measures.Margin - ExitWidth, 40, name));

    public static SceneObject AddExit(Layout bar, string text, Action press)
    {
        var place = bar.Area(bar.Width - Measures.Margin - ExitWidth, 8, ExitWidth, 40, text);
        HintBar.Build(place, Align.Right).With(text, ControlGlyph.East, Glyphs.Escape, press);
        return place.SceneObject;
    }
}
