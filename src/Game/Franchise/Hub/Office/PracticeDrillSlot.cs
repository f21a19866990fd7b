using System;

namespace ZentrikFootball;

/// <summary>One drill with a meter of its points. Pressing it adds a point.</summary>
sealed class PracticeDrillSlot
{
    readonly Label value;
    readonly Image[] meter;

    public PracticeDrillSlot(Layout column, float top, PracticeDrills drill, Action<int> step)
    {
        var name = HubText.Of(drill);
        var tile = column.ButtonTile(12, top, column.Width - 24, 108, name, () => step(1));
        var segment = (tile.Width - 148) / PracticePlan.MaxPointsPerDrill;
        Button = tile.AsButton();
        Button.Fill = HubLayoutExtensions.Raised;
        tile.Text(16, 26, tile.Width - 80, name, TextStyle.Label);
        value = tile.Text(tile.Width - 64, 26, 48, "", TextStyle.Heading, Align.Center);
        meter = [.. Enumerable.Range(0, PracticePlan.MaxPointsPerDrill).Select(i =>
            tile.Slant(76 + i * segment, 62, segment - 4, 24, Color.Clear))];
        tile.IconButton(16, 50, Icon.Left, $"less {name}", () => step(-1)).WithoutFocus();
        tile.IconButton(tile.Width - 64, 50, Icon.Right, $"more {name}", () => step(1)).WithoutFocus();
    }

    public Button Button { get; }

    public void SetValue(int points)
    {
        value.Text = $"{points}";
        foreach (var (i, segment) in meter.Index())
            segment.Color = i < points ? Palette.BrightBlue : Palette.DarkBlue;
    }
}
